/*
 * Holds the manager workspace's menu as data: entries that tie a view's key to a label and an
 * icon, some nested in groups. The full tree serves managers, while menuFor in access.ts builds
 * smaller menus for other staff from the same exported groups and entries. allowedViews then
 * flattens whichever menu results into view keys, so an entry put here also grants its view to
 * those who get it. Order matters beyond looks, because the first key in that list is the fallback
 * view. The objects are shared between menus, so a variation has to be a spread copy, never a
 * change in place.
 */
import AccountBalance from '@mui/icons-material/AccountBalanceOutlined'
import AccountCircle from '@mui/icons-material/AccountCircleOutlined'
import Badge from '@mui/icons-material/BadgeOutlined'
import BeachAccess from '@mui/icons-material/BeachAccessOutlined'
import Bolt from '@mui/icons-material/BoltOutlined'
import Business from '@mui/icons-material/BusinessOutlined'
import Calculate from '@mui/icons-material/CalculateOutlined'
import CalendarMonth from '@mui/icons-material/CalendarMonthOutlined'
import Campaign from '@mui/icons-material/CampaignOutlined'
import Dashboard from '@mui/icons-material/DashboardOutlined'
import Description from '@mui/icons-material/DescriptionOutlined'
import EventAvailable from '@mui/icons-material/EventAvailableOutlined'
import FactCheck from '@mui/icons-material/FactCheckOutlined'
import FilterAlt from '@mui/icons-material/FilterAltOutlined'
import GppMaybe from '@mui/icons-material/GppMaybeOutlined'
import Groups from '@mui/icons-material/GroupsOutlined'
import History from '@mui/icons-material/HistoryOutlined'
import Home from '@mui/icons-material/HomeOutlined'
import HowToReg from '@mui/icons-material/HowToRegOutlined'
import Inventory2 from '@mui/icons-material/Inventory2Outlined'
import Language from '@mui/icons-material/LanguageOutlined'
import Leaderboard from '@mui/icons-material/LeaderboardOutlined'
import MonitorHeart from '@mui/icons-material/MonitorHeartOutlined'
import Payments from '@mui/icons-material/PaymentsOutlined'
import PeopleAlt from '@mui/icons-material/PeopleAltOutlined'
import PersonAdd from '@mui/icons-material/PersonAddOutlined'
import PersonSearch from '@mui/icons-material/PersonSearchOutlined'
import PhotoCamera from '@mui/icons-material/PhotoCameraOutlined'
import Place from '@mui/icons-material/PlaceOutlined'
import PointOfSale from '@mui/icons-material/PointOfSaleOutlined'
import RateReview from '@mui/icons-material/RateReviewOutlined'
import ReceiptLong from '@mui/icons-material/ReceiptLongOutlined'
import School from '@mui/icons-material/SchoolOutlined'
import Storefront from '@mui/icons-material/StorefrontOutlined'
import SupportAgent from '@mui/icons-material/SupportAgentOutlined'
import SwapHoriz from '@mui/icons-material/SwapHorizOutlined'
import TableChart from '@mui/icons-material/TableChartOutlined'
import Timer from '@mui/icons-material/TimerOutlined'
import ViewWeek from '@mui/icons-material/ViewWeekOutlined'
import WorkOutline from '@mui/icons-material/WorkOutlineOutlined'
import type { ElementType } from 'react'
import type { managerMenuTexts } from '@/core/i18n/resources/en/manager.menu'
import type { ManagerViewKey } from '../shared/managerViews'

/**
 * Entries nest through children, but allowedViews reads just two levels, an entry and its direct
 * children. A view placed any deeper would be missing from the allowed list.
 */
export interface ManagerMenuEntry {
  /**
   * Matched exactly, capitals included, when menuFor picks a single child and when allowedViews
   * lists views. It need not be unique in the tree, since a group may share its key with a child.
   */
  key: ManagerViewKey
  /**
   * Set on top-level groups. The value 'shifts-group' changes access: allowedViews then leaves out
   * the entry's own key and takes just its children.
   */
  group?: 'employee-group' | 'shifts-group' | 'payroll-group' | 'overview'
  /**
   * Tied to the English texts by type alone, so a label without a text there fails type checking,
   * and nothing of the texts is loaded here.
   */
  labelKey: keyof typeof managerMenuTexts.english
  /**
   * The component itself, not a rendered element, so whatever draws the menu can choose the props.
   */
  Icon: ElementType
  /**
   * Plays no part in access: allowedViews lists a view that carries this mark like any other.
   */
  comingSoon?: boolean
  /**
   * Leaving this out and giving an empty array mean the same to allowedViews, which falls back to
   * an empty list. menuFor uses that to offer the employee group's own view without its children.
   */
  children?: ManagerMenuEntry[]
}

/** A supervisor has no Overview group, and finds it among the shifts. */
export const masterCalendarEntry: ManagerMenuEntry = {
  key: 'master-calendar',
  labelKey: 'masterCalendar',
  Icon: CalendarMonth,
}

/**
 * The children of the overview group, which is part of the manager's menu alone.
 * masterCalendarEntry has to be declared above this array, because the array reads it as the
 * module loads.
 */
const recruitingMenuItems: ManagerMenuEntry[] = [
  { key: 'team-activity', labelKey: 'teamActivityOverview', Icon: Bolt },
  masterCalendarEntry,
  { key: 'candidate-funnel', labelKey: 'candidateFunnel', Icon: FilterAlt },
  { key: 'job-openings', labelKey: 'jobPostings', Icon: WorkOutline },
  { key: 'recruiter-performance', labelKey: 'recruiterPerformance', Icon: Leaderboard },
  { key: 'candidate-search', labelKey: 'candidateSearch', Icon: PersonSearch },
  { key: 'feedback-notes', labelKey: 'feedbackNotes', Icon: RateReview },
  { key: 'recruiter-availability', labelKey: 'recruiterAvailability', Icon: EventAvailable },
  { key: 'recent-bookings', labelKey: 'recentBookings', Icon: History },
  { key: 'audit', labelKey: 'auditHistory', Icon: FactCheck },
  { key: 'attendance', labelKey: 'attendanceCalendar', Icon: HowToReg },
  { key: 'candidate-profile', labelKey: 'candidateProfile', Icon: AccountCircle },
]

// A group's key is the view that a click on its header shows.

export const employeeGroup = {
  key: 'employee-management',
  labelKey: 'employeeManagement',
  Icon: PeopleAlt,
  group: 'employee-group',
  children: [
    { key: 'CompanyProfile', labelKey: 'companyProfile', Icon: Business },
    { key: 'employee-profiles', labelKey: 'employeeProfiles', Icon: Badge },
    { key: 'add-member', labelKey: 'addMember', Icon: PersonAdd },
    { key: 'meetings', labelKey: 'teamMeetings', Icon: Groups },
    { key: 'training', labelKey: 'training', Icon: School },
    { key: 'communications', labelKey: 'communications', Icon: Campaign },
    { key: 'field-photos', labelKey: 'fieldPhotos', Icon: PhotoCamera },
  ],
} satisfies ManagerMenuEntry

/**
 * A supervisor gets these seven children plus the master calendar. The group's own key is skipped
 * when views are listed, so 'team' comes first and is the supervisor's fallback; 'available-slots'
 * stays allowed through the list open to all, but later. Using satisfies instead of a type
 * annotation keeps children a definite array, which lets menuFor filter and spread it without a
 * check for undefined.
 */
export const shiftsGroup = {
  key: 'available-slots',
  labelKey: 'shiftsAvailability',
  Icon: CalendarMonth,
  group: 'shifts-group',
  children: [
    { key: 'team', labelKey: 'shiftManagement', Icon: ViewWeek },
    { key: 'shift-monitoring', labelKey: 'shiftMonitoring', Icon: MonitorHeart, comingSoon: true },
    { key: 'time-tracking', labelKey: 'timeTracking', Icon: Timer },
    { key: 'time-tracking-fraud', labelKey: 'fraudAnomalies', Icon: GppMaybe },
    { key: 'time-tracking-locations', labelKey: 'punchLocations', Icon: Place },
    { key: 'leaves', labelKey: 'leaves', Icon: BeachAccess },
    { key: 'swap-approvals', labelKey: 'swapApprovals', Icon: SwapHoriz },
  ],
} satisfies ManagerMenuEntry

/**
 * The group and its first child share the key 'payroll', so flattening gives ten keys, of which
 * the Set in allowedViews keeps nine. Somebody with payroll access alone gets the leaves entry
 * ahead of this group, so their fallback view is 'leaves', not 'payroll'.
 */
export const payrollGroup = {
  key: 'payroll',
  labelKey: 'advancedPayroll',
  Icon: Payments,
  group: 'payroll-group',
  children: [
    { key: 'payroll', labelKey: 'payroll', Icon: Calculate },
    { key: 'saved-payrolls', labelKey: 'savedPayrolls', Icon: Inventory2 },
    { key: 'Tax', labelKey: 'tax', Icon: AccountBalance },
    { key: 'roe', labelKey: 'roe', Icon: Description },
    { key: 'T4', labelKey: 't4', Icon: Description },
    { key: 'W2', labelKey: 'w2', Icon: Description },
    { key: 'payroll-raw', labelKey: 'payrollRaw', Icon: TableChart },
    { key: 'payroll-audit', labelKey: 'payrollAudit', Icon: FactCheck },
    { key: 'invoices', labelKey: 'invoices', Icon: ReceiptLong },
  ],
} satisfies ManagerMenuEntry

/**
 * Belongs to no group, so its own key is the view it grants. menuFor adds it once for somebody who
 * supervises shifts, may collect payments, or both. With the payment flag alone it is the whole
 * menu, and so its view is the fallback.
 */
export const checkoutEntry: ManagerMenuEntry = {
  key: 'booking-checkout',
  labelKey: 'bookingCheckout',
  Icon: PointOfSale,
}

/** The whole menu, as a manager sees it. */
export const managerMenuGroups: ManagerMenuEntry[] = [
  employeeGroup,
  shiftsGroup,
  payrollGroup,
  { key: 'overview', labelKey: 'overview', Icon: Dashboard, group: 'overview', children: recruitingMenuItems },
  { key: 'website-pages', labelKey: 'websitePages', Icon: Language },
  { key: 'tickets', labelKey: 'supportTickets', Icon: SupportAgent },
  { key: 'advanced-management', labelKey: 'servicesBookings', Icon: Storefront },
  checkoutEntry,
]

/** Stands first on a manager's small screen. */
export const managerHomeEntry: ManagerMenuEntry = { key: '__landing__', labelKey: 'managerHome', Icon: Home }
