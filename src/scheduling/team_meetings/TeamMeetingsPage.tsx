/*
 * Shows one employee's meetings week by week and lets the user create, open or delete them.
 * `useTeamMeetings` holds the filter, the selected employee, the shown range, the form and the
 * save action, while this component keeps only which dialog is open. The calendar reports its
 * range to the hook, whose query follows it. A save or a confirmed deletion invalidates the
 * availability queries, which brings the calendar up to date.
 */
import Button from '@mui/material/Button'
import { useState } from 'react'
import { formatDate, formatTime } from '@/core/dates/formatDate'
import { ConfirmAction } from '@/core/ui/dialogs/ConfirmAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SearchSelect } from '@/core/ui/form/SearchSelect'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { DepartmentSelect } from '@/manager/shared/StaffFilter'
import { meetingTitle } from '../shared/availabilitySlots'
import { MeetingDetailsDialog } from './MeetingDetailsDialog'
import { MeetingsCalendar } from './MeetingsCalendar'
import { NewMeetingDialog } from './NewMeetingDialog'
import { allAvailabilityQueries, deleteTeamMeeting, type TeamMeeting } from './teamMeeting'
import { useTeamMeetings } from './useTeamMeetings'

export function TeamMeetingsPage() {
  const page = useTeamMeetings()
  // `changeFilter` takes just the changed field and merges it into the rest. `meetings.data` is
  // undefined while loading or after a first load that failed; the calendar then gets an empty
  // list and stays mounted, so the user can still move to another week.
  const { filter, changeFilter, employees, meetings } = page
  const [isCreating, setIsCreating] = useState(false)
  // The meeting as it was when clicked: a later reload of the list does not change what the dialog
  // shows. Undefined means closed, and the same holds for `deleting`.
  const [opened, setOpened] = useState<TeamMeeting>()
  // Setting this only opens the question. The request goes out on confirmation and takes its id
  // from here, so the value has to stay until the question closes.
  const [deleting, setDeleting] = useState<TeamMeeting>()

  // Fills in the invited people before the dialog opens, so its first render already shows them.
  // With employee 7 selected and the field untouched, `recruiter_ids` becomes [7]; a choice of [2,
  // 7] made by hand stays. With no employee selected nothing is filled in, and the dialog opens
  // all the same.
  function createMeeting() {
    page.inviteSelected()
    setIsCreating(true)
  }

  return (
    <WorkspacePageHero
      contentSx={{ display: 'grid', gridTemplateColumns: 'minmax(0, 1fr)', gap: 2 }}
      title="Team Meetings"
      headerActions={
        <Button variant="contained" onClick={createMeeting}>
          + Create Meeting
        </Button>
      }
    >
      <FailureAlert of={employees} fallback="Failed to fetch recruiters" words="fixed" onRetry={employees.refetch} />
      <FailureAlert of={meetings} fallback="Failed to load meetings" words="fixed" onRetry={meetings.refetch} />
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
        onRangeChange={page.setShown}
        onOpen={setOpened}
        onDelete={setDeleting}
      />
      {isCreating && (
        <NewMeetingDialog
          form={page.form}
          save={page.save}
          employees={page.invitable}
          onClose={() => setIsCreating(false)}
        />
      )}
      {opened && <MeetingDetailsDialog meeting={opened} onClose={() => setOpened(undefined)} />}
      {deleting && (
        <ConfirmAction
          isDangerous
          title="Delete this meeting for everybody?"
          failureText="Failed to delete meeting"
          action={{ mutationFn: () => deleteTeamMeeting(deleting.id), invalidates: [allAvailabilityQueries] }}
          onClose={() => setDeleting(undefined)}
        >
          {`${meetingTitle(deleting)}, ${formatDate(deleting.date)}, ${formatTime(deleting.start_time)}`}
        </ConfirmAction>
      )}
    </WorkspacePageHero>
  )
}
