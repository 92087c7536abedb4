import { useState } from 'react'
import { type DateRange, period } from '@/core/dates/dateRange'
import { addDays, todayIn } from '@/core/dates/formatDate'
import { useBusinessZone } from '@/scheduling/shared/businessClock'

/** The days of an export: the business's month, until others are chosen. */
export function useExportDays() {
  const month = period('month')(todayIn(useBusinessZone()))
  const [chosen, onRangeChange] = useState<DateRange>()
  return { range: chosen ?? month, onRangeChange }
}

/** A day's revenue is booked once, so a day that is not over yet would lose the rest of its sales. */
export function useRevenueDays() {
  const yesterday = addDays(todayIn(useBusinessZone()), -1)
  const [chosen, onRangeChange] = useState<DateRange>()
  const { from, to } = chosen ?? { ...period('month')(yesterday), to: yesterday }
  return {
    range: { from, to: to > yesterday ? yesterday : to },
    isTooLate: from > yesterday || to > yesterday,
    onRangeChange,
  }
}
