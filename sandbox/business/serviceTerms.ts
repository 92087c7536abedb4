// An employee may give a service at a price, a length and a cooling time of their own.
import type { ServiceAssignment } from '@/services/common/serviceAssignment'
import type { StoredService } from '../booking/data'
import type { Backend } from '../core/backend'
import { isActive, type StaffMember } from './staff'

declare module './staff' {
  interface StaffMember {
    /** By the service's id. */
    service_terms?: Record<number, Pick<ServiceAssignment, 'price_override' | 'duration_override' | 'cooling_override'>>
  }
}

/** The service as this provider gives it. */
export function asGivenBy(service: StoredService, provider: StaffMember | undefined): StoredService {
  const terms = provider?.service_terms?.[service.id]
  if (!terms) return service
  return {
    ...service,
    base_price: terms.price_override ?? service.base_price,
    duration: terms.duration_override ?? service.duration,
    cooling_time: terms.cooling_override ?? service.cooling_time,
  }
}

/** The service of an appointment or a booking, on its provider's terms. */
export function serviceGiven({ store }: Backend, ids: { service_id: number; provider_id: number }) {
  const service = store.table('services').get(ids.service_id)
  return service && asGivenBy(service, store.table('staff').get(ids.provider_id))
}

/** Visitors ask for a service without naming a provider: they see the terms that all its providers share, else its own. */
export function asAdvertised({ store }: Backend, service: StoredService): StoredService {
  const gives = (member: StaffMember) => isActive(member) && member.service_ids.includes(service.id)
  const shared = asGivenBy(service, store.table('staff').find(gives))
  const differs = (member: StaffMember) => {
    const { base_price, duration } = asGivenBy(service, member)
    return base_price !== shared.base_price || duration !== shared.duration
  }
  return store.table('staff').find((member) => gives(member) && differs(member)) ? service : shared
}
