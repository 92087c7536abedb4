import type { Hono } from 'hono'
import { bookingMails } from '../booking/mails'
import type { Booking } from '../business/bookings'
import type { Backend } from '../core/backend'
import { iso, minutes } from '../core/zoneDay'
import { approvalPages, askForApproval } from './approvals'
import { settingsOf } from './data'

declare module '../booking/data' {
  interface VisitReview {
    /** Not shown on the public site until a manager approves it. */
    is_held?: boolean
  }
}

/** Asks the client of a completed visit for a review: if, when and with whose approval the tenant wants it. */
export function requestReview(backend: Backend, { id, company_id, client_name, end }: Booking) {
  const { enable_auto_review_emails, review_delay_hours, require_manager_approval } = settingsOf(
    backend,
    company_id,
  ).reviews
  if (!enable_auto_review_emails) return
  // A visit that is marked as completed has ended, whatever was planned.
  const endedAt = Math.min(Date.parse(end), backend.now().toMillis())
  backend.outbox.at(
    () => endedAt + minutes(60 * review_delay_hours),
    () => {
      if (!require_manager_approval) return sendReviewRequest(backend, id)
      const text = `${client_name} is to be asked about appointment #${id}.`
      askForApproval(backend, { company_id, kind: 'review_request', booking_id: id, text })
    },
  )
}

function sendReviewRequest(backend: Backend, bookingId: number) {
  const booking = backend.store.table('bookings').get(bookingId)
  if (booking?.status === 'completed') bookingMails(backend).visited(booking)
}

const reviewOf = ({ store }: Backend, bookingId: number) =>
  store.table('visit_reviews').find(({ booking_id }) => booking_id === bookingId)

/** Stores a visit's review, in the place of an earlier one. */
export function saveReview(backend: Backend, booking: Booking, rating: number, comment: string) {
  const { id: booking_id, company_id, client_name } = booking
  const is_held = !settingsOf(backend, company_id).reviews.review_auto_publish
  const created_at = iso(backend.now().toMillis())
  const id = reviewOf(backend, booking_id)?.id
  backend.store.table('visit_reviews').insert({ id, company_id, booking_id, rating, comment, is_held, created_at })
  const text = `${client_name} gave ${rating} of 5 stars. ${comment}`
  if (is_held) askForApproval(backend, { company_id, kind: 'review', booking_id, text })
}

export function reviewApprovals(app: Hono, backend: Backend) {
  approvalPages(app, backend, ({ kind, booking_id }) => {
    if (kind === 'review_request') return sendReviewRequest(backend, booking_id)
    const review = reviewOf(backend, booking_id)
    if (review) backend.store.table('visit_reviews').update(review.id, { is_held: false })
  })
}
