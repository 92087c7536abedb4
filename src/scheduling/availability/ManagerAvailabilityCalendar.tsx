import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { useTheme } from '@mui/material/styles'
import { useQuery } from '@tanstack/react-query'
import { DateTime } from 'luxon'
import { useEffect, useState } from 'react'
import { EventCalendar } from '@/core/ui/calendar/EventCalendar'
import { eventColors } from '@/core/ui/calendar/eventColors'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { MultiSelect } from '@/core/ui/form/SearchSelect'
import { SelectField } from '@/core/ui/form/SelectField'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { useIsNarrow } from '@/core/ui/layout/useIsNarrow'
import { departmentsQuery } from '@/manager/shared/departmentsQuery'
import { employeeName } from '@/manager/shared/employee'
import { employeesQuery } from '@/manager/shared/employeesQuery'
import { managerBookingsQuery } from '@/services/shared/managerBookingsApi'
import { SLOTS_REFRESH_EVENT, signalSlotsRefresh } from '@/services/shared/slotsRefresh'
import { slotCalendarSettings } from '../shared/dayActions'
import { AddMeetingDialog } from './AddMeetingDialog'
import {
  type BookingMeta,
  calendarEntriesQuery,
  type DayEntry,
  exportSchedule,
  pageZone,
  toDayEntry,
} from './calendarEntries'
import type { SlotTimes } from './slotChanges'
import { TeamDayPanel } from './TeamDayPanel'

type Id = number | ''
const STATUSES = [
  { value: 'available', label: 'Available' },
  { value: 'booked', label: 'Booked' },
]

const titleOf = (entry: DayEntry) =>
  [
    entry.kind.label,
    entry.recruiter_name || entry.recruiter || `Emp ${entry.recruiter_id ?? ''}`,
    entry.service_name,
    entry.bookingMeta?.client?.full_name || entry.candidate_name,
  ]
    .filter(Boolean)
    .join(' • ')

function useTeamCalendar() {
  const { data: entries = [], error, refetch: loadEntries } = useQuery(calendarEntriesQuery)
  const { data, refetch: loadBookings } = useQuery(managerBookingsQuery)
  useEffect(() => {
    const reload = () => void Promise.all([loadEntries(), loadBookings()])
    window.addEventListener(SLOTS_REFRESH_EVENT, reload)
    return () => window.removeEventListener(SLOTS_REFRESH_EVENT, reload)
  }, [loadEntries, loadBookings])
  return {
    entries,
    error,
    bookings: new Map(data?.bookings.map((booking) => [String(booking.id), booking as BookingMeta])),
  }
}

export function ManagerAvailabilityCalendar() {
  const { palette } = useTheme()
  const isPhone = useIsNarrow()
  const [filter, setFilter] = useState({
    departmentId: '' as Id,
    employeeId: '' as Id,
    includeArchived: false,
    statuses: [] as string[],
  })
  const { departmentId, employeeId, includeArchived, statuses } = filter
  const change = (changes: Partial<typeof filter>) => setFilter({ ...filter, ...changes })
  const [date, setDate] = useState(() => DateTime.local().setZone(pageZone()).toFormat('yyyy-MM-dd'))
  const [meeting, setMeeting] = useState<SlotTimes>()
  const { entries, error, bookings } = useTeamCalendar()
  const departments = useQuery(departmentsQuery)
  const employees = useQuery(employeesQuery({ departmentId, includeArchived }))
  const people = (employees.data ?? []).map((one) => ({ value: one.id, label: employeeName(one) }))

  const visible = entries.filter(
    (entry) =>
      (!departmentId || Number(entry.department_id) === departmentId) &&
      (!employeeId || Number(entry.recruiter_id) === employeeId) &&
      (!statuses.length || statuses.includes(entry.__status)),
  )
  const shown = visible.map((entry) => toDayEntry(entry, bookings))
  const dayList = shown
    .filter(({ start }) => start.startsWith(date))
    .sort((a, b) => `${a.start}${a.recruiter_id}`.localeCompare(`${b.start}${b.recruiter_id}`))

  return (
    <Stack spacing={2}>
      <SectionCard
        title="Team Availability"
        description="Manage bookable slots for employees."
        actions={
          <>
            <Button variant="contained" onClick={() => setMeeting({ date, start_time: '09:00', end_time: '09:30' })}>
              Add
            </Button>
            <Button onClick={signalSlotsRefresh}>Refresh</Button>
            <Button onClick={() => void exportSchedule(visible)}>Export CSV/XLSX</Button>
          </>
        }
      >
        <FailureAlert error={departments.error} fallback="Failed to fetch departments" />
        <FailureAlert error={employees.error} fallback="Failed to fetch employees" />
        <FailureAlert error={error} fallback="Failed to fetch events" />
        <FilterBar>
          <SelectField<Id>
            label="Department"
            value={departmentId}
            onChange={(id) => change({ departmentId: id, employeeId: '' })}
            options={[
              { value: '', label: 'All Departments' },
              ...(departments.data ?? []).map(({ id, name }) => ({ value: id, label: name })),
            ]}
          />
          <SelectField<Id>
            label="Employee"
            disabled={!people.length}
            value={employeeId}
            onChange={(id) => change({ employeeId: id })}
            options={[{ value: '', label: 'All Employees' }, ...people]}
          />
          <MultiSelect
            label="Slot Status"
            placeholder={statuses.length ? undefined : 'All'}
            options={STATUSES}
            value={statuses}
            onChange={(next) => change({ statuses: next })}
          />
          <SwitchField
            label="Show archived employees"
            value={includeArchived}
            onChange={(isOn) => change({ includeArchived: isOn })}
          />
        </FilterBar>
        <EventCalendar
          {...slotCalendarSettings}
          view={isPhone ? 'timeGridDay' : 'dayGridMonth'}
          date={date}
          events={shown.map((entry) => ({
            title: titleOf(entry),
            start: entry.start,
            end: entry.end,
            extendedProps: { day: entry.start.slice(0, 10) },
            ...eventColors(palette[entry.kind.tone].main),
          }))}
          dateClick={({ dateStr }) => setDate(dateStr.slice(0, 10))}
          eventClick={({ event }) => setDate(event.extendedProps.day)}
        />
      </SectionCard>
      <TeamDayPanel scope={{ date, entries: dayList, employeeId }} onAddMeeting={setMeeting} />
      {meeting && (
        <AddMeetingDialog
          times={meeting}
          employeeId={employeeId}
          employees={people}
          onClose={() => setMeeting(undefined)}
        />
      )}
    </Stack>
  )
}
