import { ofTenant, type RouteEntry, screen } from './entries'

/** The signed-in client's portal. */
export const clientRoutes: RouteEntry[] = [
  screen('/dashboard', 'ClientDashboardRoute', () => import('@/booking/client/ClientDashboardRoute'), ofTenant),
  screen(
    '/client/bookings',
    'ClientBookingHistoryPage',
    () => import('@/booking/client/bookings/ClientBookingHistoryPage'),
    ofTenant,
  ),
  screen(
    '/client/payments',
    'ClientPaymentMethodsPage',
    () => import('@/booking/client/account/ClientPaymentMethodsPage'),
    ofTenant,
  ),
  screen('/client/packages', 'ClientPackagesPage', () => import('@/booking/client/ClientPackagesPage'), ofTenant),
  screen('/client/profile', 'ClientProfilePage', () => import('@/booking/client/account/ClientProfilePage'), ofTenant),
  screen('/client/reviews', 'ClientReviewsPage', () => import('@/booking/client/account/ClientReviewsPage'), ofTenant),
  screen('/client/support', 'ClientSupportPage', () => import('@/booking/client/help/ClientSupportPage'), ofTenant),
]
