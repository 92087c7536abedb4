import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { bodyOf } from '@/core/http/requestParts'

/** Every loaded report, for `invalidates`. */
export const allAnalyticsQueries = { queryKey: ['analytics'] }

/** One of the back end's reports. Parameters without a value are not sent. */
export const analyticsQuery = <Report extends object>(path: string, params: object) =>
  queryOptions({
    queryKey: [...allAnalyticsQueries.queryKey, path, params],
    queryFn: async ({ signal }) =>
      ((await bodyOf(apiClient.get<Report>(`/api/manager/${path}`, { params, signal }))) || {}) as Report,
  })
