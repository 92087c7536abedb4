/*
 * Combines the tenant's currency with the provider's own services to show a price.
 */
import { useQuery } from '@tanstack/react-query'
import { formatMoney } from '@/core/money/formatMoney'
import type { PublicService } from '../shared/publicService'
import { useTenantCurrency } from '../shared/useTenantCurrency'
import { asGivenBy, providerServicesQuery } from './providersApi'

interface Props {
  slug: string
  service: PublicService
  providerId: number | string
}

/** What this provider takes for the service; nothing until it is known. */
export function ProviderPrice({ slug, service, providerId }: Props) {
  const currency = useTenantCurrency(slug)
  // Asks without a department, unlike OfferedServices.
  const own = useQuery(providerServicesQuery(slug, providerId))
  // The price comes from what asGivenBy makes of the service and the provider's list, not directly
  // from the service, so providers can differ.
  return own.data && currency ? formatMoney(asGivenBy(service, own.data).base_price, currency) : ''
}
