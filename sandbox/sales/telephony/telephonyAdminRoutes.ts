/*
 * Serves the staff console's telephony endpoints from the sandbox's store: call settings, inbound
 * calls, departments and the mapping of reps to departments. The log, the single call and the
 * day's figures all read through `inboundLog`, so they agree on what an inbound call is and how it
 * looks. Writes check the request first and then change one row of a table. Departments and reps
 * are tied together by `department_key` and `sales_rep_id`, which is why no patch here changes
 * either key.
 */
import type { Hono } from 'hono'
import { DateTime } from 'luxon'
import type { CallingWorkflow, CallSettings, TwilioStatus } from '@/sales/crm/records/callSettings'
import { CALL_FLOWS, settingsForFlow } from '@/sales/crm/records/callSettings'
import type { InboundCall, InboundOverview, InboundRepAvailability } from '@/sales/inbound/inboundCall'
import type { DepartmentSettings, InboundMapping } from '@/sales/inbound/inboundRouting'
import type { Backend } from '../../core/backend'
import { isOn, mentions, only, round, sum, within } from '../../core/lists'
import { refuse } from '../../core/session'
import { adminRoutes } from '../../platform_admin/adminRoutes'
import { SALES_ZONE, salesClock } from '../crm/data'
import { departmentOf, liveCalls } from './calls'
import { callSettings } from './data'
import { activeMappings, availabilityOf, inboundView } from './inboundCalls'

/** The sandbox's switchboard needs no credentials. */
const TWILIO_STATUS: TwilioStatus = {
  configured: true,
  provider: 'twilio',
  browser_softphone_ready: true,
  bridge_ready: true,
  missing_config_fields: [],
  missing_browser_config_fields: [],
}

/**
 * The fields a request may set on a mapping. Rep and department are left out, so a patch cannot
 * turn one mapping into a duplicate of another.
 */
const MAPPING_FIELDS = ['priority', 'is_primary', 'is_active'] as const

function passes(call: InboundCall, query: Record<string, string | undefined>) {
  // Wall time in the sales zone, down to the minute and without an offset, because the date
  // filters are compared with it as such. At four hours behind UTC, 14:07:33Z becomes 10:07 of the
  // same day.
  const wallClock = DateTime.fromISO(call.started_at ?? '', { zone: SALES_ZONE }).toFormat("yyyy-MM-dd'T'HH:mm")
  // Query values are text while a rep's id is a number, so both sides are compared as text: '7'
  // matches 7. An absent or empty filter lets every call through.
  const wanted = [
    [query.department_key, call.department_key],
    [query.rep_id, call.assigned_rep_id],
    [query.status, call.status],
  ]
  // All conditions must hold together. The two flags can only narrow the list: with
  // `has_recording` off, calls with and without a recording both pass.
  return (
    wanted.every(([filter, value]) => !filter || filter === String(value)) &&
    within(wallClock, query.date_from, query.date_to) &&
    mentions(query.caller, call.from_phone) &&
    (!isOn(query.has_recording) || call.recordings?.length) &&
    (!isOn(query.voicemail_only) || call.is_voicemail_left)
  )
}

/** The console's calling workflow and inbound workspace. */
export function telephonyAdminRoutes(app: Hono, backend: Backend) {
  const staff = adminRoutes(app, backend)
  const { store } = backend
  const departments = store.table('inbound_departments')
  const mappings = store.table('inbound_mappings')
  const repName = (id: number) => store.table('sales_reps').get(id)?.full_name
  const workflow = (): CallingWorkflow => ({ settings: callSettings(backend), twilio_status: TWILIO_STATUS })

  // `liveCalls` has to run before the table is read, so that the list is taken after its work. The
  // reversal puts the calls stored last first.
  function inboundLog() {
    liveCalls(backend)
    const calls = store.table('voice_calls').list(({ direction }) => direction === 'inbound')
    return calls.reverse().map((call) => inboundView(backend, call))
  }

  staff.get('/sales/twilio-status', () => TWILIO_STATUS)
  staff.get('/sales/call-settings', workflow)
  staff.post<CallSettings>('/sales/call-settings', ({ body: { crm_rep_call_flow: flow }, audit }) => {
    // `Object.hasOwn` also refuses inherited names such as 'toString', which a plain lookup in
    // `CALL_FLOWS` would find.
    if (!flow || !Object.hasOwn(CALL_FLOWS, flow)) refuse(400, 'Unknown call flow.')
    // The settings are written under the fixed id 1, which the audit entry names too. The answer
    // is built afterwards and so reads the stored state.
    store.table('call_settings').insert({ id: 1, ...settingsForFlow(flow) })
    audit('call_settings.update', 'call_settings', 1, { payload: { crm_rep_call_flow: flow } })
    return workflow()
  })

  staff.get('/inbound/overview', (): InboundOverview => {
    const { dayStart } = salesClock(backend)
    // Times are compared as text, which relies on both having the same format. A call without a
    // start counts as '' and falls before the day.
    const today = inboundLog().filter(({ started_at }) => (started_at ?? '') >= dayStart)
    const count = (...statuses: string[]) => today.filter(({ status }) => statuses.includes(status ?? '')).length
    // A call in some other status is in none of the four counts but still weighs on the average,
    // where a missing wait is 0: waits of 10, 25 and none give 35 / 3, about 11.7. The divisor
    // falls back to 1, so a day without calls gives 0 and not NaN.
    return {
      answered_today: count('completed', 'in_progress'),
      missed_today: count('missed', 'rejected'),
      abandoned_today: count('abandoned'),
      voicemail_today: count('voicemail'),
      avg_wait_seconds_today: round(sum(today, (call) => call.wait_seconds ?? 0) / (today.length || 1), 1),
    }
  })

  staff.get('/inbound/calls', ({ query }) => {
    const calls = inboundLog().filter((call) => passes(call, query))
    return { calls, count: calls.length }
  })

  // Looks in the inbound log and not in the table, so an outbound call's id gets a 404 as well.
  staff.get('/inbound/calls/:id', ({ params }) => ({
    call: inboundLog().find(({ id }) => id === Number(params.id)) ?? refuse(404, 'Call not found.'),
  }))

  staff.get('/inbound/reps/live', () => ({
    rows: activeMappings(backend, () => true).map(({ sales_rep_id, department_key }): InboundRepAvailability => {
      const phone = availabilityOf(backend, sales_rep_id)
      // A rep has a row for each active mapping, but the phone is in one department at a time.
      // Someone mapped to two departments shows their real status in the phone's department and
      // 'offline' in the other.
      const status = phone.department_key === department_key ? phone.status : 'offline'
      return { ...phone, full_name: repName(sales_rep_id), department_key, status }
    }),
  }))

  staff.get('/inbound/departments', () => ({
    departments: departments.list().sort((a, b) => a.sort_order - b.sort_order),
  }))

  staff.patch<DepartmentSettings>('/inbound/departments/:id', ({ find, params, body }) => {
    const stored = find('inbound_departments', params.id)
    // Merged before the checks, so these judge the row as it will be stored: switching to
    // 'fixed_rep' passes if a fixed rep is already on record. The key is put back last because
    // mappings refer to it.
    const next = { ...stored, ...body, department_key: stored.department_key }
    if (!/^\d$/.test(next.ivr_digit)) refuse(400, 'The IVR digit must be one digit.')
    // The department's own row is left out, or saving it with its digit unchanged would be
    // refused.
    if (departments.find(({ id, ivr_digit }) => id !== stored.id && ivr_digit === next.ivr_digit))
      refuse(409, `Digit ${next.ivr_digit} belongs to another department.`)
    if (next.ring_strategy === 'fixed_rep' && !next.fixed_rep_id) refuse(400, 'Choose the fixed rep.')
    return { department: departments.update(stored.id, next) }
  })

  staff.get('/inbound/rep-mappings', () => ({
    mappings: mappings.list().map((mapping) => ({ ...mapping, sales_rep_name: repName(mapping.sales_rep_id) })),
  }))

  staff.post<InboundMapping>('/inbound/rep-mappings', ({ find, body }) => {
    const sales_rep_id = find('sales_reps', body.sales_rep_id).id
    const { department_key } = departmentOf(backend, body.department_key) ?? refuse(404, 'There is no such department.')
    // Inactive mappings count too: a pair that was deleted is brought back by patching
    // `is_active`, not by a second row.
    if (mappings.find((other) => other.sales_rep_id === sales_rep_id && other.department_key === department_key))
      refuse(409, 'This rep is already mapped to this department.')
    return { mapping: mappings.insert({ sales_rep_id, department_key, ...only(body, MAPPING_FIELDS) }) }
  })

  staff.patch<InboundMapping>('/inbound/rep-mappings/:id', ({ find, params, body }) => ({
    mapping: mappings.update(find('inbound_mappings', params.id).id, only(body, MAPPING_FIELDS)),
  }))

  // Deleting only switches the mapping off. The row stays and can still be found by its id.
  staff.delete('/inbound/rep-mappings/:id', ({ find, params }) => ({
    mapping: mappings.update(find('inbound_mappings', params.id).id, { is_active: false }),
  }))
}
