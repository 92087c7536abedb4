/*
 * Lists the weekly attendance summaries, each in a card with its period, its figures and its text.
 * The query and the wording of both lines come from attendanceSummaries, so this page and the
 * small card read alike. Loading and failure are left to Loaded. The note for an empty list stands
 * beside it and waits for an empty array, so it does not appear while the data is still undefined.
 */
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import { EmptyState } from '@/core/ui/EmptyState'
import { Loaded } from '@/core/ui/Loaded'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { StandalonePage } from '@/core/ui/layout/StandalonePage'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { attendanceSummariesQuery, figuresLine, periodOf, SUMMARY_FAILURE } from './attendanceSummaries'

export function AttendanceSummariesPage() {
  // Asks for up to twelve summaries. The number is part of the cache key, so this list and the
  // single summary of the card are stored apart.
  const summaries = useQuery(attendanceSummariesQuery(12))
  return (
    <StandalonePage>
      <WorkspacePageHero
        title="Attendance Summaries"
        subtitle="Weekly AI summaries generated from your shift logs and break tracking. Use them for manager digests and compliance reviews."
        maxWidth={960}
        disableContentCard
      >
        <Stack spacing={2}>
          <Loaded query={summaries} what="attendance summaries" failureText={SUMMARY_FAILURE}>
            {(weeks) =>
              weeks.map((summary) => (
                <SectionCard key={summary.id} title={periodOf(summary)} description={figuresLine(summary)}>
                  <Typography>{summary.summary_text}</Typography>
                </SectionCard>
              ))
            }
          </Loaded>
          {summaries.data?.length === 0 && <EmptyState>No summaries yet.</EmptyState>}
        </Stack>
      </WorkspacePageHero>
    </StandalonePage>
  )
}
