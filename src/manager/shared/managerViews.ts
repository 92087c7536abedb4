import { createContext, useContext } from 'react'
import type { hubTexts } from '@/core/i18n/resources/en/manager.advanced'
import type { Hosted } from '@/core/ui/hosted'

/** A view of the manager's workspace, and the last segment of its address. */
export type ManagerViewKey =
  | '__landing__'
  | 'employee-management'
  | 'overview'
  | 'advanced-management'
  | 'booking-checkout'
  | 'payments-hub'
  | 'settings'
  | 'website-pages'
  | 'tickets'
  | 'CompanyProfile'
  | 'employee-profiles'
  | 'add-member'
  | 'meetings'
  | 'training'
  | 'communications'
  | 'field-photos'
  | 'team'
  | 'shift-monitoring'
  | 'time-tracking'
  | 'time-tracking-fraud'
  | 'time-tracking-locations'
  | 'leaves'
  | 'swap-approvals'
  | 'available-slots'
  | 'available-shifts'
  | 'available-shifts-fullscreen'
  | 'payroll'
  | 'saved-payrolls'
  | 'Tax'
  | 'roe'
  | 'T4'
  | 'W2'
  | 'payroll-raw'
  | 'payroll-audit'
  | 'invoices'
  | 'team-activity'
  | 'master-calendar'
  | 'candidate-funnel'
  | 'job-openings'
  | 'recruiter-performance'
  | 'candidate-search'
  | 'feedback-notes'
  | 'recruiter-availability'
  | 'recent-bookings'
  | 'audit'
  | 'attendance'
  | 'candidate-profile'

export interface ManagerView extends Hosted {
  /**
   * The page frame around a screen that brings none of its own. `plain` leaves out the card around the content;
   * `isRepeated` hides the titles at the screen's own top, which only say the page's again.
   */
  frame?: { title: string; subtitle: string; fullWidth?: boolean; plain?: boolean; isRepeated?: boolean }
}

export type ManagerViews = Record<ManagerViewKey, ManagerView>

export const managerViewPath = (key: ManagerViewKey) =>
  key === '__landing__' ? '/manager/dashboard' : `/manager/${key}`

/** Services & Bookings with one of its panels open. */
export const hubPanelPath = (panel: keyof typeof hubTexts.english.panels) =>
  `${managerViewPath('advanced-management')}?panel=${panel}`

export interface ManagerWorkspace {
  views: ManagerViews
  allowedViewKeys: readonly ManagerViewKey[]
  /** Goes to a view's address. */
  openManagerView: (key: ManagerViewKey) => void
}

export const ManagerWorkspaceContext = createContext<ManagerWorkspace | null>(null)

/** For views that only ever stand inside the workspace. */
export function useManagerWorkspace(): ManagerWorkspace {
  const workspace = useContext(ManagerWorkspaceContext)
  if (!workspace) throw new Error('This screen must stand inside the manager workspace.')
  return workspace
}
