import { isResizeObserverNoise, messageOf } from './resizeObserverNoise'

/** Browsers report harmless layout loops as errors; no listener and no console needs to see them. */
export function shellErrorFilter() {
  const swallow = (message: unknown, event: Event) => {
    if (!isResizeObserverNoise(message)) return
    event.preventDefault()
    event.stopImmediatePropagation()
  }
  window.addEventListener('error', (event) => swallow(event.message || messageOf(event.error), event), true)
  window.addEventListener('unhandledrejection', (event) => swallow(messageOf(event.reason), event), true)
}

/** The two hooks through which a development error overlay would report; they read as no-ops and ignore assignment. */
export function devOverlayStub() {
  const silent = new Proxy({}, { get: () => () => undefined })
  for (const hook of ['__REACT_ERROR_OVERLAY_GLOBAL_HOOK__', '__REACT_ERROR_OVERLAY__'])
    Object.defineProperty(window, hook, {
      configurable: true,
      enumerable: false,
      get: () => silent,
      set: () => undefined,
    })
}

export function analyticsIdDefault(measurementId: string) {
  window.__ENV__ ??= {}
  window.__ENV__.GA_MEASUREMENT_ID ||= measurementId
}

const PLATFORM_PAGES = new Set(
  (
    'about acceptable-use admin analytics apply blog booking calendar cancel-booking candidate client compare contact ' +
    'cookie data-processing dashboard demo docs employee faq forgot-password help industries login manage manager ' +
    'marketing payroll payslips platform privacy public recruiter register reset-password resources security settings ' +
    'status terms user-agreement website-builder workforce zapier'
  ).split(' '),
)

/** Whether the page may belong to a tenant, whose look must be known before anything shows. */
export function mayBeTenantPage(hostname: string, pathname: string, primaryHost: string): boolean {
  const host = hostname.toLowerCase()
  const [first = '', second = ''] = pathname.split('/').slice(1)
  return (
    (host !== '' && host !== primaryHost && host !== `www.${primaryHost}`) ||
    (first !== '' && !PLATFORM_PAGES.has(first.toLowerCase())) ||
    (first === 'public' && second !== '')
  )
}

export function companyBootMarker(primaryHost: string) {
  if (mayBeTenantPage(window.location.hostname, window.location.pathname, primaryHost))
    document.documentElement.classList.add('company-boot')
}
