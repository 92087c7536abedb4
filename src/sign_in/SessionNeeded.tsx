import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { Link as RouterLink } from 'react-router'

export const SESSION_NEEDED = 'To set a new password, sign in first or ask for a reset link by email.'

/** Without a reset link, a password can only be changed by somebody who is signed in. */
export const SessionNeeded = () => (
  <>
    <Alert severity="warning">{SESSION_NEEDED}</Alert>
    <Stack sx={{ gap: 1 }}>
      <Button variant="contained" component={RouterLink} to="/login">
        Back to sign in
      </Button>
      <Button component={RouterLink} to="/forgot-password">
        Forgot password?
      </Button>
    </Stack>
  </>
)
