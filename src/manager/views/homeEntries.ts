/*
 * Holds the fixed tables behind the home page's shortcuts and actions: the view that each one
 * opens, its icon and the key of its text. HomeEntry takes its keys from the icon table, so an
 * action without an icon does not compile. The lists are the same for everyone; the user's access
 * plays no part here.
 */
import BeachAccess from '@mui/icons-material/BeachAccessOutlined'
import CalendarMonth from '@mui/icons-material/CalendarMonthOutlined'
import Campaign from '@mui/icons-material/CampaignOutlined'
import Dashboard from '@mui/icons-material/DashboardOutlined'
import Payments from '@mui/icons-material/PaymentsOutlined'
import PeopleAlt from '@mui/icons-material/PeopleAltOutlined'
import PointOfSale from '@mui/icons-material/PointOfSaleOutlined'
import School from '@mui/icons-material/SchoolOutlined'
import Storefront from '@mui/icons-material/StorefrontOutlined'
import SwapHoriz from '@mui/icons-material/SwapHorizOutlined'
import Timer from '@mui/icons-material/TimerOutlined'
import ViewWeek from '@mui/icons-material/ViewWeekOutlined'
import type { ElementType } from 'react'
import type { managerMenuTexts } from '@/core/i18n/resources/en/manager.menu'
import type { ManagerViewKey } from '../shared/managerViews'

/**
 * With satisfies, each key is checked against the known views while the exact set of keys is kept.
 * A type annotation would widen keyof to every view key, and HomeEntry would then accept views
 * that have no icon.
 */
export const quickActionIcons = {
  team: ViewWeek,
  'time-tracking': Timer,
  'employee-management': PeopleAlt,
  leaves: BeachAccess,
  'swap-approvals': SwapHoriz,
  'advanced-management': Storefront,
  'booking-checkout': PointOfSale,
  payroll: Payments,
  overview: Dashboard,
  'master-calendar': CalendarMonth,
  communications: Campaign,
  training: School,
} satisfies Partial<Record<ManagerViewKey, ElementType>>

export interface HomeEntry {
  key: keyof typeof quickActionIcons
  /** Most are called as in the menu. */
  labelKey: keyof typeof managerMenuTexts.english | 'employees'
}

/**
 * These use textKey, not labelKey, so they are not HomeEntry items. The const assertion keeps the
 * text keys literal for typed lookups.
 */
export const shortcuts = [
  { key: 'team', textKey: 'shifts' },
  { key: 'time-tracking', textKey: 'checkedIn' },
  { key: 'leaves', textKey: 'leaves' },
  { key: 'swap-approvals', textKey: 'swaps' },
] as const

/**
 * No key here is repeated in moreActions; together the eight and the four use each of the twelve
 * icons once.
 */
export const quickActions: HomeEntry[] = [
  { key: 'team', labelKey: 'shiftManagement' },
  { key: 'time-tracking', labelKey: 'timeTracking' },
  { key: 'employee-management', labelKey: 'employees' },
  { key: 'leaves', labelKey: 'leaves' },
  { key: 'swap-approvals', labelKey: 'swapApprovals' },
  { key: 'advanced-management', labelKey: 'servicesBookings' },
  { key: 'booking-checkout', labelKey: 'bookingCheckout' },
  { key: 'payroll', labelKey: 'payroll' },
]

export const moreActions: HomeEntry[] = [
  { key: 'overview', labelKey: 'overview' },
  { key: 'master-calendar', labelKey: 'masterCalendar' },
  { key: 'communications', labelKey: 'communications' },
  { key: 'training', labelKey: 'training' },
]
