import Box from '@mui/material/Box'
import Card from '@mui/material/Card'
import type { ReactNode } from 'react'
import { Navigate, useLocation } from 'react-router'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { ManagerModeBanner } from '../frame/ManagerModeBanner'
import { EmployeeWorkspaceTabs } from './EmployeeWorkspaceTabs'
import { useWorkspaceAccess } from './useWorkspaceAccess'
import { type DashboardTab, type WorkspaceTabValue, workspaceTabPath, workspaceTabs } from './workspaceTabs'

interface Props {
  /** The page's own tab. The page of an HR-only tab is shown only with HR access; others are sent to My Time. */
  tab: WorkspaceTabValue | 'home'
  title?: string
  subtitle?: ReactNode
  /** Names a page that shows no title. */
  hiddenTitle?: string
  headerActions?: ReactNode
  /** Puts the content in a bordered card; without it the page brings its own cards. */
  inCard?: boolean
  /** For the dashboard, which switches between its two tabs itself. */
  onLocalTabChange?: (tab: DashboardTab) => void
  children: ReactNode
}

/** The frame of every page of the employee workspace: its `main`, hero, tab bar, manager-mode banner and access rule. */
export function EmployeePage({ tab, inCard, onLocalTabChange, children, ...hero }: Props) {
  const { allowHrAccess, isLoading } = useWorkspaceAccess()
  const { pathname } = useLocation()
  const isClosed = !allowHrAccess && workspaceTabs.some(({ value, hrOnly }) => value === tab && hrOnly)
  if (isClosed && !isLoading) return <Navigate to={workspaceTabPath('my-time', pathname)} replace />

  const content = isClosed ? <LoadingRows label="Loading" /> : children
  return (
    <Box component="main" sx={{ minHeight: '100vh', px: { xs: 1, md: 2 }, pt: { xs: 1, md: 2 }, pb: 4 }}>
      <WorkspacePageHero {...hero} fullWidth disableContentCard>
        <EmployeeWorkspaceTabs localTab={tab} onLocalTabChange={onLocalTabChange} />
        <ManagerModeBanner />
        {inCard ? (
          <Card variant="outlined" sx={{ p: { xs: 1.5, md: 2.5 }, overflow: 'visible' }}>
            {content}
          </Card>
        ) : (
          content
        )}
      </WorkspacePageHero>
    </Box>
  )
}
