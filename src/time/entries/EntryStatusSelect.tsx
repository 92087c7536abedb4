/*
 * Offers the approval statuses plus "all" as a select that reads and writes the status held in the
 * list state.
 */
import { SelectField } from '@/core/ui/form/SelectField'
import { approvalStatusOptions } from '../shared/timeEntryChips'
import type { TimeEntriesState } from './useTimeEntries'

const OPTIONS = [{ value: 'all', label: 'All statuses' }, ...approvalStatusOptions]

export const EntryStatusSelect = ({ list }: { list: TimeEntriesState }) => (
  <SelectField label="Status" options={OPTIONS} value={list.status} onChange={list.setStatus} />
)
