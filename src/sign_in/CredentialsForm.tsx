/*
 * Renders the first sign-in step: email, password, role, time zone and the choice to remember the
 * device. The form has no state of its own. Each input shows a value from the sign-in object and
 * reports a change back as a partial record, and submitting hands control to that same object.
 * Links to password recovery and registration carry the site along.
 */
import Button from '@mui/material/Button'
import Checkbox from '@mui/material/Checkbox'
import FormControlLabel from '@mui/material/FormControlLabel'
import Link from '@mui/material/Link'
import Stack from '@mui/material/Stack'
import { Link as RouterLink } from 'react-router'
import { appendQueryParams } from '@/core/session/landing'
import { LOGIN_ROLE_OPTIONS } from '@/core/session/roles'
import { RoleChoice } from './account_page/RoleChoice'
import { AccountForm } from './shared/AccountForm'
import { ClosingLine } from './shared/ClosingLine'
import { FormSection } from './shared/FormSection'
import { PasswordField } from './shared/PasswordField'
import { TextInput } from './shared/TextInput'
import { TimezoneChoice } from './shared/TimezoneChoice'
import type { useSignIn } from './useSignIn'

interface Props {
  signIn: ReturnType<typeof useSignIn>
  /**
   * Added as a query parameter to the links that leave this form, so the next page still knows
   * which site the visitor came from.
   */
  site: string
}

export function CredentialsForm({ signIn, site }: Props) {
  // Each call to change names just the field that was edited, so the other credentials must
  // survive it.
  const { credentials, change, isBusy } = signIn
  // Because these values live in the sign-in object and not here, the form can be taken off the
  // screen for the code step without losing them.
  const { email, password, role, timezone, rememberDevice } = credentials
  // The time zone choice is given the role as well, so it is drawn again when another role is
  // picked. The email input turns off automatic capitals, which phone keyboards would otherwise
  // put at its start.
  return (
    <AccountForm onSubmit={signIn.submitCredentials}>
      <FormSection title="Account access">
        <TextInput
          label="Email"
          type="email"
          required
          autoFocus
          autoComplete="email"
          value={email}
          onChange={(event) => change({ email: event.target.value })}
          slotProps={{ htmlInput: { inputMode: 'email', autoCapitalize: 'none' } }}
        />
        <PasswordField
          label="Password"
          required
          value={password}
          onChange={(event) => change({ password: event.target.value })}
        />
        <Stack
          direction="row"
          sx={{ flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 0.5 }}
        >
          <FormControlLabel
            label="Remember this device for 30 days"
            control={
              <Checkbox checked={rememberDevice} onChange={(_event, checked) => change({ rememberDevice: checked })} />
            }
          />
          <Link component={RouterLink} to={appendQueryParams('/forgot-password', { site })}>
            Forgot password?
          </Link>
        </Stack>
        <RoleChoice value={role} onChange={(value) => change({ role: value })} options={LOGIN_ROLE_OPTIONS} />
        <TimezoneChoice role={role} value={timezone} onChange={(zone) => change({ timezone: zone })} />
        <Button type="submit" variant="contained" loading={isBusy}>
          Sign In
        </Button>
      </FormSection>
      <ClosingLine question="New to Korvanta?">
        <Button component={RouterLink} to={appendQueryParams('/register', { site })}>
          Create an account
        </Button>
      </ClosingLine>
    </AccountForm>
  )
}
