/*
 * Shows a compact candidate search as a section within another page. The fields write to one state
 * and the button copies it to a second, which alone feeds the query, so typing sends nothing.
 * Unlike the search page, it keeps no filters in the history and loads a list as soon as it
 * appears.
 */
import TextField from '@mui/material/TextField'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useLastLoaded } from '@/core/http/useLastLoaded'
import { Section } from '@/core/ui/layout/SectionCard'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { SearchForm } from '../staff/SearchForm'
import { ConversionChip } from './ConversionChip'
import { candidateSearchQuery, type FoundCandidate } from './candidateSearch'

/**
 * The first item of each pair is both the key in `typed` and the name of the filter sent; `as
 * const` keeps these as literal types, so that `typed[name]` type-checks.
 */
const FIELDS = [
  ['job_applied', 'Job Applied For'],
  ['recruiter_id', 'Recruiter ID'],
  ['status', 'Status'],
] as const

const columns: Column<FoundCandidate>[] = [
  { label: 'ID', cell: (row) => row.id },
  { label: 'Name', isHeadline: true, cell: (row) => row.name },
  { label: 'Email', cell: (row) => row.email },
  { label: 'Job Applied', cell: (row) => row.job_applied },
  { label: 'Status', cell: (row) => row.status },
  { label: 'Conversion', cell: (row) => <ConversionChip status={row.conversion_status} /> },
]

export function CandidateSearchPanel() {
  const [typed, setTyped] = useState({ job_applied: '', recruiter_id: '', status: '' })
  // The filters are an object from the start, never undefined, so the query is enabled on the
  // first render and asks with three empty texts. Raising `attempt` repeats a search whose filters
  // haven't changed.
  const [sent, setSent] = useState({ filters: typed, attempt: 0 })
  const found = useQuery(candidateSearchQuery(sent.filters, sent.attempt))
  // Rows from the last answer stay on screen while the next search runs or if it fails, with the
  // failure reported by the table through `query`.
  const rows = useLastLoaded(found.data).data

  return (
    <Section title="Candidate Search & Smart Filters">
      <SearchForm
        label="Search candidates"
        isBusy={found.isFetching}
        onSearch={() => setSent({ filters: typed, attempt: sent.attempt + 1 })}
      >
        {FIELDS.map(([name, label]) => (
          <TextField
            key={name}
            label={label}
            value={typed[name]}
            onChange={({ target }) => setTyped({ ...typed, [name]: target.value })}
          />
        ))}
      </SearchForm>
      <DataTable
        key={sent.attempt}
        label="Candidates"
        columns={columns}
        rows={rows}
        pageSize={25}
        query={found}
        failureText="Failed to fetch candidates"
        failureWords="fixed"
        emptyText="No candidates found."
      />
    </Section>
  )
}
