/*
 * Shows a centred heading and nothing else.
 */
import Typography from '@mui/material/Typography'

export const PageNotFound = () => (
  <Typography component="h1" variant="h5" sx={{ mt: 10, textAlign: 'center' }}>
    Page Not Found
  </Typography>
)
