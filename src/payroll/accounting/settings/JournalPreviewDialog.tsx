import Button from '@mui/material/Button'
import TextField from '@mui/material/TextField'
import { useState } from 'react'
import { NO_VALUE } from '@/core/format'
import { useAction } from '@/core/http/useAction'
import { settingsCommonTexts } from '@/core/i18n/resources/en/settings.common'
import { useTexts } from '@/core/i18n/useTexts'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { twoDecimals } from '../../common/payrollFormat'
import { accountingApi } from '../accountingApi'
import type { JournalPreviewLine } from '../accountingRecords'
import type { AccountingService } from './accountingService'

const side = (name: 'Debit' | 'Credit'): Column<JournalPreviewLine> => ({
  label: name,
  numeric: true,
  cell: (line) => ((line[name] ?? null) === null ? NO_VALUE : twoDecimals(line[name])),
})

const COLUMNS: Column<JournalPreviewLine>[] = [
  { label: 'Account', cell: (line) => line.AccountCode },
  { label: 'Description', cell: (line) => line.Description || NO_VALUE },
  side('Debit'),
  side('Credit'),
]

export function JournalPreviewDialog({ service, onClose }: { service: AccountingService; onClose: () => void }) {
  const texts = service.texts.preview
  const common = useTexts(settingsCommonTexts)
  const [payroll_id, setPayrollId] = useState('')
  const preview = useAction({ mutationFn: accountingApi[service.provider].previewExport, isRepeatable: true })
  // One payroll's lines never stand under another's id.
  const isCurrent = preview.isSuccess && preview.variables.payroll_id === payroll_id

  return (
    <DetailDialog
      title={texts.title}
      maxWidth="md"
      onClose={onClose}
      onSubmit={() => preview.run({ payroll_id })}
      actions={<Button onClick={onClose}>{common.close}</Button>}
    >
      <FilterBar>
        <TextField
          label={texts.payrollId}
          slotProps={{ htmlInput: { inputMode: 'numeric' } }}
          value={payroll_id}
          onChange={({ target }) => setPayrollId(target.value)}
        />
        <Button type="submit" variant="contained" disabled={!payroll_id} loading={preview.isPending}>
          {texts.load}
        </Button>
      </FilterBar>
      <FailureAlert of={preview} fallback="Failed to load preview" />
      {isCurrent && (
        <DataTable
          label="Journal lines"
          noCards
          columns={COLUMNS}
          rows={preview.data?.journal_lines ?? []}
          emptyText="This payroll has no journal lines."
        />
      )}
    </DetailDialog>
  )
}
