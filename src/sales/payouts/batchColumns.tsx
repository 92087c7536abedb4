/*
 * Describes the columns of a table of batches: a summary that links to the batch, the status, and
 * a button to the rep's profile. They are built from the list of reps, because a batch carries
 * just the rep's id and the name is looked up in that list.
 */
import Button from '@mui/material/Button'
import Link from '@mui/material/Link'
import { Link as RouterLink } from 'react-router'
import type { Column } from '@/core/ui/table/DataTable'
import { Lines } from '@/platform_admin/shared/Lines'
import { formatPayoutAmount } from '../commissions/commissionLedger'
import { repOf, repProfilePath, type SalesRep } from '../reps/salesRep'
import { BatchStatusChip } from './BatchStatusChips'
import { batchPath, type PayoutBatch, paymentOf, periodOf } from './payoutBatch'

/**
 * The payment line is there for unpaid batches too, with placeholders for the method and the
 * reference.
 */
function batchLines(batch: PayoutBatch, rep: string) {
  const { id, total_payable_cents, currency, status } = batch
  return (
    <Lines
      title={
        <Link component={RouterLink} to={batchPath(id)}>
          Batch #{id} • {rep}
        </Link>
      }
      details={[
        `Period ${periodOf(batch)} • ${formatPayoutAmount(total_payable_cents, currency)}`,
        `Status: ${status} • ${paymentOf(batch)}`,
      ]}
    />
  )
}

/**
 * The cells keep the list they were built with, so the columns have to be built again when the
 * reps change.
 */
export const batchColumns = (reps: readonly SalesRep[]): Column<PayoutBatch>[] => [
  {
    label: 'Batch',
    cell: (batch) => batchLines(batch, repOf(reps, batch.sales_rep_id)),
  },
  { label: 'Status', cell: ({ status }) => <BatchStatusChip status={status} /> },
  {
    label: 'Rep',
    isAction: true,
    cell: ({ sales_rep_id }) => (
      <Button size="small" component={RouterLink} to={repProfilePath(sales_rep_id)}>
        View Rep
      </Button>
    ),
  },
]
