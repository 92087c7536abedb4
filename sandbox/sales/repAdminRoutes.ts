/*
 * Serves the admin endpoints that list, create, edit, activate and inspect sales reps. Create and
 * edit pass their input through the same check before anything is written. A new rep's account is
 * made first, because the rep row stores the account's id; later changes go through updateRep, so
 * the account's address and its right to sign in follow the rep. Answers that carry a rep go
 * through repView, which leaves the account id out.
 */
import type { Hono } from 'hono'
import type { EditableRep } from '@/sales/reps/salesRep'
import type { Backend } from '../core/backend'
import { refuse } from '../core/session'
import { adminRoutes } from '../platform_admin/adminRoutes'
import { addPlatformAccount, freeEmail, sendPasswordLink } from '../platform_admin/platformAccounts'
import { dealView } from './deals'
import { customersOf, dealsOf, repPhone, repSummary, repView, updateRep } from './reps'

const RECENT = 10
const ONE_REP = '/sales/reps/:id{[0-9]+}'

/** The console's roster of reps. */
export function repAdminRoutes(app: Hono, backend: Backend) {
  const staff = adminRoutes(app, backend)
  const reps = backend.store.table('sales_reps')

  // A name of nothing but spaces trims to an empty string and is refused. The account id is passed
  // only when an existing rep is edited. Flags that are absent become false.
  const checked = (body: Partial<EditableRep>, accountId?: number) => ({
    full_name: body.full_name?.trim() || refuse(400, 'Full name is required.'),
    email: freeEmail(backend, body.email, accountId),
    phone: repPhone(body.phone),
    is_ai_agent: Boolean(body.is_ai_agent),
    ai_sdr_paused: Boolean(body.ai_sdr_paused),
  })

  staff.get('/sales/reps', () => ({ reps: reps.list().map(repView) }))

  staff.post<EditableRep>('/sales/reps', ({ body, audit }) => {
    const fields = checked(body)
    const account = addPlatformAccount(backend, { role: 'rep', email: fields.email })
    const rep = reps.insert({ ...fields, is_active: true, account_id: account.id })
    audit('sales_rep.create', 'sales_rep', rep.id, { payload: { email: rep.email } })
    return Response.json(repView(rep), { status: 201 })
  })

  staff.patch<EditableRep>(ONE_REP, ({ find, params, body, audit }) => {
    const rep = find('sales_reps', params.id)
    // The stored rep lies under the body, so a field left out of the request keeps its value; with
    // the body alone, a missing name would be refused and a missing flag cleared. Activity is not
    // among the checked fields, so it cannot be changed here.
    const changes = checked({ ...rep, ...body }, rep.account_id)
    audit('sales_rep.update', 'sales_rep', rep.id, { payload: changes })
    return repView(updateRep(backend, rep, changes))
  })

  staff.post(`${ONE_REP}/set-active`, ({ find, params, body, audit }) => {
    // A body without is_active counts as false and deactivates the rep, which also disables the
    // account.
    const rep = updateRep(backend, find('sales_reps', params.id), { is_active: Boolean(body.is_active) })
    audit(rep.is_active ? 'sales_rep.activate' : 'sales_rep.deactivate', 'sales_rep', rep.id)
  })

  staff.post(`${ONE_REP}/reset-password`, ({ find, params, audit }) => {
    const rep = find('sales_reps', params.id)
    sendPasswordLink(backend, find('accounts', rep.account_id))
    audit('sales_rep.password_link', 'sales_rep', rep.id)
  })

  staff.get(`${ONE_REP}/profile`, ({ find, params }) => {
    const rep = find('sales_reps', params.id)
    return {
      rep: repView(rep),
      kpis: repSummary(backend, rep.id),
      recent_deals: dealsOf(backend, rep.id).slice(0, RECENT).map(dealView),
      recent_customers: customersOf(backend, rep.id).slice(0, RECENT),
    }
  })
}
