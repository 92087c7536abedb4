/*
 * Serves the login of the platform's staff and the management of their accounts. Login, forgotten
 * password and reset take no token and share the small wrapper `open`, while the other routes go
 * through `adminRoutes`, which supplies the caller as `me`. An invited person gets an account and
 * a mailed link, and sets the password through the reset route. Changes to staff accounts are
 * written to the audit log.
 */
import type { Hono } from 'hono'
import { PLATFORM_TEAM_ROLES, type PlatformAdminUser } from '@/platform_admin/common/platformAdminUser'
import type { NewTeamUser, PlatformTeamUser } from '@/platform_admin/team/teamApi'
import { TICKET_SUBJECTS } from '@/platform_admin/tickets/supportTicket'
import type { Account } from '../business/companies'
import { jsonBody } from '../business/staffRoutes'
import type { Backend } from '../core/backend'
import { refuse } from '../core/session'
import { ADMIN_BASE, type AdminRequest, adminRoutes, roleOf, STAFF_MANAGERS } from './adminRoutes'
import { writeAudit } from './data'
import {
  accountByEmail,
  addPlatformAccount,
  freeEmail,
  platformLogin,
  redeemPasswordLink,
  sendPasswordLink,
} from './platformAccounts'

const teamUser = (account: Account): PlatformTeamUser => ({
  id: account.id,
  email: account.email,
  role: roleOf(account),
  is_active: !account.disabled,
})

/**
 * Tenants' accounts live in the same table, so their ids are answered with 404, as if they did not
 * exist. Routes that take an account id go through here before they act.
 */
function member({ find, params }: AdminRequest<object>): Account {
  const account = find('accounts', params.id)
  return account.role === 'admin' ? account : refuse(404, 'Not found.')
}

export function adminAuthRoutes(app: Hono, backend: Backend) {
  // A handler that returns nothing is answered with `{ ok: true }`.
  const open = (path: string, handle: (body: Partial<Record<string, string>>) => object | undefined) =>
    app.post(`${ADMIN_BASE}/auth/${path}`, async (context) =>
      context.json(handle(await jsonBody<Record<string, string>>(context)) ?? { ok: true }),
    )

  open('login', (credentials) => ({ token: platformLogin(backend, 'admin', credentials).token }))

  // The answer never tells whether an address has an account.
  open('forgot', ({ email }) => {
    const account = accountByEmail(backend, email, 'admin')
    if (account && !account.disabled) sendPasswordLink(backend, account, 'Reset your platform admin password')
  })

  // Nobody is logged in here, so the entry names the account that the link belonged to as the one
  // who acted.
  open('reset', ({ token, new_password }) => {
    const { id, email } = redeemPasswordLink(backend, 'admin', token, new_password)
    writeAudit(backend, 'team_user.set_password', 'team_user', id, { admin_email: email })
  })

  adminRoutes(app, backend).get('/auth/me', ({ me }): PlatformAdminUser => {
    return { id: me.id, email: me.email, role: roleOf(me), timezone: me.timezone }
  })
}

/** The platform's staff accounts, and what support agents cover. */
export function teamRoutes(app: Hono, backend: Backend) {
  // Limited to the roles in `STAFF_MANAGERS`; a support agent is refused with 403.
  const managers = adminRoutes(app, backend, ...STAFF_MANAGERS)
  const accounts = backend.store.table('accounts')

  managers.get('/team/users', () => ({ users: accounts.list(({ role }) => role === 'admin').map(teamUser) }))

  managers.post<NewTeamUser>('/team/users', ({ me, body, audit }) => {
    // The role must be one from the list, so an unknown text cannot end up in `platform_role`.
    const platform_role =
      PLATFORM_TEAM_ROLES.find(({ value }) => value === body.role)?.value ?? refuse(400, 'Unknown role.')
    // Without this, a manager of lower rank could invite an owner and so get round the limit on
    // changing owners below.
    if (platform_role === 'platform_owner' && roleOf(me) !== platform_role)
      refuse(403, 'Only an owner can create an owner.')
    // The account is made without a password; the link sent next is how its holder gets one.
    const account = addPlatformAccount(backend, { role: 'admin', platform_role, email: freeEmail(backend, body.email) })
    sendPasswordLink(backend, account, 'You are invited to the Korvanta admin console')
    audit('team_user.invite', 'team_user', account.id, { payload: { email: account.email, role: platform_role } })
    return Response.json(teamUser(account), { status: 201 })
  })

  managers.patch('/team/users/:id', (request) => {
    const { me, body, audit } = request
    const account = member(request)
    // Nobody can shut themselves out by mistake, and an owner's account can only be switched by
    // another owner.
    if (account.id === me.id) refuse(400, 'You cannot change your own account.')
    if (roleOf(account) === 'platform_owner' && roleOf(me) !== 'platform_owner')
      refuse(403, 'Only an owner can change an owner.')
    // A body without `is_active` counts as false, so it deactivates the account, and the log entry
    // says so too.
    accounts.update(account.id, { disabled: !body.is_active })
    audit(body.is_active ? 'team_user.activate' : 'team_user.deactivate', 'team_user', account.id)
  })

  managers.post('/team/users/:id/reset-password', (request) => {
    const account = member(request)
    sendPasswordLink(backend, account, 'Reset your platform admin password')
    request.audit('team_user.password_link', 'team_user', account.id)
  })

  managers.get('/team/coverage/:id', (request) => ({ subjects: member(request).coverage ?? [] }))

  managers.put<{ subjects: string[] }>('/team/coverage/:id', (request) => {
    const { id, email } = member(request)
    // The list replaces the old coverage as a whole. An empty or absent one passes the check, as
    // `every` is true for no items, and clears the coverage. One unknown subject refuses the
    // entire request and leaves the old list as it was.
    const { subjects = [] } = request.body
    if (!subjects.every((subject) => TICKET_SUBJECTS.some(({ value }) => value === subject)))
      refuse(400, 'Unknown subject.')
    accounts.update(id, { coverage: subjects })
    request.audit('team_user.coverage', 'team_user', id, { support_agent_email: email, payload: { subjects } })
  })
}
