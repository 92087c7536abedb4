import Box from '@mui/material/Box'
import { SwitchField as KitSwitchField, type SwitchFieldProps } from '@/core/ui/form/SwitchField'

/** The kit's switch in the inspector's size. */
export const SwitchField = (props: SwitchFieldProps) => (
  <Box sx={{ my: -0.5, '& .MuiFormControlLabel-label': { typography: 'body2' } }}>
    <KitSwitchField {...props} />
  </Box>
)
