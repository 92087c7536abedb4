/*
 * Draws ledger entries as a two-column table: what was earned, and which deal, rep and invoice it
 * came from. The caller passes the query itself, and Loaded decides when there are entries to
 * draw.
 */
import { humanizeCode } from '@/core/format'
import { type Load, Loaded } from '@/core/ui/Loaded'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { StatusChip } from '@/core/ui/StatusChip'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { bulleted } from '@/platform_admin/shared/Lines'
import { type CommissionLedgerEntry, formatLedgerAmount } from './commissionLedger'

interface Props {
  query: Load<CommissionLedgerEntry[]>
  nameRep?: (id: number) => string
}

/**
 * An entry of 1500 cents in 'usd' reads "15.00 USD" after its type. The two chips are independent,
 * so an adjustment that is held shows both.
 */
const entryCell = ({ type, amount_cents, currency, status }: CommissionLedgerEntry) => (
  <Row data-wide sx={{ fontWeight: 600, minHeight: 24 }}>
    {`${humanizeCode(type)} • ${formatLedgerAmount(amount_cents, currency)}`}
    {type === 'adjustment' && <StatusChip color="warning" label="Adjustment" />}
    {status === 'held_dispute' && <StatusChip color="warning" label="Held dispute" />}
  </Row>
)

/**
 * Without nameRep the optional call yields undefined in place of a name.
 */
const sourceOf = ({ deal_id, sales_rep_id, stripe_invoice_id }: CommissionLedgerEntry, nameRep: Props['nameRep']) =>
  bulleted(`Deal ${deal_id}`, nameRep?.(sales_rep_id), `Invoice ${stripe_invoice_id}`)

/** The commission ledger: every rep's in the console, and a rep's own, without a name, in the portal. */
export function LedgerTable({ query, nameRep }: Props) {
  const columns: Column<CommissionLedgerEntry>[] = [
    { label: 'Entry', width: '50%', cell: entryCell },
    { label: 'Source', width: '50%', cell: (entry) => <div data-wide>{sourceOf(entry, nameRep)}</div> },
  ]
  // An empty ledger makes the child return false, so no card is drawn and emptyText is never
  // needed.
  return (
    <Loaded query={query} what="ledger" rows={6}>
      {(entries) =>
        entries.length > 0 && (
          <SectionCard>
            <DataTable label="Ledger entries" columns={columns} rows={entries} emptyText={null} />
          </SectionCard>
        )
      }
    </Loaded>
  )
}
