/*
 * Lays out the controls that narrow the batch list. It keeps no state of its own: the values come
 * from the view, and each filter control sends back the field it changes, which the view merges
 * into the rest. The status has two controls on one value, a text field and a segmented choice, so
 * a change in one shows in the other.
 */
import Button from '@mui/material/Button'
import TextField from '@mui/material/TextField'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { Row } from '@/core/ui/layout/Row'
import type { SalesRep } from '../reps/salesRep'
import { BatchStatusFilter } from './BatchStatusChips'
import { PeriodFields } from './PeriodFields'
import { RepSelect } from './RepSelect'
import type { usePayoutFilters } from './usePayoutFilters'

interface Props {
  view: ReturnType<typeof usePayoutFilters>
  reps: readonly SalesRep[]
  isLoading: boolean
  onRefresh: () => void
}

export function PayoutFilterPanel({ view, reps, isLoading, onRefresh }: Props) {
  // The filters hold the rep as text, the selector as a number: '4' becomes 4, an empty text
  // becomes null, and null turns back into an empty text. Clearing empties the period too, instead
  // of returning to the last full month, and leaves the active-only switch alone.
  const { filters, filter, activeOnly, setActiveOnly } = view
  return (
    <>
      <FilterBar>
        <RepSelect
          reps={reps}
          activeOnly={activeOnly}
          value={Number(filters.repId) || null}
          onChange={(id) => filter({ repId: String(id ?? '') })}
          sx={{ '&&&': { flex: '3 1 300px', maxWidth: 'none' } }}
        />
        <PeriodFields value={filters} onChange={filter} />
        <TextField label="Status" value={filters.status} onChange={({ target }) => filter({ status: target.value })} />
      </FilterBar>
      <Row justify="between">
        <Row sx={{ columnGap: 3 }}>
          <BatchStatusFilter value={filters.status} onChange={(status) => filter({ status })} />
          <SwitchField label="Active only" value={activeOnly} onChange={setActiveOnly} />
        </Row>
        <Row>
          <Button variant="outlined" disabled={isLoading} onClick={onRefresh}>
            Refresh
          </Button>
          <Button onClick={() => filter({ repId: '', year: '', month: '', status: '' })}>Clear filters</Button>
        </Row>
      </Row>
    </>
  )
}
