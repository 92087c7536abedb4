/*
 * Builds the invitation for an applicant from the application, the job title and the known
 * templates, but does not send it. The address is checked first, then a template is picked, and a
 * lack of either ends in an error with a text for the user.
 */
import { UserError } from '@/core/http/errorMessage'
import type { FormTemplateEntry } from '../forms/formTemplate'
import { type CandidateInvitation, usableTemplates } from '../invitations/invitation'
import type { JobApplication } from './jobApplication'

type Template = Pick<FormTemplateEntry, 'id' | 'status' | 'profession_key' | 'created_at' | 'updated_at'>

/** The application's own form while it is active, else the latest active one of its profession. */
function templateFor({ template_id, profession_key }: JobApplication, templates: Template[]) {
  // Two passes, so the application's own form wins wherever it stands in the list. The test for
  // `profession_key` keeps an application without one from matching a template that lacks it too.
  const usable = usableTemplates(templates)
  return (
    usable.find(({ id }) => id === template_id) ??
    usable.find((template) => profession_key && template.profession_key === profession_key)
  )
}

/**
 * `{link}` goes out literally; nothing here fills it in.
 */
const invitationBody = (name: string, title: string) =>
  [
    `Hello ${name || 'there'},`,
    `Thank you for your interest in our ${title} opportunity. To help us move forward, please take a moment to share a few details.`,
    'Choose the time of your interview and start your profile here: {link}',
    'We appreciate your time!',
  ].join('\n\n')

/** Throws a `UserError` when there is no address or no form to invite to. */
export function applicantInvitation(
  application: JobApplication,
  title: string,
  templates: Template[],
): CandidateInvitation {
  const { email, profession_key } = application
  if (!email) throw new UserError('Candidate email is required to send an invitation.')
  const template = templateFor(application, templates)
  if (!template)
    throw new UserError(
      'No active template found. Activate one for this profession in Employee Dashboard → Invitations, under “Templates & Submissions”.',
    )

  const name = application.name ?? ''
  // Without a title these keys, the subject and the body are left out, because spreading an empty
  // text adds nothing.
  const titles = { profession_label: title, profession: title, job_title: title }
  return {
    template_id: template.id,
    invite_email: email,
    invite_name: name,
    ...(profession_key && { profession_key }),
    ...(title && {
      ...titles,
      email_subject: `You're invited to share your ${title} profile`,
      email_body: invitationBody(name, title),
    }),
    template_variables: { ...(title && { ...titles, position: title }), ...(name && { candidate_name: name }) },
  }
}
