import { useMemo, useState } from 'react'
import type { DateRange } from '@/core/dates/dateRange'
import { todayIn } from '@/core/dates/formatDate'
import { useBusinessZone } from '@/scheduling/shared/businessClock'
import { type AnalyticsRange, applyRangePreset } from './analyticsRange'

const NO_DAYS: DateRange = { from: '', to: '' }

/**
 * A screen's filters with their setter. They begin with the business's month so far, on its own calendar, and reach further
 * where `first` and `last` lie outside it.
 */
export function useRangeFilters<Others extends object>(others: Others, { from: first, to: last }: DateRange = NO_DAYS) {
  const tz = useBusinessZone()
  const [chosen, setChosen] = useState<Partial<AnalyticsRange & Others>>({})
  const filters = useMemo(() => {
    const range = applyRangePreset('MTD', todayIn(tz))
    if (first && first < range.from) range.from = first
    if (last > range.to) range.to = last
    return { ...range, tz, ...others, ...chosen }
  }, [tz, first, last, others, chosen])
  const change = (changes: typeof chosen) => setChosen((before) => ({ ...before, ...changes }))
  return [filters, change] as const
}
