/*
 * Fills the sandbox with 130 made-up leads and gives some of them a history. A loop adds the leads
 * and assigns the first 54 to reps; then calls and outcomes are played on chosen leads, and a few
 * rows are edited directly. Past events come from handing the lead and call steps a backend whose
 * clock is set back. The later parts address leads by id and count on ids running from 1 in loop
 * order, so the loop has to come first.
 */
import type { Account } from '../../business/companies'
import { SUNRISE_ID } from '../../business/companies'
import type { Backend } from '../../core/backend'
import { OWNER_ID } from '../../platform_admin/data'
import { DEMO_REPS } from '../data'
import { playWholeCall } from '../telephony/calls'
import type { StoredCall } from '../telephony/data'
import { logAiCall } from './aiSdrRoutes'
import { DAY_MINUTES, salesClock } from './data'
import type { Outcome } from './leadSteps'
import { addLead, assignLead, byAdmin, recordOutcome } from './leadSteps'

const PLACES = [
  'Maple',
  'Birchwood',
  'Lakeside',
  'Northgate',
  'Willow',
  'Copper',
  'Riverbend',
  'Summit',
  'Orchard',
  'Granite',
  'Bluebell',
  'Foxglove',
  'Cedar',
]
const TRADES = ['Spa', 'Barbers', 'Yoga', 'Dental', 'Physio', 'Nails', 'Tutoring', 'Grooming', 'Pilates', 'Tattoo']
const FIRST_NAMES = ['Dana', 'Luis', 'Amira', 'Tom', 'Keiko', 'Owen', 'Farah', 'Nils', 'Grace', 'Mateo', 'Ines']
const LAST_NAMES = ['Brooks', 'Ortega', 'Haddad', 'Whelan', 'Mori', 'Price', 'Novak']
const CITIES = ['Toronto', 'Ottawa', 'Hamilton', 'London', 'Kingston']
const SOURCES = ['spring_fair', 'website', 'referral', 'directory']

/** How many of the leads, from the first on, each rep owns; the rest lie in the pool. */
const OWNERS = [
  ...Array<number>(18).fill(DEMO_REPS.remy),
  ...Array<number>(30).fill(DEMO_REPS.priya),
  ...Array<number>(6).fill(DEMO_REPS.ai),
]

/**
 * Each list is read at the index modulo its length. 13 places and 10 trades share no factor, so
 * the 130 company names, and the websites made from them, are all different: index 13 gives "Maple
 * Dental", not "Maple Spa" again. Changing the length of either list can bring repeats.
 */
function contactOf(index: number) {
  const at = <Item>(list: Item[]) => list[index % list.length] as Item
  const website = `${at(PLACES)}-${at(TRADES)}.test`.toLowerCase()
  return {
    company_name: `${at(PLACES)} ${at(TRADES)}`,
    contact_name: `${at(FIRST_NAMES)} ${at(LAST_NAMES)}`,
    phone: `+1647555${1001 + index}`,
    email: `${at(FIRST_NAMES).toLowerCase()}@${website}`,
    website,
    industry: at(TRADES),
    city: at(CITIES),
    country: 'Canada',
    source: at(SOURCES),
    priority: index % 4,
  }
}

/** A queue in every state. It is played through the same steps as the routes take, at earlier times. */
export function seedLeads(backend: Backend) {
  const { store } = backend
  const admin = store.table('accounts').get(OWNER_ID) as Account
  const { ago, dayEnd } = salesClock(backend)
  // The spread keeps the same store and replaces only the clock, so rows written through this
  // backend land among the others with an earlier time.
  const earlier = (minutes: number): Backend => ({ ...backend, now: () => backend.now().minus({ minutes }) })
  const count = PLACES.length * TRADES.length

  // The owned leads are the newest, so that the list opens on them.
  for (let index = 0; index < count; index++) {
    // A higher index lies further back: index 0 is added 12 days ago, index 60 an hour before
    // that.
    const then = earlier(12 * DAY_MINUTES + index)
    const lead = addLead(then, contactOf(index), { action_type: 'imported', ...byAdmin(admin) })
    const repId = OWNERS[index]
    // Leads 20 and 21 are assigned at the moment they were added, 12 days ago, while the other
    // owned leads are assigned 3 days ago.
    const isForgotten = index === 19 || index === 20
    if (repId) assignLead(isForgotten ? then : earlier(3 * DAY_MINUTES), lead, repId, 'Territory', admin)
  }
  store
    .table('lead_import_batches')
    .insert({ filename: 'ontario-studios.csv', imported_count: count, duplicate_count: 0, suppressed_count: 0 })

  // The call is played three minutes before its outcome is recorded. Lead 2 belongs to OWNERS[1],
  // hence the subtraction.
  function played(leadId: number, minutesAgo: number, ending: StoredCall['status'], outcome: Outcome) {
    const repId = OWNERS[leadId - 1] ?? 0
    playWholeCall(earlier(minutesAgo + 3), leadId, repId, ending)
    recordOutcome(earlier(minutesAgo), leadId, repId, outcome)
  }
  const callback = (callback_at: string, note: string): Outcome => ({ outcome: 'call_back_later', callback_at, note })

  played(2, 2 * DAY_MINUTES, 'completed', callback(ago(DAY_MINUTES + 60), 'Owner was with a client.'))
  played(3, DAY_MINUTES, 'completed', callback(dayEnd, 'Any time before the day is out.'))
  played(5, DAY_MINUTES - 30, 'completed', {
    outcome: 'booked_demo',
    deal_id: 5,
    note: 'Wants online booking for four chairs.',
  })
  played(6, 300, 'completed', { outcome: 'do_not_call' })
  played(7, 200, 'completed', { outcome: 'no_answer' })
  // A negative number of minutes lies ahead, so this callback is two days in the future.
  played(22, 180, 'no-answer', { outcome: 'interested', callback_at: ago(-2 * DAY_MINUTES) })
  // Oldest first, so that the attempts are recorded in the order of their times.
  for (const minutes of [90, 45, 2]) played(23, minutes, 'busy', { outcome: 'busy' })

  const leads = store.table('sales_leads')
  leads.update(9, { status: 'converted', converted_company_id: SUNRISE_ID, sales_deal_id: 1, is_subscribed: true })
  leads.update(10, { status: 'duplicate', is_duplicate: true })
  // Leads 23 and 24 now share a company name but keep their own contact data.
  leads.update(24, { company_name: leads.get(23)?.company_name })
  leads.update(54, { ai_sdr_excluded: true })
  logAiCall(earlier(120), { id: 53, assigned_rep_id: DEMO_REPS.ai })
}
