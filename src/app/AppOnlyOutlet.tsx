import { Navigate, Outlet } from 'react-router'
import { isAppMode } from '@/core/platform/nativeShell'

/** The mobile app's short paths; on the web they lead to the manager's dashboard. */
export const AppOnlyOutlet = () => (isAppMode() ? <Outlet /> : <Navigate replace to="/manager/dashboard" />)
