/*
 * Builds the preview of an invitation and can open it in a window of its own. previewVariables
 * supplies the values, emailPreviewOf puts them into subject and body, and openEmailPreview writes
 * the result into a new page.
 */
import { appOrigin } from '@/core/hosts/origins'
import type { InvitationEmail } from './emailText'
import { genericInvitationBody, genericInvitationSubject } from './invitationEmailTemplates'
import type { InvitationFormFields } from './invitationFields'
import { fillPlaceholders, type InvitationVariables, templateVariables } from './invitationVariables'

const invitationPreviewSamples = {
  candidateName: 'Alex Candidate',
  candidateEmail: 'alex.candidate@example.com',
  recruiterName: 'Jamie Recruiter',
  senderCompanyName: 'Korvanta Company',
  bookingLink: `${appOrigin}/booking-link-preview`,
}

export function previewVariables(
  fields: InvitationFormFields,
  profession: string,
  professionLabel: string,
): InvitationVariables {
  const variables = templateVariables(fields, profession)
  const samples = invitationPreviewSamples
  // The order counts: the entries after the spread overwrite what was typed, so a candidate
  // entered as Ada still appears as Alex Candidate. A typed client name is kept, as are the
  // variables not listed here.
  return {
    ...variables,
    candidate_name: samples.candidateName,
    name: samples.candidateName,
    client_name: variables.client_name || samples.candidateName,
    candidate_email: samples.candidateEmail,
    recruiter_name: samples.recruiterName,
    sender_company_name: samples.senderCompanyName,
    booking_link: samples.bookingLink,
    link: samples.bookingLink,
    profession_label: professionLabel.trim() || 'profile',
  }
}

interface EmailPreview extends InvitationEmail {
  to: string
}

/**
 * Empty subject and body fall back to the generic texts independently of each other, and before
 * filling, so that placeholders in the generic texts are replaced too.
 */
export const emailPreviewOf = (email: InvitationEmail, to: string, variables: InvitationVariables): EmailPreview => ({
  to: to || invitationPreviewSamples.candidateEmail,
  subject: fillPlaceholders(email.subject || genericInvitationSubject, variables),
  body: fillPlaceholders(email.body || genericInvitationBody, variables),
})

/** False when the browser lets no window open. The page is made of text nodes, so nothing typed becomes markup. */
export function openEmailPreview({ to, subject, body }: EmailPreview): boolean {
  const page = window.open('', '_blank')?.document
  if (!page) return false
  page.title = 'Email preview'
  page.body.style.cssText = 'font: 16px/1.5 system-ui, sans-serif; max-width: 42rem; margin: 2rem auto; padding: 0 1rem'
  for (const text of [`To: ${to}`, `Subject: ${subject}`, body]) {
    // A split gives at least one entry, so an empty body still becomes a paragraph. Each further
    // line gets a br in front of it: three lines turn into text, br, text, br, text.
    const [firstLine = '', ...lines] = text.split(/\r?\n/)
    const paragraph = page.createElement('p')
    paragraph.append(firstLine, ...lines.flatMap((line) => [page.createElement('br'), line]))
    page.body.append(paragraph)
  }
  return true
}
