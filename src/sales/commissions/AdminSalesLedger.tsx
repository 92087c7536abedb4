/*
 * Loads the console's commission ledger and hands the whole query to LedgerTable, with a function
 * that turns a rep's id into a name.
 */
import { useQuery } from '@tanstack/react-query'
import { ConsolePage } from '@/platform_admin/shared/ConsolePage'
import { useRepNames } from '../reps/salesRepsApi'
import { adminLedgerQuery } from './commissionsApi'
import { LedgerTable } from './LedgerTable'

export function AdminSalesLedger() {
  const ledger = useQuery(adminLedgerQuery)
  return (
    <ConsolePage title="Sales Ledger" help="admin:help">
      <LedgerTable query={ledger} nameRep={useRepNames()} />
    </ConsolePage>
  )
}
