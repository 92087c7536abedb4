/*
 * Loads the services to choose from for an employee and caches them under that employee's id, with
 * the whole catalog as the fallback.
 */
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { listIn } from '@/core/http/listIn'
import { pathSegment } from '@/core/http/requestParts'
import { catalogApi } from '../shared/catalogApi'

interface ServiceChoice {
  id?: number | null
  name?: string | null
  title?: string | null
}

/** An employee's own services; the whole catalog when those cannot be loaded. */
async function loadEmployeeServiceChoices(employeeId: number | null): Promise<ServiceChoice[]> {
  // Without an employee the list is empty, and no request is sent.
  if (!employeeId) return []
  try {
    // The `await` keeps a failed request inside the `try`. An employee whose list loads but is
    // empty does not get the catalog.
    return listIn((await apiClient.get(`/api/manager/recruiters/${pathSegment(employeeId)}/services`)).data, 'services')
  } catch {
    return catalogApi.services()
  }
}

export const serviceChoicesQuery = (employeeId: number | null) =>
  queryOptions({
    queryKey: ['employee-service-choices', employeeId],
    queryFn: () => loadEmployeeServiceChoices(employeeId),
  })
