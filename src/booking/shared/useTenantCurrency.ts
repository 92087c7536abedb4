import { useQuery } from '@tanstack/react-query'
import { getDisplayCurrency } from '@/core/money/currency'
import { companyCurrency, companyInfoQuery } from './publicSettings'

/**
 * The currency of the tenant's prices; null while it is on its way. What the browser remembers may be the currency of
 * another tenant, and counts only when this one cannot be asked.
 */
export function useTenantCurrency(slug: string): string | null {
  const company = useQuery(companyInfoQuery(slug))
  if (company.isLoading) return null
  return company.data ? companyCurrency(company.data) : getDisplayCurrency()
}
