import type { UseQueryResult } from '@tanstack/react-query'
import { formatDateTime } from '../dates/formatDate'

/** For what others change while somebody looks at it. A hidden page asks for nothing. */
export const keptFresh = { refetchInterval: 120_000, refetchOnWindowFocus: true, refetchOnReconnect: true } as const

/** What `FailureAlert` says of such a query: data that could not be refreshed stays, and has its time. */
export const refreshFailure = (query: UseQueryResult, loadFailure: string) => ({
  of: query,
  onRetry: query.refetch,
  words: query.data ? ('fixed' as const) : undefined,
  fallback: query.data
    ? `This is from ${formatDateTime(new Date(query.dataUpdatedAt))}, and could not be refreshed.`
    : loadFailure,
})
