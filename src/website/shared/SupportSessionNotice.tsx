import Alert from '@mui/material/Alert'
import { useSupportSession } from './supportSession'

export const SupportSessionNotice = () =>
  useSupportSession() && (
    <Alert severity="info" sx={{ mb: 2 }}>
      Support session active. Changes will apply to the tenant’s website.
    </Alert>
  )
