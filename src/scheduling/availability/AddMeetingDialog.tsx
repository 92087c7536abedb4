import TextField from '@mui/material/TextField'
import { useState } from 'react'
import { UserError } from '@/core/http/errorMessage'
import { MultiSelect } from '@/core/ui/form/SearchSelect'
import { addMeeting } from '../shared/meetingsApi'
import type { SlotTimes } from './slotChanges'
import { TimesDialog } from './TimesDialog'

const UNASKED = {
  location: '',
  invite_link: '',
  description: '',
  attendees: [],
  candidate_name: '',
  candidate_email: '',
}

interface Props {
  times: SlotTimes
  employeeId: number | ''
  employees: { value: number; label: string }[]
  onClose: () => void
}

export function AddMeetingDialog({ employeeId, employees, ...dialog }: Props) {
  const [title, setTitle] = useState('New Meeting')
  const [ids, setIds] = useState(employeeId ? [employeeId] : [])
  async function save({ date, start_time: start, end_time: end }: SlotTimes) {
    if (!title) throw new UserError('Please enter a title')
    await addMeeting({ ...UNASKED, title, date, start, end, recruiter_id: ids[0], recruiter_ids: ids }, true)
  }
  return (
    <TimesDialog
      {...dialog}
      title="Add Meeting"
      submitLabel="Create"
      save={save}
      successText="✅ Saved. Clients will receive an update email."
      failureText="❌ Failed to save"
    >
      <TextField label="Title" value={title} onChange={({ target }) => setTitle(target.value)} />
      <MultiSelect label="Employees" options={employees} value={ids} onChange={setIds} />
    </TimesDialog>
  )
}
