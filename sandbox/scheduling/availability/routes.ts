/*
 * Registers the endpoints through which employees publish, close and remove availability slots,
 * and through which shift managers do the same for their team. Handlers settle who may act, then
 * pass the request to the slot, closing or publishing helpers, which work on the tenant's rows.
 * One check of the company's settings guards closing for both groups. Refusals end a handler by
 * throwing, so a guard has to stand before the write it protects.
 */
import { randomUUID } from 'node:crypto'
import { type StaffRequest, staffRoutes } from '../../business/staffRoutes'
import type { SandboxArea } from '../../core/area'
import { refuse } from '../../core/session'
import { saveProfile } from '../../manager/employeeProfile'
import { settingsOf } from '../../settings/data'
import { calendarRoutes } from './calendars'
import { closeSlots, DAY_ACTIONS, freeSlot } from './closing'
import { seedBusyManager, seedMeetings } from './demo'
import { meetingRoutes } from './meetings'
import { publishDay, publishingRoutes } from './publishing'
import { addSlots, windowOf } from './slots'

declare module '../../business/bookings' {
  interface Booking {
    /** Of a meeting booked by an employee's public link, whose own setting decides; null for none. */
    meeting_link?: string | null
  }
}

declare module '../../business/staff' {
  interface StaffMember {
    public_meet_include_video?: boolean
  }
}

const notAllowed = () => refuse(403, 'You are not allowed to do this.')
/**
 * Gives back the id from the path only to its owner or a manager. Path ids are text, hence the
 * conversion before comparing.
 */
const ownId = ({ me, params }: StaffRequest) =>
  me.is_manager || me.id === Number(params.id) ? params.id : notAllowed()

export const availability: SandboxArea = {
  seed: seedMeetings,
  seedChain: seedBusyManager,
  routes(app, backend) {
    const employee = staffRoutes(app, backend, 'employee')
    const manager = staffRoutes(app, backend)
    // Managers pass regardless of the setting. It is read again on each request, so a change
    // applies from the next call.
    const mayClose = ({ me }: StaffRequest) =>
      me.is_manager || Boolean(settingsOf(backend, me.company_id).availability.can_close_slots)

    publishingRoutes(manager)
    calendarRoutes(app, backend)
    meetingRoutes(app, backend)
    employee.get('/api/employee/permissions', (request) => ({
      can_close_slots: mayClose(request),
      can_edit_availability: request.me.is_manager,
    }))
    employee.post(['/set-availability', '/set-daily-availability'], (request) => {
      // A named employee means that somebody's day is being published; without one, the slots go
      // to the caller.
      if (request.body.recruiter_id) return publishDay(request)
      const count = addSlots(request)
      return count ? { message: `${count} slot(s) added.` } : refuse(409, 'No new slot fits into this time.')
    })
    // Unlike the route above, a count of zero is an ordinary answer here.
    employee.post('/api/set-recurring-availability', (request) => ({ created: addSlots(request) }))
    // The id passed on is the caller's own, so the body cannot direct the closing at a colleague.
    for (const mode of DAY_ACTIONS)
      employee.post(`/employee/availability/${mode}`, (request) =>
        mayClose(request) ? closeSlots(request, mode, request.me.id) : notAllowed(),
      )
    employee.delete('/employee/availability/:id', (request) => {
      const slot = request.find('availability_slots', request.params.id)
      // Even a manager is refused another person's slot on this route. There is no return here:
      // the removal below is held back only because the refusal throws.
      if (!mayClose(request) || slot.recruiter_id !== request.me.id) notAllowed()
      request.remove('availability_slots', freeSlot(request).id)
    })

    // Supervisors change their team's slots where the tenant lets employees close their own.
    const scheduler = staffRoutes(app, backend, 'can_manage_shifts')
    const permitted = (handle: (request: StaffRequest) => unknown) => (request: StaffRequest) =>
      mayClose(request) ? handle(request) : notAllowed()
    for (const mode of DAY_ACTIONS)
      scheduler.post(
        `/manager/availability/${mode}`,
        permitted((request) => closeSlots(request, mode, request.find('staff', request.body.recruiter_id).id)),
      )
    scheduler.put(
      '/manager/availability/:id',
      permitted((request) => {
        // The window is validated while the arguments are built, so an unreadable time refuses the
        // request before the slot is changed.
        const { date, start_time, end_time } = request.body
        return request.change('availability_slots', freeSlot(request).id, windowOf(date, start_time, end_time))
      }),
    )
    scheduler.delete(
      '/manager/availability/:id',
      permitted((request) => void request.remove('availability_slots', freeSlot(request).id)),
    )

    employee.put('/api/recruiters/:id', (request) => {
      const { public_meet_include_video } = request.body
      // The profile editor sends the whole record; employees themselves send this one setting.
      if (request.body.email !== undefined) return saveProfile(backend, request)
      // Only a real boolean is accepted; a text such as "true" is refused too.
      if (typeof public_meet_include_video !== 'boolean') return refuse(400, 'The video setting is missing.')
      return void request.change('staff', ownId(request), { public_meet_include_video })
    })
    employee.post('/api/recruiters/:id/public-link/rotate', (request) => {
      // Storing a fresh token overwrites the previous one, and the answer carries the token alone,
      // not the staff record.
      const { public_meet_token } = request.change('staff', ownId(request), { public_meet_token: randomUUID() })
      return { public_meet_token }
    })
  },
}
