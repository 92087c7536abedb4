import { section } from '../../section'

export const workspaceTabTexts = section('recruiter.tabs', {
  calendar: 'Calendar',
  myTime: 'My Time',
  invitations: 'Invitations',
  candidateSearch: 'Candidate Search',
  jobPostings: 'Job Postings',
})
