/*
 * Lists payout batches under the chosen filters and offers a CSV export, a single new batch, or
 * batches for all active reps. The filters drive the list query and also supply the period for new
 * batches. The request for a single batch is kept here, not in its dialog, so its rep and currency
 * are still there when the dialog is opened again. A bulk run reports through its own dialog,
 * which shows progress and outcomes until it is hidden.
 */
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { useMemo, useState } from 'react'
import { useNavigate } from 'react-router'
import { useLastLoaded } from '@/core/http/useLastLoaded'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { DataTable } from '@/core/ui/table/DataTable'
import { ConsolePage } from '@/platform_admin/shared/ConsolePage'
import { BulkResultsDialog } from './BulkResultsDialog'
import { batchColumns } from './batchColumns'
import { type BatchRequest, lastFullMonth } from './batchRequest'
import { GenerateBatchDialog } from './GenerateBatchDialog'
import { PayoutFilterPanel } from './PayoutFilterPanel'
import { batchPath } from './payoutBatch'
import { saveBatchesCsv } from './payoutCsv'
import { payoutListQuery } from './payoutsApi'
import { useBulkGeneration } from './useBulkGeneration'
import { GENERATE_FAILED } from './useGenerateBatch'
import { usePayoutFilters } from './usePayoutFilters'

/**
 * One shared array, so that `reps` keeps its identity while nothing is loaded. A fresh `[]` on
 * each render would make the memo below compute the columns again every time.
 */
const NO_REPS: never[] = []

export function AdminSalesPayouts() {
  const navigate = useNavigate()
  const view = usePayoutFilters()
  const { year, month } = view.filters
  const query = useQuery(payoutListQuery(view.filters))
  // Read through `useLastLoaded` and not straight from the query, whose data is undefined at first
  // for filters not loaded before.
  const { batches, reps = NO_REPS } = useLastLoaded(query.data).data ?? {}
  const columns = useMemo(() => batchColumns(reps), [reps])
  const bulk = useBulkGeneration()
  // The filter's period is only the starting value here, as state does not follow later filter
  // changes; `openGenerateDialog` brings it up to date.
  const [request, setRequest] = useState<BatchRequest>({ repId: null, year, month, currency: 'usd' })
  const [isGenerating, setIsGenerating] = useState(false)

  // Sets the period anew each time the dialog opens. Year and month fall back separately: with
  // 2024 filtered, no month, and May 2025 as the last full month, the dialog starts at May 2024.
  // The spread keeps the rep and currency chosen earlier.
  function openGenerateDialog() {
    const past = lastFullMonth()
    setRequest({ ...request, year: year || past.year, month: month || past.month })
    setIsGenerating(true)
  }

  // Export looks at `query.data`, not at the last loaded rows, so it stays disabled while new
  // filters have no answer yet and cannot save the old rows under them. The bulk run waits for a
  // finished fetch, because it works from the loaded reps. It takes the period from the filters,
  // but the currency from the single-batch request.
  const actions = (
    <>
      <Button variant="outlined" disabled={!query.data?.batches.length} onClick={() => saveBatchesCsv(batches ?? [])}>
        Export CSV (filtered)
      </Button>
      <Button
        variant="outlined"
        disabled={!batches || query.isFetching || bulk.isPending}
        onClick={() => bulk.run({ reps, year, month, currency: request.currency })}
      >
        Generate for all active reps
      </Button>
      <Button variant="contained" onClick={openGenerateDialog}>
        Generate batch
      </Button>
    </>
  )
  // The generate dialog is mounted only while open, and its edits are merged into `request`, so
  // they outlive it. The bulk dialog reads the request from `bulk.variables`, the values the run
  // was started with, so changing the filters during a run does not alter what it shows.
  return (
    <ConsolePage title="Sales Payouts" help="admin:help" actions={actions}>
      <SectionCard>
        <PayoutFilterPanel
          view={view}
          reps={reps}
          isLoading={query.isFetching}
          onRefresh={() => void query.refetch()}
        />
        <FailureAlert of={bulk} fallback={GENERATE_FAILED} />
        <DataTable
          label="Payout batches"
          columns={columns}
          rows={batches}
          query={query}
          failureText="Failed to load payouts"
          emptyText="No payout batches found."
          onRowClick={({ id }) => void navigate(batchPath(id))}
        />
      </SectionCard>
      {isGenerating && (
        <GenerateBatchDialog
          reps={reps}
          activeOnly={view.activeOnly}
          request={request}
          onChange={(changes) => setRequest({ ...request, ...changes })}
          onClose={() => setIsGenerating(false)}
        />
      )}
      {bulk.isShown && bulk.variables && (
        <BulkResultsDialog request={bulk.variables} outcomes={bulk.data} progress={bulk.progress} onClose={bulk.hide} />
      )}
    </ConsolePage>
  )
}
