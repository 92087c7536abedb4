/*
 * Shows a short view of the rollout plan: how many tasks are done and the next few that are open.
 * The plan comes from the same query as the full page, so both read one cache entry. Without a
 * plan, the card offers to generate one; success writes it to that cache, and the card turns to
 * the tasks without being told.
 */
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import { Link } from 'react-router'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Loaded } from '@/core/ui/Loaded'
import type { Sx } from '@/core/ui/layout/mergeSx'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { StatusChip } from '@/core/ui/StatusChip'
import { GENERATION_FAILURE, onboardingPlanQuery, PLAN_FAILURE, usePlanGeneration } from './onboardingApi'
import { isDone, type OnboardingTask } from './onboardingPlan'
import { TaskList } from './TaskList'

/**
 * Without a `refetchInterval` the query does not poll.
 */
export function OnboardingChecklistCard({ refetchInterval, sx }: { refetchInterval?: number; sx?: Sx }) {
  const plan = useQuery({ ...onboardingPlanQuery, refetchInterval })
  // Undefined both before the answer and when the plan is null, which hides the chip in either
  // case. Two done out of five gives "2/5".
  const tasks = plan.data?.tasks
  return (
    <SectionCard
      title="Getting started"
      description="Follow the recommended rollout sequence so your scheduling, website, and payroll launch stays on track."
      actions={tasks && <StatusChip color="primary" label={`${tasks.filter(isDone).length}/${tasks.length}`} />}
      sx={sx}
    >
      <Loaded query={plan} what="onboarding tasks" failureText={PLAN_FAILURE} rows={3}>
        {(loaded) => (loaded ? <NextTasks tasks={loaded.tasks} /> : <NoPlan />)}
      </Loaded>
    </SectionCard>
  )
}

function NextTasks({ tasks }: { tasks: OnboardingTask[] }) {
  // Keeps the plan's own order and does not sort by due day. If the first and third of five tasks
  // are done, the second, fourth and fifth are shown.
  const next = tasks.filter((task) => !isDone(task)).slice(0, 3)
  return (
    <>
      {next.length ? (
        <TaskList tasks={next} dayLabel="Due Day" />
      ) : (
        <Typography>All tasks completed. Great job!</Typography>
      )}
      <Row>
        <Button size="small" component={Link} to="/manager/onboarding">
          View all tasks
        </Button>
      </Row>
    </>
  )
}

function NoPlan() {
  const generation = usePlanGeneration()
  return (
    <>
      <FailureAlert of={generation} fallback={GENERATION_FAILURE} words="fixed" />
      <Typography>Generate a rollout checklist tailored to your company profile.</Typography>
      <Row>
        <Button variant="contained" disabled={generation.isPending} onClick={() => generation.run()}>
          {generation.isPending ? 'Generating...' : 'Generate plan'}
        </Button>
      </Row>
    </>
  )
}
