/*
 * Creates a meeting from the team calendar by adding a title and an employee picker to the general
 * times dialog. The times live in that dialog and reach the functions here as arguments, while the
 * title and the chosen ids are state of this component. After a save, the calendar gets a success
 * message with the invited names, and the slots are signalled to refresh.
 */
import TextField from '@mui/material/TextField'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { UserError } from '@/core/http/errorMessage'
import { employeeName } from '@/manager/shared/employee'
import { employeesQuery } from '@/manager/shared/employeesQuery'
import { EmployeeMultiSelect } from '@/manager/shared/StaffFilter'
import { signalSlotsRefresh } from '@/services/shared/slotsRefresh'
import { addMeeting, findMeeting, meetingCreated } from '../common/meetingsApi'
import type { SlotTimes } from './slotChanges'
import { TimesDialog } from './TimesDialog'
import type { TeamCalendar } from './useTeamCalendar'

/** The request's fields that this dialog does not ask for. */
const UNASKED = {
  location: '',
  invite_link: '',
  description: '',
  attendees: [],
  candidate_name: '',
  candidate_email: '',
}

interface Props {
  calendar: TeamCalendar
  times: SlotTimes
  onClose: () => void
}

/**
 * The rest object carries times and onClose straight through to TimesDialog.
 */
export function AddMeetingDialog({ calendar: { filter, report }, ...dialog }: Props) {
  const { departmentId, employeeId, includeArchived } = filter
  const employees = useQuery(employeesQuery({ includeArchived })).data
  const [title, setTitle] = useState('New Meeting')
  // The filter is read on the first render only: with employee 7 filtered the picker starts as
  // [7], otherwise empty. Later changes belong to the picker.
  const [ids, setIds] = useState(employeeId ? [employeeId] : [])

  async function saveCalendarMeeting({ date, start_time: start, end_time: end }: SlotTimes) {
    // A title of spaces only stops here, before any request is sent.
    if (!title.trim()) throw new UserError('Please enter a title')
    await addMeeting({ ...UNASKED, title, date, start, end, recruiter_id: ids[0], recruiter_ids: ids }, true)
  }

  function onSaved(_answer: unknown, times: SlotTimes) {
    // Names follow the order of the loaded list, not the order of picking. If the list has not
    // loaded, the message is made with no names.
    const invited = employees?.filter(({ id }) => ids.includes(id)).map((one) => employeeName(one)) ?? []
    report({ success: meetingCreated(times, invited) })
    signalSlotsRefresh()
  }

  return (
    <TimesDialog
      {...dialog}
      title="Add Meeting"
      submitLabel="Create"
      save={{
        mutationFn: saveCalendarMeeting,
        // Looks for the same times, title and employees that were sent, so a change to what is
        // saved has to be made here too.
        findDone: (times) => findMeeting({ ...times, title, recruiter_ids: ids }),
      }}
      failureText="❌ Failed to save"
      onSaved={onSaved}
      lead={<TextField label="Title" value={title} onChange={({ target }) => setTitle(target.value)} />}
    >
      <EmployeeMultiSelect {...{ departmentId, includeArchived }} value={ids} onChange={setIds} />
    </TimesDialog>
  )
}
