/*
 * Shows the rep's commission ledger: the page starts the query and hands LedgerTable the whole
 * query, not just its rows.
 */
import { useQuery } from '@tanstack/react-query'
import { ConsolePage } from '@/platform_admin/shared/ConsolePage'
import { LedgerTable } from '../../commissions/LedgerTable'
import { repLedgerQuery } from './earningsApi'

export function SalesLedger() {
  const ledger = useQuery(repLedgerQuery)
  return (
    <ConsolePage title="Ledger" help="sales:help">
      <LedgerTable query={ledger} />
    </ConsolePage>
  )
}
