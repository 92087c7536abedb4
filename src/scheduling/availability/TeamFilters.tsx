/*
 * Draws the filters of the team calendar and, on a phone, the choice of views. Each control sends
 * only the fields it changes to changeFilter, and the filter itself lives in the calendar object,
 * so the grid and the day panel follow without being told. The view takes a separate path through
 * onViewChange, because the page holds it. Folding only hides the controls and leaves them
 * mounted.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { useId, useState } from 'react'
import type { CalendarView } from '@/core/ui/calendar/EventCalendar'
import { SegmentedControl } from '@/core/ui/form/SegmentedControl'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { Heading } from '@/core/ui/layout/Heading'
import { Row } from '@/core/ui/layout/Row'
import { useIsNarrow } from '@/core/ui/layout/useIsNarrow'
import { Muted } from '@/core/ui/Muted'
import { DepartmentSelect, EmployeeSelect } from '@/manager/shared/StaffFilter'
import { SlotStatusFilter } from '../shared/slot_calendar/SlotStatusFilter'
import { DayMenu } from './DayMenu'
import type { TeamCalendar } from './useTeamCalendar'

/**
 * The values are kept as literals, so that they fit CalendarView and not just any text.
 */
const VIEWS = [
  { value: 'dayGridMonth', label: 'Month' },
  { value: 'timeGridWeek', label: 'Week' },
  { value: 'timeGridDay', label: 'Day' },
] as const

/**
 * Shared with TeamSlotGrid. The page spreads the result of useCalendarView into both, so the names
 * view and onViewChange must match what that hook returns.
 */
export interface ViewProps {
  calendar: TeamCalendar
  view: CalendarView
  onViewChange: (view: CalendarView) => void
}

/** On a phone the filters are folded away, together with the choice of views. */
export function TeamFilters({ calendar, view, onViewChange }: ViewProps) {
  // A new department also clears the employee. The two conditions apply together, so an employee
  // of department 5 kept under department 3 would leave the calendar empty with no visible reason.
  const { filter, changeFilter } = calendar
  const isPhone = useIsNarrow()
  // Counts only on a phone: a wide window shows the controls whatever this says. The choice is
  // kept while the window is wide and applies again when it narrows.
  const [isUnfolded, setIsUnfolded] = useState(false)
  // Ties the button to the box it unfolds, for screen readers; the id is unique even if the
  // filters are drawn twice on a page.
  const controlsId = useId()

  // The box is hidden rather than removed, so the controls keep their own state and the button's
  // aria-controls still points at an existing element.
  return (
    <div>
      {isPhone && (
        <Row justify="between" sx={{ flexWrap: 'nowrap' }}>
          <div>
            <Heading variant="subtitle1">Filters & View</Heading>
            <Muted variant="caption">Day view is default on mobile</Muted>
          </div>
          <Button aria-expanded={isUnfolded} aria-controls={controlsId} onClick={() => setIsUnfolded(!isUnfolded)}>
            {isUnfolded ? 'Hide' : 'Show'}
          </Button>
        </Row>
      )}
      <Box id={controlsId} hidden={isPhone && !isUnfolded} sx={{ pt: { xs: 2, sm: 0 } }}>
        <FilterBar actions={calendar.canCloseSlots && <DayMenu calendar={calendar} />}>
          <DepartmentSelect
            emptyLabel="All Departments"
            failureText="Failed to fetch departments"
            value={filter.departmentId}
            onChange={(departmentId) => changeFilter({ departmentId, employeeId: null })}
          />
          <EmployeeSelect
            placeholder="All Employees"
            failureText="Failed to fetch employees"
            includeArchived={filter.includeArchived}
            departmentId={filter.departmentId}
            value={filter.employeeId}
            onChange={(employeeId) => changeFilter({ employeeId })}
          />
          <SlotStatusFilter
            bookedLabel="Booked"
            value={filter.statuses}
            onChange={(statuses) => changeFilter({ statuses })}
          />
          <SwitchField
            label="Show archived employees"
            value={filter.includeArchived}
            onChange={(includeArchived) => changeFilter({ includeArchived })}
          />
          {isPhone && <SegmentedControl label="Calendar view" options={VIEWS} value={view} onChange={onViewChange} />}
        </FilterBar>
      </Box>
    </div>
  )
}
