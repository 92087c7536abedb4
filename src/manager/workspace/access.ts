import type { StaffAccessFlags } from '@/core/session/useCurrentUser'
import type { ManagerViewKey } from '../shared/managerViews'
import {
  checkoutEntry,
  employeeGroup,
  type ManagerMenuEntry,
  managerMenuGroups,
  masterCalendarEntry,
  payrollGroup,
  shiftsGroup,
} from './managerMenu'

const only = (key: ManagerViewKey, group: typeof employeeGroup | typeof shiftsGroup): ManagerMenuEntry => ({
  ...group,
  children: group.children.filter((child) => child.key === key),
})

/** The menu that somebody's access flags give them. */
export function menuFor(access: StaffAccessFlags): ManagerMenuEntry[] {
  if (access.is_manager) return managerMenuGroups
  const { can_manage_onboarding: hr, can_manage_shifts: supervises, can_manage_payroll: pays } = access
  const menu: (ManagerMenuEntry | false)[] = [
    hr && only('employee-profiles', employeeGroup),
    !hr && access.can_manage_onboarding_limited && { ...employeeGroup, children: undefined },
    supervises && { ...shiftsGroup, children: [...shiftsGroup.children, masterCalendarEntry] },
    // The group's own view, the bookable slots, is no work of theirs.
    !supervises && (hr || pays) && { ...only('leaves', shiftsGroup), key: 'leaves' },
    pays && payrollGroup,
    (supervises || access.can_collect_payments_self) && checkoutEntry,
  ]
  return menu.filter((entry) => entry !== false)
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
    const own = group === 'shifts-group' ? [] : [key]
    return [...own, ...children.map((child) => child.key)]
  })
  return [...new Set([...listed, ...OPEN_TO_ALL])]
}
