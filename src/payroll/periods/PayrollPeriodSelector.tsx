/*
 * Offers the choices a payroll run starts from: employee, dates, region, pay frequency, pay period
 * and province. It keeps no copy of them: the fields show what is in choice and report changes to
 * run, through choose for the employee and the dates and through pick for region, frequency and
 * province code. The staff filters go to the parent instead. Because period and dates are read
 * from the same choice, changing one is at once visible in the other.
 */
import Today from '@mui/icons-material/TodayOutlined'
import Badge from '@mui/material/Badge'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { memo, useMemo } from 'react'
import { DateField } from '@/core/dates/DateField'
import { isReversed } from '@/core/dates/dateRange'
import { formatLocalDate } from '@/core/dates/timezoneUtils'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { IconAction } from '@/core/ui/IconAction'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { type PayrollStaffChoice, StaffFields, useEmployeeDirectory } from '../common/StaffFields'
import { lacksCode, type PayrollChoice } from '../run/payrollChoice'
import type { PayrollRun } from '../run/payrollRunStore'
import { payrollRegionOptions } from '../shared/payrollRegions'
import { ProvinceSelect } from './ProvinceSelect'
import { offeredPayPeriods, PAY_FREQUENCY_LABELS } from './payPeriods'

interface Props {
  run: PayrollRun
  choice: PayrollChoice
  staff: PayrollStaffChoice
  /**
   * Should stay the same function between renders: memo compares props by identity, and a new
   * function each time would undo it.
   */
  onStaffChange: (staff: PayrollStaffChoice) => void
  /**
   * Without it the Load Preview button is not rendered at all; with it the button still waits for
   * an employee.
   */
  offersPreview: boolean
  isLoading: boolean
}

const FREQUENCIES = optionsOf(PAY_FREQUENCY_LABELS)

/** Memoized: it stays as it is while the manager types in the editor. */
export const PayrollPeriodSelector = memo(function PayrollPeriodSelector(props: Props) {
  const { run, choice, offersPreview, isLoading } = props
  const { employee, region, payFrequency } = choice
  // Picking a region clears the province code, since the codes on offer belong to one region. The
  // BPA badge disappears for the US and for semi-monthly pay, because a Badge with null content
  // stays hidden.
  return (
    <>
      <EmployeeFields {...props} />
      <AutoGrid keepEmpty sx={{ alignItems: 'start' }}>
        <DateFields run={run} choice={choice} />
        <SelectField
          label="Region"
          options={payrollRegionOptions}
          value={region}
          onChange={(next) => run.pick({ region: next, code: undefined })}
        />
        <Badge
          color="primary"
          badgeContent={region !== 'us' && payFrequency !== 'semi-monthly' ? 'BPA' : null}
          slotProps={{ badge: { style: { marginInlineEnd: 28 } } }}
        >
          <SelectField
            fullWidth
            label="Pay Frequency"
            options={FREQUENCIES}
            value={payFrequency}
            onChange={(next) => run.pick({ payFrequency: next })}
          />
        </Badge>
        <PayPeriodSelect run={run} choice={choice} />
        <ProvinceSelect
          region={region}
          code={choice.code}
          isWanted={Boolean(employee) && lacksCode(choice)}
          onChange={(code) => run.pick({ region, code })}
        />
        {offersPreview && (
          <Button
            variant="contained"
            sx={{ minHeight: 40 }}
            disabled={!employee}
            loading={isLoading}
            onClick={run.loadPayrollPreview}
          >
            Load Preview
          </Button>
        )}
      </AutoGrid>
    </>
  )
})

function EmployeeFields({ run, choice, staff, onStaffChange }: Props) {
  const { directory } = useEmployeeDirectory(staff)
  // The employee shown is the one in the run's choice, whatever the staff filter holds, so the
  // field cannot name somebody else than the payroll does.
  const chosenId = choice.employee?.id ?? null

  // Each change goes to the parent, but only a different employee reaches the run.
  function changeStaff(next: PayrollStaffChoice) {
    onStaffChange(next)
    // A change of another filter, with the same employee, stops here and leaves the run's choice
    // alone.
    if (next.employeeId === chosenId) return
    // The run needs the whole employee, not the id. An id that the directory does not hold clears
    // the employee.
    run.choose({ employee: directory.get(Number(next.employeeId)) ?? null })
  }

  return (
    <FilterBar>
      <StaffFields
        value={{ ...staff, employeeId: chosenId }}
        onChange={changeStaff}
        allEmployees="— None —"
        helperText="Select an employee"
        failureText="❌ Could not load recruiter list."
      />
    </FilterBar>
  )
}

function DateFields({ run, choice: { startDate, endDate } }: Pick<Props, 'run' | 'choice'>) {
  // Reversed dates are still passed on to the run; here they only mark the end date and explain
  // why.
  const isBackwards = isReversed({ from: startDate, to: endDate })

  function chooseToday() {
    // Read once for both dates, so that they cannot differ around midnight.
    const today = formatLocalDate(new Date())
    run.choose({ startDate: today, endDate: today })
  }

  return (
    <>
      <DateField
        label="Start Date"
        value={startDate}
        onChange={({ target }) => run.choose({ startDate: target.value })}
      />
      <Box sx={{ display: 'flex', alignItems: 'start', gap: 0.5 }}>
        <DateField
          label="End Date"
          value={endDate}
          onChange={({ target }) => run.choose({ endDate: target.value })}
          error={isBackwards}
          helperText={isBackwards && 'The period ends before it starts.'}
        />
        <IconAction label="Set both dates to today" size="medium" onClick={chooseToday}>
          <Today />
        </IconAction>
      </Box>
    </>
  )
}

/** Shows the period whose dates are the chosen ones, so that it can never disagree with them. */
function PayPeriodSelect({ run, choice: { payFrequency, startDate, endDate } }: Pick<Props, 'run' | 'choice'>) {
  // The list depends on the frequency alone, so typing a date does not build it again.
  const periods = useMemo(() => offeredPayPeriods(payFrequency), [payFrequency])
  // A frequency that payPeriods does not know has no periods, and the field is left out.
  if (!periods.length) return null
  // A period is identified by its start, as no two on offer share one, and choosing it sets both
  // dates. Both dates must match for it to show: in a biweekly list, January 1 to 14 of this year
  // selects the first period, while an end on January 15 leaves the field blank.
  return (
    <SelectField
      label="Pay Period"
      options={periods.map(({ start, label }) => ({ value: start, label }))}
      value={periods.find(({ start, end }) => start === startDate && end === endDate)?.start ?? ''}
      onChange={(start) =>
        run.choose({ startDate: start, endDate: periods.find((one) => one.start === start)?.end ?? '' })
      }
    />
  )
}
