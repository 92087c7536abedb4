/*
 * Serves the phone side of the reps' portal: whether the browser may act as a phone, the token for
 * it, the workspace and the rep's availability. Availability lives in one rep_phones row per rep,
 * under the rep's id. Reading the workspace also writes to that row, while posting availability
 * replaces its fields.
 */
import { randomUUID } from 'node:crypto'
import type { Hono } from 'hono'
import { chosenStatus } from '@/sales/portal/phone/availabilityForm'
import type { AvailabilityUpdate, RepPhoneWorkspace } from '@/sales/portal/phone/phoneApi'
import type { RepDeviceStatus } from '@/sales/softphone/voiceApi'
import type { Backend } from '../../core/backend'
import { refuse } from '../../core/session'
import { isoNow } from '../../platform_admin/data'
import type { StoredRep } from '../data'
import { liveCallOf } from '../telephony/calls'
import { callSettings, isProtecting } from '../telephony/data'
import { activeMappings, availabilityOf, callerForRep, inboundView } from '../telephony/inboundCalls'
import { repRoutes } from './repRoutes'

/**
 * Only the "twilio_browser" flow lets the browser start a device. Otherwise the reason tells which
 * setting is in the way: with protection on it is the flow, with protection off it is the mode. An
 * unset flow is reported as "manual" and blocks too.
 */
function deviceStatus(backend: Backend): RepDeviceStatus {
  const { crm_call_mode, crm_rep_call_flow } = callSettings(backend)
  const can_initialize_device = crm_rep_call_flow === 'twilio_browser'
  const reason = isProtecting(backend) ? 'twilio_browser_mode_required' : 'protected_twilio_mode_required'
  return {
    can_initialize_device,
    call_mode: crm_call_mode ?? 'legacy',
    call_flow: crm_rep_call_flow ?? 'manual',
    blocking_reason: can_initialize_device ? null : reason,
  }
}

export function repPhoneRoutes(app: Hono, backend: Backend) {
  const portal = repRoutes(app, backend)
  const phones = backend.store.table('rep_phones')
  const departmentsOf = (rep: StoredRep) => activeMappings(backend, ({ sales_rep_id }) => sales_rep_id === rep.id)

  portal.get('/twilio/device-status', () => deviceStatus(backend))

  portal.post('/twilio/token', ({ rep }) => {
    // The same check as the status route, so a client that ignores the status still gets no token.
    const { blocking_reason } = deviceStatus(backend)
    if (blocking_reason) refuse(409, blocking_reason)
    return { token: backend.store.table('voice_tokens').insert({ token: randomUUID(), rep_id: rep.id }).token }
  })

  portal.get('/phone/workspace', ({ rep }): RepPhoneWorkspace => {
    // Fetching the workspace doubles as a sign of life from the rep's browser.
    phones.update(rep.id, { last_seen_at: isoNow(backend) })
    // A live outbound call leaves the inbound session null. For an inbound one, from_phone comes
    // after the spread and so replaces the view's own number.
    const call = liveCallOf(backend, rep.id)
    return {
      availability: availabilityOf(backend, rep.id),
      departments: departmentsOf(rep),
      current_inbound_session:
        call?.direction === 'inbound'
          ? { ...inboundView(backend, call), from_phone: callerForRep(backend, call) }
          : null,
    }
  })

  portal.post<AvailabilityUpdate>('/phone/availability', ({ rep, body }) => {
    const { department_key, manual_pause_reason, device_registered } = body
    // An empty department passes unchecked; a named one must be among the rep's active mappings.
    if (department_key && !departmentsOf(rep).some((mapping) => mapping.department_key === department_key))
      refuse(400, 'You are not mapped to this department.')
    const now = isoNow(backend)
    // Has to be read before the insert below, which stores the new status under the same id.
    const before = phones.get(rep.id)
    // "ringing" and "in_call" follow from the calls, whatever the browser repeats.
    const status = chosenStatus(body) ?? before?.status ?? 'offline'
    // The time moves only when the status does: a rep who reports the same status twice keeps the
    // first time. With no earlier row it is now.
    const last_status_changed_at = status === before?.status ? before.last_status_changed_at : now
    phones.insert({
      id: rep.id,
      status,
      department_key,
      manual_pause_reason,
      device_registered,
      last_seen_at: now,
      last_status_changed_at,
    })
    return availabilityOf(backend, rep.id)
  })
}
