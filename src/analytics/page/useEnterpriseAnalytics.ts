import { keepPreviousData, useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { EVERYBODY } from '@/manager/shared/StaffFilter'
import { advancedQuery, summaryQuery, tipsQuery } from '../bookings/bookingAnalytics'
import { defaultRange } from '../shared/analyticsRange'
import { useWorkforce, type WorkforceFilters } from '../shared/workforce'

/** The filters that the page's tabs share, and the reports as of the last "Refresh". */
export function useEnterpriseAnalytics() {
  const [filters, setFilters] = useState<WorkforceFilters>(() => ({ ...defaultRange(), ...EVERYBODY }))
  const [asked, setAsked] = useState(filters)
  // The cards stay while another range loads: taking them away would also reset the cohorts' fields among them.
  const summary = useQuery({ ...summaryQuery(asked), placeholderData: keepPreviousData })
  const tips = useQuery(tipsQuery(asked))
  const advanced = useQuery({ ...advancedQuery(asked), placeholderData: keepPreviousData })

  function refresh() {
    // A report whose question has changed loads by itself.
    const isSameWindow = asked.from === filters.from && asked.to === filters.to && asked.tz === filters.tz
    if (isSameWindow)
      for (const report of asked.group === filters.group ? [summary, tips, advanced] : [tips, advanced])
        void report.refetch()
    setAsked(filters)
  }

  return {
    filters,
    change: (changes: Partial<WorkforceFilters>) => setFilters({ ...filters, ...changes }),
    refresh,
    summary,
    tips,
    advanced,
    workforce: useWorkforce(filters),
  }
}

export type AnalyticsState = ReturnType<typeof useEnterpriseAnalytics>
