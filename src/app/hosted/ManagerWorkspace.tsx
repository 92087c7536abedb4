import { currentUserQuery } from '@/core/session/useCurrentUser'
import { departmentsQuery } from '@/manager/shared/departmentsQuery'
import { employeesQuery } from '@/manager/shared/employeesQuery'
import { ManagerDashboard } from '@/manager/workspace/ManagerDashboard'
import { viewOfAddress } from '@/manager/workspace/viewOfAddress'
import { managerViews } from './managerViews'

export const ManagerWorkspace = () => <ManagerDashboard views={managerViews} />

/** A wide window opens with the employees, a phone with the workspace's own home. */
const opensWithEmployees = () =>
  viewOfAddress(window.location) === '__landing__' && window.matchMedia('(min-width:1200px)').matches

ManagerWorkspace.firstQueries = () => [
  currentUserQuery(),
  ...(opensWithEmployees() ? [employeesQuery(), departmentsQuery] : []),
]

/** The employees' code is there before the workspace is drawn with them. */
export async function loadFirstView() {
  const { Component } = managerViews['employee-management']
  if (opensWithEmployees() && 'preload' in Component) await Component.preload().catch(() => undefined)
}
