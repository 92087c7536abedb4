// The tabs of the leave page stay loaded behind each other, so what one of them writes outdates the others.
import { useQuery } from '@tanstack/react-query'
import { allAnalyticsQueries } from '@/analytics/shared/analyticsQuery'
import { allLeaveRequestQueries } from '../requests/leaveRequestsApi'
import { allLeaveBalanceQueries } from '../shared/leaveBalancesApi'

/** What a decision, a posting or a saved rule may change, for `invalidates`. */
export const changedByLeave = [allLeaveRequestQueries, allLeaveBalanceQueries, allAnalyticsQueries]

let revision = 0

/** Rises whenever the loaded balances are invalidated: for figures that are not a query, such as a preview. */
export const useBalancesRevision = () =>
  useQuery({
    queryKey: [...allLeaveBalanceQueries.queryKey, 'revision'],
    queryFn: () => ++revision,
    staleTime: Infinity,
  }).data
