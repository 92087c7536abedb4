import type { DateRange } from '@/core/dates/dateRange'
import { formatDate, formatDateTime } from '@/core/dates/formatDate'
import { getCompanyId } from '@/core/http/companyId'
import { localStore } from '@/core/storage'
import { type Books, booksNames } from './ExportPanel'

type SentDays = DateRange & { at: string }

const keyOf = (books: Books) => `revenue_sent:${getCompanyId()}:${books}`
const sentDays = (books: Books) => localStore.getJson<SentDays[]>(keyOf(books)) ?? []

export const daysText = ({ from, to }: DateRange) => `${formatDate(from)} – ${formatDate(to)}`

/** The back end's log of exports names no days, so each browser notes those that it has sent. */
export function noteSentRevenue(books: Books, range: DateRange) {
  localStore.set(keyOf(books), JSON.stringify([{ ...range, at: new Date().toISOString() }, ...sentDays(books)]))
}

/** When these days, or some of them, were last sent; empty when that is not known. */
export function sentBefore(books: Books, { from, to }: DateRange): string {
  const last = sentDays(books).find((sent) => sent.from <= to && sent.to >= from)
  return last ? `On ${formatDateTime(last.at)}, the revenue of ${daysText(last)} was sent to ${booksNames[books]}.` : ''
}
