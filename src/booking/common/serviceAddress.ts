import type { EmbedState } from '@/core/hosts/embed'
import { appendQueryParams } from '@/core/session/landing'
import { siteAddress } from '@/public_site/shared/siteAddress'

export interface ServicePlace {
  slug: string
  serviceId: number | string
  /** Empty for all departments. */
  departmentId: string
}

const pathOf = ({ slug, serviceId }: ServicePlace) =>
  `${siteAddress(slug).basePath}/services/${encodeURIComponent(serviceId)}`

export const serviceAddress = (place: ServicePlace): string =>
  appendQueryParams(pathOf(place), { department_id: place.departmentId })

/** A provider's own page, for one service. */
export const providerAddress = (place: ServicePlace, providerId: number | string): string =>
  appendQueryParams(`${pathOf(place)}/employees/${encodeURIComponent(providerId)}`, {
    department_id: place.departmentId,
  })

/** The service's page as the booking dialog shows it in a frame. */
export const framedServiceAddress = (place: ServicePlace, { primary, text }: EmbedState, origin: string): string =>
  appendQueryParams(`${origin}${pathOf(place)}`, {
    embed: '1',
    site: place.slug,
    primary,
    text,
    mode: 'modal',
    dialog: '1',
    department_id: place.departmentId,
  })
