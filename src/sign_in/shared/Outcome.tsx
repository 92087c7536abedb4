import Alert from '@mui/material/Alert'
import { accountErrorMessage } from './loginErrorMessage'

/** What came of an account form: why it failed, or that it is done. */
export const Outcome = ({ error, success }: { error: string; success: string }) => (
  <>
    {error && <Alert severity="error">{error}</Alert>}
    {success && (
      <Alert severity="success" role="status">
        {success}
      </Alert>
    )}
  </>
)

interface ActionProps {
  /** The form's action, whose result is the text for the user. */
  of: { error: unknown; data?: string }
  /** What to say of a failure for which the back end has no words. */
  fallback: string
}

export const ActionOutcome = ({ of: { error, data = '' }, fallback }: ActionProps) => (
  <Outcome error={error ? accountErrorMessage(error, fallback) : ''} success={data} />
)
