/*
 * Reads what the tenant's staff see of services, packages, coupons, add-ons and resources. Lists
 * go through `listOf` and single items through `one`, both of which take the body out with
 * `bodyOf`; coupons also pass `normalizeCoupon`, whether listed or read singly. `servicesQuery`
 * wraps the unfiltered service list for React Query.
 */
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import {
  type BookableResource,
  type BookingAddon,
  type Coupon,
  normalizeCoupon,
  type Service,
  type ServicePackage,
} from './catalog'

interface ServiceFilter {
  active?: 'true'
  /** A category's name, or `UNCATEGORIZED`. */
  category?: string
  q?: string
}

async function listOf<R>(path: string, params?: object): Promise<R[]> {
  const body = await bodyOf(apiClient.get<R[]>(path, { params }))
  // A body that is not an array, such as null, becomes an empty list, so `coupons` can map over it
  // unchecked.
  return Array.isArray(body) ? body : []
}

const one = <R>(path: string, id: number) => bodyOf(apiClient.get<R>(`${path}/${pathSegment(id)}`))

/** What the tenant's staff read of the catalog. */
export const catalogApi = {
  services: (filter?: ServiceFilter) => listOf<Service>('/booking/services', filter),
  service: (id: number) => one<Service>('/booking/services', id),
  packages: () => listOf<ServicePackage>('/booking/packages'),
  coupons: async (): Promise<Coupon[]> =>
    (await listOf<Record<string, unknown>>('/booking/coupons')).map(normalizeCoupon),
  coupon: async (id: number): Promise<Coupon> =>
    normalizeCoupon(await one<Record<string, unknown>>('/booking/coupons', id)),
  addons: () => listOf<BookingAddon>('/manager/addons'),
  addon: (id: number) => one<BookingAddon>('/manager/addons', id),
  resources: () => listOf<BookableResource>('/booking/resources'),
}

/**
 * The key names no filter: a filtered list cached under it would replace the full one.
 */
export const servicesQuery = queryOptions({ queryKey: ['catalog', 'services'], queryFn: () => catalogApi.services() })
