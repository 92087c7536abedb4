/*
 * Shows one card with a login tab and a sign-up tab, which share the same typed fields, the same
 * account hook and one submit button. A submit goes to code verification when a code has been
 * sent, otherwise to login or registration, depending on the tab. When the hook delivers a token,
 * the card stores the session and moves on to the page named in the query or to a home page.
 * Problems found before a request and failures reported after one appear in the same alert,
 * because both end up in the hook's error.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Card from '@mui/material/Card'
import CardContent from '@mui/material/CardContent'
import Link from '@mui/material/Link'
import Stack from '@mui/material/Stack'
import Tab from '@mui/material/Tab'
import Tabs from '@mui/material/Tabs'
import Typography from '@mui/material/Typography'
import { useState } from 'react'
import { useSearchParams } from 'react-router'
import { resolveTimezone } from '@/core/dates/zones'
import { classifyHost } from '@/core/hosts/hosts'
import { clientHomePath, safeNextPath } from '@/core/session/landing'
import { signInReason } from '@/core/session/signInReason'
import { PasswordField } from '@/sign_in/shared/PasswordField'
import { TextInput } from '@/sign_in/shared/TextInput'
import { ClientForgotPasswordForm } from './ClientForgotPasswordForm'
import { ClientTimezone } from './ClientTimezone'
import { CodeFields } from './CodeFields'
import { SESSION_NOT_KEPT, startClientSession } from './clientSession'
import { AGREEMENT_MISSING, PlatformAgreement } from './PlatformAgreement'
import { useClientAccount } from './useClientAccount'
import { useFields } from './useFields'

/**
 * Every key here is required at sign-up, because the check in submit walks all values; an optional
 * field added here would block registration while it is empty.
 */
const emptyFields = () => ({ first_name: '', last_name: '', email: '', phone: '', password: '' })

/** Where a tenant's client signs in or up on the tenant's own domain. */
export function ClientAccountCard({ slug = '' }: { slug?: string }) {
  const [query] = useSearchParams()
  const [tab, setTab] = useState<'login' | 'register'>('login')
  const { values, field } = useFields(emptyFields)
  // The function itself is passed, not its result, so React calls it for the first render only and
  // a zone the client picks is kept on later renders.
  const [timezone, setTimezone] = useState(resolveTimezone)
  const [code, setCode] = useState('')
  const [hasAgreed, setHasAgreed] = useState(false)
  const [isForgotten, setIsForgotten] = useState(false)
  // The callback may name account before this statement has finished, because it runs only after a
  // request has returned a token.
  const account = useClientAccount(slug, (token) => {
    // On a custom domain the bookings page sits at the root of the site; on other hosts the path
    // is built from the slug.
    const home = classifyHost() === 'custom' ? '/?page=my-bookings' : clientHomePath(slug)
    // A next page that safeNextPath turns into an empty result falls back to home, while
    // next=%2Fbasket leads to /basket. When the browser refuses to store the session, no page
    // opens and the card shows the reason instead.
    if (!startClientSession(token, slug, safeNextPath(query.get('next')) || home)) account.refuse(SESSION_NOT_KEPT)
  })
  const { error, isBusy, codeSentTo } = account
  const isNew = tab === 'register'
  // An error from the last attempt hides the sign-in reason from the query, and the reason is left
  // out on the sign-up tab.
  const notice = error || (isNew ? '' : signInReason(query))

  function submit() {
    // This has to come first: once a code is sent the fields are replaced, and the same button
    // must send the code, not a second login or registration.
    if (codeSentTo) return void account.verify(code)
    // Login does not check for empty fields here, so a blank email or password goes out with the
    // request.
    if (!isNew) return void account.login({ email: values.email, password: values.password, timezone })
    // The agreement is tested before the fields, so an untouched sign-up form reports the
    // agreement first.
    if (!hasAgreed) return account.refuse(AGREEMENT_MISSING)
    // Trimming serves the test alone: a phone of three spaces counts as missing, but " Nia "
    // passes and is sent with its spaces.
    if (Object.values(values).some((value) => !value.trim())) return account.refuse('All fields are required.')
    void account.register({ ...values, timezone })
  }

  return (
    <Card sx={{ maxWidth: 480, mx: 'auto', my: { xs: 3, md: 6 } }}>
      <CardContent sx={{ p: { xs: 2.5, sm: 4 } }}>
        <Typography variant="h5" component="h1" sx={{ fontWeight: 800 }}>
          Client Account
        </Typography>
        <Tabs
          value={tab}
          variant="fullWidth"
          sx={{ mb: 2 }}
          onChange={(_event, next) => {
            setTab(next)
            // The code is held here and the sent-to address in the hook, so both are cleared to
            // bring the fields back. The typed fields, the zone and the agreement survive a change
            // of tab.
            setCode('')
            account.restart()
          }}
        >
          <Tab value="login" label="Login" />
          <Tab value="register" label="Sign Up" />
        </Tabs>
        <form
          noValidate
          onSubmit={(event) => {
            // Without this the browser would submit the form itself and reload the page, losing
            // what was typed.
            event.preventDefault()
            submit()
          }}
        >
          <Stack sx={{ gap: 2 }}>
            {notice && <Alert severity="error">{notice}</Alert>}
            {codeSentTo ? (
              <CodeFields account={account} code={code} onChange={setCode} />
            ) : (
              <>
                {isNew && (
                  <Stack direction="row" sx={{ gap: 2 }}>
                    <TextInput label="First" autoComplete="given-name" {...field('first_name')} />
                    <TextInput label="Last" autoComplete="family-name" {...field('last_name')} />
                  </Stack>
                )}
                <TextInput label="Email" type="email" autoComplete="email" {...field('email')} />
                {isNew && <TextInput label="Phone" type="tel" autoComplete="tel" {...field('phone')} />}
                <PasswordField
                  label="Password"
                  autoComplete={isNew ? 'new-password' : 'current-password'}
                  {...field('password')}
                />
                <ClientTimezone value={timezone} onChange={setTimezone} />
                {isNew ? (
                  <PlatformAgreement hasAgreed={hasAgreed} onChange={setHasAgreed} />
                ) : (
                  <Link
                    component="button"
                    type="button"
                    sx={{ alignSelf: 'start' }}
                    onClick={() => setIsForgotten(true)}
                  >
                    Forgot password?
                  </Link>
                )}
              </>
            )}
            <Button type="submit" variant="contained" size="large" disabled={isBusy}>
              {isNew && (isBusy ? 'Creating account...' : 'Create account')}
              {!isNew && (isBusy ? 'Logging in...' : 'Login')}
            </Button>
          </Stack>
        </form>
      </CardContent>
      <ClientForgotPasswordForm open={isForgotten} onClose={() => setIsForgotten(false)} companySlug={slug} isPlain />
    </Card>
  )
}
