import { section } from '../../section'

/** The tabs of the settings, which the header's links name too. */
export const settingsTabTexts = section('settings.tabs', {
  settings: 'Settings',
  workspace: 'Workspace',
  profession: 'Profession',
  embed: 'Embed',
  reviews: 'Reviews & Tips',
  artistVisibility: 'Artist Visibility',
  clientVideo: 'Client Video',
  billing: 'Billing',
  integrations: 'Integration activity',
  stripe: 'Stripe Hub',
  checkout: 'Checkout & Payments',
})
