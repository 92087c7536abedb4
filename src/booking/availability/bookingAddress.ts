import { type EmbedState, withEmbedQuery } from '@/core/hosts/embed'
import { appendQueryParams } from '@/core/session/landing'
import { siteAddress } from '@/public_site/shared/siteAddress'
import { type MergedTimeSlot, momentOf, type TimeProvider } from './mergedTimes'

interface Place {
  slug: string
  serviceId: number | string
  departmentId?: number | string | null
  embed: EmbedState
}

/** The booking page with a time and a provider chosen. The time is the one that the provider's own clock shows. */
export function bookingAddress(
  { slug, serviceId, departmentId, embed }: Place,
  time: MergedTimeSlot,
  provider: TimeProvider,
) {
  const moment = momentOf(time, provider.timezone || 'UTC')
  const query = appendQueryParams('', {
    employee_id: provider.id,
    service_id: serviceId,
    date: moment?.date,
    start_time: moment?.time,
    timezone: moment?.zone,
    department_id: departmentId,
  })
  return `${siteAddress(slug).basePath}/book?${withEmbedQuery(query, embed)}`
}
