/*
 * Sends the emails with which staff invite or remind people. An intake invitation opens a
 * submission and a direct one stores an interview invitation; each yields a token, and the link
 * built from it goes out through mailInvitation. That order matters, since the link cannot exist
 * before the record does. A reminder stores no record here and sends its fixed text straight to
 * the outbox.
 */
import type { Hono } from 'hono'
import { splitEmailText } from '@/recruiting/invitations/emailText'
import {
  type CandidateInvitation,
  type DirectInvitationRequest,
  isUsableTemplate,
} from '@/recruiting/invitations/invitation'
import { genericInvitationBody, genericInvitationSubject } from '@/recruiting/invitations/invitationEmailTemplates'
import { emptyInvitationFields } from '@/recruiting/invitations/invitationFields'
import type { CandidateInvitationReply, DirectInvitationReply, Reminder } from '@/recruiting/invitations/invitationsApi'
import {
  fillPlaceholders,
  type InvitationVariables,
  templateVariables,
} from '@/recruiting/invitations/invitationVariables'
import { professionLabel } from '@/recruiting/shared/professions'
import { staffRoutes } from '../business/staffRoutes'
import type { Backend } from '../core/backend'
import { refuse } from '../core/session'
import { isEmail } from './candidates'
import { interviewLink, inviteToInterview } from './interviews'
import { openSubmission } from './submissions'

interface InvitationMail {
  name: string
  email: string
  subject?: string
  body?: string
  variables: InvitationVariables
  link: { label: string; href: string }
}

/**
 * Lower-cased as in guestIn, so that an invited address and the one a guest types have the same
 * form.
 */
const addressOf = (email = '') =>
  isEmail(email) ? email.trim().toLowerCase() : refuse(400, 'Please enter a valid email address.')

/** Fills the placeholders and sends; gives the subject as it went out. */
function mailInvitation({ outbox }: Backend, { name, email, subject, body, variables, link }: InvitationMail) {
  // The order decides who wins. `name` and both links replace whatever the variables hold, so a
  // placeholder cannot lead elsewhere than to this invitation. `candidate_name` and `client_name`
  // keep a value of their own and fall back to `name` when blank.
  const values = {
    ...variables,
    name,
    candidate_name: variables.candidate_name || name,
    client_name: variables.client_name || name,
    link: link.href,
    booking_link: link.href,
  }
  // `||` and not `??`, so that a subject which staff have cleared falls back to the generic one as
  // well.
  const filledSubject = fillPlaceholders(subject || genericInvitationSubject, values)
  const text = fillPlaceholders(body || genericInvitationBody, values)
  outbox.send({ to: email, subject: filledSubject, text, links: [link] })
  return filledSubject
}

/** The e-mails with which staff reach out: an intake form, a direct invitation, a reminder. */
export function invitationRoutes(app: Hono, backend: Backend) {
  const hr = staffRoutes(app, backend, 'can_manage_onboarding', 'can_manage_onboarding_limited')

  hr.post<CandidateInvitation>(
    '/api/candidate-forms/invite',
    ({ body, me, company, find }): CandidateInvitationReply => {
      // Checked before openSubmission runs, so a refused address leaves no submission behind.
      const email = addressOf(body.invite_email)
      const name = body.invite_name?.trim() || 'Candidate'
      // Without a form the template stays undefined and the fallbacks below take over: the
      // template id becomes null, and text that staff did not write comes from the generic
      // invitation.
      const template = body.send_without_form ? undefined : find('form_templates', body.template_id)
      if (template && !isUsableTemplate(template)) refuse(400, 'Template must be active')
      const profession_key = body.profession_key || template?.profession_key || 'custom'
      // The place in the list becomes the order: ids 4 and 2 are stored with `sort_order` 0 and 1.
      // A questionnaire is required unless the request says otherwise.
      const questionnaires = (body.questionnaires ?? []).map(({ template_id, required = true }, sort_order) => ({
        template_id: find('questionnaires', template_id).id,
        required,
        sort_order,
      }))
      // Stored under two keys for two uses: `candidate_position` fills in the form's answer, and
      // `job_title` is what applicationInvitedBy compares with the titles of job openings.
      const job_title = body.template_variables?.job_title
      const { intake_token } = openSubmission(backend, {
        company_id: company.id,
        recruiter_id: me.id,
        template_id: template?.id ?? null,
        profession_key,
        invite_name: name,
        invite_email: email,
        document_upload_mode: body.document_upload_mode ?? 'optional',
        questionnaires,
        responses: job_title ? { candidate_position: job_title, job_title } : {},
      })
      const intake_url = `${backend.appOrigin}/apply/${intake_token}`
      // Text written for this one invitation goes before the template's, and the template's before
      // the generic one. The request's own variables likewise replace the profession label worked
      // out here.
      const email_subject = mailInvitation(backend, {
        name,
        email,
        subject: body.email_subject || template?.email_subject,
        body: body.email_body || template?.email_body,
        variables: { profession_label: professionLabel(profession_key) ?? company.name, ...body.template_variables },
        link: { label: 'Open your form', href: intake_url },
      })
      return { intake_url, email_subject, questionnaires }
    },
  )

  hr.post<DirectInvitationRequest>('/send-invitation', ({ body, me, company }): DirectInvitationReply => {
    const email = addressOf(body.candidate_email)
    // The first name that is not blank wins: with `invite_name` as spaces and `candidate_name` as
    // 'Ada', the invitation goes to Ada.
    const name = body.invite_name?.trim() || body.candidate_name?.trim() || refuse(400, 'A name is required.')
    const guest = { candidate_name: name, candidate_email: email }
    const invitation = inviteToInterview(backend, { company_id: company.id, recruiter_id: me.id, ...guest })
    const booking_link = interviewLink(backend, invitation)
    // emptyInvitationFields is spread first, so that fields missing from the request still have a
    // value when the variables are built.
    mailInvitation(backend, {
      name,
      email,
      ...splitEmailText(body.template),
      variables: templateVariables({ ...emptyInvitationFields, ...body }, 'custom', company.name),
      link: { label: 'Choose a time', href: booking_link },
    })
    return { message: `Invitation sent to ${email}.`, booking_link }
  })

  hr.post<Reminder>('/send-reminder', ({ body, me, company }) => {
    const email = addressOf(body.email)
    // Completes the sentence in the mail when staff name no position.
    const about = body.position?.trim() || 'your upcoming meeting or open form'
    backend.outbox.send({
      to: email,
      subject: `A reminder from ${company.name}`,
      text: `Hello ${body.name?.trim() ?? ''},\n\nThis is a friendly reminder about: ${about}\n\n${me.full_name}`,
    })
    return { message: `Reminder sent to ${email}.` }
  })
}
