/*
 * Shows a rep's payout batches in a table that can be narrowed by year, month and status. All
 * batches are loaded once by the query and filtered here through batchPasses, so changing a filter
 * sends no request of its own. The table gets the filtered rows together with the query they came
 * from.
 */
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import type { Column } from '@/core/ui/table/columns'
import { DataTable } from '@/core/ui/table/DataTable'
import { ConsolePage } from '@/platform_admin/shared/ConsolePage'
import { Lines } from '@/platform_admin/shared/Lines'
import { formatPayoutAmount } from '../../commissions/commissionLedger'
import { BatchStatusChip, BatchStatusFilter } from '../../payouts/BatchStatusChips'
import { PeriodFields } from '../../payouts/PeriodFields'
import type { PayoutBatch } from '../../payouts/payoutBatch'
import { paymentOf, periodOf } from '../../payouts/payoutBatch'
import { repPayoutsQuery } from './earningsApi'
import { batchPasses } from './repFilters'

/**
 * Defined outside the component, so each render passes the same array. An amount is formatted in
 * the currency of its own batch.
 */
const COLUMNS: Column<PayoutBatch>[] = [
  { label: 'Period', noWrap: true, cell: (batch) => <Lines title={periodOf(batch)} /> },
  { label: 'Total', numeric: true, cell: (batch) => formatPayoutAmount(batch.total_payable_cents, batch.currency) },
  { label: 'Status', cell: ({ status }) => <BatchStatusChip status={status} /> },
  { label: 'Payment', cell: (batch) => <Lines details={[paymentOf(batch)]} /> },
]

export function SalesPayouts() {
  const payouts = useQuery(repPayoutsQuery)
  // An empty string sets no limit. PeriodFields and the status filter share this object, so each
  // handler spreads the old values first; without that, choosing a status would drop the period.
  const [filters, setFilters] = useState({ year: '', month: '', status: '' })
  // Undefined until data has arrived, which differs from the empty array left when no batch
  // passes.
  const shown = payouts.data?.filter((batch) => batchPasses(batch, filters))

  return (
    <ConsolePage title="Payouts" help="sales:help">
      <SectionCard>
        <FilterBar
          actions={
            <BatchStatusFilter value={filters.status} onChange={(status) => setFilters({ ...filters, status })} />
          }
        >
          <PeriodFields value={filters} onChange={(period) => setFilters({ ...filters, ...period })} />
        </FilterBar>
        <DataTable label="Payouts" columns={COLUMNS} rows={shown} query={payouts} emptyText="No payouts yet." />
      </SectionCard>
    </ConsolePage>
  )
}
