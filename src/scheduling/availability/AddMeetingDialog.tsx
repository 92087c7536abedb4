import TextField from '@mui/material/TextField'
import { useState } from 'react'
import { UserError } from '@/core/http/errorMessage'
import { EmployeeMultiSelect } from '@/manager/shared/StaffFilter'
import { signalSlotsRefresh } from '@/services/shared/slotsRefresh'
import { addMeeting } from '../common/meetingsApi'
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

export function AddMeetingDialog({ calendar: { filter, report }, ...dialog }: Props) {
  const { departmentId, employeeId, includeArchived } = filter
  const [title, setTitle] = useState('New Meeting')
  const [ids, setIds] = useState(employeeId ? [employeeId] : [])

  async function saveCalendarMeeting({ date, start_time: start, end_time: end }: SlotTimes) {
    if (!title.trim()) throw new UserError('Please enter a title')
    await addMeeting({ ...UNASKED, title, date, start, end, recruiter_id: ids[0], recruiter_ids: ids }, true)
  }

  function onSaved() {
    report({ success: '✅ Saved. Clients will receive an update email.' })
    signalSlotsRefresh()
  }

  return (
    <TimesDialog
      {...dialog}
      title="Add Meeting"
      submitLabel="Create"
      save={{ mutationFn: saveCalendarMeeting }}
      failureText="❌ Failed to save"
      onSaved={onSaved}
      lead={<TextField label="Title" value={title} onChange={({ target }) => setTitle(target.value)} />}
    >
      <EmployeeMultiSelect {...{ departmentId, includeArchived }} value={ids} onChange={setIds} />
    </TimesDialog>
  )
}
