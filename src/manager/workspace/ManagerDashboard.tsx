import Box from '@mui/material/Box'
import { useEffect, useState } from 'react'
import { useLocation, useNavigate } from 'react-router'
import { workspaceTexts } from '@/core/i18n/resources/en/manager.workspace'
import { useTexts } from '@/core/i18n/useTexts'
import { useCurrentUser } from '@/core/session/useCurrentUser'
import { localStore } from '@/core/storage'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { useIsNarrow } from '@/core/ui/layout/useIsNarrow'
import { EmployeeChoicesProvider } from '../employees/employeeChoices'
import {
  type ManagerViewKey,
  type ManagerViews,
  ManagerWorkspaceContext,
  managerViewPath,
} from '../shared/managerViews'
import { allowedViews, menuFor } from './access'
import { ManagerSidebar } from './ManagerSidebar'
import { ManagerViewScreen } from './ManagerViewScreen'
import { managerHomeEntry } from './managerMenu'
import { NoAccess } from './NoAccess'
import { isSupportVisit, viewOfAddress } from './viewOfAddress'

/** The view that the address asks for; from the home, a manager's wide window moves on to the employees. */
function useWantedView(): string {
  const { isManager } = useCurrentUser()
  const isSmall = useIsNarrow('lg')
  const location = useLocation()
  const [leftHomeAt, setLeftHomeAt] = useState('')
  const asked = viewOfAddress(location)
  if (asked !== '__landing__' || !isManager) return asked
  // The move is for good: turning a tablet must not take the employees away again.
  const hasLeft = leftHomeAt === location.key
  if (!isSmall && !hasLeft) setLeftHomeAt(location.key)
  return isSmall && !hasLeft ? asked : 'employee-management'
}

const LoadingWorkspace = () => <LoadingRows label={useTexts(workspaceTexts).loading} rows={6} />

/** The manager's workspace: the menu that the user's access allows, beside one view. */
export function ManagerDashboard({ views }: { views: ManagerViews }) {
  const { user, access, isManager, isLoading } = useCurrentUser()
  const navigate = useNavigate()
  const isSmall = useIsNarrow('lg')
  const supportMode = isSupportVisit(useLocation().search)
  const wanted = useWantedView()

  const menu = menuFor(access)
  const allowedViewKeys: ManagerViewKey[] = supportMode ? ['website-pages'] : allowedViews(menu)
  const allowed = allowedViewKeys.find((key) => key === wanted)
  const shown = allowed ?? allowedViewKeys[0]
  // A manager who asked for no known view is shown one, but stands nowhere in the menu.
  const current = isManager && !allowed ? wanted : (shown ?? '')
  // Until the flags are known, nobody can tell which view stands in for the one asked for.
  const isWaiting = isLoading && !isManager && !supportMode

  useEffect(() => {
    if (!isWaiting && current) localStore.set('manager_selected_view', current)
  }, [current, isWaiting])

  if (!isWaiting && !shown) return <NoAccess />

  const openManagerView = (key: ManagerViewKey) => void navigate(managerViewPath(key))
  return (
    <ManagerWorkspaceContext value={{ views, allowedViewKeys, openManagerView }}>
      <Box sx={{ display: { lg: 'flex' }, minHeight: '100vh' }}>
        <ManagerSidebar
          menu={isSmall && isManager ? [managerHomeEntry, ...menu] : menu}
          current={current}
          isSmall={isSmall}
          business={supportMode ? '' : user?.company?.name}
        />
        <Box component="main" sx={{ flex: 1, minWidth: 0, p: { xs: 1.5, sm: 2, lg: 3 } }}>
          {isWaiting || !shown ? (
            <LoadingWorkspace />
          ) : (
            <EmployeeChoicesProvider>
              <ManagerViewScreen key={shown} view={views[shown]} />
            </EmployeeChoicesProvider>
          )}
        </Box>
      </Box>
    </ManagerWorkspaceContext>
  )
}
