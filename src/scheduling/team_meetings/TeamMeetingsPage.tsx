import Button from '@mui/material/Button'
import { useState } from 'react'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SearchSelect } from '@/core/ui/form/SearchSelect'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { DepartmentSelect } from '@/manager/shared/StaffFilter'
import { MeetingDetailsDialog } from './MeetingDetailsDialog'
import { MeetingsCalendar } from './MeetingsCalendar'
import { NewMeetingDialog } from './NewMeetingDialog'
import type { TeamMeeting } from './teamMeeting'
import { useTeamMeetings } from './useTeamMeetings'

export function TeamMeetingsPage() {
  const page = useTeamMeetings()
  const { filter, changeFilter, employees, meetings, removal } = page
  const [isCreating, setIsCreating] = useState(false)
  const [opened, setOpened] = useState<TeamMeeting>()

  function startCreating() {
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
      <FailureAlert
        error={employees.error}
        fallback="Failed to fetch recruiters"
        sources={[]}
        onRetry={employees.refetch}
      />
      <FailureAlert error={meetings.error} fallback="Failed to load meetings" sources={[]} onRetry={meetings.refetch} />
      <FailureAlert error={removal.error} fallback="Failed to delete meeting" sources={[]} />
      <FilterBar>
        <DepartmentSelect value={filter.departmentId} onChange={(departmentId) => changeFilter({ departmentId })} />
        <SearchSelect
          label="Select Employee"
          options={page.options}
          loading={employees.isLoading}
          value={page.employeeId}
          // Somebody is always selected; emptying the field only makes room for typing.
          onChange={(id) => id !== null && page.selectEmployee(id)}
        />
        <SwitchField
          label="Show archived employees"
          value={filter.includeArchived}
          onChange={(includeArchived) => changeFilter({ includeArchived })}
        />
      </FilterBar>
      <MeetingsCalendar
        meetings={meetings.data ?? []}
        isDeleting={removal.isPending}
        onOpen={setOpened}
        onDelete={removal.run}
      />
      {isCreating && (
        <NewMeetingDialog form={page.form} employees={page.invitable} onClose={() => setIsCreating(false)} />
      )}
      {opened && <MeetingDetailsDialog meeting={opened} onClose={() => setOpened(undefined)} />}
    </WorkspacePageHero>
  )
}
