/*
 * Maps tab keys to their English labels, in one flat list without placeholders.
 */
import { section } from '../../section'

/**
 * Keys are identifiers and can differ from the wording, as `payslips` does from "My Payslips".
 */
export const workspaceTabTexts = section('recruiter.tabs', {
  calendar: 'Calendar',
  myTime: 'My Time',
  availability: 'Availability',
  training: 'Training',
  communications: 'Communications',
  fieldPhotos: 'Field Photos',
  payslips: 'My Payslips',
  meetings: 'Meetings',
  googleCalendar: 'Google Calendar',
  bookingLink: 'Booking Link',
  invitations: 'Invitations',
  candidateSearch: 'Candidate Search',
  jobPostings: 'Job Postings',
})
