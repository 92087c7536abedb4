/*
 * Shows the payroll screen and switches it between a preview of one run and the history of saved
 * payslips. `usePayrollRun` supplies the actions in `run` and the current `state`, and the
 * `choice` made in the period selector flows from there into the exports and the history. The
 * editor and the raw mode warning appear only once a `record` exists, and the history only once an
 * employee is chosen. The staff filter lives here because the selector changes it while the export
 * sections read it.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { useState } from 'react'
import { Link } from 'react-router'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SegmentedControl } from '@/core/ui/form/SegmentedControl'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { isRawPayrollMode, rawModeReason } from '../common/payrollRecord'
import { ALL_STAFF } from '../common/StaffFields'
import { PayrollPreviewEditor } from '../editor/PayrollPreviewEditor'
import { ExpenseReportSection } from '../exports/ExpenseReportSection'
import { ExportsSection } from '../exports/ExportsSection'
import { PayrollCoverageGuide } from '../guide/PayrollCoverageGuide'
import { PayrollPeriodSelector } from '../periods/PayrollPeriodSelector'
import { PayslipHistory } from './PayslipHistory'
import { usePayrollRun } from './usePayrollRun'

/**
 * `as const` keeps the two values as literal types, from which `PayrollViewMode` is derived, so
 * the control and the state cannot drift apart.
 */
const MODES = [
  { value: 'preview', label: 'Preview' },
  { value: 'history', label: 'History' },
] as const
type PayrollViewMode = (typeof MODES)[number]['value']

export function PayrollManagementPage() {
  // `company` and `profile` are passed on only for their failures and retries. A failed profile is
  // reported in the preview alone, whereas a failed company is reported in both views.
  const { run, state, company, profile } = usePayrollRun()
  const { choice, record } = state
  const [mode, setMode] = useState<PayrollViewMode>('preview')
  // Whoever has left is still paid for their last hours.
  const [staff, setStaff] = useState({ ...ALL_STAFF, includeArchived: true })
  // Anything other than `preview` counts as history below, so a third entry in `MODES` would show
  // the history until it gets a branch of its own.
  const isPreview = mode === 'preview'
  const isRaw = isRawPayrollMode(record)

  // The run is held by the hook and not by `mode`, so setting the mode alone would leave it as it
  // was. The two calls belong together whenever the view changes.
  function changeMode(next: PayrollViewMode) {
    setMode(next)
    run.empty()
  }

  // The export sections stay mounted while hidden, so they go on receiving changes to the choice
  // and the staff filter during a look at the history. The editor and the history are mounted and
  // unmounted instead, and lose their local state on each switch.
  return (
    <WorkspacePageHero
      title="Payroll Management"
      subtitle="Review, calculate, save and export payroll."
      disableContentCard
      headerActions={
        <>
          <Button component={Link} to="/manager/payroll/retirement" variant="outlined" size="small">
            Retirement plan settings
          </Button>
          <PayrollCoverageGuide />
        </>
      }
    >
      <Stack useFlexGap spacing={2}>
        <SectionCard>
          <SegmentedControl label="Payroll view" options={MODES} value={mode} onChange={changeMode} />
          <PayrollPeriodSelector
            run={run}
            choice={choice}
            staff={staff}
            onStaffChange={setStaff}
            offersPreview={isPreview}
            isLoading={state.isPreviewing}
          />
          <FailureAlert
            of={company}
            fallback="Failed to load the company’s pay frequency and pay date rule."
            words="fixed"
            onRetry={company.refetch}
          />
          <FailureAlert
            error={isPreview && profile.error}
            fallback="Failed to load the employee’s profile. Check the recurring deductions before finalizing."
            words="fixed"
            onRetry={profile.refetch}
          />
        </SectionCard>
        {record && isRaw && <Alert severity="warning">{rawModeReason(record)}</Alert>}
        {record && isPreview && <PayrollPreviewEditor run={run} state={state} payroll={record} />}
        {/* Hidden rather than gone, so that a report outlasts a look at the history. */}
        <Stack useFlexGap spacing={2} style={{ display: isPreview ? undefined : 'none' }}>
          <ExportsSection
            choice={choice}
            departmentId={staff.departmentId}
            includeArchived={staff.includeArchived}
            rawRun={isRaw ? run : undefined}
          />
          <ExpenseReportSection departmentId={staff.departmentId} />
        </Stack>
        {!isPreview && choice.employee && <PayslipHistory employeeId={choice.employee.id} choice={choice} />}
      </Stack>
    </WorkspacePageHero>
  )
}
