/*
 * Lets platform staff search tenants, open one with its users and notes, and act on its website,
 * its access and its people. The actions share the wrapper `action`, which finds the tenant, runs
 * the step and then writes the audit entry. A step that refuses therefore leaves no entry. What
 * the step returns is kept as the entry's details.
 */
import type { Hono } from 'hono'
import type { Account } from '../business/companies'
import { staffOfAccount, updateStaff } from '../business/staff'
import type { Backend } from '../core/backend'
import { mentions, within } from '../core/lists'
import { refuse } from '../core/session'
import { siteKeeper } from '../public_site/sites'
import { type AdminRequest, adminRoutes } from './adminRoutes'
import { tenantRecord, tenantRows, tenantUsers } from './tenantViews'

const TENANT = '/tenants/:id'

const tenantOf = ({ find, params }: AdminRequest) => find('companies', params.id)

/**
 * Spaces alone count as no reason, since the trimmed text is then empty and falls through to the
 * refusal.
 */
const reasonOf = ({ body }: AdminRequest) => String(body.reason ?? '').trim() || refuse(400, 'reason_required')

/**
 * The user must belong to the tenant in the path. Otherwise the change would hit one business
 * while the audit entry named another.
 */
function userOf(request: AdminRequest): Account {
  const account = request.find('accounts', request.params.userId)
  return account.company_id === tenantOf(request).id ? account : refuse(404, 'Not found.')
}

/** Finding a tenant, looking into it, and acting on it. */
export function tenantRoutes(app: Hono, backend: Backend) {
  const { store } = backend
  const staff = adminRoutes(app, backend)
  const companies = store.table('companies')
  const keeper = siteKeeper(backend)

  // Both paths give the same answer.
  for (const path of ['/search', '/tenants'])
    staff.get(path, ({ query }) => {
      // The creation day is the first ten characters of the stored time, with no change of zone.
      // `has_domain` arrives as text: 'true' keeps tenants with a custom domain, 'false' those
      // without, and leaving it out keeps both.
      const found = companies.list(
        ({ name, slug, email, created_at = '', custom_domain }) =>
          mentions(query.q, name, slug, email) &&
          within(created_at.slice(0, 10), query.created_from, query.created_to) &&
          (!query.has_domain || query.has_domain === String(Boolean(custom_domain))),
      )
      return { tenants: tenantRows(backend, found) }
    })

  staff.get(TENANT, (request) => tenantRecord(backend, tenantOf(request)))
  staff.get(`${TENANT}/users`, (request) => ({ users: tenantUsers(backend, tenantOf(request)) }))
  staff.get(`${TENANT}/notes`, (request) => {
    const { id } = tenantOf(request)
    return {
      notes: store
        .table('tenant_notes')
        .list(({ company_id }) => company_id === id)
        .reverse(),
    }
  })

  /** What `act` returns is the audit entry's payload. */
  const action = (path: string, name: string, act: (id: number, request: AdminRequest) => unknown) =>
    staff.post(TENANT + path, (request) => {
      const { id, name: company_name } = tenantOf(request)
      // Must run before the audit call, which needs its result and must not happen if it refuses.
      const payload = act(id, request) as Record<string, unknown> | undefined
      request.audit(name, 'company', id, { company_name, payload })
    })

  action('/notes', 'tenant.note', (company_id, { body, now }) => {
    const note = String(body.note ?? '').trim() || refuse(400, 'A note needs a text.')
    store.table('tenant_notes').insert({ company_id, note, created_at: now })
  })
  action('/website/publish', 'website.publish', keeper.publish)
  action('/website/unpublish', 'website.unpublish', keeper.takeOffline)
  // The braces drop what `publish` returns, so this entry has no payload. A site that is offline
  // is refused, so this route cannot put it online by accident.
  action('/website/republish', 'website.republish', (id) => {
    if (!store.table('sites').get(id)?.is_live) refuse(409, 'This website is not published.')
    keeper.publish(id)
  })
  // The sandbox keeps no cache.
  action('/website/clear-cache', 'website.clear_cache', () => undefined)

  action('/disable', 'tenant.disable', (id, request) => {
    const reason = reasonOf(request)
    companies.update(id, { disabled: true, disabled_at: request.now, disabled_reason: reason })
    return { reason }
  })
  // `void` discards the updated company, which would otherwise be stored in the audit entry as its
  // payload.
  action('/enable', 'tenant.enable', (id) => void companies.update(id, { disabled: false }))

  action('/users/:userId/disable', 'tenant_user.disable', (_, request) => {
    // The user is checked before the reason, so a wrong id gives 404 even when the reason is
    // missing too.
    const { id, email } = userOf(request)
    const reason = reasonOf(request)
    store.table('accounts').update(id, { disabled: true })
    return { email, reason }
  })
  action('/users/:userId/enable', 'tenant_user.enable', (_, request) => {
    const account = userOf(request)
    // An account need not have a staff record. Where there is one, it is set to active as well, so
    // that the two do not disagree.
    const member = staffOfAccount(backend, account)
    if (member) updateStaff(backend, member, { status: 'active' })
    store.table('accounts').update(account.id, { disabled: false })
    return { email: account.email }
  })
}
