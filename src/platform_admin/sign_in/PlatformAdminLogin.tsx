import Button from '@mui/material/Button'
import TextField from '@mui/material/TextField'
import { useState } from 'react'
import { useNavigate, useSearchParams } from 'react-router'
import { useAction } from '@/core/http/useAction'
import { safeNextPath } from '@/core/session/landing'
import { closeSignInTab } from '@/core/session/signInTab'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { CardPage } from '../shared/CardPage'
import { adminAuthApi, LOGIN_FAILED } from './adminAuthApi'
import { ForgotPasswordDialog } from './ForgotPasswordDialog'

export function PlatformAdminLogin() {
  const navigate = useNavigate()
  const [email, setEmail] = useState('')
  const [password, setPassword] = useState('')
  const [isForgotOpen, setIsForgotOpen] = useState(false)
  const login = useAction({ mutationFn: adminAuthApi.logIn, isRepeatable: true })
  const [query] = useSearchParams()

  function goOn() {
    if (!closeSignInTab()) navigate(safeNextPath(query.get('next')) || '/admin/search')
  }

  return (
    <CardPage title="Platform Admin Login" onSubmit={() => login.run({ email, password }, { onSuccess: goOn })}>
      <FailureAlert of={login} fallback={LOGIN_FAILED} />
      <TextField
        required
        label="Email"
        type="email"
        autoComplete="username"
        value={email}
        onChange={({ target }) => setEmail(target.value)}
      />
      <TextField
        required
        label="Password"
        type="password"
        autoComplete="current-password"
        value={password}
        onChange={({ target }) => setPassword(target.value)}
      />
      <Button type="submit" variant="contained" disabled={login.isPending}>
        {login.isPending ? 'Signing in...' : 'Sign in'}
      </Button>
      <Button onClick={() => setIsForgotOpen(true)}>Forgot password?</Button>
      <ForgotPasswordDialog open={isForgotOpen} onClose={() => setIsForgotOpen(false)} />
    </CardPage>
  )
}
