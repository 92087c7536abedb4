import type { SalesRepSummary } from '@/sales/deals/salesDeal'
import type { Account } from '../business/companies'
import type { Backend } from '../core/backend'
import { sum } from '../core/lists'
import { refuse } from '../core/session'
import { PLAN_CENTS, type StoredRep } from './data'

/** A number in E.164 form; ten digits are taken for a North American one. Null when it is no phone number. */
export function toE164(phone: string): string | null {
  const digits = phone.replace(/\D/g, '')
  if (phone.trim().startsWith('+')) return digits.length >= 8 && digits.length <= 15 ? `+${digits}` : null
  return /^1?\d{10}$/.test(digits) ? `+1${digits.slice(-10)}` : null
}

export const repPhone = (phone = '') =>
  phone.trim() && (toE164(phone) ?? refuse(400, 'This is not a valid phone number.'))

export const repView = ({ account_id: _, ...rep }: StoredRep) => rep

export const repOfAccount = ({ store }: Backend, { id }: Account) =>
  store.table('sales_reps').find(({ account_id }) => account_id === id)

/** Changes a rep, and with it the account: its address, and whether it may sign in. */
export function updateRep({ store }: Backend, { id }: StoredRep, changes: Partial<StoredRep>): StoredRep {
  const rep = store.table('sales_reps').update(id, changes) as StoredRep
  store.table('accounts').update(rep.account_id, { email: rep.email, disabled: !rep.is_active })
  return rep
}

/** A rep's deals, newest first. */
export const dealsOf = ({ store }: Backend, repId: number) =>
  store
    .table('sales_deals')
    .list(({ sales_rep_id }) => sales_rep_id === repId)
    .reverse()

/** The tenants that came through a rep's links, newest first. */
export function customersOf(backend: Backend, repId: number) {
  return dealsOf(backend, repId).flatMap(({ company_id, plan_key, subscription_status, last_paid_at }) => {
    const company = subscription_status && backend.store.table('companies').get(company_id)
    if (!company) return []
    const { id, name, slug, email } = company
    return [{ id, name, slug, email, plan_key, subscription_status, last_paid_at }]
  })
}

export function repSummary(backend: Backend, repId: number): SalesRepSummary {
  const deals = dealsOf(backend, repId)
  const paying = deals.filter(({ status }) => status === 'paying')
  const entries = backend.store.table('commission_ledger').list(({ sales_rep_id }) => sales_rep_id === repId)
  return {
    invited: deals.filter(({ status }) => status !== 'created').length,
    activated: deals.filter(({ subscription_status }) => subscription_status).length,
    paying: paying.length,
    mrr_cents: sum(paying, ({ plan_key }) => PLAN_CENTS[plan_key]),
    total_commission_cents: sum(entries, ({ amount_cents }) => amount_cents),
  }
}
