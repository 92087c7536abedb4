/*
 * Two revenue panels whose range is owned by the caller and handed straight on to `ExportPanel`.
 * They differ in how they send: Xero uses a money action directly, while QuickBooks goes through
 * `useExport`, which adds the dry run. Both report the days from the request that succeeded.
 */
import Alert from '@mui/material/Alert'
import type { DateRange } from '@/core/dates/dateRange'
import { formatDate } from '@/core/dates/formatDate'
import { useMoneyAction } from '@/core/money/useMoneyAction'
import { Section } from '@/core/ui/layout/SectionCard'
import { Stats } from '../common/Stats'
import { money } from '../shared/analyticsFormats'
import { exportRevenueToQuickBooks, exportRevenueToXero } from './dashboardApi'
import { ExportPanel, type RangeProps } from './ExportPanel'
import { useExport } from './useExport'

const FAILURE = 'Failed to export revenue'

/** Names the days, since the fields above may show others by now. */
const Sent = ({ to, range }: { to: string; range: DateRange }) => (
  <Alert severity="success">
    Revenue summary sent to {to}
    <div>{`${formatDate(range.from)} – ${formatDate(range.to)}`}</div>
  </Alert>
)

/**
 * The money action serves as the panel's progress just as it is. Its `variables` hold the range
 * given to `run`, so the success message keeps its days when the props change. With no dry run
 * passed, the panel offers no preview.
 */
export function XeroRevenueExport(props: RangeProps) {
  const action = useMoneyAction({ subject: 'export:xero-revenue', mutationFn: exportRevenueToXero })
  return (
    <ExportPanel
      {...props}
      title="Export Revenue to Xero"
      provider="xero"
      what="revenue"
      action={action}
      failureText={FAILURE}
      onSend={() => action.run(props.range)}
    >
      {action.isSuccess && <Sent to="Xero" range={action.variables} />}
    </ExportPanel>
  )
}

/**
 * The same click previews or posts: `useExport` holds the switch and chooses the request, and this
 * component only hands over the range.
 */
export function QuickBooksRevenueExport(props: RangeProps) {
  const { run, dryRun, outcome, progress } = useExport('export:quickbooks-revenue', exportRevenueToQuickBooks)
  // Read from the answer and not from the switch, so flipping the switch afterwards does not
  // relabel a result already shown. Totals are listed for a preview only; a real export shows just
  // the message with its days.
  const { dry_run, summary } = outcome?.answer ?? {}
  return (
    <ExportPanel
      {...props}
      title="Export Revenue to QuickBooks"
      provider="quickbooks"
      what="revenue"
      dryRun={dryRun}
      action={progress}
      failureText={FAILURE}
      onSend={() => run(props.range)}
    >
      {outcome && !dry_run && <Sent to="QuickBooks" range={outcome.input} />}
      {dry_run && <Alert severity="info">Preview only: totals calculated, but nothing was posted to QuickBooks.</Alert>}
      {dry_run && summary && (
        <Section title="Dry-run totals">
          <Stats items={Object.entries(summary).map(([name, amount]) => [name.replaceAll('_', ' '), money(amount)])} />
        </Section>
      )}
    </ExportPanel>
  )
}
