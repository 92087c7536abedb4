import { useQuery } from '@tanstack/react-query'
import { connectionStatusQuery } from '../accounting/accountingApi'

export { connectionStatusQuery }

/** A business that keeps its books in the other service has no use for this one. */
export const useOtherService = (provider: 'xero' | 'quickbooks') =>
  useQuery(connectionStatusQuery(provider === 'xero' ? 'quickbooks' : 'xero')).data?.connected === true
