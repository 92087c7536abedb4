import { automation } from './analytics/automation/routes'
import { campaigns } from './analytics/campaigns/routes'
import { analytics } from './analytics/routes'
import { clientPortal } from './booking/client_portal/routes'
import { links } from './booking/links/routes'
import { booking } from './booking/routes'
import { builder } from './builder/routes'
import { mediaLibrary } from './builder_inspector/routes'
import { business } from './business/routes'
import type { SandboxArea } from './core/area'
import { employeeDay } from './employee/routes'
import { leavePage } from './leave/leavePage'
import { employeeProfile } from './manager/employeeProfile'
import { managerWorkspace } from './manager/routes'
import { marketing } from './marketing/routes'
import { accounting } from './payroll/accounting/routes'
import { payroll } from './payroll/routes'
import { platformAdmin, platformGate } from './platform_admin/routes'
import { chat } from './public_site/chat/routes'
import { publicSite } from './public_site/routes'
import { recruiting } from './recruiting/routes'
import { hiringDesk } from './recruiting/staff/routes'
import { salesCommissions } from './sales/commissionsArea'
import { salesCrm } from './sales/crmArea'
import { availability } from './scheduling/availability/routes'
import { scheduling } from './scheduling/routes'
import { smartShift } from './scheduling/smart_shift/routes'
import { connect } from './services/connect/routes'
import { frontDesk } from './services/front_desk/routes'
import { serviceManagement } from './services/management/routes'
import { settings } from './settings/routes'
import { shop } from './shop/routes'
import { signIn } from './sign_in/routes'
import { timeTracking } from './time/routes'
import { communications } from './training/communications/routes'
import { training } from './training/routes'
import { customDomains } from './website/domainRoutes'
import { website } from './website/routes'

/** In the order in which their demo data builds on each other. */
export const areas: SandboxArea[] = [
  platformGate,
  business,
  // Early, so that a certificate whose time has come is issued before anybody answers for its host.
  customDomains,
  signIn,
  publicSite,
  mediaLibrary,
  builder,
  booking,
  clientPortal,
  connect,
  settings,
  links,
  frontDesk,
  shop,
  recruiting,
  hiringDesk,
  payroll,
  accounting,
  employeeDay,
  leavePage,
  scheduling,
  timeTracking,
  chat,
  website,
  marketing,
  // Last, so that an area's own list answers before the short form that the overview counts.
  managerWorkspace,
  communications,
  training,
  analytics,
  campaigns,
  platformAdmin,
  salesCommissions,
  salesCrm,
  automation,
  smartShift,
  availability,
  serviceManagement,
  employeeProfile,
]
