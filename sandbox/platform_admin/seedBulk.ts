/*
 * Creates a large set of tenants for trying the console with many records. `bulkOnDemand` is the
 * way in: it waits for one particular account and then has `seedBulk` write everything before that
 * request goes on. Other accounts do not set it off, so they are spared the cost.
 */
import type { MiddlewareHandler } from 'hono'
import { BLANK_ID, type Company } from '../business/companies'
import { hire } from '../business/staff'
import type { Backend } from '../core/backend'
import { chance, pick } from '../core/chance'
import { accountOf } from '../core/session'
import { DEMO_REPS } from '../sales/data'
import { addDeal, payInvoice } from '../sales/deals'
import { writeAudit } from './data'
import { BULK_OWNER } from './seed'

const TENANTS = 5000
const PLACES = ['Maple', 'Cedar', 'Lakeside', 'Uptown', 'Riverbend', 'Northgate', 'Willow', 'Summit']
const TRADES = ['Salon', 'Spa', 'Clinic', 'Fitness', 'Barbers', 'Tutors', 'Yoga']

/** 5,000 tenants, each with two entries in the audit log and two in the commission ledger. */
function seedBulk(backend: Backend) {
  const companies = backend.store.table('companies')
  // The blank tenant serves as the template. Its id is taken out so that each insert gets one of
  // its own, and the fields that must differ are overwritten below.
  const { id: _, ...blank } = companies.get(BLANK_ID) as Company
  const start = backend.now().minus({ years: 2 }).toMillis()
  for (let number = 1; number <= TENANTS; number++) {
    // Places and trades give only 56 pairs, so the number is what keeps names, slugs and addresses
    // apart: 'Maple Spa 12' becomes 'maple-spa-12'.
    const name = `${pick(PLACES, chance(number, 1))} ${pick(TRADES, chance(number, 2))} ${number}`
    const slug = name.toLowerCase().replaceAll(' ', '-')
    const email = `owner@${slug}.test`
    // Tenants are three hours apart. The last one comes 15,000 hours, or 625 days, after a start
    // two years back, so no date lies in the future.
    const created_at = new Date(start + number * 3 * 3_600_000).toISOString()
    const { id } = companies.insert({ ...blank, name, slug, email, created_at })
    const owner = { company_id: id, first_name: 'Owner', last_name: name, email, hire_date: created_at.slice(0, 10) }
    hire(backend, { ...owner, is_manager: true }, backend.password)
    payInvoice(
      backend,
      addDeal(backend, { sales_rep_id: DEMO_REPS.former, plan_key: 'pro', company_id: id, created_at }).id,
      created_at,
    )
    for (const action of ['tenant.note', 'website.publish'])
      writeAudit(backend, action, 'company', id, { company_name: name, admin_email: BULK_OWNER, created_at })
  }
}

/** Seeds them at the first request of the one account that is there for it. */
export function bulkOnDemand(backend: Backend): MiddlewareHandler {
  let isSeeded = false
  return (context, next) => {
    if (!isSeeded && accountOf(context, backend)?.email === BULK_OWNER) {
      // Set before the seeding, so that a run which fails halfway is not repeated on top of its
      // own records.
      isSeeded = true
      seedBulk(backend)
    }
    return next()
  }
}
