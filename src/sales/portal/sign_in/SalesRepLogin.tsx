/*
 * Signs a sales rep in and decides where they go next. The typed credentials go to
 * `repAuthApi.logIn`, which stores the session and resolves to a path; `goOn` receives that path
 * once the login has succeeded. A failed login leaves the rep on the form, with the alert below
 * the fields.
 */
import Button from '@mui/material/Button'
import { useForm } from 'react-hook-form'
import { Link, useNavigate, useSearchParams } from 'react-router'
import { useAction } from '@/core/http/useAction'
import { safeNextPath } from '@/core/session/landing'
import { closeSignInTab } from '@/core/session/signInTab'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { FormText } from '@/core/ui/form/FormFields'
import { CardPage } from '@/platform_admin/shared/CardPage'
import { REP_HOME_PATH } from '../salesRepApi'
import { LOGIN_FAILED, repAuthApi } from './repAuthApi'

export function SalesRepLogin() {
  const navigate = useNavigate()
  const { control, handleSubmit } = useForm({ defaultValues: { email: '', password: '' } })
  const login = useAction({ mutationFn: repAuthApi.logIn, isRepeatable: true })
  const [query] = useSearchParams()

  // A path other than the home path, such as the agreement page, is taken at once, and `next` is
  // not looked at. For the home path the tab is closed if `closeSignInTab` manages it; otherwise
  // the rep goes to the `next` address from the query, filtered through `safeNextPath`, or home
  // when that yields nothing.
  function goOn(path: string) {
    if (path !== REP_HOME_PATH) navigate(path)
    else if (!closeSignInTab()) navigate(safeNextPath(query.get('next')) || path)
  }

  return (
    <CardPage title="Sales Rep Login" onSubmit={handleSubmit((typed) => login.run(typed, { onSuccess: goOn }))}>
      <FormText control={control} name="email" label="Email" autoComplete="username" />
      <FormText control={control} name="password" label="Password" type="password" autoComplete="current-password" />
      <FailureAlert of={login} fallback={LOGIN_FAILED} words="fixed" />
      <Button type="submit" variant="contained" loading={login.isPending}>
        Login
      </Button>
      <Button component={Link} to="/sales/forgot">
        Forgot password?
      </Button>
    </CardPage>
  )
}
