/*
 * Sends the sales of a range to QuickBooks as receipts or invoices, or previews what would be
 * sent. The chosen type and days go through `run` into `send`, which posts a real export under the
 * revenue notes and a dry run without them. The answer comes back with the input it belongs to,
 * and `Results` turns both into a message and a paged list. Because a real export is noted as
 * revenue, the QuickBooks revenue panel knows about it too.
 */
import Alert, { type AlertColor } from '@mui/material/Alert'
import Box from '@mui/material/Box'
import { useState } from 'react'
import type { DateRange } from '@/core/dates/dateRange'
import { CodeBlock } from '@/core/ui/CodeBlock'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { Section } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { Pager, usePaging } from '@/core/ui/table/Pager'
import {
  type DocumentExport,
  type DocumentType,
  type ExportedDocument,
  exportInvoicesToQuickBooks,
} from './dashboardApi'
import { ExportPanel } from './ExportPanel'
import { daysText, revenueNotes } from './sentRevenue'
import { useExport } from './useExport'
import { useDocumentDays } from './useExportDays'

/**
 * The keys are the values posted as the document type. Another type needs an entry here, a member
 * in `DocumentType` and its own wording in `messageOf`, which calls whatever is not an invoice a
 * sales receipt.
 */
const TYPES = optionsOf({ salesreceipt: 'Sales receipt', invoice: 'Invoice' })

/**
 * What one send was asked for. Type and range travel together so that the result can be described
 * by them after the fields have moved on.
 */
interface Asked {
  type: DocumentType
  range: DateRange
}

/**
 * Sums up an answer in one line. A dry run counts the results that carry a preview, a real export
 * those that were not skipped: three results with one skipped read "Exported 2 sales receipts". A
 * missing list counts as empty.
 */
function messageOf({ dry_run, results = [] }: DocumentExport, type: DocumentType): [AlertColor, string] {
  const count = results.filter((result) => (dry_run ? result.preview : !result.skipped)).length
  const documents = `${count} ${type === 'invoice' ? 'invoices' : 'sales receipts'}`
  // The answer's own flag decides, not the switch on the panel. An empty preview is a warning,
  // while an empty export is plain information.
  if (dry_run)
    return count
      ? ['info', `Preview only: ${documents} ready to sync.`]
      : ['warning', 'Preview finished — nothing eligible for this range.']
  return count ? ['success', `Exported ${documents}`] : ['info', 'No transactions to export']
}

/**
 * Words for a single result, by the same tests that `messageOf` counts with. Skipped is checked
 * before the id, so a skipped result that carries an id still reads "already synced". A missing
 * dry-run flag is taken as a real export.
 */
function outcomeOf({ preview, skipped, doc_id }: ExportedDocument, isDryRun?: boolean) {
  if (isDryRun) return preview ? 'would create new document' : 'already synced'
  if (skipped) return 'already synced'
  return doc_id ? `QBO ID ${doc_id}` : 'synced'
}

export function DocumentsExport() {
  // Spread into the panel below, so the names this hook returns must stay those of the panel's
  // range props.
  const days = useDocumentDays()
  const [type, setType] = useState<DocumentType>('salesreceipt')
  /** These days' revenue is in the books then, and "Export Revenue" asks before it sends them again. */
  function send({ range, type }: Asked, isDryRun: boolean) {
    // Nothing is posted by this line. A dry run calls the function at once, while a real export
    // hands it over uncalled, together with a callback that gives the range if the answer lists
    // any result and null if it lists none.
    const request = () => exportInvoicesToQuickBooks(range, type, isDryRun)
    return isDryRun
      ? request()
      : revenueNotes('quickbooks').whileSending(range, request, (answer) => (answer?.results?.length ? range : null))
  }
  // The outcome's input is the object that was given to `run`, so `Results` names the type and
  // days of that export even if the fields have changed since.
  const { run, dryRun, outcome, progress } = useExport('export:quickbooks-documents', send)
  return (
    <ExportPanel
      title="Export Invoices / Sales Receipts to QuickBooks"
      provider="quickbooks"
      what="documents"
      {...days}
      dryRun={dryRun}
      fields={<SelectField label="Document type" options={TYPES} value={type} onChange={setType} />}
      action={progress}
      failureText="Failed to export QuickBooks documents"
      onSend={() => run({ type, range: days.range })}
    >
      <Muted>These are the same sales as the revenue above: send one or the other.</Muted>
      {outcome && <Results answer={outcome.answer || {}} {...outcome.input} />}
    </ExportPanel>
  )
}

/**
 * An empty answer arrives here as an empty object and reads "No transactions to export".
 */
function Results({ answer, type, range }: Asked & { answer: DocumentExport }) {
  const [severity, message] = messageOf(answer, type)
  // Only the list is paged. The message counts over the full results, so its number stays the same
  // from page to page.
  const { shown, paging } = usePaging(answer.results ?? [], 10)
  return (
    <>
      <Alert severity={severity}>
        {message}
        <div>{daysText(range)}</div>
      </Alert>
      {shown.length > 0 && (
        <Section title={answer.dry_run ? 'Dry-run preview' : 'Most recent export'}>
          {shown.map((result) => (
            <div key={result.transaction_id}>
              {`#${result.transaction_id} → ${outcomeOf(result, answer.dry_run)}`}
              {answer.dry_run && result.preview && (
                <Box tabIndex={0} sx={{ mt: 0.5, maxHeight: 220, overflow: 'auto' }}>
                  <CodeBlock>{JSON.stringify(result.preview, null, 2)}</CodeBlock>
                </Box>
              )}
            </div>
          ))}
          <Pager {...paging} />
        </Section>
      )}
    </>
  )
}
