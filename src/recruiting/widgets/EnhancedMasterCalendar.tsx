/*
 * Shows the interviews and other events of all recruiters in one calendar, narrowed by department
 * or employee. The loaded events are filtered by the staff choice and then placed on the clock of
 * the business zone. Each becomes a calendar event, and a click on one opens its meeting link if
 * that passes the link check.
 */
import { useQuery } from '@tanstack/react-query'
import { useMemo, useState } from 'react'
import { isSafeLink, safeHref } from '@/core/safety/links'
import type { EventCalendarProps } from '@/core/ui/calendar/EventCalendar'
import { Loaded } from '@/core/ui/Loaded'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { Section } from '@/core/ui/layout/SectionCard'
import { employeesQuery } from '@/manager/shared/employeesQuery'
import { DepartmentSelect, EmployeeSelect, EVERYBODY } from '@/manager/shared/StaffFilter'
import { useBusinessZone } from '@/scheduling/shared/businessClock'
import { CrowdedCalendar } from '@/scheduling/shared/slot_calendar/CrowdedCalendar'
import { eventsOfStaff, timedEvents } from './masterEvents'
import { type MasterEvent, masterEventsQuery } from './widgetsApi'

/**
 * Recruiter and link travel in `extendedProps`, because `describeEvent` gets the calendar's event
 * and not the `MasterEvent`.
 */
const toCalendarEvent = ({ title, type, recruiter, meeting_link }: MasterEvent) => ({
  title: title || type,
  interactive: isSafeLink(meeting_link),
  extendedProps: { recruiter, meeting_link },
})

/**
 * Runs when the calendar has mounted an event's element, and writes to that element directly. An
 * event marked `isRest` is left as it is; `toCalendarEvent` sets no such mark.
 */
const describeEvent: EventCalendarProps['eventDidMount'] = ({ el, event }) => {
  const { recruiter = '', meeting_link, isRest } = event.extendedProps
  if (isRest) return
  el.title = `${event.title}\nRecruiter: ${recruiter}`
  el.dataset.tooltip = el.title
  el.style.cursor = isSafeLink(meeting_link) ? 'pointer' : 'default'
}

/**
 * The same check decides the pointer cursor, so an event that looks clickable is one that opens
 * something.
 */
function joinMeeting({ meeting_link }: MasterEvent) {
  if (isSafeLink(meeting_link)) window.open(safeHref(meeting_link), '_blank', 'noopener,noreferrer')
}

export function EnhancedMasterCalendar() {
  const events = useQuery(masterEventsQuery)
  const employees = useQuery(employeesQuery()).data
  const zone = useBusinessZone()
  // Another department also clears the employee, who would otherwise outrank it in
  // `eventsOfStaff`.
  const [staff, setStaff] = useState(EVERYBODY)
  // Until the employees are loaded, a chosen department has no members and shows no events.
  // Everybody and a single employee work without that list.
  const shown = useMemo(
    () => timedEvents(eventsOfStaff(events.data ?? [], staff, employees ?? []), zone),
    [events.data, staff, employees, zone],
  )

  return (
    <Section title="Enhanced Master Calendar">
      <FilterBar>
        <DepartmentSelect
          label="Filter by Department"
          emptyLabel="All Departments"
          value={staff.departmentId}
          onChange={(departmentId) => setStaff({ departmentId, employeeId: null })}
        />
        <EmployeeSelect
          label="Filter by Recruiter"
          placeholder="All Recruiters"
          departmentId={staff.departmentId}
          value={staff.employeeId}
          onChange={(employeeId) => setStaff({ ...staff, employeeId })}
        />
      </FilterBar>
      <Loaded query={events} what="calendar events" failureText="Failed to fetch calendar events." words="fixed">
        {() => (
          <CrowdedCalendar
            items={shown}
            toEvent={toCalendarEvent}
            eventDidMount={describeEvent}
            onItemClick={joinMeeting}
          />
        )}
      </Loaded>
    </Section>
  )
}
