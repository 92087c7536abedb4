import { useMemo, useState } from 'react'
import { todayIn } from '@/core/dates/formatDate'
import { useBusinessZone } from '@/scheduling/shared/businessClock'
import { type AnalyticsRange, applyRangePreset } from './analyticsRange'

/** A screen's filters with their setter. They begin with the business's month so far, on its own calendar. */
export function useRangeFilters<Others extends object>(others: Others, latestDay = '') {
  const tz = useBusinessZone()
  const [chosen, setChosen] = useState<Partial<AnalyticsRange & Others>>({})
  const filters = useMemo(() => {
    const range = applyRangePreset('MTD', todayIn(tz))
    return { ...range, to: latestDay > range.to ? latestDay : range.to, tz, ...others, ...chosen }
  }, [tz, latestDay, others, chosen])
  const change = (changes: typeof chosen) => setChosen((before) => ({ ...before, ...changes }))
  return [filters, change] as const
}
