import Button from '@mui/material/Button'
import { isSafeLink } from '@/core/safety/links'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { inNewTab } from '@/core/ui/ExternalLink'
import { Fact, Facts } from '@/core/ui/Facts'
import { Heading } from '@/core/ui/layout/Heading'
import { meetingTitle } from '../shared/availabilitySlots'
import type { TeamMeeting } from './teamMeeting'

export function MeetingDetailsDialog({ meeting, onClose }: { meeting: TeamMeeting; onClose: () => void }) {
  // The link becomes an anchor only once `isSafeLink` accepts it. An attendee without a name reads
  // as a dash, a dot and the email; one without an email is the name alone, since
  // `filter(Boolean)` drops the empty part and its separator.
  const { meeting_link: link, attendees } = meeting
  return (
    <DetailDialog title="Meeting Details" onClose={onClose} actions={<Button onClick={onClose}>Close</Button>}>
      <Heading variant="subtitle1">{meetingTitle(meeting)}</Heading>
      <Facts>
        <Fact label="Date">{meeting.date}</Fact>
        <Fact label="Time">{`${meeting.start_time} - ${meeting.end_time}`}</Fact>
        <Fact label="Location">{meeting.location || 'Online'}</Fact>
        <Fact label="Meeting Link">
          {isSafeLink(link) ? (
            <Button size="small" variant="outlined" component="a" {...inNewTab(link)}>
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
