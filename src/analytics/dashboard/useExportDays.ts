import { useState } from 'react'
import { type DateRange, period } from '@/core/dates/dateRange'
import { addDays, todayIn } from '@/core/dates/formatDate'
import { useBusinessZone } from '@/scheduling/shared/businessClock'
import type { Books } from './ExportPanel'
import { revenueSentUpTo } from './sentRevenue'

/** The business's last two months, until others are chosen: what the books have already is skipped. */
export function useDocumentDays() {
  const today = todayIn(useBusinessZone())
  const [chosen, onRangeChange] = useState<DateRange>()
  return { range: chosen ?? { from: period('month', -1)(today).from, to: today }, onRangeChange }
}

/**
 * From the first day that was not sent yet. A day's revenue is booked once, so a day that is not over yet would lose the rest of
 * its sales.
 */
export function useRevenueDays(books: Books, chosen?: DateRange) {
  const yesterday = addDays(todayIn(useBusinessZone()), -1)
  const [sentUpTo] = useState(() => revenueSentUpTo(books))
  const next = sentUpTo && sentUpTo < yesterday ? addDays(sentUpTo, 1) : period('month')(yesterday).from
  const { from, to } = chosen ?? { from: next, to: yesterday }
  return {
    range: { from, to: to > yesterday ? yesterday : to },
    isTooLate: from > yesterday || to > yesterday,
  }
}
