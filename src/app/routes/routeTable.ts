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
  /** Its screens take the denser theme of the back office. Those of staff are shown in no other page's frame. */
  backOffice?: 'staff' | 'clients'
  /** The one kind of host on which the group is declared; every host without it. */
  only?: SiteKind
  /** Speaks English and runs left to right in every language: its visitors have chosen none, or it is the platform's own console. */
  isEnglish?: boolean
  entries: RouteEntry[]
}

/**
 * Every path of the application. Among the patterns that match a path the most specific wins, and between equals the one
 * that stands first here.
 */
export const routeTable: RouteGroup[] = [
  { entries: adminRoutes, backOffice: 'staff', isEnglish: true },
  { entries: salesRoutes, backOffice: 'staff', isEnglish: true },
  { entries: customDomainRoutes, only: 'tenant', isEnglish: true },
  { entries: homeRoutes, only: 'platform', isEnglish: true },
  { entries: marketingRoutes, only: 'platform', layout: 'marketing' },
  { entries: signInRoutes, isEnglish: true },
  { entries: candidateRoutes, isEnglish: true },
  { entries: tenantRoutes, isEnglish: true },
  { entries: clientRoutes, backOffice: 'clients', isEnglish: true },
  { entries: employeeRoutes, backOffice: 'staff' },
  { entries: managerRoutes, backOffice: 'staff' },
  { entries: websiteRoutes, backOffice: 'staff' },
  { entries: payrollRoutes, backOffice: 'staff' },
  { entries: linkRoutes, isEnglish: true },
  { entries: appShortcutRoutes },
  { entries: postVisitRoutes, isEnglish: true },
  { entries: tenantHomeRoutes, isEnglish: true },
]
