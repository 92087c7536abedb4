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
  | 'my-payslips'
  | 'candidate-search'
  | 'public-link'
  | 'job-postings'

export interface WorkspaceTab {
  value: WorkspaceTabValue
  label: keyof typeof workspaceTabTexts.english
  /** Secondary tabs stand in the "More" menu. */
  group: 'primary' | 'secondary'
  hrOnly?: boolean
}

export const workspaceTabs: readonly WorkspaceTab[] = [
  { value: 'calendar', label: 'calendar', group: 'primary' },
  { value: 'availability', label: 'availability', group: 'primary', hrOnly: true },
  { value: 'my-time', label: 'myTime', group: 'primary' },
  { value: 'my-training', label: 'training', group: 'primary' },
  { value: 'communications', label: 'communications', group: 'primary' },
  { value: 'field-photos', label: 'fieldPhotos', group: 'primary' },
  { value: 'my-payslips', label: 'payslips', group: 'secondary' },
  { value: 'invitations', label: 'invitations', group: 'secondary', hrOnly: true },
  { value: 'upcoming-meetings', label: 'meetings', group: 'secondary', hrOnly: true },
  { value: 'my-calendar', label: 'googleCalendar', group: 'secondary' },
  { value: 'candidate-search', label: 'candidateSearch', group: 'secondary', hrOnly: true },
  { value: 'public-link', label: 'bookingLink', group: 'secondary', hrOnly: true },
  { value: 'job-postings', label: 'jobPostings', group: 'secondary', hrOnly: true },
]

/** Tabs whose page stands outside the workspace. */
const ELSEWHERE: Partial<Record<WorkspaceTabValue | 'home', string>> = {
  'my-payslips': '/payroll/portal',
  'job-postings': '/manager/job-openings',
}

export const isDashboardTab = (value: string): value is DashboardTab => value === 'calendar' || value === 'availability'

/** The prefix of links to the workspace's pages, from the current path. */
export const pagePrefix = (pathname: string) => (pathname.startsWith('/employee') ? '/employee' : '/recruiter')

/** The same for the dashboard's tabs; the two differ only on a page outside both prefixes. */
const dashboardPrefix = (pathname: string) => (pathname.startsWith('/recruiter') ? '/recruiter' : '/employee')

export function workspaceTabPath(value: WorkspaceTabValue | 'home', pathname: string): string {
  if (isDashboardTab(value)) return `${dashboardPrefix(pathname)}/dashboard?tab=${value}`
  return ELSEWHERE[value] ?? `${pagePrefix(pathname)}/${value}`
}
