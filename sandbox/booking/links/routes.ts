import type { SandboxArea } from '../../core/area'
import { cardRoutes } from './cardPayments'
import { seedLinks } from './data'
import { kioskRoutes } from './kioskRoutes'
import { meetingRoutes } from './meetingRoutes'
import { visitRoutes } from './visitRoutes'

/** What clients reach without a session: links in e-mails, the device at the counter, a provider's meeting page. */
export const links: SandboxArea = {
  seed: seedLinks,
  routes(app, backend) {
    cardRoutes(app, backend)
    visitRoutes(app, backend)
    kioskRoutes(app, backend)
    meetingRoutes(app, backend)
  },
}
