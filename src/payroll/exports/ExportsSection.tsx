/*
 * Draws the folded section for downloading finalized payroll files. Region, period and department
 * come from outside, while the employees are picked here; together they form the scope given to
 * useFinalizedExports, which sends the requests and hands back the running export, the blocked
 * employees and what is left out. A provider export refused for missing IDs shows a warning whose
 * button starts it again without those employees. While an export runs, or when a raw run is
 * given, the finalized buttons are disabled, and the raw run adds a button of its own.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { memo, type ReactNode, useState } from 'react'
import { TextList } from '@/core/ui/dialogs/HelpDrawer'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { EmployeeMultiSelect } from '@/manager/shared/StaffFilter'
import { HintedButton } from '../common/HintedButton'
import { LeftOutAlert } from '../common/LeftOutAlert'
import type { PayrollChoice } from '../run/payrollChoice'
import type { PayrollRun } from '../run/payrollRunStore'
import { payrollRegionOptions } from '../shared/payrollRegions'
import { blockedLines, type ProviderExportBlockedEmployee } from './blockedEmployees'
import type { FinalizedExport } from './exportsApi'
import { RawExportButton } from './RawExportButton'
import { useFinalizedExports } from './useFinalizedExports'

/**
 * Drawn in this order. The kind selects the function in finalizedExports and is compared with the
 * running export, so the spinner shows on the button that was clicked.
 */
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
  /** Given only in raw mode; the run and not its record, so that typing in the editor does not draw this section. */
  rawRun?: PayrollRun
}

/**
 * memo compares the props one by one by identity, so a parent that passes a new but equal choice
 * object draws this again.
 */
export const ExportsSection = memo(function ExportsSection(props: Props) {
  // Undefined when no option has this value; the sentence below then ends without a region name.
  const region = payrollRegionOptions.find(({ value }) => value === props.choice.region)
  return (
    <FoldedSection title="Advanced: Exports">
      <Muted>
        Download finalized payroll exports for the selected pay period. These exports do not initiate bank payments or
        direct deposit. They hold only the region chosen above: {region?.label}.
      </Muted>
      <Exports key={props.departmentId} {...props} />
    </FoldedSection>
  )
})

/**
 * Keyed by department in the section above, so another department mounts this anew and drops the
 * employees picked under the old one.
 */
function Exports({ choice, departmentId, includeArchived, rawRun }: Props) {
  /** Null while the export covers everybody. */
  const [picked, setPicked] = useState<number[] | null>(null)
  // The employee of the run stands in while the picker is open but still empty.
  const selected = choice.employee ? [choice.employee.id] : []
  // With employee 7 chosen for the run: picked null sends [], which covers everybody; picked []
  // sends [7]; picked [3, 5] sends [3, 5] and ignores 7.
  const { blocked, leftOut, start, exportWithoutMissing, running } = useFinalizedExports({
    region: choice.region,
    start_date: choice.startDate,
    end_date: choice.endDate,
    department_id: departmentId,
    employeeIds: picked?.length === 0 ? selected : (picked ?? []),
  })

  return (
    <>
      <BlockedWarning
        title="Missing external employee IDs for provider import:"
        employees={blocked.missingIds}
        action={
          <Button color="inherit" size="small" onClick={exportWithoutMissing}>
            Export without them
          </Button>
        }
      />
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
      <LeftOutAlert {...leftOut} />
      <Row>
        {BUTTONS.map(({ kind, label, hint = '' }) => (
          <HintedButton
            key={kind}
            hint={hint}
            variant={kind === 'summary' ? 'contained' : 'outlined'}
            disabled={Boolean(running || rawRun)}
            loading={running === kind}
            onClick={() => start(kind)}
          >
            {label}
          </HintedButton>
        ))}
        {rawRun && <RawExportButton run={rawRun} />}
      </Row>
    </>
  )
}

interface WarningProps {
  title: string
  employees: readonly ProviderExportBlockedEmployee[]
  /**
   * Given for missing IDs, where the export can go on without those employees; a gross mismatch
   * offers no such way round.
   */
  action?: ReactNode
}

function BlockedWarning({ title, employees, action }: WarningProps) {
  // Lets the caller place both warnings unconditionally, since an empty list draws nothing.
  if (!employees.length) return null
  return (
    <Alert severity="warning" action={action}>
      {title}
      <TextList items={blockedLines(employees)} />
    </Alert>
  )
}
