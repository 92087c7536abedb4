/*
 * Declares the pages that people reach from outside the application's own menus. Each entry pairs
 * a path with the name of an export and the import that holds it; several paths may share one
 * page, and only the reviews page is handed the tenant's slug override.
 */
import { ofTenant, type RouteEntry, screen } from './entries'

/**
 * One module exports both redirects, and `screen` picks the right one by its name.
 */
const shortLinks = () => import('@/booking/confirmation/PostServiceRedirects')
/**
 * Shared by the path with a token and the one without, so the page has to cope with a missing
 * `token`.
 */
const cancelInterview = () => import('@/recruiting/interview/CandidateBookingCancelPage')

/** Pages that a kiosk or a link in an e-mail opens. */
export const linkRoutes: RouteEntry[] = [
  screen('/kiosk/pay/:token', 'KioskCheckoutPage', () => import('@/booking/links/KioskCheckoutPage')),
  screen('/kiosk/success', 'KioskSuccessPage', () => import('@/booking/links/KioskSuccessPage')),
  screen('/:slug/reviews', 'PublicReviewsPage', () => import('@/booking/reviews/PublicReviewsPage'), ofTenant),
  screen('/:slug/vip', 'CouponLandingRedirect', () => import('../CouponLandingRedirect')),
  screen('/:slug/rebook', 'CouponLandingRedirect', () => import('../CouponLandingRedirect')),
  screen('/:slug/anniversary', 'CouponLandingRedirect', () => import('../CouponLandingRedirect')),
  screen('/cancel-booking', 'CandidateBookingCancelPage', cancelInterview),
  screen('/cancel-booking/:token', 'CandidateBookingCancelPage', cancelInterview),
  screen('/client/reschedule', 'PostServiceRescheduleRedirect', shortLinks),
  screen('/client/cancel', 'PostServiceCancelRedirect', shortLinks),
]
