import Alert, { type AlertColor } from '@mui/material/Alert'
import { useState } from 'react'
import { period } from '@/core/dates/dateRange'
import { todayIn } from '@/core/dates/formatDate'
import { useAction } from '@/core/http/useAction'
import { CodeBlock } from '@/core/ui/CodeBlock'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { Section } from '@/core/ui/layout/SectionCard'
import { Pager, usePaging } from '@/core/ui/table/Pager'
import {
  type DocumentExport,
  type DocumentType,
  type ExportedDocument,
  exportInvoicesToQuickBooks,
} from './dashboardApi'
import { ExportPanel } from './ExportPanel'

const TYPES = optionsOf({ salesreceipt: 'Sales receipt', invoice: 'Invoice' })

function messageOf({ dry_run, results = [] }: DocumentExport, type: DocumentType): [AlertColor, string] {
  const count = results.filter((result) => (dry_run ? result.preview : !result.skipped)).length
  const documents = `${count} ${type === 'invoice' ? 'invoices' : 'sales receipts'}`
  if (dry_run)
    return count
      ? ['info', `Preview only: ${documents} ready to sync.`]
      : ['warning', 'Preview finished — nothing eligible for this range.']
  return count ? ['success', `Exported ${documents}`] : ['info', 'No transactions to export']
}

function outcomeOf({ preview, skipped, doc_id }: ExportedDocument, isDryRun?: boolean) {
  if (isDryRun) return preview ? 'would create new document' : 'already synced'
  if (skipped) return 'already synced'
  return doc_id ? `QBO ID ${doc_id}` : 'synced'
}

export function DocumentsExport() {
  const [range, setRange] = useState(() => period('month')(todayIn()))
  const [type, setType] = useState<DocumentType>('salesreceipt')
  const [isDryRun, setIsDryRun] = useState(false)
  const action = useAction({ mutationFn: (sent: DocumentType) => exportInvoicesToQuickBooks(range, sent, isDryRun) })
  return (
    <ExportPanel
      title="Export Invoices / Sales Receipts to QuickBooks"
      provider="quickbooks"
      what="documents"
      range={range}
      onRangeChange={setRange}
      dryRun={{ value: isDryRun, onChange: setIsDryRun }}
      fields={<SelectField label="Document type" options={TYPES} value={type} onChange={setType} />}
      action={action}
      failureText="Failed to export QuickBooks documents"
      onSend={() => action.run(type)}
    >
      {action.isSuccess && <Results answer={action.data || {}} type={action.variables} />}
    </ExportPanel>
  )
}

function Results({ answer, type }: { answer: DocumentExport; type: DocumentType }) {
  const [severity, message] = messageOf(answer, type)
  const { shown, paging } = usePaging(answer.results ?? [], 10)
  return (
    <>
      <Alert severity={severity}>{message}</Alert>
      {shown.length > 0 && (
        <Section title={answer.dry_run ? 'Dry-run preview' : 'Most recent export'}>
          {shown.map((result) => (
            <div key={result.transaction_id}>
              {`#${result.transaction_id} → ${outcomeOf(result, answer.dry_run)}`}
              {answer.dry_run && result.preview && <CodeBlock>{JSON.stringify(result.preview, null, 2)}</CodeBlock>}
            </div>
          ))}
          <Pager {...paging} />
        </Section>
      )}
    </>
  )
}
