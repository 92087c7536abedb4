/*
 * Seeds three departments, the reps who answer for them, and five past inbound calls. The calls
 * borrow their number from a lead where they name one, so the leads have to be in the store
 * already for those numbers to appear. Each call is stored with its end time, so none of them
 * counts as live or keeps a rep busy.
 */
import type { Backend } from '../../core/backend'
import { salesClock } from '../crm/data'
import { DEMO_REPS } from '../data'
import type { StoredCall } from './data'
import { newCallSid } from './data'

/**
 * Saturday and Sunday have no key, which isOpenNow reads as closed.
 */
const OFFICE_HOURS = Object.fromEntries(['mon', 'tue', 'wed', 'thu', 'fri'].map((day) => [day, ['09:00', '17:00']]))

export function seedRouting({ store }: Backend) {
  // The position gives both the digit and the sort order: Sales is 1, Support 2, Billing 3.
  // Billing alone keeps office hours and has no voicemail; the empty hours of the other two mean
  // they never close. Sales is the end of the line and has no fallback.
  for (const [index, label] of ['Sales', 'Support', 'Billing'].entries())
    store.table('inbound_departments').insert({
      department_key: label.toLowerCase(),
      label,
      ivr_digit: String(index + 1),
      is_active: true,
      greeting_text: `Thank you for calling Korvanta ${label}.`,
      queue_enabled: true,
      queue_timeout_seconds: 45,
      ring_strategy: 'first_available',
      fixed_rep_id: null,
      fallback_department_key: label === 'Sales' ? null : 'sales',
      fallback_to_voicemail: label !== 'Billing',
      voicemail_enabled: label !== 'Billing',
      voicemail_text: 'Please leave your name and number, and we will call you back.',
      after_hours_text: 'We are closed just now.',
      business_hours_json: label === 'Billing' ? OFFICE_HOURS : {},
      sort_order: index + 1,
    })

  // Billing gets no mapping, so its callers can reach a rep only through its fallback, Sales.
  const mappings = store.table('inbound_mappings')
  mappings.insert({
    sales_rep_id: DEMO_REPS.remy,
    department_key: 'sales',
    priority: 1,
    is_primary: true,
    is_active: true,
  })
  mappings.insert({
    sales_rep_id: DEMO_REPS.priya,
    department_key: 'sales',
    priority: 2,
    is_primary: false,
    is_active: true,
  })
  // Priya now serves two departments; the one named by her phone decides which calls ring her.
  mappings.insert({
    sales_rep_id: DEMO_REPS.priya,
    department_key: 'support',
    priority: 1,
    is_primary: true,
    is_active: true,
  })
}

/** A few hours of callers: answered, gone before anybody came, sent to voicemail, missed. */
export function seedInboundCalls(backend: Backend) {
  const { ago } = salesClock(backend)
  // Each entry states only what differs from the defaults in the insert below.
  const calls: [minutesAgo: number, call: Pick<StoredCall, 'status' | 'department_key'> & Partial<StoredCall>][] = [
    [1500, { status: 'completed', department_key: 'support', rep_id: DEMO_REPS.priya }],
    [260, { status: 'no-answer', department_key: 'billing', route_result: 'no_rep_available' }],
    [190, { status: 'completed', department_key: 'sales', rep_id: DEMO_REPS.remy, lead_id: 3 }],
    [95, { status: 'canceled', department_key: 'sales', rep_id: DEMO_REPS.priya }],
    [
      40,
      {
        status: 'no-answer',
        department_key: 'sales',
        route_result: 'queue_timeout',
        is_voicemail_left: true,
        lead_id: 12,
      },
    ],
  ]
  // The index keeps made-up numbers apart: the first call, which has no lead, comes from
  // +19055550140 and the second from +19055550141.
  for (const [index, [minutes, call]] of calls.entries()) {
    // An answered call is picked up after 0.2 minutes and ends 4 minutes after it began, which
    // leaves 228 seconds of talk. The others end after half a minute.
    const isAnswered = call.status === 'completed'
    // The entry is spread last, so its rep, lead and route_result replace the defaults.
    backend.store.table('voice_calls').insert({
      sid: newCallSid(),
      direction: 'inbound',
      rep_id: null,
      lead_id: null,
      route_result: 'rep',
      from_phone: backend.store.table('sales_leads').get(call.lead_id)?.phone ?? `+1905555014${index}`,
      started_at: ago(minutes),
      answered_at: isAnswered ? ago(minutes - 0.2) : undefined,
      ended_at: ago(minutes - (isAnswered ? 4 : 0.5)),
      ...call,
    })
  }
}
