import { useEffect } from 'react'
import { marketingUrl } from '@/core/hosts/origins'
import { browser } from '@/core/platform/browser'

/** Leaves for the product's own site. */
export function PricingRedirect() {
  useEffect(() => browser.replace(`${marketingUrl('/en/pricing')}?from=app`), [])
  return null
}
