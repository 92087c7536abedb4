import Alert from '@mui/material/Alert'
import { useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { Section } from '@/core/ui/layout/SectionCard'
import { money } from '../shared/analyticsFormats'
import { Stats } from '../shared/Stats'
import { exportRevenueToQuickBooks, exportRevenueToXero } from './dashboardApi'
import { ExportPanel, type RangeProps } from './ExportPanel'

const FAILURE = 'Failed to export revenue'

export function XeroRevenueExport(props: RangeProps) {
  const action = useAction({ mutationFn: exportRevenueToXero })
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
      {action.isSuccess && <Alert severity="success">Revenue summary sent to Xero</Alert>}
    </ExportPanel>
  )
}

export function QuickBooksRevenueExport(props: RangeProps) {
  const [isDryRun, setIsDryRun] = useState(false)
  const action = useAction({ mutationFn: () => exportRevenueToQuickBooks(props.range, isDryRun) })
  const { dry_run, summary } = action.data ?? {}
  return (
    <ExportPanel
      {...props}
      title="Export Revenue to QuickBooks"
      provider="quickbooks"
      what="revenue"
      dryRun={{ value: isDryRun, onChange: setIsDryRun }}
      action={action}
      failureText={FAILURE}
      onSend={() => action.run()}
    >
      {action.isSuccess && !dry_run && <Alert severity="success">Revenue summary sent to QuickBooks</Alert>}
      {dry_run && <Alert severity="info">Preview only: totals calculated, but nothing was posted to QuickBooks.</Alert>}
      {dry_run && summary && (
        <Section title="Dry-run totals">
          <Stats items={Object.entries(summary).map(([name, amount]) => [name.replaceAll('_', ' '), money(amount)])} />
        </Section>
      )}
    </ExportPanel>
  )
}
