import type { Backend } from '../core/backend'

const DEMO_EMAIL = 'manager@demo.test'
const DEMO_CODE = '2468'

/** The build settings with which the demo page shows this sandbox's account. */
export const demoAccountSettings = (password: string) => ({
  VITE_DEMO_EMAIL: DEMO_EMAIL,
  VITE_DEMO_PASSWORD: password,
  VITE_DEMO_CODE: DEMO_CODE,
  VITE_DEMO_ENVIRONMENT: 'Sandbox',
})

export function seedDemoAccount({ store }: Backend) {
  const accounts = store.table('accounts')
  const account = accounts.find(({ email }) => email === DEMO_EMAIL)
  if (account) accounts.update(account.id, { fixed_code: DEMO_CODE })
}
