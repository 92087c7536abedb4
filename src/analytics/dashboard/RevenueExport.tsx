/*
 * Sends the revenue of a range of days to one of the two books and shows the totals that come
 * back. The days come from `useRevenueDays`, which fills in a default and cuts off whatever lies
 * after yesterday. A real export runs under the notes of sent revenue, and the same notes supply
 * both the hint above the result and the question before a repeat. A dry run bypasses notes and
 * question alike.
 */
import Alert from '@mui/material/Alert'
import type { DateRange } from '@/core/dates/dateRange'
import { Section } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { Stats } from '../common/Stats'
import { money } from '../shared/analyticsFormats'
import { exportRevenueToQuickBooks, exportRevenueToXero } from './dashboardApi'
import { type Books, booksNames, ExportPanel, type RangeProps } from './ExportPanel'
import { daysText, revenueNotes, sentBefore } from './sentRevenue'
import { useExport } from './useExport'
import { useRevenueDays } from './useExportDays'

/**
 * The Xero request takes a range only and ignores the second argument, so with it a dry run would
 * post for real. The preview switch must therefore stay with QuickBooks.
 */
const REQUESTS = { xero: exportRevenueToXero, quickbooks: exportRevenueToQuickBooks }

/**
 * The caller passes the chosen days instead of a finished range, because the range to send is
 * worked out in here for each of the books.
 */
interface Props extends Pick<RangeProps, 'onRangeChange'> {
  books: Books
  /** Those of both books, once somebody has chosen them. */
  chosenDays?: DateRange | undefined
}

export function RevenueExport({ books, chosenDays, onRangeChange }: Props) {
  const name = booksNames[books]
  // With today at 18 March, a choice of 1 to 18 March becomes 1 to 17 March and `isTooLate` is
  // true. The shortened range is what the fields show and what is sent.
  const { range, isTooLate } = useRevenueDays(books, chosenDays)
  function send(range: DateRange, isDryRun: boolean) {
    const request = () => REQUESTS[books](range, isDryRun)
    return isDryRun ? request() : revenueNotes(books).whileSending(range, request)
  }
  // The question is put only before a real export. One shared day is enough to raise it: with 1 to
  // 10 March noted, sending 10 to 15 March asks first. An empty text means no overlap and becomes
  // null, which asks nothing.
  const { run, dryRun, outcome, progress } = useExport(`export:${books}-revenue`, send, {
    questionBefore(range: DateRange) {
      const text = sentBefore(books, range)
      return text ? { title: 'Send these days again?', text, confirmLabel: 'Send again' } : null
    },
  })
  // Both are undefined before the first answer. The summary's keys serve as labels once their
  // underscores are replaced, so `gross_sales` is shown as "gross sales".
  const { dry_run, summary } = outcome?.answer ?? {}
  // The hint about earlier sends steps aside while a request runs and while its result is shown.
  const before = !outcome && !progress.isPending && sentBefore(books, range)
  return (
    <ExportPanel
      range={range}
      onRangeChange={onRangeChange}
      title={`Export Revenue to ${name}`}
      provider={books}
      what="revenue"
      dryRun={books === 'quickbooks' ? dryRun : undefined}
      action={progress}
      failureText="Failed to export revenue"
      onSend={() => run(range)}
    >
      {isTooLate && <Muted>Revenue is sent up to yesterday: today’s sales are not complete yet.</Muted>}
      {before && <Alert severity="info">{before}</Alert>}
      {outcome && (
        <Alert severity={dry_run ? 'info' : 'success'}>
          {dry_run
            ? 'Preview only: totals calculated, but nothing was posted to QuickBooks.'
            : `Revenue summary sent to ${name}`}
          {/* The fields above may show others by now. */}
          <div>{daysText(outcome.input)}</div>
        </Alert>
      )}
      {summary && (
        <Section title={dry_run ? 'Dry-run totals' : 'Totals sent'}>
          <Stats
            items={Object.entries(summary).map(([label, amount]) => [label.replaceAll('_', ' '), money(amount)])}
          />
        </Section>
      )}
    </ExportPanel>
  )
}
