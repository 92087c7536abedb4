// @vitest-environment jsdom
import { expect, test } from 'vitest'
import { managerViews } from '@/app/hosted/managerViews'
import { accessOf, type StaffAccessFlags } from '@/core/session/useCurrentUser'
import { allowedViews, menuFor } from './access'
import { viewOfAddress } from './viewOfAddress'

type Flag = keyof StaffAccessFlags

/**
 * Turns a list of flags into a user and builds that user's menu: ['can_manage_shifts'] becomes {
 * id: 1, can_manage_shifts: true }. Flags that are not listed are absent, not false.
 */
const menuWith = (flags: Flag[]) =>
  menuFor(accessOf({ id: 1, ...Object.fromEntries(flags.map((flag) => [flag, true])) }))

/**
 * Views expected after the menu's own for every set of flags below that gives a menu. Order counts
 * in these strings, because ManagerDashboard falls back to the first allowed view.
 */
const OPEN = 'payments-hub settings __landing__ available-slots available-shifts available-shifts-fullscreen'
const PEOPLE = 'employee-management employee-profiles'
const SHIFTS =
  'team shift-monitoring time-tracking time-tracking-fraud time-tracking-locations leaves swap-approvals master-calendar'
const PAYROLL = 'payroll saved-payrolls Tax roe T4 W2 payroll-raw payroll-audit invoices'

test.each<[Flag[], string[], string]>([
  [[], [], ''],
  [['can_manage_onboarding_limited'], ['employee-group'], 'employee-management'],
  [['can_manage_onboarding'], ['employee-group', 'shifts-group'], `${PEOPLE} leaves`],
  [['can_manage_shifts'], ['shifts-group', 'booking-checkout'], `${SHIFTS} booking-checkout`],
  [['can_manage_payroll'], ['shifts-group', 'payroll-group'], `leaves ${PAYROLL}`],
  [['can_collect_payments_self'], ['booking-checkout'], 'booking-checkout'],
  [
    ['can_manage_payroll', 'can_manage_onboarding'],
    ['employee-group', 'shifts-group', 'payroll-group'],
    `${PEOPLE} leaves ${PAYROLL}`,
  ],
])('the flags %j give the menu %j, and its views', (flags, entries, views) => {
  const menu = menuWith(flags)
  // Entries without a group, such as booking-checkout, are named by their key.
  expect(menu.map(({ group, key }) => group ?? key)).toEqual(entries)
  // With no flags the expected string stays empty, so even the views in OPEN are closed to someone
  // without a menu.
  expect(allowedViews(menu).join(' ')).toBe(views && `${views} ${OPEN}`)
})

test('a group that holds leaves alone opens them', () => {
  // A header's key is the view that its click opens, so it has to be one that the user may see.
  for (const flag of ['can_manage_onboarding', 'can_manage_payroll'] as const)
    expect(menuWith([flag]).find(({ group }) => group === 'shifts-group')?.key).toBe('leaves')
  // With the shifts flag the same group leads to available-slots instead.
  expect(menuWith(['can_manage_shifts'])[0]?.key).toBe('available-slots')
})

test('a manager may open all 47 views, the employees first', () => {
  const allowed = allowedViews(menuWith(['is_manager']))
  expect(allowed).toHaveLength(47)
  // The first key is what ManagerDashboard shows when the view asked for is not allowed.
  expect(allowed[0]).toBe('employee-management')
  // Comparing sets ignores order and catches a key that exists on one side alone; the length above
  // catches duplicates, which a set would hide.
  expect(new Set(allowed)).toEqual(new Set(Object.keys(managerViews)))
})

test.each([
  ['/manager/payroll', '', 'payroll'],
  ['/manager/dashboard', '', '__landing__'],
  ['/manager/dashboard', '?view=overview', 'overview'],
  ['/manager/overview', '?view=team', 'overview'],
  ['/manager/dashboard', '?view=team&support_session=7', 'website-pages'],
])('%s%s names the view %s', (pathname, search, view) => {
  // In these cases ?view counts on the dashboard path, while /manager/overview keeps its own view
  // despite ?view=team. A support session overrides the view asked for and leads to website-pages.
  expect(viewOfAddress({ pathname, search })).toBe(view)
})
