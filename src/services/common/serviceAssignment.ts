// Which employee gives which service, and on what terms of their own.
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { listIn } from '@/core/http/listIn'
import type { Service } from '../shared/catalog'

/** An override that is null or absent leaves the service's own value. */
export interface ServiceAssignment {
  id: number
  recruiter?: { id: number; full_name?: string; department_id?: number | null } | null
  service?: Partial<Pick<Service, 'id' | 'name' | 'base_price' | 'duration' | 'cooling_time'>> | null
  price_override?: number | null
  duration_override?: number | null
  cooling_override?: number | null
}

export type Terms = Record<'price' | 'duration' | 'cooling', number | null>

/** The terms in force: the employee's own, else the service's. */
export const termsOf = ({ service, ...own }: Partial<ServiceAssignment>): Terms => ({
  price: Number(own.price_override ?? service?.base_price ?? 0),
  duration: own.duration_override ?? service?.duration ?? null,
  cooling: own.cooling_override ?? service?.cooling_time ?? 0,
})

export const loadServiceAssignments = async () =>
  listIn<ServiceAssignment>((await apiClient.get('/booking/employee-services')).data)

export const serviceAssignmentsQuery = queryOptions({
  queryKey: ['service-assignments'],
  queryFn: loadServiceAssignments,
})
