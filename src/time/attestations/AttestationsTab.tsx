/*
 * Shows the shift attestations that match the shared time filters plus a status and a trigger
 * filter of its own, and exports them as CSV. Both filter sets are held by the parent; a change
 * goes up through a callback, comes back as props and gives the query new parameters. The query
 * result feeds the summary chips and the table, while the export makes a separate request from the
 * same filter values.
 */
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { useMemo } from 'react'
import { saveFile } from '@/core/files/saveFile'
import { useAction } from '@/core/http/useAction'
import { type ChipFacts, Chips } from '@/core/ui/Chips'
import { SelectField } from '@/core/ui/form/SelectField'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { DataTable } from '@/core/ui/table/DataTable'
import { RefreshButton } from '../filters/RefreshButton'
import { TimeFilterBar } from '../filters/TimeFilterBar'
import { paramsOf, type TimeFilters, unlessAll } from '../filters/timeFilters'
import type { TimeFilterState } from '../filters/useTimeFilters'
import { type AttestationList, getAttestationsCsv, timeAttestationsQuery } from '../shared/attestations'
import { attestationColumns } from './attestationColumns'
import { type AttestationFilters, attestationStatuses, attestationTriggers } from './attestationFilters'

interface Props {
  filters: TimeFilterState
  /** The tab's own filters, which the page keeps while another tab is shown. */
  own: AttestationFilters
  /**
   * Receives the complete filter object, not just the changed field, so a caller of it has to
   * spread the current value first or the other choice is lost.
   */
  onOwnChange: (own: AttestationFilters) => void
}

/**
 * Builds one chip per status and then per trigger, in the order of the two option lists. A kind
 * that the summary leaves out counts as 0, and without a summary the empty default gives zeros
 * throughout.
 */
const summaryChips = (summary: AttestationList['summary'] = {}): ChipFacts[] =>
  [...attestationStatuses, ...attestationTriggers].map((kind) => {
    const count = summary[kind.value] ?? 0
    // Only triggers carry a colour, and it shows only above 0: three missed breaks give "Missed
    // break 3" in warning, none gives "Missed break 0" in the default colour.
    return { label: `${kind.label} ${count}`, color: count && 'color' in kind ? kind.color : 'default' }
  })

async function exportCsv(filters: TimeFilters, { status, triggerType: trigger_type }: AttestationFilters) {
  const { from: start_date, to: end_date } = filters.range
  const { recruiter_id, department_id } = paramsOf(filters)
  const file = await getAttestationsCsv({ start_date, end_date, trigger_type, status, recruiter_id, department_id })
  // The range dates serve as request bounds and as part of the name, as in
  // shift_attestations_2026-05-04_2026-05-10.csv.
  saveFile(file, `shift_attestations_${start_date}_${end_date}.csv`)
}

export function AttestationsTab({ filters, own, onOwnChange }: Props) {
  const params = { ...paramsOf(filters.value), status: unlessAll(own.status), trigger_type: unlessAll(own.triggerType) }
  const query = useQuery(timeAttestationsQuery(params))
  // React Query keeps the last data when a refetch fails. Dropping it here stops old rows and
  // counts from standing beside the error.
  const list = query.error ? undefined : query.data
  // Keeps the column array the same between renders until the employee map changes, since the
  // factory returns new cell functions on each call.
  const columns = useMemo(() => attestationColumns(filters.employeesById), [filters.employeesById])
  const download = useAction({
    // Runs on click with the filters of the latest render, whether or not the table has rows.
    mutationFn: () => exportCsv(filters.value, own),
    failureText: 'Unable to export attestations.',
  })

  return (
    <SectionCard
      title="Attestation controls"
      description={
        <>
          Review clock-out and break attestations using the same employee, department, and date filters as Time
          Tracking.
          <Muted variant="caption" component="div">
            Marking an attestation as reviewed only confirms you saw the employee's response. It does not approve or
            change the time entry.
          </Muted>
        </>
      }
      actions={
        <>
          <RefreshButton query={query} />
          <Button
            variant="outlined"
            disabled={query.isFetching}
            loading={download.isPending}
            onClick={() => download.run()}
          >
            Export CSV
          </Button>
        </>
      }
    >
      <TimeFilterBar
        filters={filters}
        isTerse
        archivedLabel="Archived"
        before={
          <SelectField<AttestationFilters['status']>
            label="Status"
            options={[{ value: 'all', label: 'All statuses' }, ...attestationStatuses]}
            value={own.status}
            onChange={(status) => onOwnChange({ ...own, status })}
          />
        }
        after={
          <SelectField<AttestationFilters['triggerType']>
            label="Trigger"
            options={[{ value: 'all', label: 'All triggers' }, ...attestationTriggers]}
            value={own.triggerType}
            onChange={(triggerType) => onOwnChange({ ...own, triggerType })}
          />
        }
      />
      <Chips chips={summaryChips(list?.summary)} />
      <DataTable
        label="Attestations"
        columns={columns}
        rows={list?.items}
        query={query}
        failureText="Failed to load attestations."
        emptyText="No attestations found for this filter."
        maxHeight="75vh"
      />
    </SectionCard>
  )
}
