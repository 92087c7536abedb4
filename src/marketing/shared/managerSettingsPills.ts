import type { settingsTabTexts } from '@/core/i18n/resources/en/settings.tabs'

interface SettingsPill {
  name: keyof typeof settingsTabTexts.english
  to: string
  /** Values of `tab` in the address that show this pill's settings; any when absent. */
  tabs?: string[]
}

const SETTINGS = '/manager/dashboard?view=settings'

/** Shortcuts into the manager's settings. */
export const managerSettingsPills: SettingsPill[] = [
  { name: 'settings', to: SETTINGS },
  { name: 'stripe', to: `${SETTINGS}&tab=stripe-hub`, tabs: ['stripe-hub', 'stripe', 'stripehub'] },
  {
    name: 'checkout',
    to: `${SETTINGS}&tab=checkout`,
    tabs: ['checkout', 'checkout-pro', 'checkout-pro-payments', 'payments'],
  },
]

export function isPillActive({ tabs }: SettingsPill, { pathname, search }: { pathname: string; search: string }) {
  const query = new URLSearchParams(search)
  if (pathname !== '/manager/dashboard' || query.get('view') !== 'settings') return false
  return !tabs || tabs.includes((query.get('tab') ?? '').toLowerCase())
}
