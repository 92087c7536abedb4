import type { DateRange } from '@/core/dates/dateRange'
import { addDays, formatDate, formatDateTime } from '@/core/dates/formatDate'
import { sentNotes } from '../common/sentNotes'
import { type Books, booksNames } from './ExportPanel'

export const daysText = ({ from, to }: DateRange) => `${formatDate(from)} – ${formatDate(to)}`

export const revenueNotes = (books: Books) => sentNotes<DateRange>('revenue', books)

const lastSentTo = (books: Books) =>
  revenueNotes(books)
    .list()
    .map(({ from, to, isUnanswered }) => (isUnanswered ? addDays(from, -1) : to))
    .sort()
    .at(-1)

/** The last day that is surely in the books, as far as this browser knows. New books go on where the others end. */
export const revenueSentUpTo = (books: Books) =>
  lastSentTo(books) ?? lastSentTo(books === 'xero' ? 'quickbooks' : 'xero')

/** When these days, or some of them, were last sent; empty when that is not known. */
export function sentBefore(books: Books, { from, to }: DateRange): string {
  const last = revenueNotes(books)
    .list()
    .find((sent) => sent.from <= to && sent.to >= from)
  if (!last) return ''
  const wasSent = last.isUnanswered ? 'may have been sent' : 'was sent'
  return `On ${formatDateTime(last.at)}, the revenue of ${daysText(last)} ${wasSent} to ${booksNames[books]}.`
}
