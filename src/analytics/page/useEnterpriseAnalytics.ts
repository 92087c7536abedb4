import { keepPreviousData, useQuery } from '@tanstack/react-query'
import { EVERYBODY } from '@/manager/shared/StaffFilter'
import { advancedQuery, summaryQuery, tipsQuery } from '../bookings/bookingAnalytics'
import { useRangeFilters } from '../shared/useRangeFilters'
import { useWorkforce } from '../shared/workforce'

/** The filters that the page's tabs share, and their reports. */
export function useEnterpriseAnalytics() {
  const [filters, change] = useRangeFilters(EVERYBODY)
  // The cards stay while another range loads: taking them away would also reset the cohorts' fields among them.
  const summary = useQuery({ ...summaryQuery(filters), placeholderData: keepPreviousData })
  const tips = useQuery(tipsQuery(filters))
  const advanced = useQuery({ ...advancedQuery(filters), placeholderData: keepPreviousData })

  return {
    filters,
    change,
    refresh() {
      for (const report of [summary, tips, advanced]) void report.refetch()
    },
    summary,
    tips,
    advanced,
    workforce: useWorkforce(filters),
  }
}

export type AnalyticsState = ReturnType<typeof useEnterpriseAnalytics>
