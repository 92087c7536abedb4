/*
 * Serves the settings of one accounting provider and the consent page through which a connection
 * is made. Connecting takes two steps: a manager's request stores a consent with a random token,
 * and the form at that token's address turns it into a connection. Mappings are stored in one
 * shape for both providers and renamed to the provider's own fields on the way out. Reading routes
 * and changing routes are registered through separate staffRoutes calls, which carry the different
 * access rules.
 */
import { randomUUID } from 'node:crypto'
import type { Context, Hono } from 'hono'
import type {
  AccountingProvider,
  AccountMapping,
  ExportDefaults,
  TrackingMapping,
} from '@/payroll/accounting/accountingRecords'
import { outsidePage } from '../../booking/links/outsidePage'
import { type StaffRequest, staffRoutes, tenantTables } from '../../business/staffRoutes'
import type { Backend } from '../../core/backend'
import { refuse } from '../../core/session'
import type { Tenant } from '../data'
import { ACCOUNTS, CATALOGS, PRESETS } from './books'
import { connectionOf, mappingsOf } from './connections'
import { MAPPING_KINDS, PROVIDER_NAMES, type StoredAccountMapping } from './data'

const RETURN_PATHS: Record<AccountingProvider, string> = {
  xero: '/xero/callback',
  quickbooks: '/manager/settings?tab=quickbooks',
}

/**
 * Ends the request with a 409 when there is no connection, so callers can use the result without a
 * check of their own.
 */
const requireConnection = (tenant: Tenant, provider: AccountingProvider) =>
  connectionOf(tenant, provider) ?? refuse(409, `${PROVIDER_NAMES[provider]} is not connected.`)

const mappingView = ({ id, kind, provider, account_code, account_name }: StoredAccountMapping): AccountMapping =>
  provider === 'xero'
    ? { id, kind, xero_account_code: account_code, xero_account_name: account_name }
    : { id, kind, qb_account_id: account_code, qb_account_name: account_name }

function saveAccountMapping(request: StaffRequest<AccountMapping>, provider: AccountingProvider) {
  const { kind, xero_account_code, qb_account_id } = request.body
  if (!kind || !MAPPING_KINDS.includes(kind)) return refuse(400, 'Unknown category.')
  // Takes either provider's field, the Xero one first, and compares as text, so a code sent as the
  // number 200 matches '200'.
  const asked = String(xero_account_code ?? qb_account_id)
  const account = ACCOUNTS.find(({ code }) => code === asked) ?? refuse(400, 'The books have no such account.')
  // The name comes from the books and not from the request, so a stored code and its name belong
  // together.
  const fields = { provider, kind, account_code: account.code, account_name: account.name }
  // A kind that is already mapped has its row changed in place and keeps its id; otherwise a row
  // is added.
  const stored = mappingsOf(request, provider).get(kind)
  return mappingView(
    stored ? request.change('account_mappings', stored.id, fields) : request.add('account_mappings', fields),
  )
}

function saveTrackingMapping(
  { body, rows, find, add, remove }: StaffRequest<TrackingMapping>,
  provider: AccountingProvider,
) {
  const { id: local_id } = find('departments', body.local_id)
  // Earlier rows of this department at this provider go first, so that a save replaces the mapping
  // and does not add a second one.
  for (const { id } of rows('tracking_mappings', (row) => row.provider === provider && row.local_id === local_id))
    remove('tracking_mappings', id)
  // The fixed fields follow the spread, so values of the same name in the body cannot override
  // them.
  return add('tracking_mappings', { ...body, provider, local_type: 'department', local_id })
}

/** The settings tab of one service. Payroll staff may look; only managers change. */
export function settingsRoutes(app: Hono, backend: Backend, provider: AccountingProvider) {
  const prefix = `/integrations/${provider}`
  const readers = staffRoutes(app, backend, 'can_manage_payroll')
  const managers = staffRoutes(app, backend)

  readers.get(`${prefix}/presets`, () => PRESETS)
  // The connection is an object and so truthy, which lets && pass on the catalog; without one the
  // 409 comes first.
  readers.get(`${prefix}/accounts`, (request) => requireConnection(request, provider) && CATALOGS[provider])
  readers.get(`${prefix}/account-map`, (request) => [...mappingsOf(request, provider).values()].map(mappingView))
  readers.get(`${prefix}/tracking-map`, ({ rows }) => rows('tracking_mappings', (row) => row.provider === provider))

  // Adds no connection yet: that waits until the form at the returned address is posted with
  // allow.
  managers.post(`${prefix}/connect`, ({ add }) => {
    const { token } = add('accounting_consents', { provider, token: randomUUID() })
    return { url: `${backend.apiOrigin}/accounting-provider/${token}` }
  })
  managers.post(`${prefix}/disconnect`, (request) => {
    // The account and tracking mappings are not touched here, only the connection.
    request.remove('accounting_connections', requireConnection(request, provider).id)
  })
  managers.post<ExportDefaults>(`${prefix}/settings`, (request) => {
    // A leading default_ is cut from each name, so default_lock_exports_before would be kept as
    // lock_exports_before, the form that the seeded connection uses. The new defaults are built
    // from the body alone, without merging in the earlier ones.
    const entries = Object.entries(request.body).map(([name, value]) => [name.replace(/^default_/, ''), value])
    request.change('accounting_connections', requireConnection(request, provider).id, {
      defaults: Object.fromEntries(entries),
    })
  })

  managers.post<AccountMapping>(`${prefix}/account-map`, (request) => saveAccountMapping(request, provider))
  managers.delete(`${prefix}/account-map/:id`, ({ remove, params }) => void remove('account_mappings', params.id))
  managers.post<TrackingMapping>(`${prefix}/tracking-map`, (request) => saveTrackingMapping(request, provider))
  if (provider === 'quickbooks')
    managers.delete(`${prefix}/tracking-map/:id`, ({ remove, params }) => void remove('tracking_mappings', params.id))
}

/** Plays the consent page of both services. */
export function consentPage(app: Hono, backend: Backend) {
  const consents = backend.store.table('accounting_consents')

  function visitOf(context: Context) {
    // The token alone finds the consent, and the consent names the company, because this page has
    // no staff request to take a tenant from.
    const consent = consents.find(({ token }) => token === context.req.param('token'))
    const company = backend.store.table('companies').get(consent?.company_id)
    return consent && company ? { ...consent, company } : refuse(404, 'This link is no longer valid.')
  }

  app.get('/accounting-provider/:token', (context) => {
    const { provider, company } = visitOf(context)
    const question = `Korvanta asks to read the chart of accounts of ${company.name}, and to post journals to its books.`
    return context.html(outsidePage(`${PROVIDER_NAMES[provider]} access`, question, { allow: 'Allow', deny: 'Deny' }))
  })

  app.post('/accounting-provider/:token', async (context) => {
    const { id, provider, company } = visitOf(context)
    const tenant = tenantTables(backend, company.id)
    // The consent is used up before the answer is read, so allow and deny both end it, and a
    // second post gets the 404.
    consents.remove(id)
    // An existing connection is kept as it is, with its defaults, when consent is given again.
    if ((await context.req.formData()).get('action') === 'allow' && !connectionOf(tenant, provider))
      tenant.add('accounting_connections', {
        provider,
        name: company.name,
        last_synced_at: null,
        last_error: null,
        defaults: {},
      })
    // With 303 the browser follows with a GET and does not post the form again.
    return context.redirect(backend.appOrigin + RETURN_PATHS[provider], 303)
  })
}
