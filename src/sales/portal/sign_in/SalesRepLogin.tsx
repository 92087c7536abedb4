import Button from '@mui/material/Button'
import TextField from '@mui/material/TextField'
import { useState } from 'react'
import { Link, useNavigate } from 'react-router'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { CardPage } from '@/platform_admin/shared/CardPage'
import { LOGIN_FAILED, repAuthApi } from './repAuthApi'

export function SalesRepLogin() {
  const navigate = useNavigate()
  const [email, setEmail] = useState('')
  const [password, setPassword] = useState('')
  const login = useAction({ mutationFn: repAuthApi.logIn })

  return (
    <CardPage
      title="Sales Rep Login"
      onSubmit={() => login.run({ email, password }, { onSuccess: (path) => navigate(path) })}
    >
      <TextField
        label="Email"
        autoComplete="username"
        value={email}
        onChange={({ target }) => setEmail(target.value)}
      />
      <TextField
        label="Password"
        type="password"
        autoComplete="current-password"
        value={password}
        onChange={({ target }) => setPassword(target.value)}
      />
      <FailureAlert error={login.error} fallback={LOGIN_FAILED} sources={[]} />
      <Button type="submit" variant="contained" loading={login.isPending}>
        Login
      </Button>
      <Button component={Link} to="/sales/forgot">
        Forgot password?
      </Button>
    </CardPage>
  )
}
