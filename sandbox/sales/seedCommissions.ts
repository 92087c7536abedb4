/*
 * Fills the store with demo reps, two versions of the commission rules, six deals and four months
 * of invoices with their payout batches. The deals point at reps by the DEMO_REPS ids that
 * seedReps inserts. Months are played oldest first, and a month's invoices are paid before its
 * batches are generated. The final steps work on what the loop has left without a batch, so they
 * have to come after it.
 */
import { BLANK_ID, CHAIN_ID, NIGHTJAR_ID, SUNRISE_ID } from '../business/companies'
import type { Backend } from '../core/backend'
import { addPlatformAccount } from '../platform_admin/platformAccounts'
import { generateBatch, moveBatch } from './batches'
import { DEMO_REPS, type StoredDeal } from './data'
import { addDeal, payInvoice } from './deals'

const REMY_ACCOUNT_ID = 5

export function seedReps(backend: Backend) {
  const reps = [
    { id: DEMO_REPS.remy, full_name: 'Remy Castillo', email: 'rep@demo.test', phone: '+14165550161' },
    { id: DEMO_REPS.priya, full_name: 'Priya Nair', email: 'rep2@demo.test', phone: '+14165550162' },
    { id: DEMO_REPS.ai, full_name: 'Nova (AI caller)', email: 'nova@demo.test', phone: '' },
    { id: DEMO_REPS.former, full_name: 'Walter Brandt', email: 'walter@demo.test', phone: '' },
  ]
  for (const rep of reps) {
    // The same flag sets the account's disabled field, so the former rep starts out with both the
    // row inactive and the account disabled.
    const is_active = rep.id !== DEMO_REPS.former
    const account = { role: 'rep', email: rep.email, password: backend.password, disabled: !is_active } as const
    // Remy gets no new account here: his row points at the fixed id, while the other reps take the
    // id of the account just added.
    const account_id = rep.id === DEMO_REPS.remy ? REMY_ACCOUNT_ID : addPlatformAccount(backend, account).id
    backend.store
      .table('sales_reps')
      .insert({ ...rep, account_id, is_active, is_ai_agent: rep.id === DEMO_REPS.ai, ai_sdr_paused: false })
  }
}

/** Four full months of selling: the earlier ones are paid out, and the last one waits for Remy's batch. */
export function seedCommissions(backend: Backend) {
  const { store, now } = backend
  const { remy, priya } = DEMO_REPS
  // Counts back from the last full month: in June, month(0) is 1 May and month(3) is 1 February.
  const month = (ago: number) =>
    now()
      .startOf('month')
      .minus({ months: ago + 1 })
  // Still the same day in Toronto, so that a month's earnings are dated in it.
  const at = (ago: number, days = 0) => month(ago).plus({ days, hours: 6 }).toISO() ?? ''

  // The active version dates from before the oldest deals, which are created at(4).
  const rules = store.table('commission_rules')
  rules.insert({
    version: 1,
    close_bonus_pct: 30,
    recurring_pct: 15,
    months_cap: 6,
    is_active: false,
    created_at: at(14),
  })
  rules.insert({
    version: 2,
    close_bonus_pct: 40,
    recurring_pct: 20,
    months_cap: 12,
    is_active: true,
    created_at: at(6),
  })

  // The extra fields are spread last, so they can replace the defaults, including created_at.
  const deal = (
    sales_rep_id: number,
    plan_key: StoredDeal['plan_key'],
    prospect_name: string,
    more?: Partial<StoredDeal>,
  ) => addDeal(backend, { sales_rep_id, plan_key, prospect_name, created_at: at(4), ...more }).id
  const invited = (prospect_email: string, ago = 4) =>
    ({ prospect_email, status: 'invited', invite_sent_count: 1, invite_sent_at: at(ago) }) as const

  const sunrise = deal(remy, 'pro', 'Sunrise Studio', {
    ...invited('hello@sunrise-studio.test'),
    company_id: SUNRISE_ID,
  })
  const chain = deal(remy, 'business', 'Harbor Chain', { ...invited('hello@harbor-chain.test'), company_id: CHAIN_ID })
  const nightjar = deal(priya, 'starter', 'Nightjar', { ...invited('hello@nightjar.test'), company_id: NIGHTJAR_ID })
  // The status stands after the spread and so overrides the 'invited' that the helper sets.
  deal(remy, 'starter', 'Blank Studio', {
    ...invited('owner@blank-studio.test', 0),
    company_id: BLANK_ID,
    status: 'activated',
    subscription_status: 'trialing',
  })
  deal(remy, 'pro', 'Juniper Day Spa', invited('owner@juniper-spa.test', 0))
  deal(remy, 'starter', 'Corner Barbers')

  // Harbor Chain is not billed in the oldest month, so it ends with three invoices where Sunrise
  // Studio and Nightjar have four.
  for (const ago of [3, 2, 1, 0]) {
    for (const id of ago === 3 ? [sunrise, nightjar] : [sunrise, chain, nightjar]) payInvoice(backend, id, at(ago))
    // The last month, where ago is 0, gets no batch in this loop. For the others, approval falls
    // on the first of the following month and payment two days later: seen from June, February's
    // batch is approved on 1 March and paid on 3 March. With ago at 1 the batch stops at approved.
    for (const rep of ago ? [remy, priya] : []) {
      const batch = generateBatch(backend, rep, month(ago), 'usd')
      const approved = moveBatch(backend, batch, { status: 'approved', approved_at: at(ago - 1) })
      const payment = { paid_at: at(ago - 1, 2), paid_method: 'Bank transfer', reference: `TRF-${2040 + batch.id}` }
      if (ago > 1) moveBatch(backend, approved, { status: 'paid', ...payment })
    }
  }

  // One of Remy's invoices is disputed, and another was partly refunded.
  const ledger = store.table('commission_ledger')
  // Entries without a batch are those of the last month. Priya's are still among them but match
  // neither deal. The id is split off so that the adjustment is inserted as a row of its own
  // beside the entry it corrects.
  for (const { id, ...entry } of ledger.list(({ batch_id }) => !batch_id)) {
    if (entry.deal_id === sunrise) ledger.update(id, { status: 'held_dispute' })
    if (entry.deal_id === chain) ledger.insert({ ...entry, type: 'adjustment', amount_cents: -250 })
  }
  store.table('sales_deals').update(sunrise, { subscription_status: 'past_due' })
  // Runs after the loop above, and for Priya alone, so Remy's entries of that month stay without a
  // batch.
  generateBatch(backend, priya, month(0), 'usd')
}
