// What the composer keeps in this browser: the sender's details, and an e-mail for each profession.
import { isRecord } from '@/core/isRecord'
import { INVITATION_EMAILS } from '@/core/session/storedSession'
import { localStore } from '@/core/storage'
import { type InvitationEmail, joinEmailText, splitEmailText } from './emailText'
import { genericInvitationEmail, invitationEmailTemplates } from './invitationEmailTemplates'
import type { InvitationFieldName, InvitationFormFields } from './invitationFields'

const DEFAULTS_KEY = 'recruiterDefaults'
const emailKey = (profession: string) => INVITATION_EMAILS + profession

const DEFAULT_FIELDS: InvitationFieldName[] = [
  'recruiterName',
  'recruiterEmail',
  'recruiterPhone',
  'senderCompanyName',
  'companyName',
  'companyWebsite',
  'companyAddress',
  'customSignature',
  'companyLogo',
  'additionalMessage',
  'teacherName',
  'coachName',
  'therapistName',
  'photographerName',
  'studioName',
  'cleanerName',
]

export function storedInvitationDefaults(): Partial<InvitationFormFields> {
  const stored = localStore.getJson(DEFAULTS_KEY)
  return Object.fromEntries(
    Object.entries(isRecord(stored) ? stored : {}).filter(([, text]) => typeof text === 'string'),
  )
}

/** False when the browser keeps nothing. */
export const saveInvitationDefaults = (fields: InvitationFormFields) =>
  localStore.set(DEFAULTS_KEY, JSON.stringify(fields, DEFAULT_FIELDS))

export const professionEmail = (profession: string): InvitationEmail =>
  splitEmailText(localStore.get(emailKey(profession)) || invitationEmailTemplates[profession] || genericInvitationEmail)

/** False when the browser keeps nothing. */
export const saveProfessionEmail = (profession: string, email: InvitationEmail) =>
  localStore.set(emailKey(profession), joinEmailText(email))
