interface SettingsPill {
  label: string
  to: string
  /** Values of `tab` in the address that show this pill's settings; any when absent. */
  tabs?: string[]
}

const SETTINGS = '/manager/dashboard?view=settings'

/** Shortcuts into the manager's settings. */
export const managerSettingsPills: SettingsPill[] = [
  { label: 'Settings', to: SETTINGS },
  { label: 'Stripe Hub', to: `${SETTINGS}&tab=stripe-hub`, tabs: ['stripe-hub', 'stripe', 'stripehub'] },
  {
    label: 'Ruvuzova Vuv & Payments',
    to: `${SETTINGS}&tab=checkout`,
    tabs: ['checkout', 'checkout-pro', 'checkout-pro-payments', 'payments'],
  },
]

export function isPillActive({ tabs }: SettingsPill, { pathname, search }: { pathname: string; search: string }) {
  const query = new URLSearchParams(search)
  if (pathname !== '/manager/dashboard' || query.get('view') !== 'settings') return false
  return !tabs || tabs.includes((query.get('tab') ?? '').toLowerCase())
}
