import type { EmbedState } from '@/core/hosts/embed'
import { appendQueryParams } from '@/core/session/landing'
import { siteAddress } from '@/public_site/shared/siteAddress'
import { startInstant } from '@/services/shared/bookingTimes'
import type { StartTime } from '../shared/slot_picker/useSlotPicker'

export interface ServicePlace {
  slug: string
  serviceId: number | string
  /** Empty for all departments. */
  departmentId: string
}

/** The time that the present address names: whoever changes the service or its provider takes it along. */
export function chosenBefore(): StartTime | undefined {
  const query = new URLSearchParams(window.location.search)
  const time = { date: query.get('date') ?? '', start_time: query.get('start_time') ?? '' }
  return startInstant(time) ? time : undefined
}

const pathOf = ({ slug, serviceId }: ServicePlace) =>
  `${siteAddress(slug).basePath}/services/${encodeURIComponent(serviceId)}`

const queryOf = ({ departmentId }: ServicePlace) => ({ department_id: departmentId, ...chosenBefore() })

export const serviceAddress = (place: ServicePlace): string => appendQueryParams(pathOf(place), queryOf(place))

/** A provider's own page, for one service. */
export const providerAddress = (place: ServicePlace, providerId: number | string): string =>
  appendQueryParams(`${pathOf(place)}/employees/${encodeURIComponent(providerId)}`, queryOf(place))

/** The service's page as the booking dialog shows it in a frame. */
export const framedServiceAddress = (place: ServicePlace, { primary, text }: EmbedState, origin: string): string =>
  appendQueryParams(`${origin}${pathOf(place)}`, {
    embed: '1',
    site: place.slug,
    primary,
    text,
    mode: 'modal',
    dialog: '1',
    ...queryOf(place),
  })
