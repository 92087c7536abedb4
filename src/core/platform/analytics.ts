import { buildSettings } from '../settings'
import { withoutTokens } from './withoutTokens'

declare global {
  interface Window {
    dataLayer?: unknown[]
    /** Settings that a deployment may put into the page instead of the build. */
    __ENV__?: { GA_MEASUREMENT_ID?: string }
  }
}

let measurementId = ''

/** Queues a command for the analytics library, which reads the page's `dataLayer` when it arrives. */
function send(..._command: unknown[]) {
  window.dataLayer ??= []
  // The library tells its commands from other entries by their being an `arguments` object.
  // biome-ignore lint/complexity/noArguments: see above
  window.dataLayer.push(arguments)
}

/** The page's address as analytics may see it: links that carry a token stay private. */
const visibleAddress = () => window.location.origin + withoutTokens(window.location.pathname + window.location.search)

export const analytics = {
  /** Starts web analytics once; without a measurement id nothing is loaded and nothing is sent. */
  initialise() {
    const id = window.__ENV__?.GA_MEASUREMENT_ID || buildSettings.analyticsMeasurementId
    if (measurementId || !id) return
    measurementId = id
    const script = document.createElement('script')
    script.async = true
    script.src = `https://www.googletagmanager.com/gtag/js?id=${encodeURIComponent(id)}`
    document.head.append(script)
    send('js', new Date())
    send('config', id, { send_page_view: false, page_location: visibleAddress(), page_referrer: '' })
  },
  isReady: () => measurementId !== '',
  pageView(path: string, title: string) {
    if (!measurementId) return
    send('set', { page_location: visibleAddress() })
    send('event', 'page_view', { page_path: path, page_title: title, page_location: visibleAddress() })
  },
  event(action: string, label: string) {
    if (measurementId) send('event', action, { event_label: label, page_location: visibleAddress() })
  },
}
