import { ManagerDashboard } from '@/manager/workspace/ManagerDashboard'
import { managerViews } from './managerViews'

export const ManagerWorkspace = () => <ManagerDashboard views={managerViews} />
