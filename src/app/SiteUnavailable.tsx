/*
 * Tells the visitor that the site failed to load and offers another try. It keeps no state: the
 * parent supplies the retry and sets `isRetrying` while it runs, which also disables the button
 * against a second click.
 */
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'

export function SiteUnavailable({ onRetry, isRetrying }: { onRetry: () => void; isRetrying: boolean }) {
  return (
    <Stack component="main" role="alert" spacing={2} sx={{ alignItems: 'center', textAlign: 'center', p: 4, mt: 8 }}>
      <Typography variant="h5" component="h1">
        This site could not be loaded
      </Typography>
      <Typography color="textSecondary">Please check your connection and try again.</Typography>
      <Button variant="contained" onClick={onRetry} loading={isRetrying}>
        Try again
      </Button>
    </Stack>
  )
}
