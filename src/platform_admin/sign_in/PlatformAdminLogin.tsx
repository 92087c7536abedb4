/*
 * Shows the console's sign-in form and, once the token is stored, sends the user on to where they
 * were heading. The form hands its values to adminAuthApi.logIn, whose failure appears above the
 * fields. A separate dialog, opened by local state, handles a forgotten password.
 */
import Button from '@mui/material/Button'
import { useState } from 'react'
import { useForm } from 'react-hook-form'
import { useNavigate, useSearchParams } from 'react-router'
import { useAction } from '@/core/http/useAction'
import { safeNextPath } from '@/core/session/landing'
import { closeSignInTab } from '@/core/session/signInTab'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { FormText } from '@/core/ui/form/FormFields'
import { CardPage } from '../shared/CardPage'
import { adminAuthApi, LOGIN_FAILED } from './adminAuthApi'
import { ForgotPasswordDialog } from './ForgotPasswordDialog'

export function PlatformAdminLogin() {
  const navigate = useNavigate()
  const { control, handleSubmit } = useForm({ defaultValues: { email: '', password: '' } })
  const [isForgotOpen, setIsForgotOpen] = useState(false)
  const login = useAction({ mutationFn: adminAuthApi.logIn, isRepeatable: true })
  const [query] = useSearchParams()

  // Runs after logIn has resolved, when the token is already stored, so that the page reached next
  // can use it. If closeSignInTab reports true there is nothing left to navigate. Otherwise
  // "?next=%2Fadmin%2Ftickets" leads to /admin/tickets, and an empty or missing result falls back
  // to the search page.
  function goOn() {
    if (!closeSignInTab()) navigate(safeNextPath(query.get('next')) || '/admin/search')
  }

  return (
    <CardPage title="Platform Admin Login" onSubmit={handleSubmit((typed) => login.run(typed, { onSuccess: goOn }))}>
      <FailureAlert of={login} fallback={LOGIN_FAILED} />
      <FormText control={control} name="email" label="Email" required type="email" autoComplete="username" />
      <FormText
        control={control}
        name="password"
        label="Password"
        required
        type="password"
        autoComplete="current-password"
      />
      <Button type="submit" variant="contained" disabled={login.isPending}>
        {login.isPending ? 'Signing in...' : 'Sign in'}
      </Button>
      <Button onClick={() => setIsForgotOpen(true)}>Forgot password?</Button>
      <ForgotPasswordDialog open={isForgotOpen} onClose={() => setIsForgotOpen(false)} />
    </CardPage>
  )
}
