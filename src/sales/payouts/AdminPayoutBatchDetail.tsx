/*
 * Shows one payout batch, chosen by the id in the address, with its card, its ledger entries and
 * buttons to export or copy it. One query feeds the whole page. The button row stands outside the
 * loading wrapper, so the way back works while the batch loads or after it has failed, and the
 * other buttons wait for their data. Changes of status are made in the card, which gets the
 * fetching state so that it can lock its buttons.
 */
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { Link, useLocation, useNavigate, useParams } from 'react-router'
import { formatDateTime } from '@/core/dates/formatDate'
import { humanizeCode } from '@/core/format'
import { BackIcon } from '@/core/ui/BackIcon'
import { CopyButton } from '@/core/ui/CopyButton'
import { Loaded } from '@/core/ui/Loaded'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { ConsolePage } from '@/platform_admin/shared/ConsolePage'
import { Lines } from '@/platform_admin/shared/Lines'
import { type CommissionLedgerEntry, formatPayoutAmount } from '../commissions/commissionLedger'
import { repProfilePath } from '../reps/salesRep'
import { useRepNames } from '../reps/salesRepsApi'
import { BatchCard } from './BatchCard'
import { payoutSummary } from './payoutBatch'
import { saveEntriesCsv } from './payoutCsv'
import { batchQuery } from './payoutsApi'

const entryColumns: Column<CommissionLedgerEntry>[] = [
  {
    label: 'Entry',
    width: '30%',
    // Amounts are held in cents, with the currency on each entry, so every line is formatted with
    // its own currency.
    cell: ({ type, amount_cents, currency }) => (
      <Lines title={`${humanizeCode(type)} • ${formatPayoutAmount(amount_cents, currency)}`} />
    ),
  },
  {
    label: 'Source',
    width: '70%',
    // Gives only details and no title: the ids that an entry came from, then its creation time.
    cell: ({ deal_id, company_id, stripe_invoice_id, created_at }) => (
      <Lines
        details={[
          `Deal ${deal_id} • Company ${company_id} • Invoice ${stripe_invoice_id}`,
          `Created: ${formatDateTime(created_at)}`,
        ]}
      />
    ),
  },
]

export function AdminPayoutBatchDetail() {
  const navigate = useNavigate()
  // Route parameters are typed as possibly undefined; the default keeps the id a string for the
  // query, the title and the export.
  const { batchId = '' } = useParams()
  const query = useQuery(batchQuery(batchId))
  // Before the data is there, `batch` is undefined and `entries` is an empty list. That alone
  // disables copy and export and hides the link to the rep.
  const { batch, entries = [] } = query.data ?? {}
  const nameRep = useRepNames()
  // A batch that was opened by its address has no page of ours before it.
  const isFirstPage = useLocation().key === 'default'
  // React Router gives the key 'default' to a location that it did not navigate to itself. Going
  // back one step could then leave the app, so the list is opened instead. Otherwise a step back
  // returns to the previous page as the history has it.
  const goBack = () => (isFirstPage ? navigate('/admin/sales/payouts') : navigate(-1))

  // The id as key mounts the page content afresh when the address changes to another batch. A
  // dialog opened in the card for one batch therefore cannot stay open over the next. The rep's
  // name is looked up separately from the batch, both for the summary text and for the card's
  // title.
  return (
    <ConsolePage key={batchId} title={`Payout Batch #${batchId}`}>
      <Row>
        <Button size="small" variant="outlined" startIcon={<BackIcon />} onClick={goBack}>
          Back to payouts
        </Button>
        {batch?.sales_rep_id && (
          <Button size="small" variant="outlined" component={Link} to={repProfilePath(batch.sales_rep_id)}>
            View Rep profile
          </Button>
        )}
        <Button
          size="small"
          variant="outlined"
          disabled={!entries.length}
          onClick={() => saveEntriesCsv(batchId, entries)}
        >
          Export CSV (entries)
        </Button>
        <CopyButton
          label="Copy payout summary"
          disabled={!batch}
          text={batch ? payoutSummary(batch, nameRep(batch.sales_rep_id)) : ''}
          copiedText="Summary copied"
          failureText=""
        />
      </Row>
      <Loaded query={query} what="payout batch" failureText="Failed to load payout batch" rows={6}>
        {(detail) => (
          <>
            <BatchCard {...detail} rep={nameRep(detail.batch.sales_rep_id)} isLoading={query.isFetching} />
            <SectionCard>
              <DataTable label="Entries" columns={entryColumns} rows={entries} emptyText="This batch has no entries." />
            </SectionCard>
          </>
        )}
      </Loaded>
    </ConsolePage>
  )
}
