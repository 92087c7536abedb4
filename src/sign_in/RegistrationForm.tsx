/*
 * Draws the registration form and keeps what is typed in one state object. Every input writes back
 * through change, and each render works out anew what is still missing. That list disables the
 * button, is spelled out beneath it and becomes the problem passed to onSubmit. Sending is left to
 * the parent, which reports back through submission and isDone.
 */
import InfoOutlined from '@mui/icons-material/InfoOutlined'
import Button from '@mui/material/Button'
import IconButton from '@mui/material/IconButton'
import Link from '@mui/material/Link'
import Stack from '@mui/material/Stack'
import Tooltip from '@mui/material/Tooltip'
import Typography from '@mui/material/Typography'
import { type ChangeEvent, useId, useState } from 'react'
import { Link as RouterLink } from 'react-router'
import type { Progress } from '@/core/http/useAction'
import { appendQueryParams } from '@/core/session/landing'
import { REGISTER_ROLE_OPTIONS } from '@/core/session/roles'
import { AgreementBox } from './AgreementBox'
import { BackToWebsite } from './account_page/BackToWebsite'
import { RoleChoice } from './account_page/RoleChoice'
import { SideTooltip } from './account_page/SideTooltip'
import { missingIn, newRegistration, type Registration } from './registration'
import { AccountForm } from './shared/AccountForm'
import { ClosingLine } from './shared/ClosingLine'
import { FormSection } from './shared/FormSection'
import { ActionOutcome } from './shared/Outcome'
import { PasswordField } from './shared/PasswordField'
import { TextInput } from './shared/TextInput'
import { TimezoneChoice } from './shared/TimezoneChoice'

interface Props {
  /** The tenant from whose site the visitor comes; empty for everybody else. */
  site: string
  /**
   * Owned by the parent. The form reads it to show the outcome and to block the button while a
   * request is pending.
   */
  submission: Progress & { data?: string }
  /** The account exists; the sign-in page is about to open. */
  isDone: boolean
  /** `problem` says what keeps the form from being sent, if anything. */
  onSubmit: (registration: Registration, problem: string) => void
}

/**
 * Built once outside the component because it depends on no props or state. The icon has no text,
 * so aria-label gives the button its name for screen readers.
 */
const passwordHint = (
  <>
    Use 12+ characters with numbers, capital and small letters, and symbols.
    <Tooltip title="At least 12 characters · One uppercase letter · One lowercase letter · One number · One symbol">
      <IconButton size="small" aria-label="Password rules" sx={{ p: 0.25, ml: 0.5 }}>
        <InfoOutlined sx={{ fontSize: 16 }} />
      </IconButton>
    </Tooltip>
  </>
)

/**
 * A non-empty site also hides the hint about starting as a business owner, and it goes into the
 * sign-in link so that the tenant is kept.
 */
export function RegistrationForm({ site, submission, isDone, onSubmit }: Props) {
  // Whether there is a site matters for the starting values only. The initializer runs once, so a
  // site that changes later does not reset what was typed.
  const [registration, setRegistration] = useState(() => newRegistration(site !== ''))
  const { password, confirmation, timezone, role, hasAgreed } = registration
  // Merges into the latest state rather than the one from this render, so two changes made in
  // quick succession do not undo each other.
  const change = (changes: Partial<Registration>) => setRegistration((current) => ({ ...current, ...changes }))
  // Returns the props that the text and password inputs have in common, to be spread into them.
  // The listed names are limited to fields holding plain text; time zone, role and agreement have
  // handlers of their own.
  const field = (name: 'firstName' | 'lastName' | 'email' | 'phone' | 'password' | 'confirmation') => ({
    required: true,
    value: registration[name],
    // The computed key picks the field: typing "a" into the input made with field('email') calls
    // change({ email: 'a' }) and leaves the rest untouched.
    onChange: (event: ChangeEvent<HTMLInputElement | HTMLTextAreaElement>) => change({ [name]: event.target.value }),
  })
  // Derived on every render and not stored, so it cannot fall out of step with the fields.
  // Differing passwords count as well, not just empty fields.
  const missing = missingIn(registration)
  // Ties the button to the caption below it, so that screen readers give the reason along with the
  // button. The caption element is drawn even when nothing is missing, which keeps the reference
  // valid.
  const reasonId = useId()
  // An untouched confirmation is not marked as wrong. With the password "Abcdef1!", an empty
  // confirmation gives false, "x" gives true, and the full password gives false again.
  const differs = confirmation !== '' && confirmation !== password

  // The disabled button already holds back an incomplete form, yet onSubmit passes the problem
  // along too, so a submit that gets past the button is refused by the parent. After success
  // isDone keeps the button disabled until the page leaves.
  return (
    <>
      {!site && (
        <SideTooltip title="Enterprise-grade scheduling & payroll, made simple. Whether you're a business owner, team member, or customer, choose your role below and get started.">
          <Typography variant="body2" tabIndex={0} sx={{ alignSelf: 'start' }}>
            Start with business owner for full billing and operations access.
          </Typography>
        </SideTooltip>
      )}
      <ActionOutcome of={submission} fallback="Registration failed!" />
      <AccountForm
        onSubmit={() => onSubmit(registration, missing.length ? 'Double-check the fields above and try again.' : '')}
      >
        <Stack sx={{ gap: 3 }}>
          <FormSection title="Workspace details">
            <Stack direction={{ xs: 'column', sm: 'row' }} sx={{ gap: 2 }}>
              <TextInput
                label="First Name"
                autoComplete="given-name"
                slotProps={{ htmlInput: { autoCapitalize: 'words' } }}
                {...field('firstName')}
              />
              <TextInput
                label="Last Name"
                autoComplete="family-name"
                slotProps={{ htmlInput: { autoCapitalize: 'words' } }}
                {...field('lastName')}
              />
            </Stack>
            <TextInput
              label="Email"
              type="email"
              autoComplete="email"
              slotProps={{ htmlInput: { inputMode: 'email', autoCapitalize: 'none' } }}
              {...field('email')}
            />
            <TextInput
              label="Phone"
              type="tel"
              autoComplete="tel"
              slotProps={{ htmlInput: { inputMode: 'tel' } }}
              {...field('phone')}
            />
            <PasswordField
              label="Password"
              autoComplete="new-password"
              helperText={passwordHint}
              {...field('password')}
            />
            <PasswordField
              label="Confirm Password"
              autoComplete="new-password"
              error={differs}
              helperText={differs && 'Passwords must match'}
              {...field('confirmation')}
            />
          </FormSection>
          <FormSection title="Preferences">
            <TimezoneChoice role={role} value={timezone} onChange={(zone) => change({ timezone: zone })} required />
            <RoleChoice
              required
              value={role}
              onChange={(value) => change({ role: value })}
              options={REGISTER_ROLE_OPTIONS}
            />
            <Typography variant="caption">Employees are invited by their manager.</Typography>
          </FormSection>
          <FormSection title="Compliance">
            <AgreementBox hasAgreed={hasAgreed} onChange={(agreed) => change({ hasAgreed: agreed })} />
            <Button
              type="submit"
              variant="contained"
              disabled={missing.length > 0 || submission.isPending || isDone}
              aria-describedby={reasonId}
            >
              {submission.isPending ? 'Registering...' : 'Create account'}
            </Button>
            <Typography id={reasonId} variant="caption">
              {missing.length > 0 && `Still missing: ${missing.join(', ')}.`}
            </Typography>
          </FormSection>
        </Stack>
        <ClosingLine question="Already have an account?">
          <Link component={RouterLink} to={appendQueryParams('/login', { site })}>
            Log in
          </Link>
        </ClosingLine>
      </AccountForm>
      <BackToWebsite />
    </>
  )
}
