/*
 * Seeds document requests with their PDFs and the tokens that open the candidate portal. People
 * are found by the address that `person` derives from their name, so this should run after the
 * applications are seeded; otherwise `candidateFor` would create bare candidates here. Files go
 * from `seedPdf` through `attachDocument` onto the request that was just added.
 */
import { invoicePdf } from '../../booking/client_portal/invoicePdf'
import { SUNRISE_ID } from '../../business/companies'
import { seedFile } from '../../business/files'
import type { Backend } from '../../core/backend'
import { candidateFor, inDays } from '../candidates'
import type { StoredDocumentRequest } from '../data'
import { addDocumentRequest, attachDocument } from '../documentRequestRoutes'
import { issueCandidateToken } from '../portalRoutes'
import { person } from './people'
import { demoTokens } from './tokens'

export const seedPdf = (backend: Backend, name: string, ...lines: string[]) =>
  seedFile(backend, SUNRISE_ID, name, invoicePdf(lines), 'application/pdf')

/** Requests for documents in each of their states, and the ways into Lena Moreau's portal. */
export function seedDocumentsAndPortal(backend: Backend) {
  const candidate = (name: string) => candidateFor(backend, { company_id: SUNRISE_ID, ...person(name) })

  function ask(
    name: string,
    daysAgo: number,
    fields: Partial<StoredDocumentRequest>,
    sent: string[],
    returned: string[] = [],
  ) {
    // A request lasts 14 days from its sending: one sent 3 days ago has 11 left, one sent 16 days
    // ago ran out 2 days ago. Returned files set the status to "returned", but `fields` comes
    // last, so the closed request keeps "closed" together with its return date.
    const request = addDocumentRequest(backend, {
      company_id: SUNRISE_ID,
      candidate_id: candidate(name).id,
      created_at: inDays(backend, -daysAgo),
      expires_at: inDays(backend, 14 - daysAgo),
      ...(returned.length > 0 && { status: 'returned', returned_at: inDays(backend, -3) }),
      ...fields,
    })
    // The last argument records who handed in the file: the staff's go out with the request, the
    // candidate's come back.
    for (const file of sent)
      attachDocument(backend, request, seedPdf(backend, file, request.subject, `For ${name}`), 'staff')
    for (const file of returned)
      attachDocument(backend, request, seedPdf(backend, file, request.subject, `Signed: ${name}`), 'candidate')
  }

  const trialDay =
    'Hi Lena,\n\nWe would love to have you in for a paid trial day. Please sign the agreement and send it back with a photo of your certificate.\n\nHana'
  ask('Lena Moreau', 3, { token: demoTokens.documents, subject: 'Your trial day', message: trialDay }, [
    'Trial day agreement.pdf',
  ])
  ask(
    'Lena Moreau',
    9,
    { token: demoTokens.closedDocuments, subject: 'Consent to call your references', status: 'closed' },
    [],
    ['Reference consent.pdf'],
  )
  ask(
    'Greta Lund',
    5,
    { token: demoTokens.returnedDocuments, subject: 'Your offer', message: 'Please sign both pages.' },
    ['Offer letter.pdf'],
    ['Offer letter signed.pdf', 'Insurance scan (blocked).pdf'],
  )
  ask('Greta Lund', 16, { token: demoTokens.expiredDocuments, subject: 'Proof of registration' }, [])

  const lena = candidate('Lena Moreau')
  // Three ways in: a link with the default lifetime, one that ran out yesterday, and a portal
  // token that needs no link to be traded.
  issueCandidateToken(backend, lena, 'link', { token: demoTokens.login })
  issueCandidateToken(backend, lena, 'link', { token: demoTokens.expiredLogin, expires_at: inDays(backend, -1) })
  issueCandidateToken(backend, lena, 'portal', { token: demoTokens.portal })
}
