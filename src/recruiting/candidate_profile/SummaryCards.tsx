/*
 * Read-only cards that summarise who the candidate is, the job, the online links and what came in
 * through public booking. Values are picked from several sources by falling through empty ones,
 * and Line turns whatever is still empty into N/A. Addresses go through linkTo, which gives null
 * for one that may not be opened.
 */
import type { ReactNode } from 'react'
import { type Control, useWatch } from 'react-hook-form'
import { Facts } from '@/core/ui/Facts'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { type Candidate, type CandidateDetailsUpdate, withScheme } from './candidate'
import { cleanClientNote, formatBookingWhen, interviewDateOf, newestFirst } from './profileFormats'
import { Line, linkTo, MultiLine } from './profileParts'

interface Props {
  candidate: Candidate
}

export function PersonalInfo({ candidate, control }: Props & { control: Control<CandidateDetailsUpdate> }) {
  // Read from the form and not from the record, so the card follows the phone number while it is
  // being edited. Only this component subscribes to the field.
  const phone = useWatch({ control, name: 'phone' })
  return (
    <SectionCard title="Personal Info">
      <Facts>
        <Line label="Full Name:">{candidate.name}</Line>
        <Line label="Email:">{candidate.email}</Line>
        <Line label="Phone:">{phone}</Line>
        <Line label="Address:">{candidate.address}</Line>
        <Line label="Recruiter ID:">{candidate.recruiter_id}</Line>
      </Facts>
    </SectionCard>
  )
}

/** `stage` sets that of the one application which the page is about. */
export const JobInformation = ({ candidate, stage }: Props & { stage?: ReactNode }) => (
  <SectionCard title="Job Information">
    <Facts>
      <Line label="Position:">{candidate.job_applied || candidate.position}</Line>
      <Line label="Interview Stage:">{stage || candidate.interview_stage}</Line>
      {!stage && <Line label="Interview Date:">{interviewDateOf(candidate)}</Line>}
    </Facts>
  </SectionCard>
)

export const OnlinePresence = ({ candidate }: Props) => (
  <SectionCard title="Online Presence">
    <Facts>
      <Line label="LinkedIn:">{linkTo(withScheme(candidate.linkedin), 'View Profile')}</Line>
      <Line label="Other Link:">{linkTo(withScheme(candidate.other_link), 'Visit Link')}</Line>
    </Facts>
  </SectionCard>
)

export function CandidatePublicBookingInfo({ candidate }: Props) {
  const entered = candidate.custom_data ?? {}
  // "Ana Maria Lopez" gives "Ana" and the rest "Maria Lopez". An empty name splits into one empty
  // string, so the first name then comes from the booking form.
  const [firstName, ...otherNames] = (candidate.name ?? '').trim().split(/\s+/)
  // Undefined when there is no history, hence the optional access below.
  const [latest] = newestFirst(candidate.public_history)
  const note = cleanClientNote(entered.client_note)
  // The first non-empty address wins, even if linkTo then refuses it; later ones are not tried in
  // that case.
  const meetingLink =
    candidate.public_meeting_link ||
    latest?.meeting_link ||
    latest?.meeting_url ||
    entered.meeting_link ||
    entered.jitsi_link
  // The note is wrapped only when it has text: an element counts as truthy even with empty content
  // and would keep Line from showing N/A.
  return (
    <SectionCard title="Public Booking Info">
      <Facts>
        <Line label="First name:">{firstName || entered.first_name}</Line>
        <Line label="Last name:">{entered.last_name || otherNames.join(' ')}</Line>
        <Line label="Email:">{candidate.email}</Line>
        <Line label="WhatsApp Phone:">{entered.phone || candidate.phone}</Line>
        <Line label="Country/Region:">{entered.country}</Line>
        <Line label="Website:">{entered.website}</Line>
        <Line label="Client Note:">{note && <MultiLine>{note}</MultiLine>}</Line>
        <Line label="Latest booking:">{formatBookingWhen(latest)}</Line>
        <Line label="Meeting link:">{linkTo(meetingLink, 'Join Meeting')}</Line>
      </Facts>
    </SectionCard>
  )
}
