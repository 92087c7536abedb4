/*
 * Serves the Google Calendar settings to managers and employees, and plays the consent page that
 * connecting leads through. Connecting takes three steps: a stored consent yields a link, the page
 * behind it asks, and allowing creates the connection and leads back. A connection has the id of
 * its staff member, so either id finds it. Bookings are not written to a calendar as they are
 * made; the status and settings routes first catch up through syncNewBookings.
 */
import { randomUUID } from 'node:crypto'
import type { Context, Hono } from 'hono'
import type { GoogleCalendarStatus } from '@/settings/google_calendar/googleCalendarApi'
import type { GoogleCalendarConnection } from '@/settings/shared/calendarConnection'
import { outsidePage } from '../booking/links/outsidePage'
import { isActive, type StaffMember } from '../business/staff'
import { type StaffRequest, staffRoutes } from '../business/staffRoutes'
import type { Backend } from '../core/backend'
import { only } from '../core/lists'
import { refuse } from '../core/session'
import {
  calendars,
  connectCalendar,
  logCalendarEvent,
  READ_ONLY_CALENDAR,
  READ_ONLY_ERROR,
  syncNewBookings,
  writeBookings,
} from './calendarData'

/**
 * Within this module the name hides the global Request.
 */
type Request = StaffRequest<GoogleCalendarConnection>

const COMPANY = '/integrations/google-calendar'
const CALENDAR_CHOICE = ['selected_calendar_id', 'selected_calendar_name'] as const

export function calendarRoutes(app: Hono, backend: Backend) {
  const connections = backend.store.table('calendar_connections')
  const manager = staffRoutes(app, backend)
  const employee = staffRoutes(app, backend, 'employee')
  consentPage(app, backend)

  // The query goes before the body, and without either the manager means themselves.
  const askedOwner = ({ query, body, find, me }: Request) =>
    find('staff', query.recruiter_id ?? body.recruiter_id ?? me.id)
  const connectionOf = ({ id }: StaffMember) => connections.get(id) ?? refuse(409, 'Google Calendar is not connected.')

  // Takes a staff member or a connection, as both carry the same id. The booking ids stay inside;
  // of the failed ones only the number is told, so three failed ids give a failed_sync_count of 3.
  function connectionView({ id: recruiter_id }: { id: number }): GoogleCalendarConnection {
    const stored = connections.get(recruiter_id)
    if (!stored) return { recruiter_id, connected: false }
    const { id: _, company_id: __, last_booking_id: ___, failed_booking_ids, ...fields } = stored
    return { ...fields, recruiter_id, connected: true, failed_sync_count: failed_booking_ids.length }
  }

  // The same steps for both: a manager names the employee and may change more, an employee means their own.
  for (const { routes, prefix, page, ownerOf, editable } of [
    {
      routes: manager,
      prefix: COMPANY,
      page: '/manager/settings?tab=google-calendar',
      ownerOf: askedOwner,
      editable: [...CALENDAR_CHOICE, 'sync_enabled', 'busy_blocking_enabled'] as const,
    },
    {
      routes: employee,
      prefix: `/employee${COMPANY}`,
      page: '/employee/my-calendar',
      // A recruiter_id in the request is ignored here, so an employee cannot reach a colleague's
      // connection.
      ownerOf: ({ me }: Request) => me,
      editable: CALENDAR_CHOICE,
    },
  ]) {
    // The list is the same for everybody; connectionOf is called for its refusal when there is no
    // connection.
    routes.get(`${prefix}/calendars`, (request: Request) => connectionOf(ownerOf(request)) && { calendars })
    routes.post(`${prefix}/connect`, (request: Request) => {
      // A manager may look at and change an employee's connection, but the consent below is always
      // made out to the person asking.
      if (ownerOf(request).id !== request.me.id) refuse(403, 'Everybody connects their own Google account.')
      // Leads back to the origin the request came from, or to the configured one if the header is
      // absent.
      const return_to = `${request.context.req.header('Origin') ?? backend.appOrigin}${page}`
      const { token } = request.add('calendar_consents', {
        token: randomUUID(),
        recruiter_id: request.me.id,
        return_to,
      })
      return { url: `${backend.apiOrigin}/calendar-provider/${token}` }
    })
    routes.post(`${prefix}/disconnect`, (request: Request) => {
      const { id } = connectionOf(ownerOf(request))
      // The list of failed bookings goes with the row; connecting again starts with an empty one.
      connections.remove(id)
      logCalendarEvent(backend, request.me, {
        status: 'success',
        operation: 'disconnect',
        object_type: 'employee',
        object_id: id,
      })
    })
    routes.post(`${prefix}/settings`, (request: Request) => {
      const { selected_calendar_id: chosen } = request.body
      // Only a calendar that is named is checked, so a request may change the other settings
      // alone.
      if (chosen && !calendars.some(({ id }) => id === chosen)) refuse(400, 'This account has no such calendar.')
      // Must come before the update: bookings already made are dealt with under the old settings.
      // If syncing is being switched off, they are still written; if it is being switched on,
      // those made while it was off are passed over.
      syncNewBookings(backend, request.company.id)
      connections.update(connectionOf(ownerOf(request)).id, only(request.body, editable))
    })
    routes.post(`${prefix}/test`, (request: Request) => {
      const { selected_calendar_id, selected_calendar_name } = connectionOf(ownerOf(request))
      return selected_calendar_id === READ_ONLY_CALENDAR
        ? refuse(403, READ_ONLY_ERROR)
        : { ok: true, selected_calendar_name }
    })
  }

  employee.get(`/employee${COMPANY}/status`, ({ company, me }) => {
    // Catching up first lets the view count failures among the newest bookings too.
    syncNewBookings(backend, company.id)
    return { configured: true, ...connectionView(me) }
  })
  manager.get(`${COMPANY}/status`, (request: Request): GoogleCalendarStatus => {
    syncNewBookings(backend, request.company.id)
    return {
      ...connectionView(askedOwner(request)),
      configured: true,
      employees: request.rows('staff', isActive).map(({ id, full_name, email }) => ({ id, name: full_name, email })),
      connections: request.rows('calendar_connections').map(connectionView),
      current_user_id: request.me.id,
      permissions: { can_manage_integrations: true },
    }
  })
  // Turned round so that the latest entries come first. A limit that is missing, 0 or not a number
  // becomes 20.
  manager.get(`${COMPANY}/activity`, ({ rows, query }) => ({
    items: rows('calendar_activity')
      .reverse()
      .slice(0, Number(query.limit) || 20),
  }))
  manager.post(`${COMPANY}/retry`, ({ rows }) => {
    const summary = { synced: 0, failed: 0 }
    for (const connection of rows('calendar_connections', ({ failed_booking_ids }) => failed_booking_ids.length)) {
      // A calendar takes all of the bookings or none, so three failures count as 3 synced or as 3
      // failed. The subtraction below needs `connection` as it was read, with its old list of
      // failures.
      const failed = writeBookings(backend, connection, connection.failed_booking_ids).length
      summary.failed += failed
      summary.synced += connection.failed_booking_ids.length - failed
    }
    return { summary }
  })
}

/** Plays the calendar service's consent page. */
function consentPage(app: Hono, backend: Backend) {
  const consents = backend.store.table('calendar_consents')

  // Refuses a token that was already used, and one whose staff member is gone.
  function visitOf(context: Context) {
    const consent = consents.find(({ token }) => token === context.req.param('token'))
    const member = backend.store.table('staff').get(consent?.recruiter_id)
    return consent && member ? { consent, member } : refuse(404, 'This link is no longer valid.')
  }

  // Showing the page leaves the consent in place, so it can be reloaded; only an answer uses it
  // up.
  app.get('/calendar-provider/:token', (context) => {
    const question = `Korvanta asks to add events to the calendars of ${visitOf(context).member.full_name}, and to see when they are busy.`
    return context.html(outsidePage('Calendar access', question, { allow: 'Allow', deny: 'Deny' }))
  })
  app.post('/calendar-provider/:token', async (context) => {
    const { consent, member } = visitOf(context)
    // Removed before the form is awaited, so a second submission finds nothing, even while the
    // first is being read. Denying uses up the link as well.
    consents.remove(consent.id)
    if ((await context.req.formData()).get('action') === 'allow') connectCalendar(backend, member)
    // With 303 the browser fetches the settings page by GET instead of repeating the POST.
    return context.redirect(consent.return_to, 303)
  })
}
