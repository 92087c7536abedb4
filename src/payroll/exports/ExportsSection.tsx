import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { memo, useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { TextList } from '@/core/ui/dialogs/HelpDrawer'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { notify } from '@/core/ui/notify'
import { EmployeeMultiSelect } from '@/manager/shared/StaffFilter'
import type { PayrollChoice } from '../run/payrollChoice'
import { HintedButton } from '../shared/HintedButton'
import { allPayrollQueries } from '../shared/payrollQueries'
import type { PayrollRecord } from '../shared/payrollRecord'
import { blockedLines, type ProviderExportBlockedEmployee } from './blockedEmployees'
import { exportRawPayroll, type FinalizedExport } from './exportsApi'
import { useFinalizedExports } from './useFinalizedExports'

const BUTTONS: { kind: FinalizedExport; label: string; hint?: string }[] = [
  { kind: 'summary', label: 'Download payroll summary CSV' },
  { kind: 'accountant', label: 'Accountant CSV (full raw export)' },
  { kind: 'payslips', label: 'Download payslips ZIP (PDF)' },
  {
    kind: 'provider',
    label: 'Download provider import CSV',
    hint: 'Exports paid earnings + pay period info for payroll provider import. Gross pay in this file equals the sum of earnings columns. Vacation accrual is excluded unless paid out. Taxes and net pay are calculated by your payroll provider.',
  },
]

interface Props {
  choice: PayrollChoice
  departmentId: number | null
  includeArchived: boolean
  /** Given only in raw mode; a function, so that typing in the editor does not draw this section. */
  rawRecord?: () => PayrollRecord | null
}

export const ExportsSection = memo(function ExportsSection(props: Props) {
  return (
    <FoldedSection title="Advanced: Exports">
      <Muted>
        Download finalized payroll exports for the selected pay period. These exports do not initiate bank payments or
        direct deposit.
      </Muted>
      <Exports key={props.departmentId} {...props} />
    </FoldedSection>
  )
})

function Exports({ choice, departmentId, includeArchived, rawRecord }: Props) {
  /** Null while the export covers everybody. */
  const [picked, setPicked] = useState<number[] | null>(null)
  const selected = choice.employee ? [choice.employee.id] : []
  const { blocked, start, running } = useFinalizedExports({
    region: choice.region,
    start_date: choice.startDate,
    end_date: choice.endDate,
    department_id: departmentId,
    employeeIds: picked?.length === 0 ? selected : (picked ?? []),
  })

  return (
    <>
      <BlockedWarning title="Missing external employee IDs for provider import:" employees={blocked.missingIds} />
      <BlockedWarning
        title="Provider import export blocked: gross pay does not match the sum of earnings columns."
        employees={blocked.grossMismatches}
      />
      <SwitchField
        checkbox
        label={departmentId ? 'All employees in selected department' : 'All employees'}
        value={!picked}
        onChange={(isAll) => setPicked(isAll ? null : [])}
      />
      {picked && (
        <EmployeeMultiSelect
          departmentId={departmentId}
          includeArchived={includeArchived}
          value={picked}
          onChange={setPicked}
        />
      )}
      <Row>
        {BUTTONS.map(({ kind, label, hint = '' }) => (
          <HintedButton
            key={kind}
            hint={hint}
            variant={kind === 'summary' ? 'contained' : 'outlined'}
            disabled={Boolean(running || rawRecord)}
            loading={running === kind}
            onClick={() => start(kind)}
          >
            {label}
          </HintedButton>
        ))}
        {rawRecord && <RawExportButton record={rawRecord} />}
      </Row>
    </>
  )
}

function BlockedWarning({ title, employees }: { title: string; employees: readonly ProviderExportBlockedEmployee[] }) {
  if (!employees.length) return null
  return (
    <Alert severity="warning">
      {title}
      <TextList items={blockedLines(employees)} />
    </Alert>
  )
}

function RawExportButton({ record }: { record: () => PayrollRecord | null }) {
  const exporting = useAction({
    mutationFn: exportRawPayroll,
    invalidates: [allPayrollQueries],
    successText: '✅ Export completed.',
    onError: () => notify('❌ Failed to export payroll.', { variant: 'error' }),
  })

  function exportPayroll() {
    const payroll = record()
    if (payroll?.start_date && payroll.end_date) exporting.run(payroll)
    else notify('❌ Please set both start and end dates before exporting.', { variant: 'error' })
  }

  return (
    <Button variant="outlined" color="warning" loading={exporting.isPending} onClick={exportPayroll}>
      Raw export (not a finalized paystub)
    </Button>
  )
}
