import Alert from '@mui/material/Alert'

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
