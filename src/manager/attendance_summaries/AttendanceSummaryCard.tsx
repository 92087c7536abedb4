/*
 * Shows the most recent attendance summary in short, with a link to the full list. It uses the
 * same query as that list with a limit of one, and takes the first entry as the latest, which
 * relies on the order of the answer. An empty list gives no first entry and leads to the note
 * about the next weekly cycle.
 */
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import { Link } from 'react-router'
import { Loaded } from '@/core/ui/Loaded'
import type { Sx } from '@/core/ui/layout/mergeSx'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { attendanceSummariesQuery, figuresLine, periodOf, SUMMARY_FAILURE } from './attendanceSummaries'

/**
 * The owner decides whether the card keeps itself current: without an interval, nothing is fetched
 * on a timer. Late clock-ins are left out of the figures here.
 */
export function AttendanceSummaryCard({ refetchInterval, sx }: { refetchInterval?: number; sx?: Sx }) {
  const summaries = useQuery({ ...attendanceSummariesQuery(1), refetchInterval })
  return (
    <SectionCard title="Attendance summary" sx={sx}>
      <Loaded query={summaries} what="the attendance summary" failureText={SUMMARY_FAILURE} rows={2}>
        {([latest]) =>
          latest ? (
            <Stack spacing={1}>
              <Typography variant="subtitle2">{periodOf(latest)}</Typography>
              <Typography>{latest.summary_text}</Typography>
              <Muted>{figuresLine(latest, ['shift_count', 'missed_breaks', 'overtime_shifts'])}</Muted>
            </Stack>
          ) : (
            <Muted>No summaries yet. They will appear after your next weekly cycle.</Muted>
          )
        }
      </Loaded>
      <Row>
        <Button size="small" component={Link} to="/manager/attendance-summaries">
          View details
        </Button>
      </Row>
    </SectionCard>
  )
}
