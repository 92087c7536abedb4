/*
 * Fills the demo company with profile details, settings, calendar connections and a history of
 * exports. The company and its settings are written straight away. The calendars and the exports
 * are handed to the store as callbacks, listed with the tables they fill, and they look up staff
 * and bookings that other areas own.
 */
import { SUNRISE_ID } from '../business/companies'
import type { Backend } from '../core/backend'
import { connectCalendar, READ_ONLY_CALENDAR, writeBookings } from './calendarData'
import { changeSettings } from './data'

export function seedSettings(backend: Backend) {
  const { store } = backend
  // The stored row is spread last, so what the company already has wins over these values and they
  // fill the gaps. Spread first, it would be overwritten.
  store.table('companies').update(SUNRISE_ID, {
    website: 'https://sunrise-studio.test',
    naics_code: '812112',
    address_zip: 'M5J 2N8',
    province_code: 'ON',
    business_number: '812345678',
    payroll_program: 'RP0001',
    employer_number: '4412087',
    contact_person: 'Maya Okafor',
    contact_phone: '+1 416 555 0134',
    contact_email: 'payroll@sunrise-studio.test',
    tax_country_code: 'CA',
    tax_region_code: 'ON',
    charge_currency_mode: 'LOCALIZED',
    ...store.table('companies').get(SUNRISE_ID),
  })
  changeSettings(backend, SUNRISE_ID, 'workspace', {
    workspace_name: 'Sunrise Studio',
    primary_color: '#b8492c',
    default_profession: 'salon',
    max_reschedules_per_month: 3,
  })
  // So that completing a visit shows its mail in the outbox at once.
  changeSettings(backend, SUNRISE_ID, 'reviews', { review_delay_hours: 0 })
  changeSettings(backend, SUNRISE_ID, 'availability', { can_close_slots: true })
  // Both tables are named in one call because a single callback serves them: it connects a
  // calendar and then writes bookings to it.
  store.seedOnUse(['calendar_connections', 'calendar_activity'], () => seedCalendars(backend))
  store.seedOnUse(['integration_activity'], () => seedExports(backend))
}

/** One colleague whose bookings arrive, and one who chose a calendar that refuses them. */
function seedCalendars(backend: Backend) {
  // The columns are the staff member's id, the calendar's id and the calendar's name.
  for (const [id, selected_calendar_id, selected_calendar_name] of [
    [3, 'appointments', 'Appointments'],
    [4, READ_ONLY_CALENDAR, 'Public holidays'],
  ] as const) {
    // A staff id that is not in the table is passed over, so the other connection is still made.
    const member = backend.store.table('staff').get(id)
    if (!member) continue
    const connection = connectCalendar(backend, member, { selected_calendar_id, selected_calendar_name })
    // Takes the last two in the order the table lists them, which need not be the order of their
    // start. With fewer than two bookings it takes what there is.
    const latest = backend.store
      .table('bookings')
      .list(({ provider_id }) => provider_id === id)
      .slice(-2)
    writeBookings(
      backend,
      connection,
      latest.map((booking) => booking.id),
    )
  }
}

/**
 * The columns are the age in days, provider, object type, status, external id and error message.
 * The ages count back from the sandbox's clock, so the entries stay recent whenever it starts.
 */
const EXPORTS = [
  [16, 'quickbooks', 'payroll', 'success', 'JE-1041', null],
  [9, 'xero', 'revenue', 'error', null, 'No account is mapped for tips.'],
  [8, 'xero', 'revenue', 'success', 'MJ-0207', null],
  [2, 'quickbooks', 'payroll', 'success', 'JE-1058', null],
  [1, 'quickbooks', 'sales_documents', 'pending', null, null],
] as const

function seedExports({ store, now }: Backend) {
  // Read once for all the entries. Without a first staff member they are stored with no one as
  // their trigger.
  const name = store.table('staff').get(1)?.full_name
  for (const [days, provider, object_type, status, external_id, error_message] of EXPORTS)
    store.table('integration_activity').insert({
      company_id: SUNRISE_ID,
      created_at: now().minus({ days }).toISO() ?? '',
      provider,
      object_type,
      status,
      external_id,
      error_message,
      triggered_by: name ? { name } : null,
    })
}
