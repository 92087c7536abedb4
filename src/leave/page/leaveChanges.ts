// The tabs of the leave page stay loaded behind each other, so what one of them writes outdates the others.
import { allAnalyticsQueries } from '@/analytics/shared/analyticsQuery'
import { allLeaveRequestQueries } from '../requests/leaveRequestsApi'
import { allLeaveBalanceQueries } from '../shared/leaveBalancesApi'

/** What a decision, a posting or a saved rule may change, for `invalidates`. */
export const changedByLeave = [allLeaveRequestQueries, allLeaveBalanceQueries, allAnalyticsQueries]
