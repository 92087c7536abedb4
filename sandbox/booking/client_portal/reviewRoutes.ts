/*
 * Shows a company's reviews to the public and lets signed-in clients add their own. The
 * eligibility route lists the visits that may still be reviewed, and the feedback route checks the
 * same conditions again before it saves, because a request can arrive without the list or long
 * after it. Both take the length of the review window from the tenant's settings. A sitemap is
 * served here as well.
 */
import type { Hono } from 'hono'
import type { PublicReview, ReviewEligibility } from '@/booking/reviews/reviews'
import type { Backend } from '../../core/backend'
import { refuse } from '../../core/session'
import { companyBySlug } from '../../core/tenants'
import { iso, minutes, wallClock } from '../../core/zoneDay'
import { settingsOf } from '../../settings/data'
import { saveReview } from '../../settings/reviews'
import { readJson } from '../bookingRoutes'
import type { VisitReview } from '../data'
import { ownRecords } from './ownRecords'

/**
 * In milliseconds, so that it can be set against differences between instants.
 */
const DAY = minutes(24 * 60)

export function reviewRoutes(app: Hono, backend: Backend) {
  const { store, now } = backend
  const reviews = store.table('visit_reviews')
  const bookings = store.table('bookings')
  // A service or staff member that is gone gives undefined, and the JSON answer then lacks that
  // field.
  const about = ({ service_id, provider_id }: { service_id: number; provider_id: number }) => ({
    service: store.table('services').get(service_id)?.name,
    provider: store.table('staff').get(provider_id)?.full_name,
  })

  function publicReview({ id, booking_id, rating, comment, created_at }: VisitReview): PublicReview {
    const booking = bookings.get(booking_id)
    // Whole days, rounded down: 36 hours give 1 day ago. A date slightly ahead of the clock is
    // held at 0 and reads as today.
    const days = Math.max(0, Math.floor((now().toMillis() - Date.parse(created_at)) / DAY))
    // Only the first word of the client's name is published. When the booking is gone, the review
    // still appears, without name, service or provider.
    return {
      id,
      rating,
      comment,
      client_first: booking?.client_name.split(' ')[0],
      ...(booking && about(booking)),
      source: 'Verified visit',
      ago: days === 0 ? 'today' : `${days} day${days === 1 ? '' : 's'} ago`,
      created_at,
    }
  }
  app.get('/public/:slug/reviews', (context) => {
    const company = companyBySlug(context, backend)
    const latestFirst = reviews
      .list(({ company_id, is_held }) => company_id === company.id && !is_held)
      .sort((a, b) => b.created_at.localeCompare(a.created_at))
    // A limit that is absent, zero or not a number becomes falsy, and all reviews are returned.
    const limit = Number(context.req.query('limit')) || latestFirst.length
    return context.json({ reviews: latestFirst.slice(0, limit).map(publicReview) })
  })

  const isReviewed = (bookingId: number) => Boolean(reviews.find(({ booking_id }) => booking_id === bookingId))

  app.get('/client/:slug/reviews/eligibility', (context) => {
    const { isOwn, company } = ownRecords(context, backend)
    const window_days = settingsOf(backend, company?.id ?? 0).reviews.review_window_days
    // Kept as text because row.start is compared as text below, which follows time as long as both
    // are written in the same ISO form.
    const since = iso(now().toMillis() - window_days * DAY)
    const visits = bookings.list((row) => isOwn(row) && row.status === 'completed' && row.start > since)
    // The date of a visit is given in the company's time zone, as a late visit may already fall on
    // the next day in UTC.
    const eligible = visits
      .filter(({ id }) => !isReviewed(id))
      .map((booking) => ({
        appointment_id: booking.id,
        ...about(booking),
        date: wallClock(Date.parse(booking.start), company?.timezone ?? 'UTC').date,
      }))
    const message = eligible.length ? '' : 'You have reviewed all your recent visits.'
    return context.json({ window_days, eligible, message } satisfies ReviewEligibility)
  })

  app.post('/client/:slug/feedback/review', async (context) => {
    const { isOwn } = ownRecords(context, backend)
    const { appointment_id, rating, comment } = await readJson(context)
    const booking = bookings.get(String(appointment_id))
    // Ownership is checked before anything else about the booking, and a stranger's booking is
    // answered like a missing one. The later messages therefore reach its owner alone.
    if (!booking || !isOwn(booking)) return refuse(404, 'There is no appointment with this number.')
    if (booking.status !== 'completed') refuse(409, 'You can review a visit once it has taken place.')
    if (isReviewed(booking.id)) refuse(409, 'You have already reviewed this visit.')
    const { review_window_days: days } = settingsOf(backend, booking.company_id).reviews
    // Counts from the start of the visit, and the limit itself is too late: with 30 days, a visit
    // that began exactly 30 days ago is refused, just as the eligibility list leaves it out.
    if (Date.parse(booking.start) <= now().toMillis() - days * DAY)
      refuse(409, `A visit can be reviewed for ${days} days.`)
    const stars = Number(rating)
    // Written as a negation so that NaN, which a missing rating turns into, is refused too. Halves
    // such as 4.5 pass.
    if (!(stars >= 1 && stars <= 5)) refuse(400, 'Please choose one to five stars.')
    saveReview(backend, booking, stars, String(comment ?? ''))
    return context.json({ ok: true }, 201)
  })

  // The pages of the platform that its help centre searches.
  app.get('/sitemap.xml', (context) => {
    const paths = ['/', '/features', '/pricing', '/docs', '/compare/vagaro', '/booking/salon', '/client/bookings']
    const entries = paths.map((path) => `<url><loc>${backend.appOrigin}${path}</loc></url>`).join('')
    return context.body(`<?xml version="1.0"?><urlset>${entries}</urlset>`, 200, { 'Content-Type': 'application/xml' })
  })
}
