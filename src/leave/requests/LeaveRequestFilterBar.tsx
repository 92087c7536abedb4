/*
 * Draws the controls that narrow the list of leave requests. It keeps no filter values of its own:
 * the fields read them from the list object and write each change back through changeFilters or
 * setPageSize. The first row holds status, staff and page size; the second holds the dates and the
 * selects that are built from a table. The only local state is whether the second row is open, and
 * a count that renews the date field on reset.
 */
import Button from '@mui/material/Button'
import { useState } from 'react'
import { DateRangeField } from '@/core/dates/DateRangeField'
import { type Option, optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { useStateUnder } from '@/core/useStateUnder'
import { StaffFilter } from '@/manager/shared/StaffFilter'
import { leaveDurationOptions } from '../shared/leaveRequest'
import { leaveTypeOptions } from '../shared/leaveTypeOptions'
import type { FurtherFilter } from './leaveRequestFilters'
import type { LeaveRequestList } from './useLeaveRequestList'

/**
 * No choice here stands for any status, unlike in the further selects. An empty status would not
 * widen the list either, because buildLeaveRequestQuery sends it as pending.
 */
const STATUSES = optionsOf<string>({
  pending: 'Pending',
  approved: 'Approved',
  rejected: 'Rejected',
  cancelled: 'Cancelled',
  withdrawn: 'Withdrawn',
})

const PAGE_SIZES = [10, 25, 50, 100].map((value) => ({ value, label: value }))

/**
 * Each name is a key of the filters, so one loop can read and write all these selects. The values
 * are text, not booleans: an empty string means no filter and is left out of the query, while
 * 'false' is a non-empty string and is sent. With a real false, "Unpaid leave" would be dropped
 * like "Paid or unpaid".
 */
const FURTHER_SELECTS: { name: FurtherFilter; label: string; options: readonly Option[] }[] = [
  { name: 'leave_type', label: 'Leave type', options: [{ value: '', label: 'Any type' }, ...leaveTypeOptions] },
  {
    name: 'duration_mode',
    label: 'Duration',
    options: [{ value: '', label: 'Any duration' }, ...leaveDurationOptions],
  },
  {
    name: 'is_paid_leave',
    label: 'Pay',
    options: optionsOf({ '': 'Paid or unpaid', true: 'Paid leave', false: 'Unpaid leave' }),
  },
  {
    name: 'payroll_ready',
    label: 'Payroll',
    options: optionsOf({
      '': 'Any readiness',
      true: 'Ready for payroll only',
      false: 'Estimated or needs confirmation',
    }),
  },
  {
    name: 'has_warnings',
    label: 'Warnings',
    options: optionsOf({ '': 'Any warning state', true: 'Has warnings', false: 'No warnings' }),
  },
  {
    name: 'warning_code',
    label: 'Warning type',
    options: optionsOf({
      '': 'Any warning type',
      approved_leave_overlaps_shift: 'Approved leave overlaps shift',
      approved_leave_overlaps_worked_time: 'Leave overlaps worked time',
      pending_leave_overlaps_shift: 'Pending leave overlaps shift',
      pending_leave_overlaps_worked_time: 'Pending leave overlaps worked time',
    }),
  },
]

interface Props {
  list: LeaveRequestList
  /** Absent while the filter names no employee. */
  onOpenEmployee?: () => void
}

export function LeaveRequestFilterBar({ list, onOpenEmployee }: Props) {
  const { filters, changeFilters } = list
  // The second row starts open when the asked filters set payroll_ready, so that this filter is
  // not in force unseen. Both 'true' and 'false' are non-empty and open it; an empty string leaves
  // it closed.
  const [showsMore, setShowsMore] = useStateUnder(list.asked, Boolean(list.asked.payroll_ready))
  /** A half-typed date is no filter yet, and goes with its field. */
  const [resets, setResets] = useState(0)
  // Resetting the list cannot clear text that never reached the filters. Raising the count, say
  // from 0 to 1, gives the date field a new key, so React discards it and mounts an empty one.
  function reset() {
    list.reset()
    setResets(resets + 1)
  }
  return (
    <>
      <FilterBar
        actions={
          <>
            <Button aria-expanded={showsMore} onClick={() => setShowsMore(!showsMore)}>
              {showsMore ? 'Hide filters' : 'More filters'}
            </Button>
            <Button onClick={reset}>Reset</Button>
            <Button variant="contained" disabled={!onOpenEmployee} onClick={onOpenEmployee}>
              Employee leave details
            </Button>
          </>
        }
      >
        <SelectField
          label="Status"
          options={STATUSES}
          value={filters.status}
          onChange={(status) => changeFilters({ status })}
        />
        <StaffFilter includeArchived value={filters} onChange={changeFilters} />
        <SelectField
          label="Rows"
          options={PAGE_SIZES}
          value={list.pageSize}
          onChange={list.setPageSize}
          style={{ flex: '0 0 84px' }}
        />
      </FilterBar>
      {showsMore && (
        <FilterBar>
          <DateRangeField
            key={resets}
            fromLabel="Start date"
            toLabel="End date"
            value={{ from: filters.start_date, to: filters.end_date }}
            onChange={({ from, to }) => changeFilters({ start_date: from, end_date: to })}
          />
          {FURTHER_SELECTS.map(({ name, ...select }) => (
            <SelectField
              key={name}
              {...select}
              value={filters[name]}
              onChange={(value) => changeFilters({ [name]: value })}
            />
          ))}
        </FilterBar>
      )}
    </>
  )
}
