/*
 * Sets a new password with the token carried in the link's query string. On submit the two typed
 * passwords are compared and then one of them is sent together with the token. Success disables
 * the submit button and shows the way to the login page, since resetting does not log the rep in.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { useForm } from 'react-hook-form'
import { Link, useSearchParams } from 'react-router'
import { UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { FormText } from '@/core/ui/form/FormFields'
import { CardPage } from '@/platform_admin/shared/CardPage'
import { REP_LOGIN_PATH } from '../salesRepApi'
import { repAuthApi } from './repAuthApi'

export function SalesRepResetPassword() {
  const [query] = useSearchParams()
  const { control, getValues } = useForm({ defaultValues: { password: '', repeated: '' } })
  const reset = useAction({
    // The link works once: a second request would turn the success into a failure.
    once: true,
    async mutationFn() {
      // Read from the form at the moment of the run, because `reset.run()` is called without
      // arguments.
      const { password, repeated } = getValues()
      // Thrown before the request goes out, so a mistyped repeat does not use up the link.
      if (password !== repeated) throw new UserError('Passwords do not match.')
      // With no token in the address an empty one is sent, and the answer is left to the back end.
      await repAuthApi.resetPassword(query.get('token') ?? '', password)
    },
  })
  // Shared by both inputs; `new-password` tells password managers not to fill in the old one.
  const field = { control, type: 'password', autoComplete: 'new-password' }

  return (
    <CardPage title="Set a new password" onSubmit={() => reset.run()}>
      <FormText {...field} name="password" label="New password" />
      <FormText {...field} name="repeated" label="Confirm password" />
      <Button type="submit" variant="contained" disabled={reset.isSuccess} loading={reset.isPending}>
        Reset password
      </Button>
      <FailureAlert of={reset} fallback="Reset failed. Please request a new link." words="fixed" />
      {reset.isSuccess && (
        <>
          <Alert severity="success">Password reset. You can now log in.</Alert>
          <Button component={Link} to={REP_LOGIN_PATH}>
            Go to login
          </Button>
        </>
      )}
    </CardPage>
  )
}
