/*
 * Shows what the job search gave: a line with the count, chips for the active filters, then
 * placeholders, an empty notice or the cards, and page numbers. It fetches nothing and keeps no
 * state; chips, buttons and page numbers all go back through `change` and `clear` to the owner of
 * the filters.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Chip from '@mui/material/Chip'
import Pagination from '@mui/material/Pagination'
import Skeleton from '@mui/material/Skeleton'
import Typography from '@mui/material/Typography'
import { Heading } from '@/core/ui/layout/Heading'
import { Row } from '@/core/ui/layout/Row'
import { column, Sheet, SoftText } from '../portal/pageParts'
import { JobCard } from './JobCard'
import { activeJobFilterChips, jobResultLine } from './jobFilterTexts'
import type { PublicJob } from './publicJob'
import type { PublicJobsPage } from './publicJobsApi'
import type { JobFiltering } from './useJobFilters'

interface Props extends JobFiltering {
  /** Absent until a first page has arrived. */
  loaded?: PublicJobsPage
  /**
   * True while the current filters have no answer yet. `loaded` may be set at the same time,
   * holding the page of the filters before.
   */
  isLoading: boolean
  /**
   * The address depends on where the list is shown, so the owner builds it.
   */
  linkTo: (job: PublicJob) => string
}

const PLACEHOLDERS = 6
/**
 * The zero minimum lets a column shrink below the width of its content; with plain `1fr` a long
 * unbroken title could widen the grid past the screen.
 */
const cardGrid = { ...column(2), gridTemplateColumns: { xs: 'minmax(0, 1fr)', md: 'repeat(2, minmax(0, 1fr))' } }

export function JobResults({ filters, change, clear, loaded, isLoading, linkTo }: Props) {
  // Each chip brings its own `removal`, the change that takes just that filter away, so nothing
  // here needs to know the kinds of filters.
  const chips = activeJobFilterChips(filters)
  // The status line is rendered even without text: its height is reserved, and screen readers
  // announce text that appears in a region already there. While a new search loads, the old cards
  // give way to placeholders, but count and page numbers of the last answer stay. If that search
  // fails, loading ends and the old cards return. A single page, or none, shows no page numbers.
  return (
    <Box sx={column(2)}>
      <Typography variant="caption" role="status" sx={{ minHeight: '1lh' }}>
        {loaded && jobResultLine(loaded.total, filters)}
      </Typography>
      {chips.length > 0 && (
        <Row role="group" aria-label="Active filters">
          {chips.map(({ key, label, removal }) => (
            <Chip key={key} label={label} onClick={() => change(removal)} onDelete={() => change(removal)} />
          ))}
          <Chip label="Clear all" variant="outlined" onClick={clear} />
        </Row>
      )}
      {isLoading && (
        <Box role="status" aria-label="Loading jobs" sx={cardGrid}>
          {Array.from({ length: PLACEHOLDERS }, (_, index) => (
            <Skeleton key={index} variant="rounded" height={190} />
          ))}
        </Box>
      )}
      {!isLoading && loaded?.results.length === 0 && (
        <Sheet gap={1}>
          <Heading>No published jobs right now</Heading>
          <SoftText>Try adjusting filters or check back soon.</SoftText>
          <Button variant="outlined" onClick={clear} sx={{ mt: 1, justifySelf: 'start' }}>
            Clear filters
          </Button>
        </Sheet>
      )}
      {!isLoading && (
        <Box sx={cardGrid}>
          {loaded?.results.map((job) => (
            <JobCard key={job.id} job={job} href={linkTo(job)} />
          ))}
        </Box>
      )}
      {loaded && loaded.total_pages > 1 && (
        <Pagination
          size="small"
          shape="rounded"
          count={loaded.total_pages}
          page={filters.page}
          onChange={(_event, page) => change({ page })}
          sx={{ justifySelf: 'center' }}
        />
      )}
    </Box>
  )
}
