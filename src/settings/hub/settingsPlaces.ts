/**
 * Defines the tabs and sub-tabs of the settings hub and translates the `tab` name in an address
 * into the place to open. The three lists give both the order on the screen and the types, so a
 * key added here is demanded wherever a full record of panels is built.
 */
export const settingsTabs = [
  'workspace',
  'profession',
  'embed',
  'reviews',
  'artistVisibility',
  'clientVideo',
  'billing',
  'integrations',
] as const

export const paymentTabs = ['stripe', 'checkout'] as const

export const integrationTabs = ['activity', 'zapier', 'googleCalendar', 'xero', 'quickbooks', 'easypost'] as const

/** The open tab, and the open sub-tab of each of the two groups. */
export interface SettingsPlace {
  tab: (typeof settingsTabs)[number]
  payment: (typeof paymentTabs)[number]
  integration: (typeof integrationTabs)[number]
}

/** The panels that load and save their own records. */
export type SettingsPanelKey =
  | Exclude<SettingsPlace['tab'], 'workspace' | 'embed' | 'billing' | 'integrations'>
  | SettingsPlace['payment']
  | SettingsPlace['integration']

/**
 * Names must be in lower case, as the name looked up is lowered first, and the first matching row
 * wins. A row states only what differs from the defaults.
 */
const PLACES: [names: string[], place: Partial<SettingsPlace>][] = [
  [['profession'], { tab: 'profession' }],
  [['embed'], { tab: 'embed' }],
  [['reviews', 'reviews-tips'], { tab: 'reviews' }],
  [['artist-visibility', 'artist'], { tab: 'artistVisibility' }],
  [['client-video', 'client'], { tab: 'clientVideo' }],
  [['billing', 'stripe', 'stripe-hub'], { tab: 'billing' }],
  [['checkout', 'payments', 'checkout-pro'], { tab: 'billing', payment: 'checkout' }],
  [['integration-activity', 'activity'], { tab: 'integrations' }],
  [['zapier'], { tab: 'integrations', integration: 'zapier' }],
  [['google', 'google-calendar'], { tab: 'integrations', integration: 'googleCalendar' }],
  [['xero'], { tab: 'integrations', integration: 'xero' }],
  [['quickbooks', 'qb'], { tab: 'integrations', integration: 'quickbooks' }],
  [['easypost'], { tab: 'integrations', integration: 'easypost' }],
]

/** Where the address's `tab` leads; to the first tab when it names none. */
export function settingsPlaceOf(name: string | null): SettingsPlace {
  // A missing name becomes an empty text, which no row holds, so `place` stays undefined and
  // spreading it below adds nothing.
  const [, place] = PLACES.find(([names]) => names.includes(name?.toLowerCase() ?? '')) ?? []
  // `payments` gives the billing tab with `checkout` open and the integrations at `activity`;
  // `stripe-hub` gives the same tab with `stripe` open.
  return { tab: 'workspace', payment: 'stripe', integration: 'activity', ...place }
}

/**
 * Each name allowed here needs a row in `PLACES`, or the link would end at the workspace tab.
 */
export const settingsTabPath = (name: 'checkout' | 'reviews' | 'stripe' | 'stripe-hub') =>
  `/manager/dashboard?view=settings&tab=${name}`
