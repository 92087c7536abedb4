import { apiClient } from '@/core/http/apiClient'
import { UserError } from '@/core/http/errorMessage'

interface NewMeeting {
  date: string
  start: string
  end: string
  recruiter_ids: number[]
  invite_link: string
}

/** An online meeting without a link of its own gets a generated one. */
export async function addMeeting<Meeting extends NewMeeting>(meeting: Meeting, isOnline: boolean) {
  if (!meeting.date || !meeting.start || !meeting.end) throw new UserError('Please fill date, start & end')
  if (!meeting.recruiter_ids.length) throw new UserError('Please select at least one employee')
  let link = meeting.invite_link.trim()
  if (isOnline && !link)
    link = (await apiClient.get<{ link?: string } | null>('/utils/generate-jitsi')).data?.link ?? ''
  await apiClient.post('/manager/add-meeting', { ...meeting, invite_link: link })
}
