/*
 * Lists the shortcuts of the employee home page as plain data: a label, an icon, the tab to go to
 * and, for some, what to open there. HR access changes where Availability leads; the entries and
 * their order stay the same.
 */
import type { SvgIconComponent } from '@mui/icons-material'
import AccessTime from '@mui/icons-material/AccessTime'
import BeachAccessOutlined from '@mui/icons-material/BeachAccessOutlined'
import CalendarMonthOutlined from '@mui/icons-material/CalendarMonthOutlined'
import CampaignOutlined from '@mui/icons-material/CampaignOutlined'
import EventAvailableOutlined from '@mui/icons-material/EventAvailableOutlined'
import SchoolOutlined from '@mui/icons-material/SchoolOutlined'
import SwapHoriz from '@mui/icons-material/SwapHoriz'
import WorkHistoryOutlined from '@mui/icons-material/WorkHistoryOutlined'
import type { DrawerPlace } from '../my_time/shifts/useShiftDrawer'
import type { WorkspaceTabValue } from '../shared/workspaceTabs'

export interface QuickAction {
  /**
   * Must differ between the entries, since the home page also uses it as the React key.
   */
  label: string
  Icon: SvgIconComponent
  tab: WorkspaceTabValue
  /** What My Time opens at once. */
  opens?: DrawerPlace
}

/**
 * With HR access, Availability goes to a tab of its own. Without it, the entry becomes tab
 * 'my-time' with opens 'availability', which the tile writes as ?open=availability after the My
 * Time path.
 */
export const quickActionsFor = (hasHrAccess: boolean): QuickAction[] => [
  { label: 'My Time', Icon: AccessTime, tab: 'my-time' },
  { label: 'Calendar', Icon: CalendarMonthOutlined, tab: 'calendar' },
  {
    label: 'Availability',
    Icon: EventAvailableOutlined,
    ...(hasHrAccess ? { tab: 'availability' } : { tab: 'my-time', opens: 'availability' }),
  },
  { label: 'My Shift', Icon: WorkHistoryOutlined, tab: 'my-time', opens: 'shifts' },
  { label: 'Time Off', Icon: BeachAccessOutlined, tab: 'my-time', opens: 'leave-requests' },
  { label: 'Shift Swap', Icon: SwapHoriz, tab: 'my-time', opens: 'swaps' },
  { label: 'Training', Icon: SchoolOutlined, tab: 'my-training' },
  { label: 'Communications', Icon: CampaignOutlined, tab: 'communications' },
]
