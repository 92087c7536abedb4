/*
 * Draws one meeting as a heading with its time, a line of details and a row of actions. An
 * interview can lead to its candidate, to the call and to a cancellation link, each if its field
 * allows it. A client appointment shows its status among the details instead and gets no buttons.
 */
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { Link } from 'react-router'
import { humanizeCode } from '@/core/format'
import { linkOrigin } from '@/core/hosts/origins'
import { isSafeLink } from '@/core/safety/links'
import { CopyButton } from '@/core/ui/CopyButton'
import { inNewTab } from '@/core/ui/ExternalLink'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { formatMeetingTimeRange, type Meeting } from './meetingBlocks'

/**
 * The token is encoded because a plain & or + in it would change how the query string is read.
 */
const cancelLink = (token: string) => `${linkOrigin()}/cancel-booking?token=${encodeURIComponent(token)}`

export function MeetingRow({ meeting, isInterview }: { meeting: Meeting; isInterview: boolean }) {
  // The heading falls back from the name to the email and then to a general word. The link is
  // tested with isSafeLink before it becomes a button, as it comes with the meeting's data.
  const { candidate_name: name, candidate_email: email, meeting_link: link, cancellation_token: token } = meeting
  // Missing entries are filtered out before the join, so a meeting with just an email shows no
  // stray bullets.
  const details = isInterview
    ? [meeting.candidate_position, email, meeting.candidate_phone]
    : [email, meeting.status && `Status: ${humanizeCode(meeting.status)}`]
  return (
    <Stack spacing={0.75} sx={{ overflowWrap: 'anywhere' }}>
      <Row justify="between">
        <Typography sx={{ fontWeight: 600 }}>{name || email || (isInterview ? 'Candidate' : 'Client')}</Typography>
        <Typography variant="body2">{formatMeetingTimeRange(meeting)}</Typography>
      </Row>
      <Muted>{details.filter(Boolean).join(' • ')}</Muted>
      <Row>
        {isInterview && email && (
          <Button
            size="small"
            variant="outlined"
            component={Link}
            to={`/recruiter/candidates/${encodeURIComponent(email)}`}
          >
            View Candidate
          </Button>
        )}
        {isInterview && isSafeLink(link) && (
          <Button size="small" component="a" {...inNewTab(link)}>
            Join Meeting
          </Button>
        )}
        {isInterview && token && (
          <CopyButton
            text={cancelLink(token)}
            label="Copy Cancel Link"
            copiedText="Cancellation link copied"
            failureText={cancelLink(token)}
          />
        )}
      </Row>
    </Stack>
  )
}
