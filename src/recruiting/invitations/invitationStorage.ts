// What the composer keeps in this browser: the sender's details, and an e-mail for each profession.
import { isRecord } from '@/core/isRecord'
import { accountIn } from '@/core/session/pageSession'
import { sessionToken } from '@/core/session/storedSession'
import { localStore } from '@/core/storage'
import { type InvitationEmail, joinEmailText, splitEmailText } from './emailText'
import { genericInvitationEmail, invitationEmailTemplates } from './invitationEmailTemplates'
import { emptyInvitee, type InvitationFormFields, invitationSenderFields } from './invitationFields'

const DEFAULTS_KEY = 'recruiterDefaults'
const EMAILS = 'invitationTemplate_'
const OWNER_KEY = 'invitations_of'

const owner = () => accountIn(sessionToken())

/** It outlives a sign-out, but at a shared browser nobody invites people in the name of the account before. */
const isOwn = () => [null, owner()].includes(localStore.get(OWNER_KEY))

/** False when the browser keeps nothing. */
function keep(key: string, text: string) {
  if (!isOwn()) {
    localStore.remove(DEFAULTS_KEY)
    localStore.removeAll(EMAILS)
  }
  return localStore.set(OWNER_KEY, owner()) && localStore.set(key, text)
}

/** What tells who invites, whatever the profession. */
const DEFAULT_FIELDS = [
  'customSignature',
  'additionalMessage',
  ...Object.values(invitationSenderFields).flatMap((group) => Object.keys(group?.inputs ?? {})),
]

export function storedInvitationDefaults(): Partial<InvitationFormFields> {
  const stored = isOwn() && localStore.getJson(DEFAULTS_KEY)
  return Object.fromEntries(
    Object.entries(isRecord(stored) ? stored : {}).filter(([, text]) => typeof text === 'string'),
  )
}

export const saveInvitationDefaults = (fields: InvitationFormFields) =>
  keep(DEFAULTS_KEY, JSON.stringify({ ...fields, ...emptyInvitee }, DEFAULT_FIELDS))

export const professionEmail = (profession: string): InvitationEmail =>
  splitEmailText(
    (isOwn() && localStore.get(EMAILS + profession)) || invitationEmailTemplates[profession] || genericInvitationEmail,
  )

export const saveProfessionEmail = (profession: string, email: InvitationEmail) =>
  keep(EMAILS + profession, joinEmailText(email))
