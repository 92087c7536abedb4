import Alert from '@mui/material/Alert'
import { useSupportSession } from './supportSession'

export const SupportSessionNotice = () =>
  useSupportSession() && (
    <Alert severity="info" sx={{ mb: 2 }}>
      <div>Support session active. Changes will apply to the tenant’s website.</div>
      Nothing can be saved once the session is over. Its ticket says when that is.
    </Alert>
  )
