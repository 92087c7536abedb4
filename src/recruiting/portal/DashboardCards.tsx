/*
 * Draws the cards of the candidate's dashboard from the data handed in, without requests or state
 * of its own. Applications and document requests share one row layout, `Entry`, which takes a
 * status chip and an optional button as children. Fields may be missing, so the cards supply
 * fallback texts or leave a part out.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import type { ReactNode } from 'react'
import { isSafeLink } from '@/core/safety/links'
import { inNewTab } from '@/core/ui/ExternalLink'
import { Heading } from '@/core/ui/layout/Heading'
import { Row } from '@/core/ui/layout/Row'
import { StatusChip } from '@/core/ui/StatusChip'
import { SiteLink } from '@/public_site/shared/SiteLink'
import { formatDay } from '../careers/publicJob'
import type { DocumentRequest } from '../document_request/documentRequest'
import type { PortalApplication, PortalCandidate } from './candidateLoginApi'
import { candidateStatusColor } from './candidateStatusColor'
import { Sheet, SoftText, Subheading } from './pageParts'

/**
 * Encoding keeps a slug within one path segment: 'a/b' becomes 'a%2Fb'. There is no slash at the
 * end, so a caller that adds a job's slug brings its own.
 */
const jobsPath = (slug: string) => `/public/${encodeURIComponent(slug)}/jobs`

/**
 * Without a slug the value itself is returned, which React draws as nothing, so callers need no
 * check.
 */
export const ReturnToJobs = ({ slug }: { slug?: string }) =>
  slug && (
    <Button variant="outlined" component={SiteLink} to={jobsPath(slug)} sx={{ justifySelf: 'start' }}>
      Return to jobs
    </Button>
  )

export function ProfileCard({ candidate }: { candidate: PortalCandidate }) {
  // The resume line depends on the file name alone; with no scan status it reads, for example,
  // 'Resume: cv.pdf (pending)'.
  const { name, email, phone, resume_filename, resume_scan_status } = candidate
  return (
    <Sheet gap={1}>
      <Heading>Profile</Heading>
      <div>
        <Typography sx={{ fontWeight: 600 }}>{name}</Typography>
        <SoftText>{email}</SoftText>
        {phone && <SoftText>{phone}</SoftText>}
        {resume_filename && <SoftText>{`Resume: ${resume_filename} (${resume_scan_status || 'pending'})`}</SoftText>}
      </div>
    </Sheet>
  )
}

/**
 * Each job link uses the application's own `company_slug`, and both slugs must be there for the
 * button to appear. The `slug` prop serves only the way back to the jobs when the list is empty. A
 * missing stage is labelled 'Applied', but the color is still chosen from the raw value.
 */
export const ApplicationsCard = ({ applications, slug }: { applications: PortalApplication[]; slug?: string }) => (
  <Sheet gap={1.5}>
    <Heading>Applications</Heading>
    {applications.map(({ application_id, job_title, applied_at, stage, company_slug, job_slug }) => (
      <Entry key={application_id} title={job_title} detail={`Applied ${formatDay(applied_at)}`}>
        <StatusChip label={stage || 'Applied'} color={candidateStatusColor(stage)} />
        {company_slug && job_slug && (
          <Button size="small" {...inNewTab(`${jobsPath(company_slug)}/${encodeURIComponent(job_slug)}`)}>
            View job
          </Button>
        )}
      </Entry>
    ))}
    {applications.length === 0 && (
      <>
        <SoftText>No applications yet.</SoftText>
        <ReturnToJobs slug={slug} />
      </>
    )}
  </Sheet>
)

/**
 * `upload_url` comes with the data and is used as a link unchanged, so the button appears only if
 * `isSafeLink` accepts it. The request itself is listed either way.
 */
export const DocumentRequestsCard = ({ requests }: { requests: DocumentRequest[] }) => (
  <Sheet gap={1.5}>
    <Heading>Document requests</Heading>
    {requests.map(({ id, subject, message, status, upload_url }) => (
      <Entry key={id} title={subject || 'Document request'} detail={message}>
        <StatusChip label={status || 'pending'} color={candidateStatusColor(status)} />
        {isSafeLink(upload_url) && (
          <Button size="small" variant="contained" {...inNewTab(upload_url)}>
            Upload
          </Button>
        )}
      </Entry>
    ))}
    {requests.length === 0 && <SoftText>No document requests.</SoftText>}
  </Sheet>
)

/**
 * Being a const, it may stand below its users only because they reach it while rendering, after
 * the module has run. The text starts from a width of 260px and takes the free space, which pushes
 * the chip and button to the end.
 */
const Entry = ({ title, detail, children }: { title?: string; detail?: string; children: ReactNode }) => (
  <Row sx={{ columnGap: 3, pt: 1.5, borderTop: 1, borderColor: 'divider' }}>
    <Box sx={{ flex: '1 1 260px' }}>
      <Subheading>{title}</Subheading>
      {detail && <SoftText>{detail}</SoftText>}
    </Box>
    <Row>{children}</Row>
  </Row>
)
