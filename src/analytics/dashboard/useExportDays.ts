import { useState } from 'react'
import { type DateRange, period } from '@/core/dates/dateRange'
import { todayIn } from '@/core/dates/formatDate'
import { useBusinessZone } from '@/scheduling/shared/businessClock'

/** The days of an export: the business's month, until others are chosen. */
export function useExportDays() {
  const month = period('month')(todayIn(useBusinessZone()))
  const [chosen, onRangeChange] = useState<DateRange>()
  return { range: chosen ?? month, onRangeChange }
}
