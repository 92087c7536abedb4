import Alert from '@mui/material/Alert'
import { useSupportSession } from './supportSession'

export const SupportSessionNotice = () =>
  useSupportSession() && (
    <Alert severity="info" sx={{ mb: 2 }}>
      <div>Support session active. Changes will apply to the tenant’s website.</div>
      <div>
        The visual builder saves while you work. Save all else before the session is over: its ticket says when.
      </div>
    </Alert>
  )
