/*
 * Joins origin, site path and provider key into one meeting link.
 */
import { linkOrigin } from '@/core/hosts/origins'
import { siteAddress } from '@/public_site/shared/siteAddress'
import type { PublicProvider } from './publicService'

/** Where anybody can book a meeting with the provider. */
export function meetingLink(
  { id, public_meet_token, company }: Pick<PublicProvider, 'id' | 'public_meet_token' | 'company'>,
  slug: string,
): string {
  // The provider's own company slug wins over the given one; an empty token falls back to the id.
  return `${linkOrigin()}${siteAddress(company?.slug || slug).basePath}/meet/${encodeURIComponent(public_meet_token || id)}`
}
