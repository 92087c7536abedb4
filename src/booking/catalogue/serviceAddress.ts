import type { EmbedState } from '../../core/hosts/embed'
import { appendQueryParams } from '../../core/session/landing'
import { siteAddress } from '../../public_site/shared/siteAddress'

export interface ServicePlace {
  slug: string
  serviceId: number
  /** A department's id; empty for all. */
  department: string
}

export const serviceAddress = ({ slug, serviceId, department }: ServicePlace): string =>
  appendQueryParams(`${siteAddress(slug).basePath}/services/${serviceId}`, { department_id: department })

/** The same page as the booking dialog shows it in a frame. */
export const framedServiceAddress = (place: ServicePlace, { primary, text }: EmbedState, origin: string): string =>
  appendQueryParams(`${origin}${siteAddress(place.slug).basePath}/services/${place.serviceId}`, {
    embed: '1',
    site: place.slug,
    primary,
    text,
    mode: 'modal',
    dialog: '1',
    department_id: place.department,
  })

/** Takes the whole window to an address when the page stands in a frame; false where there is none, or it may not. */
export function openInWholeWindow(address: string): boolean {
  if (!window.top || window.top === window.self) return false
  try {
    // Of another site's address, a page may only set this one property.
    window.top.location.href = new URL(address, window.location.href).href
    return true
  } catch {
    return false
  }
}
