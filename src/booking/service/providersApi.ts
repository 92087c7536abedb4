import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { bodyOf } from '@/core/http/requestParts'
import { toList } from '@/core/toList'
import { publicPath } from '../shared/publicPath'
import type { PublicProvider, PublicService } from '../shared/publicService'

const read = <T>(path: string, departmentId: string) =>
  bodyOf(apiClient.get<T>(path, { params: { department_id: departmentId || undefined } }))

/** The tenant's providers, all or those of one department. */
export const providersApi = {
  list: async (slug: string, departmentId: string) =>
    toList(await read<PublicProvider[] | null>(publicPath(slug, 'artists'), departmentId)),

  one: async (slug: string, id: string, departmentId: string) =>
    (await read<PublicProvider | null>(publicPath(slug, 'artists', id), departmentId)) || null,

  async services(slug: string, id: string, departmentId: string) {
    const services = await read<PublicService[] | null>(publicPath(slug, 'artist', id, 'services'), departmentId)
    return toList(services).filter(({ is_active }) => is_active !== false)
  },
}

/** What a provider does, at the provider's own prices. */
export const providerServicesQuery = (slug: string, providerId: number | string, departmentId = '') =>
  queryOptions({
    queryKey: ['provider-services', slug, String(providerId), departmentId],
    queryFn: () => providersApi.services(slug, String(providerId), departmentId),
    staleTime: 60_000,
  })

/** The service as the provider gives it, who may take another price and another time for it than the others. */
export function asGivenBy(service: PublicService, ownServices: PublicService[] | undefined): PublicService {
  const own = ownServices?.find(({ id }) => id === service.id)
  return { ...service, base_price: own?.base_price ?? service.base_price, duration: own?.duration ?? service.duration }
}
