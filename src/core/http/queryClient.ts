import { QueryCache, QueryClient } from '@tanstack/react-query'
import { replaceGoneFocus } from '../ui/lostFocus'
import type { ApiError } from './apiClient'

declare module '@tanstack/react-query' {
  interface Register {
    defaultError: ApiError
  }
}

/**
 * Screens load when they open and save when asked: nothing is retried, refreshed or sent later behind the user's back,
 * and nothing outlives the screen unless a query sets its own `gcTime` and `staleTime`.
 */
export const createQueryClient = () =>
  new QueryClient({
    queryCache: new QueryCache({
      // A list that has come anew may have taken the focused row away.
      onSuccess: (_, { state }) => void (state.dataUpdateCount > 1 && setTimeout(replaceGoneFocus)),
    }),
    defaultOptions: {
      queries: {
        retry: false,
        // A part that appears later takes the page's failure as it takes its data: each would otherwise ask anew, without end.
        retryOnMount: false,
        refetchOnWindowFocus: false,
        refetchOnReconnect: false,
        networkMode: 'always',
        gcTime: 0,
      },
      mutations: { retry: false, networkMode: 'always' },
    },
  })
