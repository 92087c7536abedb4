import { booking } from './booking/routes'
import { mediaLibrary } from './builder_inspector/routes'
import { business } from './business/routes'
import { chat } from './chat/routes'
import { clientPortal } from './client_portal/routes'
import { connect } from './connect/routes'
import type { SandboxArea } from './core/area'
import { links } from './links/routes'
import { marketing } from './marketing/routes'
import { publicSite } from './public_site/routes'
import { recruiting } from './recruiting/routes'
import { signIn } from './sign_in/routes'

/** In the order in which their demo data builds on each other. */
export const areas: SandboxArea[] = [
  business,
  signIn,
  publicSite,
  mediaLibrary,
  booking,
  clientPortal,
  connect,
  links,
  recruiting,
  chat,
  marketing,
]
