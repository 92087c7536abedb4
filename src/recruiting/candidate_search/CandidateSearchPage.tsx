/*
 * Lets staff search candidates and go on to a resume or a profile. Typed filters stay local until
 * the button is pressed; then they are written into the current history entry, and the query reads
 * them from there and not from the fields. A counter beside them makes each press a new search,
 * even with equal filters. The rows feed a table whose cells cope with candidates lacking a name,
 * an email or a resume.
 */
import Link from '@mui/material/Link'
import Stack from '@mui/material/Stack'
import TextField from '@mui/material/TextField'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { Link as RouterLink, useLocation, useNavigate } from 'react-router'
import { withWords } from '@/core/format'
import { ExternalLink } from '@/core/ui/ExternalLink'
import { SearchSelect } from '@/core/ui/form/SearchSelect'
import { SelectField } from '@/core/ui/form/SelectField'
import { Muted } from '@/core/ui/Muted'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { EmployeePage } from '@/employee/shared/EmployeePage'
import { employeeName } from '@/manager/shared/employee'
import { employeesQuery } from '@/manager/shared/employeesQuery'
import { NOT_AVAILABLE, resolveApiLink } from '../candidate_profile/profileFormats'
import { useResumeTab } from '../candidate_profile/useFileTabs'
import { candidateProfilePath, stageOptions } from '../common/candidateStages'
import { SearchForm } from '../staff/SearchForm'
import { ConversionChip } from './ConversionChip'
import { type CandidateFilters, candidateSearchQuery, type FoundCandidate } from './candidateSearch'

export const CandidateSearchPage = () => (
  <EmployeePage
    tab="candidate-search"
    title="Candidate Search"
    subtitle="Search by name, email, status, or recruiter."
    inCard
  >
    <CandidateSearch />
  </EmployeePage>
)

function ResumeLink({ name, email, resume_url, resume_filename }: FoundCandidate) {
  // Hooks must run on every render, so this one stands before the early returns. The empty email
  // is never requested, since the button that calls `open` is rendered only when there is an
  // email.
  const resume = useResumeTab(email ?? '')
  // Either field is enough to offer a link: the address alone, or the file name from which one can
  // be built.
  if (!resume_url && !resume_filename) return NOT_AVAILABLE
  const label = `Open resume of ${name || email || 'the candidate'}`
  if (email)
    return (
      <Link
        component="button"
        aria-label={label}
        disabled={resume.isPending}
        onClick={() => resume.open(undefined)}
        sx={{ font: 'inherit', verticalAlign: 'baseline' }}
      >
        Open
      </Link>
    )
  // Reached only without an email, when no link can be asked for by candidate. A given address
  // wins; otherwise the file name is encoded into the upload path, so that `cv 1.pdf` becomes
  // `cv%201.pdf` and a slash in the name can't add a path segment.
  const address = resume_url || resolveApiLink(`/uploads/resume/${encodeURIComponent(resume_filename ?? '')}`)
  return (
    <ExternalLink href={address} aria-label={label}>
      Open
    </ExternalLink>
  )
}

const columns: Column<FoundCandidate>[] = [
  {
    label: 'Candidate',
    cell: ({ name, email }) => (
      <div data-wide>
        <strong>{name || NOT_AVAILABLE}</strong>
        <Muted>{email}</Muted>
      </div>
    ),
  },
  { label: 'Status', cell: (row) => withWords(row.status || NOT_AVAILABLE) },
  { label: 'Conversion', cell: (row) => <ConversionChip status={row.conversion_status} /> },
  { label: 'Resume', cell: (row) => <ResumeLink {...row} /> },
  {
    label: 'Profile',
    // The profile's address is made from the email, so a row without one gets plain text and no
    // link.
    cell: ({ name, email }) =>
      email ? (
        <Link component={RouterLink} to={candidateProfilePath(email)} aria-label={`View ${name || email}`}>
          View
        </Link>
      ) : (
        NOT_AVAILABLE
      ),
  },
]

/**
 * The empty value stands for no choice and matches the initial `status` of the form.
 */
const statusOptions = [{ value: '', label: 'Any status' }, ...stageOptions]
/**
 * One shared array, so that the table gets the same `rows` object on each render while there is no
 * data.
 */
const NO_ROWS: FoundCandidate[] = []

function CandidateSearch() {
  // The search stands in the history's entry, so that Back from a profile finds it again.
  const { pathname, state: sent } = useLocation()
  const navigate = useNavigate()
  // On a first visit the history entry holds no state and the fields start empty. After Back they
  // start with the filters last sent. The value is read only on mount, so later navigation within
  // the page doesn't overwrite what is being typed.
  const [typed, setTyped] = useState<CandidateFilters>(sent ?? { q: '', status: '', job_applied: '' })
  // Starts at 0 again on each mount; with filters found in the history the query then runs at
  // once, without a click.
  const [attempt, setAttempt] = useState(0)
  // The entry's state is null before the first search. It is turned into undefined, which keeps
  // the query disabled and the page from listing candidates unasked.
  const found = useQuery(candidateSearchQuery(sent ?? undefined, attempt))
  const recruiters = useQuery(employeesQuery()).data ?? []
  const change = (changes: Partial<CandidateFilters>) => setTyped({ ...typed, ...changes })

  function search() {
    // Replacing the entry keeps one entry for the page however many searches are made, so Back
    // from here leaves the page and doesn't step through old filters.
    void navigate(pathname, { replace: true, state: typed })
    // The count is part of the query key, so pressing the button twice with equal filters still
    // sends two requests. It is also the table's `key`: each search mounts a fresh table, and
    // nothing the old one held, such as its place in the rows, carries over.
    setAttempt(attempt + 1)
  }

  // An emptied recruiter field reports null, which is stored as undefined in the filters and
  // turned back into null for the select.
  return (
    <Stack spacing={2} sx={{ maxWidth: 1100, mx: 'auto' }}>
      <SearchForm label="Search candidates" isBusy={found.isFetching} busyLabel="Searching..." onSearch={search}>
        <TextField label="Name or email" value={typed.q} onChange={({ target }) => change({ q: target.value })} />
        <TextField
          label="Job applied"
          value={typed.job_applied}
          onChange={({ target }) => change({ job_applied: target.value })}
        />
        <SelectField
          label="Status"
          options={statusOptions}
          value={typed.status}
          onChange={(status) => change({ status })}
        />
        <SearchSelect<string | number>
          label="Assigned recruiter"
          placeholder="Any recruiter"
          options={recruiters.map((one) => ({ value: one.id, label: employeeName(one), detail: one.email }))}
          value={typed.recruiter_id ?? null}
          onChange={(id) => change({ recruiter_id: id ?? undefined })}
        />
      </SearchForm>
      <DataTable
        key={attempt}
        label="Candidates"
        columns={columns}
        rows={found.data ?? NO_ROWS}
        pageSize={25}
        query={found}
        failureText="Unable to load candidate results."
        failureWords="fixed"
        emptyText="No candidates found yet. Adjust your filters and search again."
      />
    </Stack>
  )
}
