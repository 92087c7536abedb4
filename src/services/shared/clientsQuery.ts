/*
 * Defines the query that loads the tenant's clients, cached under one key for whoever uses it.
 */
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { listIn } from '@/core/http/listIn'

/**
 * Only `id` is required; a screen needs a fallback for names and contacts.
 */
interface TenantClient {
  id: number
  full_name?: string
  first_name?: string
  last_name?: string
  email?: string | null
  phone?: string | null
}

/** Every client of the tenant. */
export const clientsQuery = queryOptions({
  queryKey: ['tenant-clients'],
  queryFn: async () => listIn<TenantClient>((await apiClient.get('/booking/clients')).data),
})
