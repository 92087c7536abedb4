/*
 * Lets the user search, filter and sort the lead list. The filters are held by the caller: each
 * select shows its value from there and reports a change as a partial object with the one changed
 * field. The search box reports only its text, in the same form.
 */
import Box from '@mui/material/Box'
import { memo } from 'react'
import type { Option } from '@/core/ui/form/SelectField'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { DebouncedSearch } from '../../common/DebouncedSearch'
import { asOptions, orNone } from '../../common/options'
import { useCrmReps } from '../crmQueries'
import type { LeadFilters } from '../records/leadFilters'
import { LEAD_FLAG_FILTERS, LEAD_SORTS, leadFilterChoices } from '../records/leadFilters'
import type { SalesLead } from '../records/salesLead'

interface Props {
  filters: LeadFilters
  leads: readonly SalesLead[]
  onChange: (changes: Partial<LeadFilters>) => void
}

/**
 * The empty key is the choice that filters nothing, as the orNone entries are for the other
 * selects.
 */
const CALLBACK_STATES = { '': 'Any callback state', due: 'Due now', scheduled: 'Scheduled', none: 'No callback' }

/**
 * Being memoized, it renders again on typing elsewhere only if a prop changed, so the caller
 * should pass a stable onChange.
 */
export const LeadFilterPanel = memo(function LeadFilterPanel({ filters, leads, onChange }: Props) {
  const reps = useCrmReps()
  // Statuses, sources and outcomes are drawn from the leads passed in, not from a fixed list.
  const { statuses, sources, outcomes } = leadFilterChoices(leads)
  // The first item of each entry both reads the current value and names the field that is changed,
  // so it must be a key of the filters.
  const selects: [keyof LeadFilters, string, Option[]][] = [
    ['status', 'Status', orNone('All statuses', asOptions(statuses))],
    ['assigned_rep_id', 'Assigned rep', orNone('All reps', reps.options)],
    ['source', 'Source', orNone('All sources', asOptions(sources))],
    ['flag', 'Flags', orNone('All flags', optionsOf(LEAD_FLAG_FILTERS))],
    ['outcome', 'Outcome', orNone('All outcomes', asOptions(outcomes))],
    ['callback_state', 'Callback', optionsOf(CALLBACK_STATES)],
    ['sort_by', 'Sort by', optionsOf(LEAD_SORTS)],
    ['sort_dir', 'Direction', optionsOf({ desc: 'Newest first', asc: 'Oldest first' })],
  ]

  return (
    <>
      <DebouncedSearch label="Search company, contact, email, phone, website" onSearch={(q) => onChange({ q })} />
      <Box
        sx={{
          display: 'grid',
          gap: 1.5,
          gridTemplateColumns: { xs: 'repeat(2, minmax(0, 1fr))', md: 'repeat(4, minmax(0, 1fr))' },
        }}
      >
        {selects.map(([name, label, options]) => (
          <SelectField
            key={name}
            label={label}
            options={options}
            value={filters[name]}
            onChange={(value) => onChange({ [name]: value })}
          />
        ))}
      </Box>
    </>
  )
})
