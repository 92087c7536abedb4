import TextField from '@mui/material/TextField'
import { useMemo, useState } from 'react'
import { UserError } from '@/core/http/errorMessage'
import { MultiSelect } from '@/core/ui/form/SearchSelect'
import { signalSlotsRefresh } from '@/services/shared/slotsRefresh'
import { employeeOptions } from '../common/employeeOptions'
import { addMeeting, requireMeetingTimes } from '../common/meetingsApi'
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

export function AddMeetingDialog({ calendar: { filter, employees, report }, ...dialog }: Props) {
  const [title, setTitle] = useState('New Meeting')
  const [ids, setIds] = useState(filter.employeeId ? [filter.employeeId] : [])
  const options = useMemo(() => employeeOptions(employees.data), [employees.data])

  async function saveCalendarMeeting({ date, start_time: start, end_time: end }: SlotTimes) {
    requireMeetingTimes({ date, start, end })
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
      <MultiSelect label="Employees" options={options} value={ids} onChange={setIds} />
    </TimesDialog>
  )
}
