/*
 * Shows what was handed in: when it was submitted, a panel of key facts and the list of
 * attachments. Facts about the candidate are taken from the identity first, then from the
 * invitation, then from the answers, because `firstText` stops at the first value that is not
 * empty. A staff session adds the submission's id and links to recruiting pages. Files in both
 * panels are drawn by `FileLine` and fetched through `documents.download`.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { formatInZone } from '@/core/dates/formatInZone'
import { NO_VALUE } from '@/core/format'
import { isStaffSession } from '@/core/session/staffSession'
import { inNewTab } from '@/core/ui/ExternalLink'
import { Fact, Facts } from '@/core/ui/Facts'
import { Heading } from '@/core/ui/layout/Heading'
import { Row } from '@/core/ui/layout/Row'
import { candidateProfilePath } from '../common/candidateStages'
import { FileScanChip } from '../forms/FileScanChip'
import { withFileSize } from '../forms/formatUploadSize'
import type { QuestionnaireFile } from '../forms/formSubmission'
import { Panel, SoftText } from '../portal/pageParts'
import { RevealedAlert } from '../portal/RevealedAlert'
import { firstText } from './intakeIdentity'
import { newestFirst, pickResumeFile } from './submittedFiles'
import type { Intake } from './useIntake'

/** What stands above an intake that has been handed in, for the candidate and for staff who open the same link. */
export function SubmittedSummary({ intake }: { intake: Intake }) {
  const { submission, documents, sections } = intake
  // Flattened to find the question that a file belongs to. A file whose `field_key` matches none
  // of them is described as `Uploaded file`.
  const fields = sections.flatMap((section) => section.fields)
  // An empty result leaves just `Submitted`. The sentence below adds its own full stop, so one at
  // the end of the date is cut first: a time ending in `p.m.` does not end in two.
  const submittedAt = formatInZone(submission.submitted_at ?? submission.submittedAt)
  return (
    <>
      <RevealedAlert notice={intake.notice} onClose={intake.dismissNotice} />
      <Alert severity="info" role="note">
        {`${submittedAt ? `Submitted on ${submittedAt.replace(/\.$/, '')}` : 'Submitted'}. This is a read-only view.`}
      </Alert>
      <Summary intake={intake} />
      {documents.files.length > 0 && (
        <Panel>
          <Heading>Attachments</Heading>
          {newestFirst(documents.files).map((file) => (
            <FileLine
              key={file.id}
              file={file}
              name={file.original_filename || `File #${file.id}`}
              detail={withFileSize(fields.find(({ key }) => key === file.field_key)?.label || 'Uploaded file', file)}
              onDownload={documents.download}
            />
          ))}
        </Panel>
      )}
    </>
  )
}

function Summary({ intake: { submission, form, documents } }: { intake: Intake }) {
  const { identity, answers } = form
  const isStaff = isStaffSession()
  // Stays empty when there is no address, as it also goes into the profile path and disables the
  // profile buttons. `NO_VALUE` is put in only where the address is displayed.
  const email = firstText(identity.candidateEmail, submission.invite_email, answers.email)
  const job = firstText(answers.job_title, answers.candidate_position, answers.position)
  // Picked from the same files that the attachments list receives; it is not taken out of that
  // list.
  const resume = pickResumeFile(documents.files)
  // `||` passes over an empty text: `''` and `'17'` give 17. With neither answer present the
  // result is `NaN`, and that is what `candidateProfilePath` gets.
  const jobId = Number(answers.source_job_opening_id || answers.job_opening_id)
  // Shared by both profile buttons, which therefore open the same page; the stage is moved there
  // and not here.
  const profile = inNewTab(candidateProfilePath(email, jobId))
  return (
    <Panel>
      <Heading>Summary</Heading>
      <Box sx={{ typography: 'body2', fontFamily: 'inherit' }}>
        <Facts>
          <Fact label="Name:">
            {firstText(identity.candidateName, submission.invite_name, answers.full_name, answers.name, NO_VALUE)}
          </Fact>
          <Fact label="Email:">{email || NO_VALUE}</Fact>
          <Fact label="Phone:">
            {firstText(identity.candidatePhone, submission.invite_phone, answers.phone, NO_VALUE)}
          </Fact>
          <Fact label="Job:">{job}</Fact>
          <Fact label="Submission ID:">{isStaff && submission.id}</Fact>
        </Facts>
      </Box>
      {resume && (
        <FileLine file={resume} name={`Resume: ${resume.original_filename}`} onDownload={documents.download} />
      )}
      {isStaff && (
        <Row>
          {['Open candidate profile', 'Move stage'].map((label) => (
            <Button key={label} size="small" variant="outlined" disabled={!email} {...profile}>
              {label}
            </Button>
          ))}
          <Button size="small" variant="outlined" {...inNewTab('/recruiter/invitations')}>
            Send follow-up
          </Button>
        </Row>
      )}
    </Panel>
  )
}

interface FileLineProps {
  file: QuestionnaireFile
  /**
   * Goes into the button's `aria-label` too, so that a screen reader can tell several download
   * buttons apart.
   */
  name: string
  /**
   * Left out for the resume in the summary, which then has no second line.
   */
  detail?: string
  onDownload: (file: QuestionnaireFile) => void
}

const FileLine = ({ file, name, detail, onDownload }: FileLineProps) => (
  <Row>
    <Box sx={{ flex: '1 1 220px' }}>
      <Typography variant="body2" sx={{ fontWeight: 600 }}>
        {name}
      </Typography>
      {detail && <SoftText variant="caption">{detail}</SoftText>}
    </Box>
    <FileScanChip file={file} />
    <Button size="small" aria-label={`Download ${name}`} onClick={() => onDownload(file)}>
      Download
    </Button>
  </Row>
)
