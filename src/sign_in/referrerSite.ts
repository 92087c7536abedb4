import { MARKETING_PATHS, siteSlugOrNull } from '@/core/hosts/paths'

/** First segments of the platform's own pages, beyond those that can never be a tenant's. */
const PLATFORM_SEGMENTS = new Set([
  ...[...MARKETING_PATHS].map((path) => path.split('/')[1]),
  ...(
    'alternatives app appointment-cancel appointment-reschedule basket booking-confirmation candidate document-request ' +
    'jobs kiosk meet owner customer pay products resources review reviews services signup tip webinars xero'
  ).split(' '),
])

/** The tenant whose site the visitor has just left, told by the page that led here; else nothing. */
export function referrerSite(referrer = document.referrer): string {
  try {
    const { origin, pathname } = new URL(referrer)
    const segment = decodeURIComponent(pathname.split('/')[1] ?? '')
    if (origin !== window.location.origin || PLATFORM_SEGMENTS.has(segment.toLowerCase())) return ''
    return siteSlugOrNull(segment) ?? ''
  } catch {
    return ''
  }
}
