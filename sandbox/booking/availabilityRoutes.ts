/*
 * Answers a visitor's questions about free times: one day for a service and provider, or open
 * times by service, by provider or by a provider's public link. The company comes from the slug in
 * the path, and requested rows must belong to it before the calendar is asked. A day's answer also
 * takes into account the basket and, when a visit is being moved, the booking it replaces.
 */
import type { Context, Hono } from 'hono'
import type { AvailabilityAnswer } from '@/booking/shared/providerSlots'
import { calendar, wantedFrom } from '../business/calendar'
import { asGivenBy } from '../business/serviceTerms'
import type { StaffMember } from '../business/staff'
import type { Backend } from '../core/backend'
import { refuse } from '../core/session'
import type { OfTenant } from '../core/store'
import { companyBySlug } from '../core/tenants'

export function availabilityRoutes(app: Hono, backend: Backend) {
  const { store } = backend
  const { providerDay, openTimes, zoneOf } = calendar(backend)

  // A missing row and a row of another company both give 404, so the answer does not reveal that
  // the id exists elsewhere.
  function ofTenant<R extends OfTenant>(context: Context, row: R | undefined): R {
    const { id } = companyBySlug(context, backend)
    return row?.company_id === id ? row : refuse(404, 'Not found')
  }
  const providerOf = (context: Context, id: string | undefined) => ofTenant(context, store.table('staff').get(id ?? ''))
  const serviceOf = (context: Context, id: string | undefined) =>
    ofTenant(context, store.table('services').get(id ?? ''))

  /** What the visitor already holds in the basket. */
  function heldTimes(context: Context, provider: StaffMember) {
    try {
      // No basket means an empty list. Text that is not JSON, or JSON that is not a list, throws
      // and ends in the 400 below.
      const lines = JSON.parse(context.req.query('cart') ?? '[]') as Record<string, unknown>[]
      // Basket times are local, so they are read in the zone of the provider being asked about.
      return lines.map((line) => wantedFrom(line, zoneOf(provider)))
    } catch {
      return refuse(400, 'The basket cannot be read.')
    }
  }

  /** The appointment that gets another time. */
  function movingOne(context: Context) {
    const { appointment_id, token } = context.req.query()
    // Without an appointment id this is a new visit, and nothing has to be left out.
    if (!appointment_id) return undefined
    const booking = ofTenant(context, store.table('bookings').get(appointment_id))
    // The id alone is not enough: the booking's token must match, and a wrong one looks like an
    // unknown booking.
    return booking.token === token ? booking : refuse(404, 'Not found')
  }

  function day(context: Context, providerId: string | undefined) {
    const { service_id, date = '' } = context.req.query()
    const service = serviceOf(context, service_id)
    const provider = providerOf(context, providerId)
    const { slots, booked } = providerDay(service, provider, date, heldTimes(context, provider), movingOne(context))
    // The duration is the one this provider works with, which can differ from the service's own.
    const service_duration = asGivenBy(service, provider).duration
    return context.json({ slots, booked, service_duration } satisfies AvailabilityAnswer)
  }
  // Two addresses share one handler; the provider comes from the query in the first and from the
  // path in the second.
  app.get('/public/:slug/availability', (context) => day(context, context.req.query('artist_id')))
  app.get('/public/:slug/artists/:id/availability', (context) => day(context, context.req.param('id')))

  app.get('/public/:slug/availability-by-service/:id', (context) => {
    const service = serviceOf(context, context.req.param('id'))
    // The service has passed the company check, and its id then selects the staff who give it.
    // Their times are joined into one list, provider after provider.
    const providers = store.table('staff').list(({ service_ids }) => service_ids.includes(service.id))
    return context.json({ slots: providers.flatMap((provider) => openTimes([service], provider)) })
  })

  // Works the other way round from the route above, with one provider and all the services they
  // give.
  function ofProvider(context: Context, provider: StaffMember) {
    const services = store.table('services').list(({ id }) => provider.service_ids.includes(id))
    return context.json({ slots: openTimes(services, provider), timezone: zoneOf(provider) })
  }
  app.get('/public/:slug/availability-by-artist/:id', (context) =>
    ofProvider(context, providerOf(context, context.req.param('id'))),
  )
  app.get('/public/:slug/availability-by-token/:token', (context) => {
    // The token is searched among all staff, so the match still has to pass the company check of
    // this slug.
    const token = context.req.param('token')
    return ofProvider(
      context,
      ofTenant(
        context,
        store.table('staff').find(({ public_meet_token }) => public_meet_token === token),
      ),
    )
  })
}
