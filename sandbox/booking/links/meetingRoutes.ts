/*
 * Takes a meeting booking from a visitor who has no session. The two routes differ only in how
 * they find the staff record, by meeting token or by id; book does the rest for both. It checks
 * tenant and permission, the robot test and the contact details, then looks for the requested time
 * among those that openTimes yields at that moment. Start, end and service of the stored booking
 * therefore come from the calendar and not from the request, and the mail goes out after the
 * booking is stored.
 */
import { randomUUID } from 'node:crypto'
import type { Context, Hono } from 'hono'
import { addBooking } from '../../business/bookings'
import { calendar } from '../../business/calendar'
import type { StaffMember } from '../../business/staff'
import type { Backend } from '../../core/backend'
import { refuse } from '../../core/session'
import { companyBySlug } from '../../core/tenants'
import { iso, wallClock } from '../../core/zoneDay'
import { readJson } from '../bookingRoutes'

/** Booking a meeting with a provider, without a session. */
export function meetingRoutes(app: Hono, backend: Backend) {
  const { store, outbox, now } = backend
  const { openTimes, zoneOf } = calendar(backend)
  const providers = store.table('staff')

  async function book(context: Context, provider: StaffMember | undefined) {
    const company = companyBySlug(context, backend)
    // Neither route filters its staff lookup by tenant, so the company is compared here. An
    // unknown provider, a closed one and one of another company all get the same 404.
    if (!provider?.allow_public_booking || provider.company_id !== company.id)
      return refuse(404, 'This provider takes no meetings.')
    const body = await readJson(context)
    // A field that people do not see, and a sum that they can do.
    const isRobot =
      Boolean(body.hp) || Number(body.challenge_answer) !== Number(body.challenge_a) + Number(body.challenge_b)
    // With challenge_a 3 and challenge_b 4 the answer must be 7. If a number is absent the
    // comparison involves NaN, which equals nothing, so such a body is refused too.
    if (isRobot) refuse(400, 'The answer to the security check is not right.')
    const email = String(body.email ?? '')
    if (!body.name || !/^\S+@\S+\.\S+$/.test(email)) refuse(400, 'Please enter your name and a valid e-mail address.')

    const services = store.table('services').list(({ id }) => provider.service_ids.includes(id))
    const slot = openTimes(services, provider).find(({ id }) => id === body.availability_id)
    if (!slot?.start_utc || !slot.end_utc)
      return refuse(409, 'This time has just been taken. Please choose another one.')
    const client_name = String(body.name)
    // Null or undefined counts as yes; an explicit false leaves meeting_link null and the mail
    // without a link.
    const hasVideo = provider.public_meet_include_video ?? true
    const meeting_link = hasVideo ? `https://meet.example.test/${randomUUID()}` : null
    const meeting = addBooking(backend, {
      meeting_link,
      company_id: company.id,
      service_id: Number(slot.service_id),
      provider_id: provider.id,
      account_id: null,
      client_name,
      client_email: email,
      start: slot.start_utc,
      end: slot.end_utc,
      busy_until: slot.end_utc,
      status: 'booked',
      payment_status: 'unpaid',
      price: 0,
      token: randomUUID(),
      created_at: iso(now().toMillis()),
    })
    // The booking keeps the slot's UTC times, while the mail shows them on the clock of the
    // provider's zone.
    const { date, start_time, timezone } = wallClock(Date.parse(slot.start_utc), zoneOf(provider))
    const text = `${provider.full_name}\n${date} ${start_time} (${timezone})`
    const links = meeting_link ? [{ label: 'Join meeting', href: meeting_link }] : []
    outbox.send({ to: email, subject: `${company.name}: your meeting`, text, links })
    return context.json({ ok: true, id: meeting.id }, 201)
  }

  app.post('/api/public/:slug/artists/by-token/:token/appointments', (context) =>
    book(
      context,
      providers.find(({ public_meet_token }) => public_meet_token === context.req.param('token')),
    ),
  )
  app.post('/api/public/:slug/artists/:id/appointments', (context) =>
    book(context, providers.get(context.req.param('id'))),
  )
}
