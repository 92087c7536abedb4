/*
 * Lists a recruiter's performance goals for editing and deleting, with a form for a new one below.
 * The rows and the form share the same two fields, but each keeps its own draft, so typing in one
 * leaves the others alone. Saving a row first reads the goal again and joins the edits with what
 * it finds. Outcomes go through `reporting`, which the page hands down, and successful changes
 * invalidate the queries that the goals came from.
 */
import Button from '@mui/material/Button'
import Divider from '@mui/material/Divider'
import LinearProgress from '@mui/material/LinearProgress'
import Stack from '@mui/material/Stack'
import TextField from '@mui/material/TextField'
import { useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { joinEdits } from '@/core/merge/joinEdits'
import { NumberField } from '@/core/ui/form/NumberField'
import { Row } from '@/core/ui/layout/Row'
import { Section, SectionCard } from '@/core/ui/layout/SectionCard'
import type { Outcomes } from '../staff/useOutcome'
import {
  allStatsQueries,
  type GoalBody,
  metricsQuery,
  type PerformanceGoal,
  recruiterStatsApi,
} from './recruiterStatsApi'

interface Props extends Pick<Outcomes, 'reporting'> {
  recruiterId: string
}

const EMPTY: GoalBody = { goal_name: '', target: null }

/**
 * Holds no state: the owner gets a whole new draft on each change. A target is cut to a whole
 * number, so 12.7 becomes 12, while null, 0 and NaN pass through `typed &&` unchanged. NaN stands
 * for text that is no number, and the buttons that send a draft are disabled on it.
 */
const GoalFields = ({ draft, onChange }: { draft: GoalBody; onChange: (draft: GoalBody) => void }) => (
  <>
    <TextField
      label="Goal Name"
      value={draft.goal_name}
      onChange={({ target }) => onChange({ ...draft, goal_name: target.value })}
      sx={{ flex: '1 1 240px' }}
    />
    <NumberField
      label="Target"
      value={draft.target}
      onChange={(typed) => onChange({ ...draft, target: typed && Math.trunc(typed) })}
      sx={{ width: 110 }}
    />
  </>
)

function GoalRow({ goal, recruiterId, reporting }: Props & { goal: PerformanceGoal }) {
  // Keeps the goal as it was when the row appeared. A refetch changes the `goal` prop but not this
  // copy, which `joinEdits` needs as the starting point of the edits.
  const [shown] = useState(goal)
  const [draft, setDraft] = useState<GoalBody>({ goal_name: goal.goal_name, target: goal.target })
  const queryClient = useQueryClient()
  const invalidates = [metricsQuery(recruiterId)]
  const saving = useAction({
    // Finds the goal's present state in the metrics. If it is no longer listed, `shown` takes its
    // place, so the latest state equals the starting point and the edits meet no difference.
    read: async () => {
      const { performance_goals } = await queryClient.fetchQuery(metricsQuery(recruiterId))
      return performance_goals?.find(({ id }) => id === goal.id) ?? shown
    },
    // With a loaded target of 10 and a typed 12, `joinEdits` gets the goal with 10, the same goal
    // with 12, and the latest one. Spreading `shown` first keeps the id and progress, which the
    // draft lacks.
    mutationFn: async (_, latest) =>
      recruiterStatsApi.updateGoal(await joinEdits(shown, { ...shown, ...draft }, latest)),
    invalidates,
    ...reporting({ success: 'Goal updated.', failure: 'Failed to update goal.', words: 'fixed' }),
  })
  const removal = useAction({
    mutationFn: recruiterStatsApi.removeGoal,
    invalidates,
    ...reporting({ success: 'Goal deleted.', failure: 'Failed to delete goal.', words: 'fixed' }),
  })
  // Hides the row as soon as the deletion succeeds, without waiting for the refetched list.
  if (removal.isSuccess) return null

  const isBusy = saving.isPending || removal.isPending
  // The bar takes values from 0 to 100, so a progress of 130 is drawn as 100 and a missing one as
  // 0.
  return (
    <Stack role="group" aria-label={goal.goal_name} spacing={1} sx={{ pb: 1 }}>
      <Row sx={{ gap: 1.5 }}>
        <GoalFields draft={draft} onChange={setDraft} />
        <Button variant="outlined" disabled={isBusy || Number.isNaN(draft.target)} onClick={() => saving.run()}>
          Save
        </Button>
        <Button color="error" disabled={isBusy} onClick={() => removal.run(goal.id)}>
          Delete
        </Button>
      </Row>
      <LinearProgress
        variant="determinate"
        aria-label={`Progress of ${goal.goal_name}`}
        value={Math.min(100, goal.progress ?? 0)}
        sx={{ height: 6, borderRadius: 3 }}
      />
    </Stack>
  )
}

export function GoalsCard({ goals, ...props }: Props & { goals: PerformanceGoal[] }) {
  const [draft, setDraft] = useState(EMPTY)
  // The draft is emptied on success alone; after a failure the typed goal stays for another try.
  const adding = useAction({
    mutationFn: (body: GoalBody) => recruiterStatsApi.addGoal(props.recruiterId, body),
    invalidates: [allStatsQueries],
    ...props.reporting({ success: 'Goal added.', failure: 'Failed to add goal.', words: 'fixed' }),
  })

  return (
    <SectionCard title="Performance Goals">
      {goals.map((goal) => (
        <GoalRow key={goal.id} goal={goal} {...props} />
      ))}
      <Divider />
      <Section title="Add New Goal">
        <Row role="group" aria-label="New goal" sx={{ gap: 1.5 }}>
          <GoalFields draft={draft} onChange={setDraft} />
          <Button
            variant="contained"
            loading={adding.isPending}
            disabled={Number.isNaN(draft.target)}
            onClick={() => adding.run(draft, { onSuccess: () => setDraft(EMPTY) })}
          >
            Add Goal
          </Button>
        </Row>
      </Section>
    </SectionCard>
  )
}
