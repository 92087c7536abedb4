/*
 * Declares a tenant's public pages twice: without a slug for the tenant's own domain, and under
 * '/:slug' for the platform's hosts. Small functions each tie one page to its import and take only
 * the path, so both lists show the same screens and cannot drift apart in how they load them. All
 * of these pages receive `slugOverride`; on a tenant's domain it names the tenant, and on the
 * platform's hosts it is empty and the slug has to come from the path.
 */
import { jobPage, jobsPage } from './candidate'
import { ofTenant, type RouteEntry, redirect, screen } from './entries'

const tenantHome = (path: string) => screen(path, 'PublicSite', () => import('@/public_site/site/PublicSite'), ofTenant)

/**
 * '/login' and '/register' are declared by `signInRoutes` too. Between equal patterns the first in
 * `routeTable` wins, and `customDomainRoutes` stands earlier, so a tenant's domain shows this page
 * and not the platform's.
 */
const clientAccount = (path: string) =>
  screen(path, 'ClientAccountPage', () => import('@/public_site/account/ClientAccountPage'), ofTenant)

/**
 * The screen's name is also its key in `firstReads`. Renaming the export means renaming it there
 * as well, or its early reads are no longer found; the same goes for the service, checkout and
 * home screens.
 */
const servicesPage = (path: string) =>
  screen(path, 'PublicServicesPage', () => import('@/booking/catalog/PublicServicesPage'), ofTenant)
const servicePage = (path: string) =>
  screen(path, 'ServiceDetailPage', () => import('@/booking/service/ServiceDetailPage'), ofTenant)
const teamPage = (path: string) =>
  screen(path, 'ServiceTeamPage', () => import('@/booking/service/ServiceTeamPage'), ofTenant)
/**
 * Needs both parameters from the path: '/services/1/employees/4' is employee '4' seen within
 * service '1'.
 */
const providerPage = (path: string) =>
  screen(path, 'ProviderProfilePage', () => import('@/booking/service/ProviderProfilePage'), ofTenant)

/**
 * The parameters do not stand in the same order everywhere: '/sunrise-studio/book/4/9' and
 * '/client/book/sunrise-studio/9/4' both mean employee '4' and service '9'. They have to be read
 * by name, never by position, and '/book' brings neither.
 */
const bookPage = (path: string) => screen(path, 'BookPage', () => import('@/booking/confirmation/BookPage'), ofTenant)
/**
 * Also serves the return from checkout, where the path holds no `bookingId`.
 */
const confirmationPage = (path: string) =>
  screen(path, 'BookingConfirmationPage', () => import('@/booking/confirmation/BookingConfirmationPage'), ofTenant)
/**
 * On a tenant's domain '/cancel-booking/:bookingId' has the same shape as the candidate's
 * '/cancel-booking/:token' in `linkRoutes`. The earlier group wins, so a tenant's domain shows
 * this page and the platform's hosts show the candidate's.
 */
const cancelPage = (path: string) =>
  screen(path, 'CancelBookingPage', () => import('@/booking/confirmation/CancelBookingPage'), ofTenant)
const reschedulePage = (path: string) =>
  screen(path, 'ReschedulePage', () => import('@/booking/confirmation/ReschedulePage'), ofTenant)

const productsPage = (path: string) =>
  screen(path, 'ProductsRoute', () => import('@/booking/shop/ProductsRoute'), ofTenant)
const productPage = (path: string) =>
  screen(path, 'PublicProductDetailPage', () => import('@/booking/shop/PublicProductDetailPage'), ofTenant)
const basket = (path: string) => screen(path, 'BasketRoute', () => import('@/booking/basket/BasketRoute'), ofTenant)
const checkout = (path: string) =>
  screen(path, 'CheckoutRoute', () => import('@/booking/checkout/CheckoutRoute'), ofTenant)

const payPage = (path: string) =>
  screen(path, 'AppointmentPaymentPage', () => import('@/booking/links/AppointmentPaymentPage'), ofTenant)
const meetPage = (path: string) =>
  screen(path, 'ProviderMeetPage', () => import('@/booking/links/ProviderMeetPage'), ofTenant)
const reviewPage = (path: string) =>
  screen(path, 'PostVisitReviewPage', () => import('@/booking/links/PostVisitReviewPage'), ofTenant)
const tipPage = (path: string) => screen(path, 'TipPage', () => import('@/booking/links/TipPage'), ofTenant)

/** A tenant's own domain: its site at "/", without a slug in the paths. */
export const customDomainRoutes: RouteEntry[] = [
  clientAccount('/login'),
  clientAccount('/register'),
  screen(
    '/forgot-password',
    'ClientForgotPasswordPage',
    () => import('@/public_site/account/ClientForgotPasswordPage'),
    ofTenant,
  ),
  tenantHome('/'),
  jobsPage('/jobs'),
  jobPage('/jobs/:jobSlug'),
  servicesPage('/services'),
  servicePage('/services/:serviceId'),
  teamPage('/services/:serviceId/employees'),
  providerPage('/services/:serviceId/employees/:employeeId'),
  productsPage('/products'),
  productPage('/products/:productId'),
  basket('/basket'),
  checkout('/checkout'),
  confirmationPage('/checkout/return'),
  bookPage('/book/:employeeId/:serviceId'),
  bookPage('/book'),
  confirmationPage('/booking-confirmation/:bookingId'),
  cancelPage('/cancel-booking/:bookingId'),
  cancelPage('/appointment-cancel/:bookingId'),
  reschedulePage('/appointment-reschedule/:bookingId'),
  payPage('/pay/:appointmentId'),
  meetPage('/meet/:artistId'),
  screen('/reviews', 'PublicReviewsPage', () => import('@/booking/reviews/PublicReviewsPage'), ofTenant),
  reviewPage('/review/:appointmentId'),
  tipPage('/tip/:appointmentId'),
  redirect('/:slug/*', '/'),
  redirect('*', '/'),
]

/** The same pages on the platform's hosts, under the tenant's slug. */
export const tenantRoutes: RouteEntry[] = [
  servicesPage('/:slug/services'),
  servicePage('/:slug/services/:serviceId'),
  teamPage('/:slug/services/:serviceId/employees'),
  providerPage('/:slug/services/:serviceId/employees/:employeeId'),
  productsPage('/:slug/products'),
  productPage('/:slug/products/:productId'),
  basket('/:slug/basket'),
  checkout('/:slug/checkout'),
  bookPage('/client/book/:slug/:serviceId/:employeeId'),
  bookPage('/:slug/book/:employeeId/:serviceId'),
  bookPage('/:slug/book'),
  confirmationPage('/client/booking-confirmation/:bookingId'),
  confirmationPage('/:slug/booking-confirmation/:bookingId'),
  confirmationPage('/:slug/checkout/return'),
  cancelPage('/client/cancel-booking/:bookingId'),
  cancelPage('/:slug/cancel-booking/:bookingId'),
  cancelPage('/:slug/appointment-cancel/:bookingId'),
  reschedulePage('/:slug/appointment-reschedule/:bookingId'),
  payPage('/:slug/pay/:appointmentId'),
  screen(
    '/book-slot/:recruiterId/:token',
    'InterviewSlotBookingPage',
    () => import('@/recruiting/interview/InterviewSlotBookingPage'),
  ),
  meetPage('/:slug/meet/:artistId'),
]

/**
 * `routeTable` places this list after the link and shortcut routes. That order matters only
 * between equally specific patterns.
 */
export const postVisitRoutes: RouteEntry[] = [
  reviewPage('/:slug/review/:appointmentId'),
  tipPage('/:slug/tip/:appointmentId'),
]

/**
 * '/:slug' fits every address of one part, so a literal path such as '/login' or '/dashboard' has
 * to win by being more specific. A new one-part page therefore hides the home page of a tenant
 * whose slug is the same word.
 */
export const tenantHomeRoutes: RouteEntry[] = [tenantHome('/:slug')]
