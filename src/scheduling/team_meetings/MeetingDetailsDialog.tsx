import Button from '@mui/material/Button'
import { isSafeLink } from '@/core/safety/links'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { inNewTab } from '@/core/ui/ExternalLink'
import { Fact, Facts } from '@/core/ui/Facts'
import type { AvailabilitySlot } from '../shared/availabilitySlots'

export interface TeamMeeting extends AvailabilitySlot {
  created_by_manager?: boolean
  meeting_title?: string
  description?: string
  location?: string
  meeting_link?: string
  attendees?: { name?: string; email?: string }[]
}

export const meetingTitle = ({ meeting_title, description }: TeamMeeting) => meeting_title || description || 'Meeting'

export function MeetingDetailsDialog({ meeting, onClose }: { meeting: TeamMeeting; onClose: () => void }) {
  const { meeting_link: link, attendees } = meeting
  return (
    <DetailDialog title="Meeting Details" onClose={onClose} actions={<Button onClick={onClose}>Close</Button>}>
      <strong>{meetingTitle(meeting)}</strong>
      <Facts>
        <Fact label="Date">{meeting.date}</Fact>
        <Fact label="Time">{`${meeting.start_time} - ${meeting.end_time}`}</Fact>
        <Fact label="Location">{meeting.location || 'Online'}</Fact>
        <Fact label="Meeting Link">
          {isSafeLink(link) ? (
            <Button size="small" component="a" {...inNewTab(link)}>
              Open Meeting Link
            </Button>
          ) : (
            '—'
          )}
        </Fact>
        <Fact label="Attendees">
          {attendees?.length
            ? attendees.map(({ name, email }) => (
                <div key={`${name}${email}`}>{[name || '—', email].filter(Boolean).join(' • ')}</div>
              ))
            : '—'}
        </Fact>
      </Facts>
    </DetailDialog>
  )
}
