/*
 * Shows upcoming interviews and client appointments as two paged lists fed by a single request.
 * The raw blocks are normalized as part of the load, so the lists receive meetings that are
 * readable and sorted by start. The date range and page size live in one place and apply to both
 * lists, while a list keeps its own page number. Filtering and paging happen in the browser, so a
 * new filter sends no request.
 */
import Alert from '@mui/material/Alert'
import Divider from '@mui/material/Divider'
import Pagination from '@mui/material/Pagination'
import Stack from '@mui/material/Stack'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { DateField } from '@/core/dates/DateField'
import { todayIn } from '@/core/dates/formatDate'
import { apiClient } from '@/core/http/apiClient'
import { keptFresh } from '@/core/http/keptFresh'
import { SelectField } from '@/core/ui/form/SelectField'
import { Loaded } from '@/core/ui/Loaded'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { EmployeePage } from '../shared/EmployeePage'
import { MeetingRow } from './MeetingRow'
import { type Meeting, type MeetingBlock, meetingsBetween, normalizeMeetingBlocks } from './meetingBlocks'

const LISTS = {
  interviews: {
    title: 'Upcoming Candidate Interviews',
    description: 'Keep your recruiting team ahead of the next conversations.',
    emptyText: 'No upcoming candidate interviews.',
  },
  appointments: {
    title: 'Upcoming Client Appointments',
    description: 'See who your recruiting team is meeting next.',
    emptyText: 'No upcoming client appointments.',
  },
}
const PAGE_SIZES = [10, 20, 50].map((value) => ({ value, label: `${value} per page` }))

/**
 * The keys returned here must match those of LISTS, because the agenda uses one kind to pick both
 * the texts and the meetings. A null body or a missing list ends up as an empty list.
 */
async function loadMeetings() {
  const { data } = await apiClient.get<Partial<
    Record<'candidate_blocks' | 'appointment_blocks', MeetingBlock[]>
  > | null>('/my-availability')
  return {
    interviews: normalizeMeetingBlocks(data?.candidate_blocks),
    appointments: normalizeMeetingBlocks(data?.appointment_blocks),
  }
}

export const UpcomingMeetingsPage = () => (
  <EmployeePage
    tab="upcoming-meetings"
    title="Upcoming Meetings"
    subtitle="Stay ahead of scheduled candidate interviews and client appointments."
  >
    <Agenda />
  </EmployeePage>
)

function Agenda() {
  const query = useQuery({ queryKey: ['upcoming-meetings'], queryFn: loadMeetings, ...keptFresh })
  // The range starts today and has no end, which hides past meetings at first. Clearing this field
  // lifts the lower bound and brings them back.
  const [from, setFrom] = useState(() => todayIn())
  const [to, setTo] = useState('')
  const [pageSize, setPageSize] = useState(10)
  const filter = { from, to, pageSize }
  return (
    <Stack spacing={2}>
      <SectionCard>
        <FilterBar>
          <DateField label="From date" value={from} onChange={({ target }) => setFrom(target.value)} />
          <DateField label="To date" value={to} onChange={({ target }) => setTo(target.value)} />
          <SelectField label="Rows per page" value={pageSize} onChange={setPageSize} options={PAGE_SIZES} />
        </FilterBar>
      </SectionCard>
      <Loaded query={query} what="upcoming meetings">
        {(lists) =>
          (['interviews', 'appointments'] as const).map((kind) => (
            // A new filter makes a new list, which starts on its first page.
            <MeetingList key={[kind, from, to, pageSize].join()} kind={kind} meetings={lists[kind]} {...filter} />
          ))
        }
      </Loaded>
    </Stack>
  )
}

interface ListProps {
  /**
   * Picks the texts, and also decides whether the rows are drawn as interviews or as client
   * visits.
   */
  kind: keyof typeof LISTS
  meetings: Meeting[]
  from: string
  to: string
  pageSize: number
}

function MeetingList({ kind, meetings, from, to, pageSize }: ListProps) {
  const { title, description, emptyText } = LISTS[kind]
  // This is the page the user asked for, which can lie beyond the end once the list gets shorter;
  // use the bounded page below for display.
  const [chosenPage, setPage] = useState(1)
  // Filtered before paging, so that the page count and the slices refer to the meetings that pass.
  const passing = meetingsBetween(meetings, from, to)
  // An empty list still counts as one page, which keeps the page number at 1 or more. With 23
  // meetings and 10 per page, 23 / 10 rounds up to 3, and page 3 slices from 20 to 30 and shows
  // the last three.
  const pageCount = Math.max(1, Math.ceil(passing.length / pageSize))
  // A refetch does not change the list's key, so the chosen page survives it. If page 3 was chosen
  // and 12 meetings remain at 10 per page, there are 2 pages and the second is shown.
  const page = Math.min(chosenPage, pageCount)
  return (
    <SectionCard title={title} description={description}>
      {!passing.length && (
        <Alert severity="info" variant="outlined">
          {emptyText}
        </Alert>
      )}
      <Stack spacing={2} divider={<Divider />}>
        {passing.slice((page - 1) * pageSize, page * pageSize).map((meeting) => (
          <MeetingRow
            key={meeting.id ?? `${meeting.startIso}_${meeting.candidate_email}`}
            meeting={meeting}
            isInterview={kind === 'interviews'}
          />
        ))}
      </Stack>
      <Pagination
        aria-label={`Pages of ${title}`}
        count={pageCount}
        page={page}
        onChange={(_event, next) => setPage(next)}
        sx={{ alignSelf: 'end' }}
      />
    </SectionCard>
  )
}
