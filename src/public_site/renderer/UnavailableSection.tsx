import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { browser } from '@/core/platform/browser'

/** In place of a section whose code did not arrive. */
export const UnavailableSection = () => (
  <Typography role="alert" sx={{ textAlign: 'center' }}>
    This part of the page could not be loaded. <Button onClick={() => browser.reload()}>Reload the page</Button>
  </Typography>
)
