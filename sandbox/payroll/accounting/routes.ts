/*
 * Registers the staff endpoints of the accounting integrations and seeds one provider as
 * connected, with an account mapping for each kind. Status, validation, preview and export rest on
 * helpers that read the tenant's connection and mappings for the provider at hand. Preview and
 * export both turn the asked id into a payroll through askedPayroll before a journal is made from
 * it. The settings routes are attached in the same pass over the providers.
 */
import type { AccountingProvider, ConnectionStatus, MappingValidation } from '@/payroll/accounting/accountingRecords'
import { SUNRISE_ID } from '../../business/companies'
import { type StaffRequest, type StaffRoutes, staffRoutes, tenantTables } from '../../business/staffRoutes'
import type { SandboxArea } from '../../core/area'
import type { Backend } from '../../core/backend'
import { refuse } from '../../core/session'
import { latestOf } from '../ledger'
import { FIRST_DRAFT_ID } from '../runs'
import { connectionOf, setupProblem, validationOf } from './connections'
import { CHART_OF_ACCOUNTS, MAPPING_KINDS } from './data'
import { journalOf, postPayrollJournal } from './payrollJournal'
import { consentPage, settingsRoutes } from './settingsRoutes'

/** The id of a draft, or of any version, names the run; the books only ever get its payroll of record. */
function askedPayroll(request: StaffRequest) {
  const id = Number(request.body.payroll_id)
  // Ids from FIRST_DRAFT_ID upwards are looked up among the drafts and lower ones among the
  // finalized payrolls, so the two ranges must not overlap. A missing payroll_id becomes NaN,
  // fails the comparison and is looked up among the finalized ones.
  const named = request.find(id >= FIRST_DRAFT_ID ? 'payroll_drafts' : 'finalized_payrolls', id)
  return latestOf(request, named) ?? refuse(409, 'Finalize this payroll before it goes to the books.')
}

function providerRoutes(routes: StaffRoutes, provider: AccountingProvider) {
  const prefix = `/integrations/${provider}`

  routes.get(`${prefix}/status`, (request): ConnectionStatus => {
    const connection = connectionOf(request, provider)
    return {
      connected: Boolean(connection),
      [provider === 'xero' ? 'org_name' : 'company_name']: connection?.name,
      last_synced_at: connection?.last_synced_at,
      last_error: connection?.last_error,
      permissions: { can_manage_integrations: request.me.is_manager, can_export_accounting: true },
      defaults: connection?.defaults ?? {},
    }
  })

  routes.get(
    `${prefix}/validate`,
    (request): MappingValidation => ({
      payroll: validationOf(request, provider, 'payroll'),
      revenue: validationOf(request, provider, 'revenue'),
    }),
  )

  routes.post(`${prefix}/export-preview`, (request) => {
    // An unfinished setup is answered before the payroll is looked up. In export-payroll the
    // payroll is an argument, so there it is looked up first.
    const problem = setupProblem(request, provider, 'payroll')
    return problem ? refuse(409, problem) : { journal_lines: journalOf(request, provider, askedPayroll(request)) }
  })

  routes.post(`${prefix}/export-payroll`, (request) => {
    const { journalId, problem } = postPayrollJournal(request, provider, askedPayroll(request))
    return problem ? refuse(409, problem) : { [provider === 'xero' ? 'xero_journal_id' : 'qb_journal_id']: journalId }
  })
}

/** Xero is connected and mapped; QuickBooks is still to be set up. */
function seed(backend: Backend) {
  const { add } = tenantTables(backend, SUNRISE_ID)
  const provider = 'xero'
  add('accounting_connections', {
    provider,
    name: 'Sunrise Studio Inc.',
    last_synced_at: null,
    last_error: null,
    defaults: { lock_exports_before: null, allow_backdated_exports: false },
  })
  // Each kind needs an entry in CHART_OF_ACCOUNTS, or the destructuring below throws while
  // seeding.
  for (const kind of MAPPING_KINDS) {
    const { code, name } = CHART_OF_ACCOUNTS[kind]
    add('account_mappings', { provider, kind, account_code: code, account_name: name })
  }
}

/** The tenants' books at the two accounting services. */
export const accounting: SandboxArea = {
  seed,
  routes(app, backend) {
    const routes = staffRoutes(app, backend, 'can_manage_payroll')
    for (const provider of ['xero', 'quickbooks'] as const) {
      providerRoutes(routes, provider)
      settingsRoutes(app, backend, provider)
    }
    // Registered once, outside the loop: its path carries a token, and the consent row tells the
    // provider.
    consentPage(app, backend)
  },
}
