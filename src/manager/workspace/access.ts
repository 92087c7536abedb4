import type { StaffAccessFlags } from '@/core/session/useCurrentUser'
import type { ManagerViewKey } from '../shared/managerViews'
import { type ManagerMenuEntry, managerMenuGroups, masterCalendarEntry } from './managerMenu'

const keeping = (entry: ManagerMenuEntry, key: ManagerViewKey) => ({
  ...entry,
  children: entry.children?.filter((child) => child.key === key),
})

/** The menu that somebody's access flags give them. */
export function menuFor(access: StaffAccessFlags): ManagerMenuEntry[] {
  if (access.is_manager) return managerMenuGroups
  const { can_manage_onboarding: hr, can_manage_shifts: supervises, can_manage_payroll: pays } = access
  return managerMenuGroups.flatMap((entry) => {
    switch (entry.group ?? entry.key) {
      case 'employee-group':
        if (hr) return keeping(entry, 'employee-profiles')
        return access.can_manage_onboarding_limited ? { ...entry, children: undefined } : []
      case 'shifts-group':
        if (supervises) return { ...entry, children: [...(entry.children ?? []), masterCalendarEntry] }
        return hr || pays ? keeping(entry, 'leaves') : []
      case 'payroll-group':
        return pays ? entry : []
      case 'booking-checkout':
        return supervises || access.can_collect_payments_self ? entry : []
      default:
        return []
    }
  })
}

const OPEN_TO_ALL = [
  'payments-hub',
  'settings',
  '__landing__',
  'available-slots',
  'available-shifts',
  'available-shifts-fullscreen',
] as const

/** The views that a menu allows, none without a menu. The first stands in for any other that is asked for. */
export function allowedViews(menu: readonly ManagerMenuEntry[]): ManagerViewKey[] {
  if (!menu.length) return []
  const listed = menu.flatMap(({ key, group, children = [] }) => {
    const isOwnView = group !== 'shifts-group' && group !== 'payroll-group'
    return [...(isOwnView ? [key] : []), ...children.map((child) => child.key)]
  })
  return [...new Set([...listed, ...OPEN_TO_ALL])]
}
