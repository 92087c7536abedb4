// The tabs of the employee workspace, and where each leads under the two prefixes.
import type { workspaceTabTexts } from '@/core/i18n/resources/en/recruiter.tabs'

/** The two tabs of the employee dashboard; every other tab is a page of its own. */
export type DashboardTab = 'calendar' | 'availability'

export type WorkspaceTabValue =
  | DashboardTab
  | 'my-time'
  | 'my-training'
  | 'communications'
  | 'field-photos'
  | 'invitations'
  | 'upcoming-meetings'
  | 'my-calendar'
  | 'candidate-search'
  | 'public-link'
  | 'job-postings'

export interface WorkspaceTab {
  value: WorkspaceTabValue
  /** A fixed text, or the key of a translated one. */
  label: string | { key: keyof typeof workspaceTabTexts.english }
  /** Secondary tabs stand in the "More" menu. */
  group: 'primary' | 'secondary'
  hrOnly?: boolean
}

export const workspaceTabs: readonly WorkspaceTab[] = [
  { value: 'calendar', label: { key: 'calendar' }, group: 'primary' },
  { value: 'availability', label: 'Availability', group: 'primary', hrOnly: true },
  { value: 'my-time', label: { key: 'myTime' }, group: 'primary' },
  { value: 'my-training', label: 'Training', group: 'primary' },
  { value: 'communications', label: 'Communications', group: 'primary' },
  { value: 'field-photos', label: 'Field Photos', group: 'primary' },
  { value: 'invitations', label: { key: 'invitations' }, group: 'secondary', hrOnly: true },
  { value: 'upcoming-meetings', label: 'Meetings', group: 'secondary', hrOnly: true },
  { value: 'my-calendar', label: 'Google Calendar', group: 'secondary' },
  { value: 'candidate-search', label: { key: 'candidateSearch' }, group: 'secondary', hrOnly: true },
  { value: 'public-link', label: 'Booking Link', group: 'secondary', hrOnly: true },
  { value: 'job-postings', label: { key: 'jobPostings' }, group: 'secondary', hrOnly: true },
]

export const isDashboardTab = (value: string): value is DashboardTab => value === 'calendar' || value === 'availability'

/** The prefix of links to the workspace's pages, from the current path. */
export const pagePrefix = (pathname: string) => (pathname.startsWith('/employee') ? '/employee' : '/recruiter')

/** The same for the dashboard's tabs; the two differ only on a page outside both prefixes. */
export const dashboardPrefix = (pathname: string) => (pathname.startsWith('/recruiter') ? '/recruiter' : '/employee')

export function workspaceTabPath(value: WorkspaceTabValue | 'home', pathname: string): string {
  if (isDashboardTab(value)) return `${dashboardPrefix(pathname)}/dashboard?tab=${value}`
  return value === 'job-postings' ? '/manager/job-openings' : `${pagePrefix(pathname)}/${value}`
}
