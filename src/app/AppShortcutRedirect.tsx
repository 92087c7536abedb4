/*
 * Turns the shortcut name in the current path into a page for the stored role and goes there,
 * replacing the history entry so that Back does not return to the shortcut's address.
 */
import { Navigate, useLocation } from 'react-router'
import { roleAudience, roleHomePath } from '@/core/session/roles'
import { localStore } from '@/core/storage'

const EMPLOYEE_TARGETS: Record<string, string> = {
  calendar: '/employee/my-calendar',
  shifts: '/employee/my-time',
  bookings: '/employee/upcoming-meetings',
  more: '/employee',
}
const MANAGER_TARGETS: Record<string, string> = {
  calendar: '/manager/dashboard?view=master-calendar',
  shifts: '/manager/dashboard?view=team',
  bookings: '/manager/dashboard?view=booking-checkout',
  more: '/manager/dashboard?view=settings',
}

function appShortcutTarget(pathname: string, role: string | null): string {
  // The leading slash makes the first piece empty: "/x/shifts" splits into "", "x" and "shifts",
  // so the name is at index 2.
  const shortcut = pathname.split('/')[2] ?? ''
  const audience = roleAudience(role)
  // Clients get their home page whatever the shortcut. Any other audience but employee reads the
  // manager table, and a name in neither table falls back to the role's home.
  if (audience === 'client') return roleHomePath('client')
  return (audience === 'employee' ? EMPLOYEE_TARGETS : MANAGER_TARGETS)[shortcut] ?? roleHomePath(role)
}

export function AppShortcutRedirect() {
  return <Navigate replace to={appShortcutTarget(useLocation().pathname, localStore.get('role'))} />
}
