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
import type { ManagerViewKey } from '../shared/managerViews'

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
  label: string
}

export const shortcuts: (HomeEntry & { value: string })[] = [
  { key: 'team', label: 'Shifts Today', value: 'Open' },
  { key: 'time-tracking', label: 'Checked In', value: 'View' },
  { key: 'leaves', label: 'Pending Leaves', value: 'Review' },
  { key: 'swap-approvals', label: 'Open Swaps', value: 'View' },
]

export const quickActions: HomeEntry[] = [
  { key: 'team', label: 'Shift Management' },
  { key: 'time-tracking', label: 'Time Tracking' },
  { key: 'employee-management', label: 'Employees' },
  { key: 'leaves', label: 'Leaves' },
  { key: 'swap-approvals', label: 'Swap Approvals' },
  { key: 'advanced-management', label: 'Services & Bookings' },
  { key: 'booking-checkout', label: 'Booking Checkout' },
  { key: 'payroll', label: 'Payroll' },
]

export const moreActions: HomeEntry[] = [
  { key: 'overview', label: 'Overview' },
  { key: 'master-calendar', label: 'Master Calendar' },
  { key: 'communications', label: 'Communications' },
  { key: 'training', label: 'Training' },
]
