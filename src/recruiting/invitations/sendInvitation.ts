/*
 * Sends one draft, either as a direct or as a candidate invitation depending on its profession,
 * and reduces both kinds of reply to a message and an optional link.
 */
import { candidateInvitationOf, directInvitationOf, type InvitationDraft } from './invitation'
import { DIRECT_PROFESSION } from './invitationFields'
import { invitationsApi } from './invitationsApi'

interface SentInvitation {
  message: string
  /** The candidate's own link. */
  link?: string
}

/** A second one would bring the candidate another link. */
export const INVITATION_UNKNOWN =
  'The invitation may have gone out. Ask the candidate or look into the submissions before you send another.'

const SENT = 'Invitation sent!'

export async function sendInvitation(draft: InvitationDraft): Promise<SentInvitation> {
  if (draft.profession === DIRECT_PROFESSION) {
    const reply = await invitationsApi.inviteDirectly(directInvitationOf(draft))
    return { message: reply?.message || SENT, link: reply?.booking_link || reply?.intake_url }
  }
  // A reply without a body still counts as sent: `?? {}` leaves both values undefined, so the
  // plain text appears without a link.
  const { email_subject, intake_url } = (await invitationsApi.invite(candidateInvitationOf(draft))) ?? {}
  return { message: email_subject ? `${SENT} Preview subject: ${email_subject}` : SENT, link: intake_url }
}
