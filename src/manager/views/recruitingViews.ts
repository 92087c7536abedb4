import type { ManagerViewKey } from '../shared/managerViews'

export type NamedView = [key: ManagerViewKey, name: string]

/** They go by the same names as quick links and as folded sections. */
export const recruitingViews: NamedView[] = [
  ['master-calendar', 'Master Calendar'],
  ['candidate-funnel', 'Candidate Funnel'],
  ['recruiter-performance', 'Recruiter Performance'],
  ['candidate-search', 'Candidate Search'],
  ['feedback-notes', 'Feedback & Notes'],
  ['recruiter-availability', 'Recruiter Availability'],
]
