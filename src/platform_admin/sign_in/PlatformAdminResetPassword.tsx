/*
 * Lets somebody choose a new password with the token from their link. The action checks the typed
 * values itself and throws the first problem as a UserError, so local and server failures reach
 * the same alert. After success the form gives way to a page with links, and the user still has to
 * log in with the new password.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { useForm } from 'react-hook-form'
import { Link, useSearchParams } from 'react-router'
import { errorStatus, UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { FormText } from '@/core/ui/form/FormFields'
import { Row } from '@/core/ui/layout/Row'
import { CardPage } from '../shared/CardPage'
import { adminAuthApi } from './adminAuthApi'

const TITLE = 'Reset platform admin password'
/**
 * Used in both the check and its message, so the two cannot disagree.
 */
const MIN_LENGTH = 8

/** Where the links of invitations and reset e-mails lead. */
export function PlatformAdminResetPassword() {
  // Null when the address has no token. The form still appears then, and submitting it gives the
  // message.
  const token = useSearchParams()[0].get('token')
  const { control, getValues } = useForm({ defaultValues: { password: '', confirmation: '' } })
  const reset = useAction({
    once: true,
    // Reads the fields at the moment of submitting. The order of the checks decides which message
    // appears: token, then length, then equality. With a token, "seven77" and an empty
    // confirmation complain about the length, not the mismatch. A throw at any of them ends the
    // function before the request.
    async mutationFn() {
      const { password, confirmation } = getValues()
      if (!token) throw new UserError('Invalid or missing reset token.')
      if (password.length < MIN_LENGTH) throw new UserError(`Password must be at least ${MIN_LENGTH} characters.`)
      if (password !== confirmation) throw new UserError('Passwords do not match.')
      await adminAuthApi.resetPassword(token, password)
    },
  })

  if (reset.isSuccess) return <PasswordUpdated />
  // A 400 from the server also offers a way back to the login page, where the dialog for a new
  // link is; other failures show just the alert.
  return (
    <CardPage title={TITLE} onSubmit={() => reset.run()}>
      <FormText control={control} name="password" label="New password" type="password" autoComplete="new-password" />
      <FormText
        control={control}
        name="confirmation"
        label="Confirm password"
        type="password"
        autoComplete="new-password"
      />
      <FailureAlert of={reset} fallback="Reset failed." />
      {errorStatus(reset.error) === 400 && (
        <Button component={Link} to="/admin/login">
          Ask for a new link with “Forgot password?”
        </Button>
      )}
      <Button type="submit" variant="contained" loading={reset.isPending}>
        Reset password
      </Button>
    </CardPage>
  )
}

/**
 * Shares the title with the form, so the heading stays the same when this takes its place.
 */
const PasswordUpdated = () => (
  <CardPage title={TITLE}>
    <Alert severity="success">Password updated. Next step: log in to the Platform Admin using your new password.</Alert>
    <Row>
      <Button variant="contained" component={Link} to="/admin/login">
        Go to admin login
      </Button>
      <Button variant="outlined" component={Link} to="/admin">
        Open admin home
      </Button>
    </Row>
  </CardPage>
)
