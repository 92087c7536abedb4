/*
 * Signs accounts in, registers them, changes their passwords and tells a signed-in account its
 * profile. A login that passes its checks ends in a token at once or in a mailed code, which has
 * to be traded for a token at /verify-otp. In the same way /forgot-password mails a link whose
 * token the reset routes use up. Pending codes and reset tokens live in two maps inside routes,
 * apart from the store, so they last only as long as the process.
 */
import { randomInt, randomUUID } from 'node:crypto'
import type { Context, Hono } from 'hono'
import type { Account, Company } from '../business/companies'
import { employeeView, hire, staffOfAccount } from '../business/staff'
import type { SandboxArea } from '../core/area'
import type { Backend } from '../core/backend'
import { issueToken, refuse, requireAccount } from '../core/session'
import { storedSession } from './storedSession'

interface LoginBody {
  email?: string
  password?: string
  role?: string
  company_slug?: string
}

const CODE_MINUTES = 10
const RESET_MINUTES = 60

const json = async <T>(context: Context): Promise<Partial<T>> => {
  try {
    // The await must stay inside the try: a promise returned as it is would reject outside, and
    // the catch would miss it.
    return (await context.req.json()) as Partial<T>
  } catch {
    return refuse(400, 'The request has no readable body.')
  }
}

/**
 * Compares without regard to case and outer spaces: ' Ann ' equals 'ann'.
 */
const sameAddress = (a = '', b = '') => a.trim().toLowerCase() === b.trim().toLowerCase()

function routes(app: Hono, backend: Backend) {
  const { store, outbox } = backend
  const accounts = store.table('accounts')
  const companies = store.table('companies')
  // Keyed by account id, so an account has one pending code at most and a new one replaces it.
  const codes = new Map<number, { code: string; until: number; tries: number }>()
  // Keyed by token, so several links for one account can be open at once.
  const resets = new Map<string, { account: number; until: number }>()

  const byEmail = (email?: string) => accounts.find((account) => sameAddress(account.email, email))
  const signedIn = (account: Account) => ({
    access_token: issueToken(account, backend),
    company_id: account.company_id,
  })

  function sendCode(account: Account) {
    // The upper bound is exclusive: the result runs from 100000 to 999999, so it has six digits
    // and no leading zero.
    const code = String(randomInt(100_000, 1_000_000))
    codes.set(account.id, { code, until: backend.now().plus({ minutes: CODE_MINUTES }).toMillis(), tries: 0 })
    outbox.send({ to: account.email, subject: 'Your sign-in code', text: `Your one-time code for Korvanta:`, code })
  }

  app.post('/login', async (context) => {
    const { email, password, role, company_slug } = await json<LoginBody>(context)
    const account = byEmail(email)
    // An unknown address and a wrong password get the same answer. The checks of role and
    // disabling come after this one, so their more telling answers go only to a caller with the
    // right password.
    if (!account || account.password !== password) return refuse(401, 'Invalid email or password.')
    if (account.role !== role) return refuse(403, { error: 'This account has another role.', role: account.role })
    if (account.disabled) return refuse(403, { code: 'USER_DISABLED' })
    if (account.company_id && companies.get(account.company_id)?.disabled)
      return refuse(403, { code: 'TENANT_DISABLED' })
    // A client who comes from a tenant's own site books at once; everybody else proves the address first.
    if (account.role === 'client' && company_slug) return context.json(signedIn(account))
    sendCode(account)
    return context.json({
      message: 'We sent a one-time code to your email.',
      force_password_change: account.must_change_password ?? false,
    })
  })

  // Only the sandbox has this: journeys that sign in side by side would take each other's one-time codes.
  app.post('/demo-session', async (context) => {
    const { email, password } = await json<LoginBody>(context)
    const account = byEmail(email)
    if (!account || account.password !== password) return refuse(401, 'Invalid email or password.')
    return context.json({
      ...storedSession(account, backend),
      company_currency: companies.get(account.company_id)?.currency,
    })
  })

  app.post('/login/resend-otp', async (context) => {
    const account = byEmail((await json<LoginBody>(context)).email)
    // Sends again only where a code was sent before, since no password is asked here. An expired
    // code still counts, as it stays in the map until it is used or replaced.
    if (account && codes.has(account.id)) sendCode(account)
    return context.json({ ok: true })
  })

  app.post('/verify-otp', async (context) => {
    const { email, otp } = await json<{ email: string; otp: string }>(context)
    const account = byEmail(email)
    const sent = account && codes.get(account.id)
    // The fifth wrong code brings tries to 5, so the sixth attempt is refused even when its code
    // is right.
    if (!account || !sent || sent.until < backend.now().toMillis() || sent.tries >= 5)
      return refuse(401, 'This code has expired. Please request a new one.')
    // A missing otp is turned into a string first; left undefined, it would equal an absent
    // fixed_code and sign the caller in.
    if (![sent.code, account.fixed_code].includes(otp?.trim() ?? '')) {
      sent.tries += 1
      return refuse(401, 'Invalid code.')
    }
    // Used up here, so a mailed code signs in once.
    codes.delete(account.id)
    return context.json(signedIn(account))
  })

  app.post('/register', async (context) => {
    const body = await json<Account & { password_confirm: string; company_slug: string; agreed_to_terms: boolean }>(
      context,
    )
    const { email = '', password = '', first_name = '', last_name = '', phone = '', timezone = 'UTC' } = body
    if (!email.includes('@') || !password || !first_name) return refuse(400, 'Please fill in every field.')
    if (password !== (body.password_confirm ?? password)) return refuse(400, 'Passwords do not match.')
    if (!body.agreed_to_terms) return refuse(400, 'Please agree to the terms.')
    // Any other role that is asked for, 'admin' too, becomes manager.
    const role = body.role === 'client' ? 'client' : 'manager'
    // Checked before openCompany runs, so that a refused registration leaves no company behind.
    if (byEmail(email)) {
      const text = 'An account with this email already exists.'
      return refuse(409, role === 'client' ? { error: 'account_exists', message: text } : text)
    }
    const joined = companies.find(({ slug }) => slug === body.company_slug)
    // A client joins the company of the slug, or none when no slug matches; a manager gets a new
    // company.
    const company_id =
      role === 'client' ? (joined?.id ?? null) : openCompany(`${first_name} ${last_name}`, email, timezone)
    const person = { email, first_name, last_name, phone, timezone }
    if (role === 'manager' && company_id) hire(backend, { ...person, company_id, is_manager: true }, password)
    else accounts.insert({ ...person, password, role, company_id })
    outbox.send({ to: email, subject: 'Welcome to Korvanta', text: 'Your account is ready. You can sign in now.' })
    return context.json({ message: 'Registration successful! You can now log in.' }, 201)
  })

  function openCompany(owner: string, email: string, timezone: string): number {
    // The first eight characters of a UUID are the hex digits before its first hyphen, as in
    // studio-1f0c9a7e.
    const slug = `studio-${randomUUID().slice(0, 8)}`
    const place = { phone: '', address: '', city: '', country_code: 'CA', currency: 'CAD', custom_domain: null }
    const created_at = backend.now().toISO() ?? ''
    return companies.insert({ slug, name: `${owner}'s studio`, description: '', email, timezone, created_at, ...place })
      .id
  }

  app.post('/forgot-password', async (context) => {
    const account = byEmail((await json<LoginBody>(context)).email)
    if (account) {
      const token = randomUUID()
      resets.set(token, { account: account.id, until: backend.now().plus({ minutes: RESET_MINUTES }).toMillis() })
      const href = `${backend.appOrigin}/reset-password?token=${token}&type=${account.role}`
      const text = 'Somebody asked for a new password for this address.'
      outbox.send({
        to: account.email,
        subject: 'Reset your password',
        text,
        links: [{ label: 'Choose a new password', href }],
      })
    }
    // The answer never tells whether an address has an account.
    return context.json({ message: 'If this address has an account, a reset link is on its way.' })
  })

  for (const path of ['/reset-password', '/recruiter/reset-password'])
    app.post(path, async (context) => {
      const { token = '', password } = await json<{ token: string; password: string }>(context)
      const reset = resets.get(token)
      // Reset links are bound to the kind of account: a recruiter's token works on the /recruiter
      // path alone, everybody else's on the plain one alone.
      const isEmployee = reset && accounts.get(reset.account)?.role === 'recruiter'
      if (!reset || reset.until < backend.now().toMillis() || isEmployee !== path.startsWith('/recruiter'))
        return refuse(400, 'This reset link has expired.')
      // Checked before the token is deleted, so that an empty password does not use up the link.
      if (!password) return refuse(400, 'Please choose a password.')
      resets.delete(token)
      accounts.update(reset.account, { password, must_change_password: false })
      return context.json({ message: 'Your password has been reset.' })
    })

  app.post('/change-password', async (context) => {
    const account = requireAccount(context, backend)
    const { current_password, new_password } = await json<{ current_password: string; new_password: string }>(context)
    if (account.must_change_password && current_password !== account.password)
      return refuse(400, 'The temporary password is not right.')
    if (!new_password) return refuse(400, 'Please choose a password.')
    accounts.update(account.id, { password: new_password, must_change_password: false })
    return context.json({ message: 'Password updated successfully.' })
  })

  const profile = (context: Context) => {
    const account = requireAccount(context, backend)
    const company = account.company_id ? companies.get(account.company_id) : undefined
    return { account, company }
  }

  for (const path of ['/auth/me', '/me', '/api/auth/me'])
    app.get(path, (context) => {
      const { account, company } = profile(context)
      // The password is taken out here, since the rest of the account goes into the answer.
      const { password: _, ...user } = account
      const name = `${account.first_name} ${account.last_name}`.trim()
      const member = staffOfAccount(backend, account)
      // Later spreads win: is_manager and full_name hold as given for an account without a staff
      // record, and employeeView may replace them for the others.
      return context.json({
        ...user,
        name,
        full_name: name,
        is_manager: false,
        ...(member && employeeView(member)),
        company: company && publicCompany(company),
      })
    })
  app.get('/manager/profile', (context) => context.json({ company_id: profile(context).account.company_id }))
  app.get('/api/company/me', (context) => {
    const { account, company } = profile(context)
    return context.json({ company_id: account.company_id, slug: company?.slug })
  })

  app.post('/telemetry/ping', (context) => {
    requireAccount(context, backend)
    return context.json({ ok: true })
  })
}

/**
 * Names the fields that may go out, so a field added to Company stays in until it is listed here.
 * routes can use it though it is declared further down, because it runs only when a request comes
 * in.
 */
const publicCompany = ({ id, slug, name, currency, timezone }: Company) => ({ id, slug, name, currency, timezone })

export const signIn: SandboxArea = { routes }
