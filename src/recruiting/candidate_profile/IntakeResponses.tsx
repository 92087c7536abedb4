/*
 * Shows what a candidate answered at intake: required fields that were missing, the chosen
 * interview slot, the answers by section and the attached files. Nearly everything in the summary
 * may be absent, so each part checks for its own data and disappears without it, except that
 * missing sections leave a short note. Attachments are the only part with behavior: each row
 * downloads its file by id or opens its address, depending on what is there and on the result of
 * the scan.
 */
import Download from '@mui/icons-material/Download'
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { useState } from 'react'
import { NO_VALUE } from '@/core/format'
import { errorMessage } from '@/core/http/errorMessage'
import { inNewTab } from '@/core/ui/ExternalLink'
import { Fact, Facts } from '@/core/ui/Facts'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { notify } from '@/core/ui/notify'
import { StatusChip } from '@/core/ui/StatusChip'
import { downloadQuestionnaireFile } from '../forms/downloadQuestionnaireFile'
import { FileScanChip } from '../forms/FileScanChip'
import { formatUploadSize } from '../forms/formatUploadSize'
import { scanOutcome } from '../forms/formSubmission'
import type { CandidateBookingEntry, IntakeAttachment, IntakeProfileSummary, IntakeSection } from './candidate'
import { answerText, calendarDay, humanizeFieldKey, resolveApiLink } from './profileFormats'
import { FileLine, Line, linkTo, MultiLine, PlainList } from './profileParts'

export function IntakeResponses({ summary }: { summary: IntakeProfileSummary }) {
  const { sections, missing_required: missing, booking_summary: slot, attachments } = summary
  // Unfolded from the start only if there are answers to read. Positions are passed as index + 1
  // because they are shown to people: an untitled first section becomes "Section 1".
  return (
    <FoldedSection title="Intake Responses" defaultOpen={Boolean(sections?.length)}>
      {Boolean(missing?.length) && (
        <Alert severity="warning">
          Missing required fields captured during intake.
          <Row sx={{ mt: 1 }}>
            {missing?.map((key) => (
              <StatusChip key={key} color="warning" label={humanizeFieldKey(key)} />
            ))}
          </Row>
        </Alert>
      )}
      {slot && <InterviewSlot slot={slot} />}
      {sections?.map((section, index) => (
        <Answers key={index} section={section} position={index + 1} />
      ))}
      {!sections?.length && <Muted>No intake responses captured yet.</Muted>}
      {Boolean(attachments?.length) && (
        <SectionCard title="Attachments">
          <PlainList>
            {attachments?.map((attachment, index) => (
              <IntakeAttachmentRow key={index} attachment={attachment} position={index + 1} />
            ))}
          </PlainList>
        </SectionCard>
      )}
    </FoldedSection>
  )
}

/**
 * Times are shown as stored, next to their timezone. The links go through resolveApiLink first, as
 * the booking links in the histories do.
 */
const InterviewSlot = ({ slot }: { slot: CandidateBookingEntry }) => (
  <SectionCard title="Interview Slot">
    <Facts>
      <Line label="Date">{calendarDay(slot.date)}</Line>
      <Line label="Start">{slot.start_time}</Line>
      <Line label="End">{slot.end_time}</Line>
      <Line label="Timezone">{slot.timezone}</Line>
      <Line label="Meeting Link">{linkTo(resolveApiLink(slot.meeting_link), 'Join Meeting')}</Line>
      <Line label="Cancellation Link">{linkTo(resolveApiLink(slot.cancel_link), 'Manage Booking')}</Line>
      <Fact label="Location">{slot.location}</Fact>
    </Facts>
  </SectionCard>
)

/**
 * A field without a label falls back to its key in readable form, and an answer that yields no
 * text gets the placeholder, so a question never stands there without a reply.
 */
const Answers = ({ section, position }: { section: IntakeSection; position: number }) => (
  <SectionCard title={section.title || `Section ${position}`} description={section.description}>
    <AutoGrid min={420} keepEmpty>
      {section.fields?.map(({ key, label, value }, index) => (
        <div key={index}>
          <Muted>{label || humanizeFieldKey(key)}</Muted>
          <MultiLine>{answerText(value) || NO_VALUE}</MultiLine>
        </div>
      ))}
    </AutoGrid>
  </SectionCard>
)

function IntakeAttachmentRow({ attachment, position }: { attachment: IntakeAttachment; position: number }) {
  // Kept per row, so several attachments can be downloaded independently of each other.
  const [isDownloading, setIsDownloading] = useState(false)
  // The file may be identified under either name; id wins if both are set. Without either, the row
  // can offer only the address.
  const id = attachment.id ?? attachment.file_id
  const filename = attachment.filename || attachment.original_filename
  const scan = scanOutcome(attachment)
  const downloadText = isDownloading ? 'Downloading...' : 'Download'

  async function download(fileId: number) {
    // The file needs a name even if the attachment has none: with no names at all, file 42 is
    // called "questionnaire-attachment-42". The heading of the row does not consider
    // attachment.name and shows its position instead.
    const original_filename = filename || attachment.name || `questionnaire-attachment-${fileId}`
    setIsDownloading(true)
    try {
      await downloadQuestionnaireFile({ context: 'recruiter' }, { id: fileId, original_filename })
    } catch (error) {
      // The error ends here as a notification and is not thrown further, so the line after the
      // block runs on success and on failure alike and the button comes back.
      notify(errorMessage(error, 'Download failed.'), { variant: 'error' })
    }
    setIsDownloading(false)
  }

  // An id takes precedence over an address. A blocked file keeps its download button, disabled and
  // labeled "Blocked", whereas the Open button for an address is left out altogether. The alerts
  // below the line explain the blocked and the running scan.
  return (
    <Stack component="li" spacing={1}>
      <FileLine
        name={filename || `Attachment ${position}`}
        caption={attachment.label || humanizeFieldKey(attachment.key)}
      >
        <Muted>{formatUploadSize(attachment.file_size)}</Muted>
        <FileScanChip file={attachment} />
        {id ? (
          <Button
            size="small"
            startIcon={<Download />}
            disabled={isDownloading || scan === 'blocked'}
            onClick={() => download(id)}
          >
            {scan === 'blocked' ? 'Blocked' : downloadText}
          </Button>
        ) : (
          attachment.url &&
          scan !== 'blocked' && (
            <Button size="small" {...inNewTab(resolveApiLink(attachment.url))}>
              Open
            </Button>
          )
        )}
      </FileLine>
      {scan === 'blocked' && <Alert severity="error">This file was blocked by antivirus scanning.</Alert>}
      {scan === 'running' && (
        <Alert severity="info">Scanning in progress. The download will become available once scanning completes.</Alert>
      )}
    </Stack>
  )
}
