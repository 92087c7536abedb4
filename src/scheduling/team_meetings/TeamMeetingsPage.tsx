import Delete from '@mui/icons-material/Delete'
import Button from '@mui/material/Button'
import { skipToken, useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useForm } from 'react-hook-form'
import { apiClient } from '@/core/http/apiClient'
import { pathSegment } from '@/core/http/requestParts'
import { useAction } from '@/core/http/useAction'
import { EventCalendar } from '@/core/ui/calendar/EventCalendar'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SelectField } from '@/core/ui/form/SelectField'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { IconAction } from '@/core/ui/IconAction'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { Row } from '@/core/ui/layout/Row'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { departmentsQuery } from '@/manager/shared/departmentsQuery'
import { employeeName } from '@/manager/shared/employee'
import { employeesQuery } from '@/manager/shared/employeesQuery'
import { listEmployeeAvailability } from '../shared/availabilitySlots'
import { MeetingDetailsDialog, meetingTitle, type TeamMeeting } from './MeetingDetailsDialog'
import { emptyMeeting, NewMeetingDialog } from './NewMeetingDialog'

async function loadEmployeeMeetings(employeeId: number) {
  const slots: TeamMeeting[] = await listEmployeeAvailability(employeeId)
  return slots.filter((slot) => slot.booked && slot.created_by_manager)
}

const toEvent = (meeting: TeamMeeting) => ({
  id: String(meeting.id),
  title: meetingTitle(meeting),
  start: `${meeting.date}T${meeting.start_time}`,
  end: `${meeting.date}T${meeting.end_time}`,
  extendedProps: { meeting },
})

export function TeamMeetingsPage() {
  const [filter, setFilter] = useState({ departmentId: '' as number | '', includeArchived: false })
  const [chosenId, setChosenId] = useState<number | ''>('')
  const [isCreating, setIsCreating] = useState(false)
  const [opened, setOpened] = useState<TeamMeeting>()
  const form = useForm({ defaultValues: emptyMeeting })
  const departments = useQuery(departmentsQuery)
  const employees = useQuery(employeesQuery(filter))
  const options = (employees.data ?? []).map((one) => ({ value: one.id, label: employeeName(one) }))
  const employeeId = chosenId || options[0]?.value
  const meetings = useQuery({
    queryKey: ['employee-availability', employeeId, 'meetings'],
    queryFn: employeeId ? () => loadEmployeeMeetings(employeeId) : skipToken,
  })
  const removal = useAction({
    mutationFn: (id: string) => apiClient.delete(`/api/meetings/${pathSegment(id)}`),
    invalidates: [{ queryKey: ['employee-availability'] }],
  })

  function changeFilter(changes: Partial<typeof filter>) {
    setFilter({ ...filter, ...changes })
    setChosenId('')
  }
  function startCreating() {
    if (employeeId && !form.getValues('recruiter_ids').length) form.setValue('recruiter_ids', [employeeId])
    removal.reset()
    setIsCreating(true)
  }

  return (
    <WorkspacePageHero
      contentSx={{ display: 'grid', gridTemplateColumns: 'minmax(0, 1fr)', gap: 2 }}
      title="Team Meetings"
      headerActions={
        <Button variant="contained" onClick={startCreating}>
          + Create Meeting
        </Button>
      }
    >
      <FailureAlert error={employees.error} fallback="Failed to fetch recruiters" />
      <FailureAlert error={meetings.error} fallback="Failed to load meetings" />
      <FailureAlert error={removal.error} fallback="Failed to delete meeting" />
      <FilterBar>
        <SelectField<number | ''>
          label="Department"
          value={filter.departmentId}
          onChange={(departmentId) => changeFilter({ departmentId })}
          options={[
            { value: '', label: 'All departments' },
            ...(departments.data ?? []).map(({ id, name }) => ({ value: id, label: name })),
          ]}
        />
        <SelectField<number | ''>
          label="Select Employee"
          value={employeeId ?? ''}
          onChange={setChosenId}
          options={options}
        />
        <SwitchField
          label="Show archived employees"
          value={filter.includeArchived}
          onChange={(includeArchived) => changeFilter({ includeArchived })}
        />
      </FilterBar>
      <EventCalendar
        view="timeGridWeek"
        eventDisplay="block"
        events={meetings.data?.map(toEvent) ?? []}
        eventClick={({ event, jsEvent }) => {
          if (!(jsEvent.target as Element).closest('[data-delete]')) setOpened(event.extendedProps.meeting)
        }}
        eventContent={({ event }) => (
          <Row justify="between" sx={{ flexWrap: 'nowrap', overflow: 'hidden', px: 0.5, typography: 'caption' }}>
            {event.title}
            <IconAction
              data-delete
              label={`Delete ${event.title}`}
              color="inherit"
              onClick={() => removal.run(event.id)}
            >
              <Delete fontSize="inherit" />
            </IconAction>
          </Row>
        )}
      />
      {isCreating && <NewMeetingDialog form={form} employees={options} onClose={() => setIsCreating(false)} />}
      {opened && <MeetingDetailsDialog meeting={opened} onClose={() => setOpened(undefined)} />}
    </WorkspacePageHero>
  )
}
