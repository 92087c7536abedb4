import { randomUUID } from 'node:crypto'
import type { Account } from '../business/companies'
import type { Backend } from '../core/backend'
import { issueToken, refuse } from '../core/session'
import { isoNow } from './data'

type PlatformRole = Extract<Account['role'], 'admin' | 'rep'>

const LINK_HOURS = 24
const MIN_PASSWORD_LENGTH = 8
const RESET_PAGES: Partial<Record<Account['role'], string>> = { admin: '/admin/reset-password', rep: '/sales/reset' }

/** The account of an address; with a role, only one of that role. */
export const accountByEmail = ({ store }: Backend, email = '', role?: PlatformRole) =>
  store
    .table('accounts')
    .find((account) => account.email.toLowerCase() === email.trim().toLowerCase() && (!role || account.role === role))

/** An address as it is stored; refuses one that is none, or that belongs to another account. */
export function freeEmail(backend: Backend, email = '', ownId?: number): string {
  if (!/^\S+@\S+$/.test(email.trim())) refuse(400, 'Please enter a valid email.')
  const holder = accountByEmail(backend, email)
  if (holder && holder.id !== ownId) refuse(409, 'An account with this email already exists.')
  return email.trim().toLowerCase()
}

/** An account of the platform's own people. Without a password nobody can sign in before following a mailed link. */
export const addPlatformAccount = (
  { store }: Backend,
  fields: { role: PlatformRole; email: string } & Partial<Account>,
) =>
  store.table('accounts').insert({
    password: randomUUID(),
    first_name: '',
    last_name: '',
    phone: '',
    timezone: '',
    company_id: null,
    ...fields,
  })

/** Signs an admin or a rep in. */
export function platformLogin(
  backend: Backend,
  role: PlatformRole,
  credentials: { email?: string; password?: string },
) {
  const account = accountByEmail(backend, credentials.email, role)
  if (!account || account.password !== credentials.password) refuse(401, 'Invalid email or password.')
  if (account.disabled) refuse(403, { code: 'USER_DISABLED', error: 'This account is deactivated.' })
  return { account, token: issueToken(account, backend) }
}

/** Mails an admin or a rep the link to their own page for choosing a password. */
export function sendPasswordLink(backend: Backend, account: Account, subject = 'Set your Korvanta password') {
  const token = randomUUID()
  const expires_at = backend.now().plus({ hours: LINK_HOURS }).toISO() ?? ''
  backend.store.table('password_links').insert({ account_id: account.id, token, expires_at })
  backend.outbox.send({
    to: account.email,
    subject,
    text: `This link works once, for ${LINK_HOURS} hours.`,
    links: [{ label: 'Choose a password', href: `${backend.appOrigin}${RESET_PAGES[account.role]}?token=${token}` }],
  })
}

export function redeemPasswordLink(backend: Backend, role: PlatformRole, token: unknown, password = ''): Account {
  const links = backend.store.table('password_links')
  const accounts = backend.store.table('accounts')
  const link = links.find((row) => row.token === token && row.expires_at > isoNow(backend))
  const account = accounts.get(link?.account_id)
  if (account?.role !== role) refuse(400, 'This reset link is invalid or has expired.')
  if (password.length < MIN_PASSWORD_LENGTH) refuse(400, `Password must be at least ${MIN_PASSWORD_LENGTH} characters.`)
  for (const { id } of links.list(({ account_id }) => account_id === account.id)) links.remove(id)
  accounts.update(account.id, { password })
  return account
}
