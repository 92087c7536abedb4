/*
 * Shows one employee's shifts with their figures, a calendar, a change history and the pending
 * leave requests, and opens the dialog that creates or edits a shift. The data and the choice of
 * employee come from usePlanner, whose result is handed on whole to the filters, the calendar and
 * the dialog. The page itself keeps just the status filter and the state of the dialog. Each query
 * reports its own failure, so one that fails does not hide the rest of the page.
 */
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { EmptyState } from '@/core/ui/EmptyState'
import { StatCard, StatGrid } from '@/core/ui/figures/StatCard'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { StandalonePage } from '@/core/ui/layout/StandalonePage'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { notify } from '@/core/ui/notify'
import { employeeName } from '@/manager/shared/employee'
import type { DecoratedShift } from '../common/decorateShift'
import { total } from '../insights/shiftFacts'
import { scheduledHours } from '../shared/shiftTimes'
import { HourStrip } from './HourStrip'
import { LoadFailure } from './LoadFailure'
import { PlannerCalendar } from './PlannerCalendar'
import { PlannerFilters } from './PlannerFilters'
import { AuditTrail, PendingLeaveRequests } from './PlannerLists'
import { PlannerShiftDialog } from './PlannerShiftDialog'
import { exportEmployeeShiftsXlsx, hourlyShiftCoverage, shiftStartHotZones, weekdayShiftCounts } from './plannerFigures'
import { usePlanner } from './usePlanner'

/**
 * The button for a new shift stays enabled without an employee and answers with this text.
 */
const NO_EMPLOYEE = 'Please select a recruiter first.'

/** Plans the shifts of one employee at a time. */
export function EmployeeShiftViewPage() {
  const planner = usePlanner()
  const { employee, employees, shifts } = planner
  // Narrows the calendar alone: the totals, the weekday counts, the hour strips and the export use
  // the shifts of all statuses.
  const [status, setStatus] = useState('all')
  // Null means closed, an empty object a new shift, and an object with a shift the editing of that
  // one. The dialog also needs an employee to be rendered.
  const [dialog, setDialog] = useState<{ shift?: DecoratedShift } | null>(null)
  // Runs on a click and exports the shifts of the latest render.
  const download = useAction({
    mutationFn: () => exportEmployeeShiftsXlsx(shifts, employee),
    failureText: 'Export failed.',
  })
  // Shifts that have not come are no total of 0, and no empty file.
  const isUnknown = planner.shiftsQuery.isLoading || planner.shiftsQuery.isLoadingError
  // Also the text while no employee is chosen, as there is then no department to look up.
  const department = planner.departmentOf(employee?.department_id) ?? 'No Department'

  // The calendar is keyed by the employee's id, so choosing another employee mounts a new one and
  // drops any state it held for the last. The prompt to choose an employee waits for the list to
  // load; until then a missing employee may just not have arrived yet.
  return (
    <StandalonePage>
      <WorkspacePageHero
        disableContentCard
        title={`📋 ${employeeName(employee)} (${department}) — Shift Overview`}
        subtitle={
          !isUnknown && `Total Shifts: ${shifts.length} | Total Hours: ${total(shifts, scheduledHours).toFixed(1)} hrs`
        }
        headerActions={
          <>
            <Button variant="outlined" disabled={isUnknown} loading={download.isPending} onClick={() => download.run()}>
              Export to Excel
            </Button>
            <Button
              variant="contained"
              onClick={() => (employee ? setDialog({}) : notify(NO_EMPLOYEE, { variant: 'error' }))}
            >
              ➕ New Shift
            </Button>
          </>
        }
      >
        <Stack useFlexGap spacing={2}>
          <PlannerFilters planner={planner} status={status} onStatus={setStatus} />
          <LoadFailure
            of={employees}
            text={employee ? 'Failed to fetch recruiter info.' : 'Failed to fetch recruiters.'}
          />
          <LoadFailure of={planner.shiftsQuery} text="Failed to fetch shifts." />
          <LoadFailure of={planner.availability} text="Failed to fetch availability." />
          <LoadFailure of={planner.approvedLeave} text="Failed to fetch leave blocks." />
          <LoadFailure of={planner.templates} text="Failed to fetch shift templates." />
          {shifts.length > 0 && (
            <StatGrid min={110}>
              {weekdayShiftCounts(shifts).map(({ key, count }) => (
                <StatCard key={key} label={key} value={count} />
              ))}
            </StatGrid>
          )}
          {employee && (
            <>
              <PlannerCalendar
                key={employee.id}
                planner={planner}
                employee={employee}
                status={status}
                onEdit={(shift) => setDialog({ shift })}
              />
              <AuditTrail employeeId={employee.id} zone={planner.zone} />
            </>
          )}
          {!employee && employees.data && <EmptyState>Choose an employee to see their shifts.</EmptyState>}
          <AutoGrid min={420}>
            <HourStrip title="⏱ Hourly Coverage" tone="info" counts={hourlyShiftCoverage(shifts)} />
            <HourStrip title="🔥 Conflict Hot Zones" tone="error" counts={shiftStartHotZones(shifts)} />
          </AutoGrid>
          <PendingLeaveRequests />
        </Stack>
        {dialog && employee && (
          <PlannerShiftDialog
            planner={planner}
            employee={employee}
            shift={dialog.shift}
            onClose={() => setDialog(null)}
          />
        )}
      </WorkspacePageHero>
    </StandalonePage>
  )
}
