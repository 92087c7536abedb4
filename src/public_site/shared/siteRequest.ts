import { firstSegmentSlug } from '@/core/hosts/paths'
import { publicSiteApi } from '@/core/http/endpoints/publicSiteApi'
import { type SiteAddress, siteAddress } from './siteAddress'
import type { PublicSiteShell } from './siteRecords'

type Place = Pick<SiteAddress, 'siteSlug' | 'isCustomDomain'>

async function request({ siteSlug, isCustomDomain }: Place): Promise<PublicSiteShell | null> {
  if (!isCustomDomain) return publicSiteApi.getBySlug<PublicSiteShell | null>(siteSlug)
  try {
    return await publicSiteApi.getByHost<PublicSiteShell | null>()
  } catch (failure) {
    if (!siteSlug) throw failure
    return publicSiteApi.getBySlug<PublicSiteShell | null>(siteSlug)
  }
}

const keyOf = ({ siteSlug, isCustomDomain }: Place) => (isCustomDomain ? window.location.host : siteSlug.toLowerCase())

let begun: { key: string; answer: Promise<PublicSiteShell | null> } | undefined

/** Asks for the site that the address names while the code that shows it is still on its way. */
export function beginSiteRequest() {
  const place = siteAddress(firstSegmentSlug(window.location.pathname))
  if (place.isCustomDomain) place.siteSlug = ''
  else if (!place.siteSlug) return
  if (begun?.key === keyOf(place)) return
  const answer = request(place)
  // Whoever takes the answer handles its failure; it may also be that nobody does.
  answer.catch(() => undefined)
  begun = { key: keyOf(place), answer }
}

/** The tenant's website: the answer that is already under way, once, else a new one. */
export async function loadSite(place: Place): Promise<PublicSiteShell | null> {
  const early = begun?.key === keyOf(place) ? begun.answer : undefined
  begun = undefined
  try {
    return await (early ?? request(place))
  } catch (failure) {
    // The early request knew the domain, but not yet the slug that can stand in for it.
    if (early && place.isCustomDomain) return request(place)
    throw failure
  }
}
