import { latinDigits } from '@/core/latinDigits'
import type { MeetTime } from './meetTimes'

/** What a visitor types to book a meeting. */
export const emptyMeetForm = {
  firstName: '',
  lastName: '',
  email: '',
  phone: '',
  country: '',
  website: '',
  notes: '',
  answer: '',
  /** People never see this field; whoever fills it in is none. */
  trap: '',
}
export type MeetForm = typeof emptyMeetForm
export type MeetField = keyof MeetForm

/** The sum that a visitor does, so that programs book no meetings. */
export interface Sum {
  a: number
  b: number
}

const twoToFive = () => 2 + Math.floor(Math.random() * 4)
export const newSum = (): Sum => ({ a: twoToFive(), b: twoToFive() })

export const REQUIRED: MeetField[] = ['firstName', 'lastName', 'email', 'country']

/** What still keeps the meeting from being booked; empty when nothing does. */
export function missingForMeeting(form: MeetForm, chosen: MeetTime | null): string {
  if (!chosen) return 'Please choose a time first.'
  if (REQUIRED.some((field) => !form[field].trim())) return 'Please complete the required fields.'
  return form.answer ? '' : 'Please solve the quick math check.'
}

export function meetingRequest(form: MeetForm, { a, b }: Sum, { slot }: MeetTime) {
  const country = form.country.trim()
  const website = form.website.trim()
  const note = [`Country/Region: ${country}`, website && `Website: ${website}`, form.notes.trim()]
  return {
    name: `${form.firstName.trim()} ${form.lastName.trim()}`,
    email: form.email.trim(),
    phone: latinDigits(form.phone).trim(),
    country,
    website,
    note: note.filter(Boolean).join('\n'),
    availability_id: slot.id,
    challenge_a: a,
    challenge_b: b,
    challenge_answer: latinDigits(form.answer),
    hp: form.trap,
  }
}
