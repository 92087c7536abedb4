import { expect, test } from 'vitest'
import { isPillActive, managerSettingsPills } from './managerSettingsPills'

test.each([
  ['/manager/dashboard?view=settings', 'Settings'],
  ['/manager/dashboard?view=settings&tab=stripe', 'Settings, Stripe Hub'],
  ['/manager/dashboard?view=settings&tab=Payments', 'Settings, Ruvuzova Vuv & Payments'],
  ['/manager/dashboard?view=settings&tab=other', 'Settings'],
  ['/manager/dashboard?tab=stripe', ''],
  ['/manager/dashboard/?view=settings', ''],
  ['/employee/my-time?view=settings', ''],
])('%s lights up: %s', (address, labels) => {
  const location = new URL(address, 'http://localhost')
  const active = managerSettingsPills.filter((pill) => isPillActive(pill, location))
  expect(active.map(({ label }) => label).join(', ')).toBe(labels)
})
