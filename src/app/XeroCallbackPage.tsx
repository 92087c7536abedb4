/*
 * Shows a waiting message and moves on to the manager settings after four seconds, or at once when
 * the button is pressed. It neither reads the address nor calls the back end.
 */
import Button from '@mui/material/Button'
import CircularProgress from '@mui/material/CircularProgress'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { useCallback, useEffect } from 'react'
import { useNavigate } from 'react-router'

const SETTINGS = '/manager/settings'

/** Where the accounting service hands the browser back; the back end has already finished the connection. */
export function XeroCallbackPage() {
  const navigate = useNavigate()
  // Replacing the history entry keeps Back from returning here and starting the wait again. The
  // memoized function keeps a new render from restarting the timer while `navigate` is the same.
  const leave = useCallback(() => void navigate(SETTINGS, { replace: true }), [navigate])

  useEffect(() => {
    const timer = setTimeout(leave, 4000)
    // Leaving by the button unmounts the page, and this stops the timer from navigating a second
    // time.
    return () => clearTimeout(timer)
  }, [leave])

  return (
    <Stack sx={{ minHeight: '100vh', alignItems: 'center', justifyContent: 'center', p: 2 }}>
      <Stack spacing={2} sx={{ maxWidth: 420, textAlign: 'center', alignItems: 'center' }}>
        <CircularProgress aria-label="Finishing the connection" />
        <Typography variant="h5" component="h1">
          Finishing Xero connection…
        </Typography>
        <Typography color="textSecondary">
          You can close this tab. We’ll redirect you back to the manager dashboard automatically.
        </Typography>
        <Button variant="contained" onClick={leave}>
          Go to Settings
        </Button>
      </Stack>
    </Stack>
  )
}
