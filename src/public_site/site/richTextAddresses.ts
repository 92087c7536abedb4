import { appOrigin } from '@/core/hosts/origins'
import { parseUrl } from '@/core/parseUrl'
import type { SiteAddress } from '../shared/siteAddress'

const PLACEHOLDER = /(\/?)(?:\{\{|%7b%7b)(?:\s|%20)*slug(?:\s|%20)*(?:\}\}|%7d%7d)(?=(\/?))/gi
const FRAME_SOURCE = /(<iframe\b[^>]*\ssrc=")([^"]*)(")/gi

/** Whether a frame shows a page of the application: only those need to know whose site they stand in. */
function isOwnPage({ origin }: URL): boolean {
  return [window.location.origin, appOrigin].includes(origin)
}

function frameSource(source: string, { homeHref, siteSlug }: SiteAddress): string {
  // In HTML text the signs between parameters are written as entities.
  const url = parseUrl(source.replaceAll('&amp;', '&'), window.location.origin)
  if (!url || !isOwnPage(url)) return source
  const { searchParams: query } = url
  const isPortal = /^\/dashboard(\/|$)/i.test(url.pathname)
  if (isPortal) query.set('page', 'my-bookings')
  if (!query.has('embed')) query.set('embed', '1')
  if (!query.has('site')) query.set('site', siteSlug)
  return `${isPortal ? homeHref : url.pathname}?${query}`.replaceAll('&', '&amp;')
}

/** Puts the site's own address into a text that was written before anybody knew it. */
export const withSiteAddresses = (html: string, address: SiteAddress): string =>
  html
    // Without a slug, one slash goes too: "//services" would be the address of another host.
    .replace(PLACEHOLDER, (_, before: string, after: string) =>
      address.pathSlug || !after ? before + address.pathSlug : '',
    )
    .replace(FRAME_SOURCE, (_, before: string, source: string, after: string) => {
      return before + frameSource(source, address) + after
    })
