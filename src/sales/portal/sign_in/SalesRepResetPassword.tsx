import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import TextField from '@mui/material/TextField'
import { useState } from 'react'
import { Link, useSearchParams } from 'react-router'
import { UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { CardPage } from '@/platform_admin/shared/CardPage'
import { REP_LOGIN_PATH } from '../salesRepApi'
import { repAuthApi } from './repAuthApi'

export function SalesRepResetPassword() {
  const [query] = useSearchParams()
  const [password, setPassword] = useState('')
  const [repeated, setRepeated] = useState('')
  const reset = useAction({
    // The link works once: a second request would turn the success into a failure.
    once: true,
    async mutationFn() {
      if (password !== repeated) throw new UserError('Passwords do not match.')
      await repAuthApi.resetPassword(query.get('token') ?? '', password)
    },
  })
  const field = { type: 'password', autoComplete: 'new-password' }

  return (
    <CardPage title="Set a new password" onSubmit={() => reset.run()}>
      <TextField
        {...field}
        label="New password"
        value={password}
        onChange={({ target }) => setPassword(target.value)}
      />
      <TextField
        {...field}
        label="Confirm password"
        value={repeated}
        onChange={({ target }) => setRepeated(target.value)}
      />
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
