import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { listIn } from '@/core/http/listIn'

/** A group of employees, which also serves as a location. */
export interface Department {
  id: number
  name: string
  description?: string
}

export const departmentsQuery = queryOptions({
  queryKey: ['departments'],
  queryFn: async () => listIn<Department>((await apiClient.get('/api/departments')).data, 'departments'),
})
