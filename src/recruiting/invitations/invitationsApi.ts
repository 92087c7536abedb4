/*
 * Sends invitations and reminders to the server and loads the sender's own details for the form.
 * Each call goes through apiClient and bodyOf, so callers work with the reply's body. The profile
 * is translated into the form's field names and offered as a query, which lets React Query cache
 * it.
 */
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { bodyOf } from '@/core/http/requestParts'
import type { QuestionnaireAssignment } from '../forms/formSubmission'
import type { CandidateInvitation, DirectInvitationRequest } from './invitation'
import type { InvitationFormFields } from './invitationFields'

/**
 * Every part is optional, so callers must cope with a reply that lacks the link or the
 * questionnaires.
 */
export interface CandidateInvitationReply {
  intake_url?: string
  email_subject?: string
  questionnaires?: QuestionnaireAssignment[]
}

export interface DirectInvitationReply {
  message?: string
  booking_link?: string
  intake_url?: string
}

export interface Reminder {
  name: string
  email: string
  position: string
}

export const invitationsApi = {
  invite: (invitation: CandidateInvitation) =>
    bodyOf(apiClient.post<CandidateInvitationReply>('/api/candidate-forms/invite', invitation)),
  inviteDirectly: (invitation: DirectInvitationRequest) =>
    bodyOf(apiClient.post<DirectInvitationReply>('/send-invitation', invitation)),
  remind: (reminder: Reminder) => bodyOf(apiClient.post<{ message?: string }>('/send-reminder', reminder)),
}

/**
 * A key may be absent or null; loadSenderProfile treats both alike.
 */
type SenderProfile = Partial<Record<string, string | null>>

/** Only what the profile has, so that it blanks no saved default. */
async function loadSenderProfile(): Promise<Partial<InvitationFormFields>> {
  // A null body counts as an empty profile and leads to an empty result.
  const profile = (await bodyOf(apiClient.get<SenderProfile | null>('/profile'))) ?? {}
  const sender = {
    recruiterName: profile.full_name || profile.first_name,
    recruiterEmail: profile.email,
    recruiterPhone: profile.phone,
    senderCompanyName: profile.companyName,
    companyName: profile.targetCompanyName,
    companyWebsite: profile.companyWebsite,
    companyAddress: profile.companyAddress,
    companyLogo: profile.companyLogo,
  }
  // Drops null, undefined and empty strings. A profile with only an e-mail address yields just
  // recruiterEmail, so spreading it over saved details leaves the others alone.
  return Object.fromEntries(Object.entries(sender).filter(([, text]) => text))
}

export const senderProfileQuery = queryOptions({ queryKey: ['invitation-sender'], queryFn: loadSenderProfile })
