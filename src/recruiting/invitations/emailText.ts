import type { FormTemplate } from '../forms/formTemplate'

export interface InvitationEmail {
  subject: string
  body: string
}

/** An e-mail as one text, the way it is stored and sent whole: a "Subject:" line, a blank line, the body. */
export type InvitationEmailText = string

export function splitEmailText(text: unknown): InvitationEmail {
  const whole = typeof text === 'string' ? text.trim() : ''
  const subjectLine = /^Subject:\s*(.*)/im.exec(whole)
  if (!subjectLine) return { subject: '', body: whole }
  return {
    subject: subjectLine[1]?.trim() ?? '',
    body: whole.slice(subjectLine.index + subjectLine[0].length).replace(/^[\r\n]+/, ''),
  }
}

export const joinEmailText = ({ subject, body }: InvitationEmail): InvitationEmailText =>
  [subject.trim() && `Subject: ${subject.trim()}`, body.trim()].filter(Boolean).join('\n\n')

/** The e-mail that goes with a form template; nothing when it has none. */
export function templateEmail(template?: Partial<FormTemplate>): InvitationEmail | undefined {
  const email = { subject: template?.email_subject?.trim() ?? '', body: template?.email_body?.trim() ?? '' }
  return email.subject || email.body ? email : undefined
}
