/*
 * Lists the entries for signing in, for candidates and for the signed-in client, which the route
 * table turns into routes. An entry ties a path to a screen name and, where it loads code, to a
 * dynamic import, so listing a page here does not fetch it. The optional last argument of screen
 * works out the props from the app's state when the screen is drawn: the login page gets setToken
 * that way, and the client pages use ofTenant.
 */
import { ofTenant, type RouteEntry, redirect, screen, unbuilt } from './entries'

/**
 * The three reset paths repeat one screen name on purpose: components are cached by that name, so
 * they share a single one. Their order does not matter, because the router ranks the fixed
 * '/reset-password/temp' above '/reset-password/:token'. For '/signup' the redirect replaces the
 * history entry, so going back does not bounce the visitor forward again.
 */
export const signInRoutes: RouteEntry[] = [
  screen(
    '/login',
    'LoginPage',
    () => import('../../sign_in/LoginPage'),
    ({ setToken }) => ({ setToken }),
  ),
  redirect('/signup', '/register'),
  screen('/register', 'RegisterPage', () => import('../../sign_in/RegisterPage')),
  screen('/forgot-password', 'ForgotPasswordPage', () => import('../../sign_in/ForgotPasswordPage')),
  screen('/reset-password', 'ResetPasswordPage', () => import('../../sign_in/ResetPasswordPage')),
  screen('/reset-password/:token', 'ResetPasswordPage', () => import('../../sign_in/ResetPasswordPage')),
  screen('/reset-password/temp', 'ResetPasswordPage', () => import('../../sign_in/ResetPasswordPage')),
]

/** Pages that candidates reach through links with a token, and the public job pages. */
export const candidateRoutes: RouteEntry[] = [
  unbuilt('/apply/:token', 'CandidateIntakePage'),
  unbuilt('/document-request/:token', 'DocumentRequestPage'),
  unbuilt('/candidate/login/:token', 'CandidateMagicLinkPage'),
  unbuilt('/candidate/dashboard', 'CandidateDashboardPage'),
  unbuilt('/public/:companySlug/jobs', 'PublicJobsPage'),
  unbuilt('/:slug/jobs', 'PublicJobsPage'),
  unbuilt('/public/:companySlug/jobs/:jobSlug', 'PublicJobDetailPage'),
  unbuilt('/:slug/jobs/:jobSlug', 'PublicJobDetailPage'),
]

/** Return pages of the payment account, the signed-in client's portal and two website tools. */
export const clientRoutes: RouteEntry[] = [
  unbuilt('/settings/payments/stripe/return', 'StripeConnectReturnPage'),
  unbuilt('/settings/payments/stripe/refresh', 'StripeConnectReturnPage'),
  unbuilt('/manager/website/templates', 'WebsiteTemplatesPage'),
  screen('/dashboard', 'ClientDashboardRoute', () => import('../../booking/client/ClientDashboardRoute'), ofTenant),
  screen(
    '/client/bookings',
    'ClientBookingHistoryPage',
    () => import('../../booking/client/bookings/ClientBookingHistoryPage'),
    ofTenant,
  ),
  screen(
    '/client/payments',
    'ClientPaymentMethodsPage',
    () => import('../../booking/client/account/ClientPaymentMethodsPage'),
    ofTenant,
  ),
  screen('/client/packages', 'ClientPackagesPage', () => import('../../booking/client/ClientPackagesPage'), ofTenant),
  screen(
    '/client/profile',
    'ClientProfilePage',
    () => import('../../booking/client/account/ClientProfilePage'),
    ofTenant,
  ),
  screen(
    '/client/reviews',
    'ClientReviewsPage',
    () => import('../../booking/client/account/ClientReviewsPage'),
    ofTenant,
  ),
  screen('/client/support', 'ClientSupportPage', () => import('../../booking/client/help/ClientSupportPage'), ofTenant),
  unbuilt('/manager/website/inline', 'InlineSiteEditorPage'),
  unbuilt('/manage/website/builder', 'WebsiteBuilderEntry'),
]
