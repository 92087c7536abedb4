/*
 * Joins the site's path and a query naming service, provider and start into one relative address.
 */
import { type EmbedState, withEmbedQuery } from '@/core/hosts/embed'
import { appendQueryParams } from '@/core/session/landing'
import { siteAddress } from '@/public_site/shared/siteAddress'
import type { ServicePlace } from '../common/serviceAddress'
import { type MergedTimeSlot, slotOf, type TimeProvider } from './mergedTimes'

/** The booking page with a time and a provider chosen. */
export function bookingAddress(
  { slug, serviceId, departmentId }: ServicePlace,
  embed: EmbedState,
  time: MergedTimeSlot,
  provider: TimeProvider,
) {
  // slotOf may give null; spreading null adds nothing, so date, start_time and timezone are then
  // simply absent from the query.
  const choice = { employee_id: provider.id, service_id: serviceId, ...slotOf(time, provider) }
  const query = appendQueryParams('', { ...choice, department_id: departmentId })
  return `${siteAddress(slug).basePath}/book?${withEmbedQuery(query, embed)}`
}
