import type { DateRange } from '@/core/dates/dateRange'
import { formatDate, formatDateTime } from '@/core/dates/formatDate'
import { sentNotes } from '../common/sentNotes'
import { type Books, booksNames } from './ExportPanel'

export const daysText = ({ from, to }: DateRange) => `${formatDate(from)} – ${formatDate(to)}`

export const revenueNotes = (books: Books) => sentNotes<DateRange>('revenue', books)

/** The last day that went to the books, as far as this browser knows; of the two, those that lie further back. */
export const revenueSentUpTo = () =>
  (Object.keys(booksNames) as Books[])
    .map((books) =>
      revenueNotes(books)
        .list()
        .reduce((last, { to, isUnanswered }) => (isUnanswered || to < last ? last : to), ''),
    )
    .filter(Boolean)
    .sort()[0]

/** When these days, or some of them, were last sent; empty when that is not known. */
export function sentBefore(books: Books, { from, to }: DateRange): string {
  const last = revenueNotes(books)
    .list()
    .find((sent) => sent.from <= to && sent.to >= from)
  if (!last) return ''
  const wasSent = last.isUnanswered ? 'may have been sent' : 'was sent'
  return `On ${formatDateTime(last.at)}, the revenue of ${daysText(last)} ${wasSent} to ${booksNames[books]}.`
}
