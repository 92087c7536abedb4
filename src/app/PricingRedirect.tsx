import { useEffect } from 'react'
import { marketingUrl } from '@/core/hosts/origins'
import { browser } from '@/core/platform/browser'

/** Leaves the application for an outside address. */
export function ExternalRedirect({ to }: { to: string }) {
  useEffect(() => browser.open(to), [to])
  return null
}

export const PricingRedirect = () => <ExternalRedirect to={`${marketingUrl('/en/pricing')}?from=app`} />
