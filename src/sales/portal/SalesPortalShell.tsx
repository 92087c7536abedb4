/*
 * Gives the sales rep's pages a common frame with navigation, a guide and a logout. While it is
 * mounted it also registers a question to be asked before signing out, so that drafts of call
 * outcomes are not lost unnoticed. The logout handler then clears what the browser stores for the
 * rep and goes to the login page.
 */
import HandshakeOutlinedIcon from '@mui/icons-material/HandshakeOutlined'
import InsightsOutlinedIcon from '@mui/icons-material/InsightsOutlined'
import PaymentsOutlinedIcon from '@mui/icons-material/PaymentsOutlined'
import PhoneCallbackOutlinedIcon from '@mui/icons-material/PhoneCallbackOutlined'
import PlaylistPlayOutlinedIcon from '@mui/icons-material/PlaylistPlayOutlined'
import ReceiptLongOutlinedIcon from '@mui/icons-material/ReceiptLongOutlined'
import StorefrontOutlinedIcon from '@mui/icons-material/StorefrontOutlined'
import { useEffect } from 'react'
import { useNavigate } from 'react-router'
import { askBeforeSignOut } from '@/core/ui/leaveQuestions'
import { ConsoleFrame } from '@/platform_admin/shared/ConsoleFrame'
import type { NavItem } from '@/platform_admin/shared/ConsoleNav'
import { forgetStoredFilters } from './earnings/useStoredFilters'
import { mayDropOutcomes } from './queue/outcomeDrafts'
import { REP_HOME_PATH, REP_LOGIN_PATH, repToken } from './salesRepApi'
import { salesRepGuide } from './salesRepGuide'

const SALES_PORTAL_NAV: NavItem[] = [
  { label: 'Summary', to: REP_HOME_PATH, Icon: InsightsOutlinedIcon },
  { label: 'Lead Queue', to: '/sales/leads', Icon: PlaylistPlayOutlinedIcon },
  { label: 'Inbound Phone', to: '/sales/inbound', Icon: PhoneCallbackOutlinedIcon },
  { label: 'Deals', to: '/sales/deals', Icon: HandshakeOutlinedIcon },
  { label: 'Customers', to: '/sales/customers', Icon: StorefrontOutlinedIcon },
  { label: 'Ledger', to: '/sales/ledger', Icon: ReceiptLongOutlinedIcon },
  { label: 'Payouts', to: '/sales/payouts', Icon: PaymentsOutlinedIcon },
]

/**
 * NewDealCard opens the guide under the same event name, so the two have to change together.
 */
const guide = { title: 'Korvanta Sales System — Sales Rep Guide', content: salesRepGuide, event: 'sales:help' } as const

const LOG_OUT = { title: 'Log out without an outcome?', confirmLabel: 'Log out' }

/** The portal's frame. It checks no token: the first request of the page inside it does. */
export function SalesPortalShell() {
  const navigate = useNavigate()
  // What askBeforeSignOut returns serves as the effect's cleanup, so the question goes away with
  // the frame.
  useEffect(() => askBeforeSignOut(() => mayDropOutcomes(LOG_OUT)), [])

  // Asks nothing itself; the question is registered in the effect above. The filters are stored
  // under keys that name no rep, so without clearing them the next rep on this browser would start
  // with somebody else's search.
  function logOut() {
    repToken.remove()
    forgetStoredFilters()
    void navigate(REP_LOGIN_PATH)
  }

  return (
    <ConsoleFrame
      title="Sales Rep Portal"
      navigation={SALES_PORTAL_NAV}
      plainNavigation
      guide={guide}
      onLogout={logOut}
    />
  )
}
