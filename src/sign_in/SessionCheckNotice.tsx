/*
 * Tells a waiting visitor, screen readers included, that the session is being checked; the spinner
 * is decoration and hidden from them.
 */
import CircularProgress from '@mui/material/CircularProgress'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'

export const SessionCheckNotice = () => (
  <Stack direction="row" role="status" sx={{ alignItems: 'center', gap: 1.5, py: 2 }}>
    <CircularProgress size={20} aria-hidden />
    <Typography variant="body2">Redirecting to your workspace</Typography>
  </Stack>
)
