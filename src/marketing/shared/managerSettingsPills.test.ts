/*
 * Runs addresses through isPillActive and compares the names of the pills that light up, joined in
 * the order of managerSettingsPills.
 */
import { expect, test } from 'vitest'
import { isPillActive, managerSettingsPills } from './managerSettingsPills'

// The settings pill has no tabs, so it lights up beside a matching one; 'Payments' also shows that
// case is ignored.
test.each([
  ['/manager/dashboard?view=settings', 'settings'],
  ['/manager/dashboard?view=settings&tab=stripe', 'settings, stripe'],
  ['/manager/dashboard?view=settings&tab=Payments', 'settings, checkout'],
  ['/manager/dashboard?view=settings&tab=other', 'settings'],
  ['/manager/dashboard?tab=stripe', ''],
  ['/manager/dashboard/?view=settings', ''],
  ['/employee/my-time?view=settings', ''],
])('%s lights up: %s', (address, names) => {
  const location = new URL(address, 'http://localhost')
  const active = managerSettingsPills.filter((pill) => isPillActive(pill, location))
  expect(active.map(({ name }) => name).join(', ')).toBe(names)
})
