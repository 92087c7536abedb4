/*
 * Draws the links to the workspaces that fit the user's role and access, and is used by both the
 * wide header and the mobile drawer. The caller passes the button's looks and an optional click
 * handler, which go onto every link.
 */
import BadgeOutlined from '@mui/icons-material/BadgeOutlined'
import DashboardOutlined from '@mui/icons-material/DashboardOutlined'
import EventOutlined from '@mui/icons-material/EventOutlined'
import Button from '@mui/material/Button'
import type { SxProps } from '@mui/material/styles'
import { Link } from 'react-router'
import { landingNavTexts } from '@/core/i18n/resources/en/landing.nav'
import { useTexts } from '@/core/i18n/useTexts'
import { clientHomePath } from '@/core/session/landing'
import { roleAudience } from '@/core/session/roles'
import { visitedSite } from '@/core/session/storedSession'
import { useCurrentUser } from '@/core/session/useCurrentUser'
import { localStore } from '@/core/storage'

/** The ways to the workspaces that the signed-in user may open. */
export function SignedInLinks(button: { color?: 'inherit'; sx: SxProps; onClick?: () => void }) {
  // Holds no state of its own; what it shows follows the session hook, with the stored role as a
  // fallback.
  const texts = useTexts(landingNavTexts)
  const { user, access } = useCurrentUser()
  const link = (label: string, to: string, Icon: typeof BadgeOutlined) => (
    <Button {...button} component={Link} to={to} startIcon={<Icon />}>
      {label}
    </Button>
  )
  // Until the user is known, the role kept in local storage decides. A client gets this one link
  // and never reaches the employee and manager links below.
  if (roleAudience(user?.role ?? localStore.get('role')) === 'client')
    return link(texts.clientDashboard, clientHomePath(visitedSite()), EventOutlined)
  // One access flag that is true is enough for the manager link, whichever it is.
  return (
    <>
      {link(texts.employeeDashboard, '/employee?tab=availability', BadgeOutlined)}
      {Object.values(access).includes(true) && link(texts.managerDashboard, '/manager/dashboard', DashboardOutlined)}
    </>
  )
}
