import { appShortcutRoutes } from './appShortcuts'
import { candidateRoutes } from './candidate'
import { clientRoutes } from './client'
import { employeeRoutes } from './employee'
import type { RouteEntry } from './entries'
import { linkRoutes } from './links'
import { managerRoutes } from './manager'
import { homeRoutes, marketingRoutes } from './marketing'
import { payrollRoutes } from './payroll'
import { adminRoutes, salesRoutes } from './platformStaff'
import { signInRoutes } from './signIn'
import { customDomainRoutes, postVisitRoutes, tenantHomeRoutes, tenantRoutes } from './tenantSite'
import { websiteRoutes } from './website'

/** Which site a host shows: the platform's own, one tenant's, or neither when its domain belongs to nobody. */
export type SiteKind = 'platform' | 'tenant' | 'nobody'

export interface RouteGroup {
  /** "marketing" frames the group's pages with the marketing site's layout. */
  layout?: 'marketing'
  /** Its screens take the denser theme of the back office. */
  backOffice?: boolean
  /** The one kind of host on which the group is declared; every host without it. */
  only?: SiteKind
  entries: RouteEntry[]
}

/**
 * Every path of the application. Among the patterns that match a path the most specific wins, and between equals the one
 * that stands first here.
 */
export const routeTable: RouteGroup[] = [
  { entries: adminRoutes, backOffice: true },
  { entries: salesRoutes, backOffice: true },
  { entries: customDomainRoutes, only: 'tenant' },
  { entries: homeRoutes, only: 'platform' },
  { entries: marketingRoutes, only: 'platform', layout: 'marketing' },
  { entries: signInRoutes },
  { entries: candidateRoutes },
  { entries: tenantRoutes },
  { entries: clientRoutes, backOffice: true },
  { entries: employeeRoutes, backOffice: true },
  { entries: managerRoutes, backOffice: true },
  { entries: websiteRoutes, backOffice: true },
  { entries: payrollRoutes, backOffice: true },
  { entries: linkRoutes },
  { entries: appShortcutRoutes },
  { entries: postVisitRoutes },
  { entries: tenantHomeRoutes },
]
