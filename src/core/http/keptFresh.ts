import type { UseQueryResult } from '@tanstack/react-query'
import { localizedTime } from '../i18n/localizedTime'
import { readyTexts } from '../i18n/readyTexts'
import { kitTexts } from '../i18n/resources/en/kit'
import { fill } from '../i18n/section'

/** For what others change while somebody looks at it. A hidden page asks for nothing. */
export const keptFresh = { refetchInterval: 120_000, refetchOnWindowFocus: true, refetchOnReconnect: true } as const

/** What `FailureAlert` says of such a query: data that could not be refreshed stays, and has its time. */
export const refreshFailure = (query: UseQueryResult, loadFailure: string) => ({
  of: query,
  onRetry: query.refetch,
  words: query.data ? ('fixed' as const) : undefined,
  fallback: query.data
    ? fill(readyTexts(kitTexts).notFresh, { time: localizedTime(new Date(query.dataUpdatedAt)) })
    : loadFailure,
})
