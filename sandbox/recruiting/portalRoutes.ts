/*
 * Signs candidates in without a password and shows them their own dashboard. A login request mails
 * a link token; opening that link spends it and returns a portal token, which the dashboard
 * request then carries in the X-Candidate-Token header. Both sorts of token are rows of
 * candidate_tokens, told apart by their kind, so each lookup has to check the kind as well as the
 * text.
 */
import type { Hono } from 'hono'
import type { CandidatePortalDashboard, PortalCandidate, PortalSignIn } from '@/recruiting/portal/candidateLoginApi'
import { scanStatus } from '../business/files'
import { jsonBody, tenantTables } from '../business/staffRoutes'
import type { Backend } from '../core/backend'
import { refuse } from '../core/session'
import { companyBySlug } from '../core/tenants'
import { candidateByEmail, companyOf, hasExpired, inDays, newToken, pageOrigin } from './candidates'
import type { CandidateToken, StoredCandidate } from './data'
import { canUpload } from './documentRequestRoutes'

/**
 * Counted in days and looked up by the token's kind. The mail below also tells the candidate that
 * a link lasts a day, so the two have to change together.
 */
const GOOD_FOR_DAYS = { link: 1, portal: 7 }

/**
 * The fields in `more` are spread last, so a caller can replace any default, the token text and
 * the expiry included.
 */
export const issueCandidateToken = (
  backend: Backend,
  { id, company_id }: StoredCandidate,
  kind: CandidateToken['kind'],
  more: Partial<CandidateToken> = {},
) =>
  backend.store.table('candidate_tokens').insert({
    company_id,
    candidate_id: id,
    kind,
    token: newToken(),
    expires_at: inDays(backend, GOOD_FOR_DAYS[kind]),
    is_used: false,
    ...more,
  })

export function portalRoutes(app: Hono, backend: Backend) {
  const { store } = backend
  const tokens = store.table('candidate_tokens')
  // A token can outlive its candidate, so the missing row is answered with 404 here.
  const ownerOf = ({ candidate_id }: CandidateToken) =>
    store.table('candidates').get(candidate_id) ?? refuse(404, 'This profile does not exist any more.')

  // Without a stored resume both resume fields are undefined, and the JSON answer leaves them out.
  function profileOf({ name, email, phone, resume_file_ids }: StoredCandidate): PortalCandidate {
    const resume = store.table('stored_files').get(resume_file_ids[0])
    return {
      name,
      email,
      phone,
      resume_filename: resume?.name,
      resume_scan_status: resume && scanStatus(backend, resume),
    }
  }

  // An unknown address and a candidate who is sent a link get the same answer, converted: false.
  // An approved candidate gets converted: true and no mail.
  app.post('/api/public/:slug/candidate-login', async (context) => {
    const company = companyBySlug(context, backend)
    const candidate = candidateByEmail(backend, company.id, String((await jsonBody(context)).email))
    const converted = candidate?.conversion_status === 'approved'
    if (candidate && !converted) {
      const { token } = issueCandidateToken(backend, candidate, 'link')
      backend.outbox.send({
        to: candidate.email,
        subject: `Your sign-in link for ${company.name}`,
        text: 'This link opens your candidate dashboard. It works once, for a day.',
        links: [{ label: 'Sign in', href: `${pageOrigin(context, backend)}/candidate/login/${token}` }],
      })
    }
    return context.json({ converted })
  })

  app.get('/api/public/candidate-login/:token', (context) => {
    const link = tokens.find(({ kind, token }) => kind === 'link' && token === context.req.param('token'))
    if (!link) refuse(404, 'This login link is not valid.')
    // Being used is checked before being expired, so an old link that was opened once reports that
    // it was used.
    if (link.is_used) refuse(410, 'This login link has already been used. Please ask for a new one.')
    if (hasExpired(backend, link)) refuse(410, 'This login link has expired. Please ask for a new one.')
    // Spending the link here is what makes a second opening end in the 410 above.
    tokens.update(link.id, { is_used: true })
    const { token, expires_at } = issueCandidateToken(backend, ownerOf(link), 'portal')
    return context.json({ token, expires_at, candidate: profileOf(ownerOf(link)) } satisfies PortalSignIn)
  })

  app.get('/api/candidate-portal/dashboard', (context) => {
    const session = tokens.find(
      ({ kind, token }) => kind === 'portal' && token === context.req.header('X-Candidate-Token'),
    )
    // A portal token may be sent again and again until it expires; is_used plays no part here.
    if (!session || hasExpired(backend, session))
      refuse(401, 'Your sign-in has expired. Please ask for a new login link.')
    const candidate = ownerOf(session)
    const { slug } = companyOf(backend, candidate)
    const { rows, find } = tenantTables(backend, candidate.company_id)
    const isOwn = ({ candidate_id }: { candidate_id: number }) => candidate_id === candidate.id
    return context.json({
      company: { slug },
      candidate: profileOf(candidate),
      applications: rows('job_applications', isOwn).map(({ id, job_opening_id, applied_at, stage }) => {
        // The title is shown whatever the job's status, but the slug only while the job is
        // published.
        const job = find('job_openings', job_opening_id)
        const job_slug = job.status === 'published' ? job.slug : undefined
        return { application_id: id, job_title: job.title, applied_at, stage, company_slug: slug, job_slug }
      }),
      document_requests: rows('document_requests', isOwn).map((request) => {
        const { id, subject, message, status, token } = request
        // The request stays in the list when nothing can be uploaded for it; only its address
        // becomes null.
        const upload_url = canUpload(backend, request)
          ? `${pageOrigin(context, backend)}/document-request/${token}`
          : null
        return { id, subject, message, status, upload_url }
      }),
    } satisfies CandidatePortalDashboard)
  })
}
