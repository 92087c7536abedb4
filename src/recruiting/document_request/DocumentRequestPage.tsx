/*
 * Shows a candidate the document request that belongs to the token in the address. One query
 * supplies everything: the request goes to the head and the upload form, the attachments and
 * uploads to two lists, and the uploads also to the notices about blocked files. The upload form
 * invalidates the same query, so a finished upload comes back here as a longer list and a higher
 * count. Loading, a request that is gone and a failed load each have their own notice, and a
 * failed reload appears below the content already loaded.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Typography from '@mui/material/Typography'
import visuallyHidden from '@mui/utils/visuallyHidden'
import { useQuery } from '@tanstack/react-query'
import { useParams } from 'react-router'
import { formatInZone } from '@/core/dates/formatInZone'
import { countOf } from '@/core/format'
import { isSafeLink } from '@/core/safety/links'
import { visitedSite } from '@/core/session/storedSession'
import { ExternalLink } from '@/core/ui/ExternalLink'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Heading } from '@/core/ui/layout/Heading'
import { formatDay } from '../careers/publicJob'
import { scanOutcome } from '../forms/formSubmission'
import { blockedFileText } from '../forms/QuestionnaireUploadCard'
import { CandidateFrame } from '../portal/CandidateFrame'
import { isWorthRetrying } from '../portal/failureSources'
import { column, PageColumn, PageTitle, PrivatePageHead, Sheet, SoftText } from '../portal/pageParts'
import { DocumentUploadForm } from './DocumentUploadForm'
import { type CandidateDocument, type DocumentRequest, filesToReplace } from './documentRequest'
import { documentRequestQuery } from './documentRequestApi'

/** Where a candidate answers a request for documents; the token in the address is its only key. */
export function DocumentRequestPage() {
  const { token = '' } = useParams()
  // The query keeps its last data when a reload fails, so error and request can both be set. The
  // page then shows the failure without taking away the lists or the form.
  const { data, error, isPending, refetch } = useQuery(documentRequestQuery(token))
  // Undefined while loading or after a failed first load, and null when the answer held no
  // request. Only the second case, where data exists, is reported as no longer available.
  const request = data?.request

  // The hidden heading gives the page a title until RequestHead can show the real one. The form is
  // keyed by token, so moving to another request mounts a new form and drops the files chosen for
  // the former one. Retry is offered only for errors that isWorthRetrying accepts.
  return (
    <CandidateFrame slug={visitedSite(request?.company_slug)}>
      <PrivatePageHead title="Document request" />
      <PageColumn maxWidth="sm">
        <Sheet gap={2.5}>
          {!request && <h1 style={visuallyHidden}>Document request</h1>}
          {isPending && <Typography role="status">Loading...</Typography>}
          {data && !request && <Alert severity="warning">This document request is no longer available.</Alert>}
          {request && (
            <>
              <RequestHead request={request} uploadCount={data.uploads.length} />
              <DocumentList title="Attached files" documents={data.attachments} unnamed="Attachment" hasLinks />
              <DocumentList title="Your uploads" documents={data.uploads} unnamed="Uploaded file" />
              {request.can_upload && <BlockedFiles uploads={data.uploads} />}
              <DocumentUploadForm key={token} token={token} request={request} />
            </>
          )}
          <FailureAlert
            error={error}
            fallback="Unable to load document request."
            onRetry={isWorthRetrying(error) ? refetch : undefined}
          />
        </Sheet>
      </PageColumn>
    </CandidateFrame>
  )
}

/**
 * Expiry takes precedence: a request that is both expired and closed shows only the expiry notice,
 * and the received count is hidden too. A closed request with 3 uploads that has not expired shows
 * both the completed notice and "We've received 3 files".
 */
function RequestHead({ request, uploadCount }: { request: DocumentRequest; uploadCount: number }) {
  // Each of these may be absent. Company, subject and expiry day have fallback wording, while a
  // missing message is left out.
  const { company_name, subject, message, status, expired, expires_at } = request
  return (
    <>
      <Box sx={column(0.5)}>
        <Typography variant="overline">{company_name || 'Company'}</Typography>
        <PageTitle variant="h5">{subject || 'Document request'}</PageTitle>
        {message && <SoftText variant="body1">{message}</SoftText>}
      </Box>
      {expired && (
        <Alert severity="warning">{`This upload link expired on ${formatDay(expires_at) || 'an earlier date'}.`}</Alert>
      )}
      {!expired && status?.toLowerCase() === 'closed' && (
        <Alert severity="info">This request is marked as completed. Uploads are disabled.</Alert>
      )}
      {!expired && uploadCount > 0 && (
        <Alert severity="success" role="note">
          We've received {countOf(uploadCount, 'file')}. You can upload more if needed.
        </Alert>
      )}
    </>
  )
}

/**
 * One alert for each blocked file of the latest upload. If a blocked file was stamped 10:00:00 and
 * another file followed at 10:05:00, the gap exceeds 2000 ms and nothing is shown; a blocked file
 * stamped one second before the latest is still named. An empty list gives no alerts. The page
 * renders this only while can_upload is set, as the text asks for another file.
 */
const BlockedFiles = ({ uploads }: { uploads: CandidateDocument[] }) =>
  filesToReplace(uploads).map(({ id, filename }) => (
    <Alert key={id} severity="error">
      {filename ? `${filename}: ${blockedFileText}` : blockedFileText}
    </Alert>
  ))

interface ListProps {
  /**
   * Serves as both the visible heading and the accessible name of the list, by which the tests
   * find it.
   */
  title: string
  documents: CandidateDocument[]
  /** What a document without a name is called. */
  unnamed: string
  /**
   * Without it names stay plain text even if a download_url is present, as in the candidate's own
   * uploads.
   */
  hasLinks?: boolean
}

/**
 * Styles the paragraph inside the box from outside. The selector matches only p elements, so a
 * caption rendered as another element would lose the marking.
 */
const blockedSx = { '& p': { color: 'error.text', fontWeight: 600, opacity: 1 } }

/**
 * An empty list renders nothing at all, so no heading is left standing alone.
 */
function DocumentList({ title, documents, unnamed, hasLinks }: ListProps) {
  if (documents.length === 0) return null
  return (
    <Box sx={column(1)}>
      <Heading variant="subtitle1">{title}</Heading>
      <Box component="ul" aria-label={title} sx={{ ...column(1), m: 0, p: 0, listStyle: 'none' }}>
        {documents.map((document) => {
          // The upload time belongs to the scan line: a document without scan_status shows
          // neither. With a status but no usable time, filter(Boolean) drops the empty part,
          // leaving "Scan: pending" without a trailing dot. A link needs both hasLinks and a
          // download_url that passes isSafeLink; otherwise the name is plain text.
          const { id, filename, download_url, scan_status, uploaded_at } = document
          const name = filename || unnamed
          return (
            <li key={id}>
              <Typography>
                {hasLinks && isSafeLink(download_url) ? (
                  <ExternalLink href={download_url} color="inherit">
                    {name}
                  </ExternalLink>
                ) : (
                  name
                )}
              </Typography>
              {scan_status && (
                <Box sx={scanOutcome(document) === 'blocked' ? blockedSx : undefined}>
                  <SoftText variant="caption">
                    {[`Scan: ${scan_status}`, formatInZone(uploaded_at)].filter(Boolean).join(' · ')}
                  </SoftText>
                </Box>
              )}
            </li>
          )
        })}
      </Box>
    </Box>
  )
}
