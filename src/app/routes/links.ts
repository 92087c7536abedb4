import { ofTenant, type RouteEntry, screen, unbuilt } from './entries'

const shortLinks = () => import('@/booking/confirmation/PostServiceRedirects')

/** Pages that a kiosk or a link in an e-mail opens. */
export const linkRoutes: RouteEntry[] = [
  screen('/kiosk/pay/:token', 'KioskCheckoutPage', () => import('@/booking/links/KioskCheckoutPage')),
  screen('/kiosk/success', 'KioskSuccessPage', () => import('@/booking/links/KioskSuccessPage')),
  screen('/:slug/reviews', 'PublicReviewsPage', () => import('@/booking/reviews/PublicReviewsPage'), ofTenant),
  screen('/:slug/vip', 'CouponLandingRedirect', () => import('../CouponLandingRedirect')),
  screen('/:slug/anniversary', 'CouponLandingRedirect', () => import('../CouponLandingRedirect')),
  unbuilt('/cancel-booking', 'CandidateBookingCancelPage'),
  unbuilt('/cancel-booking/:token', 'CandidateBookingCancelPage'),
  screen('/client/reschedule', 'PostServiceRescheduleRedirect', shortLinks),
  screen('/client/cancel', 'PostServiceCancelRedirect', shortLinks),
]
