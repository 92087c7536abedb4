/*
 * Draws the profile card that gathers a candidate's meeting link, current resume and earlier
 * resume versions. The scan status decides in one way for both current and older files:
 * scanOutcome picks chip colours and the blocked mark, and isDownloadable enables the buttons.
 * Everything is derived from the candidate record at render time, so a patched record redraws the
 * card. Managers also get the retention controls.
 */
import Block from '@mui/icons-material/Block'
import Download from '@mui/icons-material/Download'
import Button from '@mui/material/Button'
import Chip from '@mui/material/Chip'
import Tooltip from '@mui/material/Tooltip'
import { Facts } from '@/core/ui/Facts'
import { HelpLabel } from '@/core/ui/HelpLabel'
import { Row } from '@/core/ui/layout/Row'
import { Section, SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { FileScanChip } from '../forms/FileScanChip'
import { formatUploadSize } from '../forms/formatUploadSize'
import { scanOutcome } from '../forms/formSubmission'
import { useHiringAccess } from '../staff/useHiringAccess'
import { type ProfileProps, type ResumeVersion, resumeVersionsOf } from './candidate'
import { currentBookingOf, isDownloadable, localTime } from './profileFormats'
import { FileLine, Line, linkTo, PlainList } from './profileParts'
import { ResumeRetention } from './ResumeRetention'
import { useResumeTab } from './useFileTabs'

/**
 * Keyed by what scanOutcome returns, not by the raw status. The chip takes its colour from here,
 * while its label stays the record's own status in lower case. An outcome added to scanOutcome
 * needs an entry here.
 */
const SCAN_COLORS = { unscanned: 'default', running: 'warning', clean: 'success', blocked: 'error' } as const

/**
 * Yields false for other outcomes, which React renders as nothing, so callers can place it without
 * a condition.
 */
const BlockedChip = ({ scan_status }: Pick<ResumeVersion, 'scan_status'>) =>
  scanOutcome({ scan_status }) === 'blocked' && (
    <Chip
      size="small"
      variant="outlined"
      color="error"
      icon={<Block />}
      label="Blocked file"
      sx={{ color: 'error.text' }}
    />
  )

export function ResumeCard({ candidate, email }: ProfileProps) {
  const { isManager } = useHiringAccess()
  // One tab state serves the main button and all version rows. While a link is being fetched,
  // isPending therefore disables every download on the card.
  const resume = useResumeTab(email)
  // Stands in only when the candidate has no meeting link; then the booking's meeting_link is
  // tried before its meeting_url.
  const booking = currentBookingOf(candidate)
  const versions = resumeVersionsOf(candidate)
  const scan_status = candidate.resume_scan_status

  // Built here but placed only if the record has a resume URL or filename; otherwise its line
  // reads N/A. The span is needed because a disabled button fires no pointer events, so the
  // tooltip would never open on it. With describeChild the tooltip text describes the button and
  // does not replace its name.
  const download = (
    <Tooltip title="The download link refreshes automatically each time you open it." describeChild>
      <span>
        <Button
          size="small"
          variant="outlined"
          startIcon={<Download />}
          disabled={resume.isPending || !isDownloadable(scan_status)}
          onClick={() => resume.open(undefined)}
        >
          {resume.isPending ? 'Loading...' : 'Download Resume'}
        </Button>
      </span>
    </Tooltip>
  )

  return (
    <SectionCard title="Interview & Documents" sx={{ '& dl': { alignItems: 'baseline' } }}>
      <Facts>
        <Line label="Meeting Link:">
          {linkTo(candidate.meeting_link || booking?.meeting_link || booking?.meeting_url, 'Join Meeting')}
        </Line>
        <Line label="Resume:">{(candidate.resume_url || candidate.resume_filename) && download}</Line>
        <Line label="Scan Status:">
          <Row>
            <StatusChip
              color={SCAN_COLORS[scanOutcome({ scan_status })]}
              label={scan_status?.toLowerCase() || 'unknown'}
            />
            <BlockedChip scan_status={scan_status} />
          </Row>
          {!isDownloadable(scan_status) && (
            <Muted variant="caption">Downloads are disabled until scanning is complete.</Muted>
          )}
        </Line>
        <Line label="Resume Type:">{candidate.resume_mime}</Line>
        <Line label="Resume Size:">{formatUploadSize(candidate.resume_file_size)}</Line>
        <Line label="Uploaded:">{localTime(candidate.resume_uploaded_at)}</Line>
      </Facts>
      {isManager && <ResumeRetention candidate={candidate} email={email} />}
      {versions.length > 0 && (
        <Section
          title="Previous Versions"
          actions={
            <HelpLabel label="Why?" help="Older resumes are kept for history. Only clean scans can be downloaded." />
          }
        >
          <PlainList>
            {versions.map((version, index) => (
              <ResumeVersionRow key={index} version={version} number={versions.length - index} resume={resume} />
            ))}
          </PlainList>
        </Section>
      )}
    </SectionCard>
  )
}

interface VersionProps {
  version: ResumeVersion
  /**
   * Counts down along the list: three versions are numbered 3, 2, 1 in the order in which the
   * record holds them, as nothing is sorted here.
   */
  number: number
  resume: ReturnType<typeof useResumeTab>
}

function ResumeVersionRow({ version, number, resume }: VersionProps) {
  // Also goes into the button's aria-label, so that rows with the same visible "Download" differ
  // for screen readers. A first row of three without a filename becomes "Resume v3".
  const name = version.filename || `Resume v${number}`
  return (
    <li>
      <FileLine
        name={name}
        caption={[localTime(version.uploaded_at), formatUploadSize(version.file_size)].filter(Boolean).join(' • ')}
      >
        <FileScanChip file={version} />
        <BlockedChip scan_status={version.scan_status} />
        <Button
          size="small"
          startIcon={<Download />}
          aria-label={`Download ${name}`}
          disabled={resume.isPending || !isDownloadable(version.scan_status)}
          onClick={() => resume.open(version)}
        >
          Download
        </Button>
      </FileLine>
    </li>
  )
}
