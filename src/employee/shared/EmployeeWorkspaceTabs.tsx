import Box from '@mui/material/Box'
import { useLocation, useNavigate } from 'react-router'
import { useIsNarrow } from '@/core/ui/layout/useIsNarrow'
import { WorkspacePhoneMenu } from '../frame/WorkspacePhoneMenu'
import { WorkspaceTabRow } from '../frame/WorkspaceTabRow'
import { useWorkspaceTabs } from './useWorkspaceTabs'
import { type DashboardTab, isDashboardTab, type WorkspaceTabValue, workspaceTabPath } from './workspaceTabs'

interface Props {
  /** The page's own tab. */
  localTab?: WorkspaceTabValue | 'home'
  /** For the dashboard, which switches between its two tabs itself. */
  onLocalTabChange?: (tab: DashboardTab) => void
}

/** The workspace's tab bar. `EmployeePage` brings it; a page with another frame may show it too. */
export function EmployeeWorkspaceTabs({ localTab = 'calendar', onLocalTabChange }: Props) {
  const tabs = useWorkspaceTabs()
  const { pathname } = useLocation()
  const navigate = useNavigate()
  const Bar = useIsNarrow() ? WorkspacePhoneMenu : WorkspaceTabRow
  if (!tabs.length) return <Box sx={{ height: 48, mb: { xs: 2, sm: 3 } }} />

  function choose(value: WorkspaceTabValue | 'home') {
    if (onLocalTabChange && isDashboardTab(value)) onLocalTabChange(value)
    else navigate(workspaceTabPath(value, pathname))
  }

  return <Bar tabs={tabs} current={localTab} onChoose={choose} />
}
