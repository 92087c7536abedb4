import { matchPath } from 'react-router'
import { MARKETING_PATHS } from '@/core/hosts/paths'

/** Where somebody has just booked or is paying, nothing may stand in the way. */
const BOOKED_OR_PAYING = [
  '/booking-confirmation/:bookingId',
  '/:slug/booking-confirmation/:bookingId',
  '/client/booking-confirmation/:bookingId',
  '/checkout/return',
  '/:slug/checkout/return',
  '/pay/:appointmentId',
  '/:slug/pay/:appointmentId',
]

interface Page {
  pathname: string
  tenantSlug: string
  isEmbed: boolean
  isNative: boolean
  /** Whether the tenant wants its assistant; of no account on the platform's own pages. */
  isEnabled: boolean
}

/** Whether the chat assistant belongs on the page. */
export const showsAssistant = ({ pathname, tenantSlug, isEmbed, isNative, isEnabled }: Page) =>
  !isEmbed &&
  !isNative &&
  !BOOKED_OR_PAYING.some((pattern) => matchPath(pattern, pathname)) &&
  (tenantSlug ? isEnabled : MARKETING_PATHS.has(pathname))
