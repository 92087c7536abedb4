import { appOrigin } from '@/core/hosts/origins'

/** Where a tenant's site stands on the platform's own origin; the origin alone without a slug. */
export function tenantSiteAddress(slug: string | null | undefined): string {
  const path = slug?.replace(/^\/+/, '')
  return path ? `${appOrigin}/${encodeURIComponent(path)}` : appOrigin
}
