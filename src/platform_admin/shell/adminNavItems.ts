/*
 * Holds the navigation list of the admin console as plain data: a label, a target path and an icon
 * component for each page. It imports the NavItem shape as a type and renders nothing itself. The
 * one restricted entry carries its restriction as a flag, so whatever shows the list has to apply
 * it.
 */
import BadgeOutlined from '@mui/icons-material/BadgeOutlined'
import ContactPhoneOutlined from '@mui/icons-material/ContactPhoneOutlined'
import GroupsOutlined from '@mui/icons-material/GroupsOutlined'
import HandshakeOutlined from '@mui/icons-material/HandshakeOutlined'
import History from '@mui/icons-material/History'
import PaymentsOutlined from '@mui/icons-material/PaymentsOutlined'
import Percent from '@mui/icons-material/Percent'
import ReceiptLongOutlined from '@mui/icons-material/ReceiptLongOutlined'
import Search from '@mui/icons-material/Search'
import SupportAgent from '@mui/icons-material/SupportAgent'
import type { NavItem } from '../shared/ConsoleNav'

/**
 * The added flag is optional: an entry without it leaves forStaffManagers undefined, which reads
 * as unrestricted. It is set on Team, and a support agent's menu does not show that page. Hiding
 * an entry does not close its route. The readonly type stops callers from adding, removing or
 * sorting entries in this shared array.
 */
export const ADMIN_NAV_ITEMS: readonly (NavItem & { forStaffManagers?: boolean })[] = [
  { label: 'Search', to: '/admin/search', Icon: Search },
  { label: 'Tickets', to: '/admin/tickets', Icon: SupportAgent },
  { label: 'Sales CRM', to: '/admin/sales/crm', Icon: ContactPhoneOutlined },
  { label: 'Sales Reps', to: '/admin/sales/reps', Icon: BadgeOutlined },
  { label: 'Sales Deals', to: '/admin/sales/deals', Icon: HandshakeOutlined },
  { label: 'Commission Rules', to: '/admin/sales/commission-rules', Icon: Percent },
  { label: 'Sales Ledger', to: '/admin/sales/ledger', Icon: ReceiptLongOutlined },
  { label: 'Sales Payouts', to: '/admin/sales/payouts', Icon: PaymentsOutlined },
  { label: 'Team', to: '/admin/team', Icon: GroupsOutlined, forStaffManagers: true },
  { label: 'Audit Logs', to: '/admin/audit-logs', Icon: History },
]
