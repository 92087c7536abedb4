/*
 * Draws the filters for the list of inbound calls and reports each change as a partial update.
 * Apart from the list of reps it keeps no data here: the values come from the owner, which has to
 * merge the changes and pass them back for the fields to move.
 */
import TextField from '@mui/material/TextField'
import type { Option } from '@/core/ui/form/SelectField'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { DebouncedSearch } from '../common/DebouncedSearch'
import { DATE_TIME_INPUT } from '../common/inputs'
import { asOptions, distinct, orNone } from '../common/options'
import { useCrmReps } from '../crm/crmQueries'
import type { InboundCall, InboundCallFilters } from './inboundCall'

interface Props {
  filters: InboundCallFilters
  calls: readonly InboundCall[]
  onChange: (changes: Partial<InboundCallFilters>) => void
}

/**
 * The empty key stands for no restriction, the same value that the other choices use for All.
 */
const DEPARTMENTS = optionsOf({ '': 'All', sales: 'Sales', support: 'Support', billing: 'Billing' })

export function InboundCallFilterBar({ filters, calls, onChange }: Props) {
  const reps = useCrmReps()
  // The choices come from the calls handed in, each status once and in alphabetical order, so a
  // status that none of them has is not offered.
  const statuses = distinct(calls.map(({ status }) => status)).sort((a, b) => a.localeCompare(b))

  // The text of the input is passed on as typed; no time zone is applied here.
  const moment = (name: 'date_from' | 'date_to', label: string) => (
    <TextField
      label={label}
      value={filters[name]}
      onChange={({ target }) => onChange({ [name]: target.value })}
      {...DATE_TIME_INPUT}
    />
  )
  const choice = (name: 'department_key' | 'rep_id' | 'status', label: string, options: Option[]) => (
    <SelectField
      label={label}
      value={filters[name]}
      options={options}
      onChange={(value) => onChange({ [name]: value })}
    />
  )
  // The filter is a boolean but a select works with strings, so true is shown as "on" and false as
  // the empty choice, and the comparison turns the pick back into a boolean.
  const only = (name: 'has_recording' | 'voicemail_only', label: string, onLabel: string) => (
    <SelectField
      label={label}
      value={filters[name] ? 'on' : ''}
      options={optionsOf({ '': 'All', on: onLabel })}
      onChange={(value) => onChange({ [name]: value === 'on' })}
    />
  )

  // The caller search is the one field that gets no value from the filters; it only reports what
  // to search for.
  return (
    <AutoGrid sx={{ gap: 1.5 }}>
      {moment('date_from', 'Date from')}
      {moment('date_to', 'Date to')}
      {choice('department_key', 'Department', DEPARTMENTS)}
      {choice('rep_id', 'Rep', orNone('All', reps.options))}
      {choice('status', 'Status', orNone('All', asOptions(statuses)))}
      <DebouncedSearch label="Caller" onSearch={(caller) => onChange({ caller })} />
      {only('has_recording', 'Recording', 'Has recording')}
      {only('voicemail_only', 'Voicemail', 'Voicemail only')}
    </AutoGrid>
  )
}
