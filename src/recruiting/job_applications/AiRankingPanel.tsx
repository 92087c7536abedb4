/*
 * Shows a job's stored AI rankings and lets the user start a new ranking run. The caller owns the
 * rankings query and the number of top places. A finished run is written into the query cache,
 * from where it returns through `rankings` and is drawn as one folded row per applicant.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import LinearProgress from '@mui/material/LinearProgress'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { type UseQueryResult, useQueryClient } from '@tanstack/react-query'
import { formatDateTime } from '@/core/dates/formatDate'
import { NO_VALUE } from '@/core/format'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SelectField } from '@/core/ui/form/SelectField'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { Row } from '@/core/ui/layout/Row'
import { Section } from '@/core/ui/layout/SectionCard'
import { useIsNarrow } from '@/core/ui/layout/useIsNarrow'
import { Muted } from '@/core/ui/Muted'
import { StatusChip, type StatusColor } from '@/core/ui/StatusChip'
import { jobOpeningsApi, rankingsQuery } from '../job_postings/jobOpeningsApi'
import { type AiRanking, type AiRankings, aiScoreColor, recommendationColor } from './jobApplication'

const topOptions = [5, 10, 20].map((value) => ({ value, label: `Top ${value}` }))

interface Props {
  jobId: number
  /**
   * Has to be the query of `rankingsQuery(jobId, topN)`: a finished run is stored under that key
   * and would not show through another.
   */
  rankings: UseQueryResult<AiRankings>
  topN: number
  onTopNChange: (topN: number) => void
}

export function AiRankingPanel({ jobId, rankings, topN, onTopNChange }: Props) {
  const queryClient = useQueryClient()
  const ranking = useAction({
    mutationFn: (body: { top_n: number; force: boolean }) => jobOpeningsApi.aiRank(jobId, body),
    async onSuccess(answer, { top_n }) {
      // The number comes from the run itself, because the select stays usable meanwhile. A run
      // started with 5 is stored under the key for 5, even if the user has switched to 20 by then.
      const { queryKey } = rankingsQuery(jobId, top_n)
      // Stored rankings that are still on their way are older than these.
      await queryClient.cancelQueries({ queryKey })
      queryClient.setQueryData(queryKey, answer)
    },
  })
  // The empty lists also stand for data that has not arrived, which is why the "No AI rankings
  // yet" text asks for `isSuccess` as well.
  const { results = [], errors = [] } = rankings.data ?? {}

  // Both buttons share one action and are disabled together, so a second run cannot be started
  // from here while one is pending.
  const controls = (
    <>
      <SelectField label="Show" options={topOptions} value={topN} onChange={onTopNChange} />
      <Button
        variant="contained"
        disabled={ranking.isPending}
        onClick={() => ranking.run({ top_n: topN, force: false })}
      >
        {ranking.isPending ? 'Ranking...' : 'AI Rank'}
      </Button>
      <Button variant="outlined" disabled={ranking.isPending} onClick={() => ranking.run({ top_n: topN, force: true })}>
        Refresh AI
      </Button>
    </>
  )

  // Loading and ranking fail separately, each with its own alert. A failed run writes nothing to
  // the cache here, so earlier results stay visible below its alert.
  return (
    <Section title="AI rankings" actions={controls}>
      <FailureAlert of={rankings} fallback="Failed to load AI rankings." onRetry={rankings.refetch} />
      <FailureAlert of={ranking} fallback="AI ranking failed." />
      {errors.length > 0 && (
        <Alert severity="warning">Some applicants could not be ranked. You can refresh AI to retry.</Alert>
      )}
      {rankings.isLoading && (
        <>
          <LinearProgress aria-label="Loading AI rankings" />
          <Muted>Loading AI rankings...</Muted>
        </>
      )}
      {rankings.isSuccess && results.length === 0 && (
        <Muted>No AI rankings yet. Click "AI Rank" to generate scores.</Muted>
      )}
      {results.length > 0 && (
        <Stack spacing={1}>
          {results.map((entry) => (
            <RankingRow key={entry.application_id} {...entry} />
          ))}
        </Stack>
      )}
    </Section>
  )
}

function RankingRow({ name, email, stage, score, recommendation, summary, strengths, gaps, ranked_at }: AiRanking) {
  // On a phone the verdict goes under the name, which needs the whole width.
  const isNarrow = useIsNarrow()
  // Null, undefined and an empty text become "No score", while 0 is a real result and reads "Score
  // 0". A plain truth test would lose it.
  const verdict = (
    <Row component="span" sx={{ mt: { xs: 0.5, sm: 0 } }}>
      <StatusChip color={aiScoreColor(score)} label={(score ?? '') === '' ? 'No score' : `Score ${score}`} />
      {recommendation && <StatusChip color={recommendationColor(recommendation)} label={recommendation} />}
    </Row>
  )
  // Without an e-mail the title is the name alone, with no separator left over.
  return (
    <FoldedSection
      title={[name || 'Unnamed', email].filter(Boolean).join(' · ')}
      description={
        <>
          {`Stage: ${stage || NO_VALUE}`}
          {isNarrow && verdict}
        </>
      }
      badge={!isNarrow && verdict}
    >
      {summary && <Typography variant="body2">{summary}</Typography>}
      <Traits label="Strengths" traits={strengths} />
      <Traits label="Gaps" traits={gaps} color="warning" />
      {ranked_at && <Muted variant="caption">Ranked {formatDateTime(ranked_at)}</Muted>}
    </FoldedSection>
  )
}

/**
 * A missing or empty list draws nothing, not even the label. Each trait serves as its own key, so
 * a list is expected not to hold the same text twice.
 */
const Traits = ({ label, traits, color }: { label: string; traits?: string[]; color?: StatusColor }) =>
  traits?.length ? (
    <Row>
      <Muted variant="caption">{label}</Muted>
      {traits.map((trait) => (
        <StatusChip key={trait} color={color} label={trait} />
      ))}
    </Row>
  ) : null
