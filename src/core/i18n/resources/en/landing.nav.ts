/*
 * Holds the three labels of `landing.nav` and registers them through `section`.
 */
import { section } from '../../section'

export const landingNavTexts = section('landing.nav', {
  product: 'Product',
  resources: 'Resources',
  pricing: 'Pricing',
})
