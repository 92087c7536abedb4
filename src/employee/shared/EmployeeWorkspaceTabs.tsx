import Box from '@mui/material/Box'
import { useLocation, useNavigate } from 'react-router'
import { workspaceTabTexts } from '@/core/i18n/resources/en/recruiter.tabs'
import { useTexts } from '@/core/i18n/useTexts'
import { useIsNarrow } from '@/core/ui/layout/useIsNarrow'
import { WorkspacePhoneMenu } from '../frame/WorkspacePhoneMenu'
import { WorkspaceTabRow } from '../frame/WorkspaceTabRow'
import { useWorkspaceAccess } from './useWorkspaceAccess'
import {
  type DashboardTab,
  isDashboardTab,
  type WorkspaceTabValue,
  workspaceTabPath,
  workspaceTabs,
} from './workspaceTabs'

interface Props {
  /** The page's own tab. */
  localTab?: WorkspaceTabValue | 'home'
  /** For the dashboard, which switches between its two tabs itself. */
  onLocalTabChange?: (tab: DashboardTab) => void
}

/** The workspace's tab bar. `EmployeePage` brings it; a page with another frame may show it too. */
export function EmployeeWorkspaceTabs({ localTab = 'calendar', onLocalTabChange }: Props) {
  const { allowHrAccess, isLoading } = useWorkspaceAccess()
  const texts = useTexts(workspaceTabTexts)
  const { pathname } = useLocation()
  const navigate = useNavigate()
  const Bar = useIsNarrow() ? WorkspacePhoneMenu : WorkspaceTabRow
  if (isLoading) return <Box sx={{ height: 48, mb: { xs: 2, sm: 3 } }} />

  const tabs = workspaceTabs
    .filter(({ hrOnly }) => allowHrAccess || !hrOnly)
    .map(({ label, ...tab }) => ({ ...tab, label: typeof label === 'string' ? label : texts[label.key] }))

  function choose(value: WorkspaceTabValue | 'home') {
    if (onLocalTabChange && isDashboardTab(value)) onLocalTabChange(value)
    else navigate(workspaceTabPath(value, pathname))
  }

  return <Bar tabs={tabs} current={localTab} onChoose={choose} />
}
