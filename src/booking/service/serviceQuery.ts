/*
 * Loads a service and its providers as one cached query, kept apart by slug, service and
 * department, and idle until slug and service id are both given.
 */
import { queryOptions } from '@tanstack/react-query'
import { publicSiteApi } from '@/core/http/endpoints/publicSiteApi'
import { toList } from '@/core/toList'
import type { PublicProvider, PublicService } from '../shared/publicService'

interface Question {
  slug: string
  serviceId: string
  departmentId: string
}

/** A service with everybody who performs it. */
export const serviceQuery = ({ slug, serviceId, departmentId }: Question) =>
  queryOptions({
    queryKey: ['service-page', slug, serviceId, departmentId],
    async queryFn() {
      // Both requests run at once; if either fails the whole query fails, so no half answer is
      // cached.
      const [service, providers] = await Promise.all([
        publicSiteApi.getService<PublicService | null>(slug, serviceId, departmentId),
        publicSiteApi.getServiceEmployees<PublicProvider[] | null>(slug, serviceId, departmentId),
      ])
      return { service: service || null, providers: toList(providers) }
    },
    enabled: Boolean(slug && serviceId),
  })
