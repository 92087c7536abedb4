import { candidateRoutes, clientRoutes, signInRoutes } from './account'
import { appShortcutRoutes } from './appShortcuts'
import type { RouteEntry } from './entries'
import { homeRoutes, marketingRoutes } from './marketing'
import { adminRoutes, salesRoutes } from './platformStaff'
import { customDomainRoutes, moreTenantRoutes, tenantHomeRoutes, tenantRoutes } from './tenantSite'
import { employeeRoutes, furtherRoutes, lastRoutes, managerRoutes, remainingRoutes } from './workspaces'

/** Which site a host shows: the platform's own, one tenant's, or neither when its domain belongs to nobody. */
export type SiteKind = 'platform' | 'tenant' | 'nobody'

export interface RouteGroup {
  /** "marketing" frames the group's pages with the marketing site's layout. */
  layout?: 'marketing'
  /** The one kind of host on which the group is declared; every host without it. */
  only?: SiteKind
  entries: RouteEntry[]
}

/**
 * Every path of the application. Among the patterns that match a path the most specific wins, and between equals the one
 * that stands first here.
 */
export const routeTable: RouteGroup[] = [
  { entries: adminRoutes },
  { entries: salesRoutes },
  { entries: customDomainRoutes, only: 'tenant' },
  { entries: homeRoutes, only: 'platform' },
  { entries: marketingRoutes, only: 'platform', layout: 'marketing' },
  { entries: signInRoutes },
  { entries: candidateRoutes },
  { entries: tenantRoutes },
  { entries: clientRoutes },
  { entries: employeeRoutes },
  { entries: managerRoutes },
  { entries: furtherRoutes },
  { entries: appShortcutRoutes },
  { entries: remainingRoutes },
  { entries: moreTenantRoutes },
  { entries: lastRoutes },
  { entries: tenantHomeRoutes },
]
