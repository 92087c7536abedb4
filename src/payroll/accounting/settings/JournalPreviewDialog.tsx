/*
 * Takes a payroll id and shows the journal lines that the service's export preview returns for it.
 * A request starts on submit and not while typing, and its result stays in the action along with
 * the id it was asked for. The table is shown only while that id equals the one in the field, so
 * typing another id hides it and typing the first one again brings it back without a new request.
 */
import Button from '@mui/material/Button'
import { useState } from 'react'
import { NO_VALUE } from '@/core/format'
import { useAction } from '@/core/http/useAction'
import { moneyInLanguage } from '@/core/i18n/localizedMoney'
import { useReadyTexts } from '@/core/i18n/readyTexts'
import { kitTexts } from '@/core/i18n/resources/en/kit'
import { accountingTexts } from '@/core/i18n/resources/en/settings.accounting'
import { useTexts } from '@/core/i18n/useTexts'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { CodeField } from '@/core/ui/form/CodeField'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { twoDecimals } from '../../common/payrollFormat'
import { accountingApi } from '../accountingApi'
import type { JournalPreviewLine } from '../accountingRecords'
import type { AccountingService } from './accountingService'

/**
 * Made once for the module, as it needs nothing from the component.
 */
const amountText = moneyInLanguage(twoDecimals)

export function JournalPreviewDialog({ service, onClose }: { service: AccountingService; onClose: () => void }) {
  const texts = service.texts.preview
  const { close } = useReadyTexts(kitTexts)
  const lines = useTexts(accountingTexts).journal
  const [payroll_id, setPayrollId] = useState('')
  const preview = useAction({ mutationFn: accountingApi[service.provider].previewExport, isRepeatable: true })
  // One payroll's lines never stand under another's id.
  const isCurrent = preview.isSuccess && preview.variables.payroll_id === payroll_id

  // The name serves twice: it finds the heading among the texts and the amount in the line, so
  // both must use these same keys.
  const side = (name: 'Debit' | 'Credit'): Column<JournalPreviewLine> => ({
    label: lines[name],
    numeric: true,
    // A missing amount, null or undefined, shows the mark for no value, while 0 is an amount and
    // is formatted like the others.
    cell: (line) => ((line[name] ?? null) === null ? NO_VALUE : amountText(line[name])),
  })
  const columns: Column<JournalPreviewLine>[] = [
    { label: lines.account, cell: (line) => line.AccountCode },
    { label: lines.description, cell: (line) => line.Description || NO_VALUE },
    side('Debit'),
    side('Credit'),
  ]

  // The load button has no click handler: as a submit button it relies on the dialog's `onSubmit`.
  // An answer without lines gives an empty table with its text, not an error.
  return (
    <DetailDialog
      title={texts.title}
      maxWidth="md"
      onClose={onClose}
      onSubmit={() => preview.run({ payroll_id })}
      actions={<Button onClick={onClose}>{close}</Button>}
    >
      <FilterBar>
        <CodeField
          label={texts.payrollId}
          slotProps={{ htmlInput: { inputMode: 'numeric' } }}
          value={payroll_id}
          onChange={setPayrollId}
        />
        <Button type="submit" variant="contained" disabled={!payroll_id} loading={preview.isPending}>
          {texts.load}
        </Button>
      </FilterBar>
      <FailureAlert of={preview} fallback={lines.loadFailed} />
      {isCurrent && (
        <DataTable
          label={lines.label}
          noCards
          columns={columns}
          rows={preview.data?.journal_lines ?? []}
          emptyText={lines.empty}
        />
      )}
    </DetailDialog>
  )
}
