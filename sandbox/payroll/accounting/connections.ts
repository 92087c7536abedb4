/*
 * Answers whether a tenant can export to an accounting service and records how each attempt went.
 * Connections and account mappings are read from the tenant's rows on every call, so a change in
 * the settings counts at once. The two problem functions return a message for the user, or
 * undefined when nothing stands in the way.
 */
import type { AccountingProvider } from '@/payroll/accounting/accountingRecords'
import type { StaffRequest } from '../../business/staffRoutes'
import type { Tenant } from '../data'
import { CHART_OF_ACCOUNTS, type IntegrationActivity, MAPPING_KINDS, PROVIDER_NAMES } from './data'

type Group = 'payroll' | 'revenue'

export const connectionOf = ({ rows }: Tenant, provider: AccountingProvider) =>
  rows('accounting_connections', (connection) => connection.provider === provider)[0]

/**
 * Keyed by kind; should a kind have two rows, the later one wins.
 */
export const mappingsOf = ({ rows }: Tenant, provider: AccountingProvider) =>
  new Map(
    rows('account_mappings', (mapping) => mapping.provider === provider).map((mapping) => [mapping.kind, mapping]),
  )

export function validationOf(tenant: Tenant, provider: AccountingProvider, group: Group) {
  const mapped = mappingsOf(tenant, provider)
  // Only the asked group counts: with all revenue kinds mapped but tips_payable, revenue is
  // incomplete while payroll may still be ok.
  const missing = MAPPING_KINDS.filter((kind) => CHART_OF_ACCOUNTS[kind].group === group && !mapped.has(kind))
  return { ok: !missing.length, missing }
}

/** Why nothing of a group can be exported, when that is so. */
export function setupProblem(tenant: Tenant, provider: AccountingProvider, group: Group): string | undefined {
  const name = PROVIDER_NAMES[provider]
  if (!connectionOf(tenant, provider)) return `${name} is not connected.`
  return validationOf(tenant, provider, group).ok ? undefined : `The ${group} account mapping of ${name} is incomplete.`
}

export function lockDateProblem(tenant: Tenant, provider: AccountingProvider, date: string): string | undefined {
  // Without a connection there are no defaults and so no lock. The dates are compared as text, and
  // the lock date itself is open: with a lock at 2025-02-01, 2025-01-31 is refused and 2025-02-01
  // passes.
  const { lock_exports_before: lockDate, allow_backdated_exports } = connectionOf(tenant, provider)?.defaults ?? {}
  return lockDate && !allow_backdated_exports && date < String(lockDate)
    ? `Exports before ${lockDate} are locked.`
    : undefined
}

type Attempt = Pick<IntegrationActivity, 'provider' | 'object_type' | 'external_id' | 'error_message'>

/** Enters a sync into the activity log, and into its connection's status. */
export function logSync(request: StaffRequest, attempt: Attempt) {
  const { error_message } = attempt
  request.add('integration_activity', {
    ...attempt,
    status: error_message ? 'error' : 'success',
    created_at: request.now,
    triggered_by: { name: request.me.full_name },
  })
  const connection = connectionOf(request, attempt.provider)
  if (!connection) return
  // A failure keeps the time of the last success. A success passes a null error_message, which
  // clears the previous error.
  const last_synced_at = error_message ? connection.last_synced_at : request.now
  request.change('accounting_connections', connection.id, { last_error: error_message, last_synced_at })
}
