import Box from '@mui/material/Box'
import { Suspense } from 'react'
import { useLocation, useNavigate } from 'react-router'
import { useIsNarrow } from '@/core/ui/layout/useIsNarrow'
import { optionalPart } from '@/core/ui/optionalPart'
import { WorkspacePhoneMenu } from '../frame/WorkspacePhoneMenu'
import { useWorkspaceTabs } from './useWorkspaceTabs'
import { type DashboardTab, isDashboardTab, type WorkspaceTabValue, workspaceTabPath } from './workspaceTabs'

// A phone shows its menu instead, and need not load the row's code.
const WorkspaceTabRow = optionalPart(async () => (await import('../frame/WorkspaceTabRow')).WorkspaceTabRow)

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
  const placeholder = <Box sx={{ height: 48, mb: { xs: 2, sm: 3 } }} />
  if (!tabs.length) return placeholder

  function choose(value: WorkspaceTabValue | 'home') {
    if (onLocalTabChange && isDashboardTab(value)) onLocalTabChange(value)
    else navigate(workspaceTabPath(value, pathname))
  }

  return (
    <Suspense fallback={placeholder}>
      <Bar tabs={tabs} current={localTab} onChoose={choose} />
    </Suspense>
  )
}
