import Box from '@mui/material/Box'
import CircularProgress from '@mui/material/CircularProgress'

/** Beside a choice that saves itself; it always takes its room. */
export const SavingMark = ({ isSaving, label }: { isSaving: boolean; label: string }) => (
  <Box sx={{ display: 'flex', flex: 'none', width: 18 }}>
    {isSaving && <CircularProgress size={18} aria-label={label} />}
  </Box>
)
