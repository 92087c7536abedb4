/*
 * The requests behind the dashboard: one cached read of the booking totals, and three exports that
 * share `send` for their path and dates.
 */
import { queryOptions } from '@tanstack/react-query'
import type { DateRange } from '@/core/dates/dateRange'
import { apiClient } from '@/core/http/apiClient'
import { bodyOf } from '@/core/http/requestParts'

interface BookingTotals {
  total_bookings?: number
  upcoming_bookings?: number
}

/**
 * An amount may be null, so whatever formats the summary has to accept that.
 */
interface RevenueExport {
  dry_run?: boolean
  summary?: Record<string, number | null>
}

export type DocumentType = 'salesreceipt' | 'invoice'

export interface ExportedDocument {
  transaction_id: number
  doc_id?: string
  skipped?: boolean
  /** In a dry run: what would be created. */
  preview?: object
}

export interface DocumentExport {
  dry_run?: boolean
  results?: ExportedDocument[]
}

export const bookingTotalsQuery = queryOptions({
  queryKey: ['booking-totals'],
  queryFn: () => bodyOf(apiClient.get<BookingTotals>('/analytics')),
})

/**
 * `more` is spread last, so a key in it would win over the dates. From 1 to 17 March with a dry
 * run, the body holds `start_date`, `end_date` and `dry_run`; without `more` it holds the two
 * dates alone.
 */
const send = <Answer>(path: string, { from, to }: DateRange, more?: object) =>
  bodyOf(apiClient.post<Answer>(`/integrations/${path}`, { start_date: from, end_date: to, ...more }))

/**
 * No dry-run flag is sent, so each call is a real export.
 */
export const exportRevenueToXero = (range: DateRange) => send<RevenueExport>('xero/export-revenue', range)

export const exportRevenueToQuickBooks = (range: DateRange, dry_run: boolean) =>
  send<RevenueExport>('quickbooks/export-revenue', range, { dry_run })

export const exportInvoicesToQuickBooks = (range: DateRange, doc_type: DocumentType, dry_run: boolean) =>
  send<DocumentExport>('quickbooks/export-invoices', range, { doc_type, dry_run })
