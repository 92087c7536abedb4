/*
 * Shows the whole rollout plan, one card for each category, and lets a manager generate it anew.
 * The plan query fills the page, while the generation hook writes its result into that query's
 * cache, so new tasks appear without being passed along here. A null plan leads to an empty state
 * with its own generate button.
 */
import Checklist from '@mui/icons-material/ChecklistOutlined'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { useQuery } from '@tanstack/react-query'
import { EmptyState } from '@/core/ui/EmptyState'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Loaded } from '@/core/ui/Loaded'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { StandalonePage } from '@/core/ui/layout/StandalonePage'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { GENERATION_FAILURE, onboardingPlanQuery, PLAN_FAILURE, usePlanGeneration } from './onboardingApi'
import { tasksByCategory } from './onboardingPlan'
import { TaskList } from './TaskList'

export function OnboardingPlanPage() {
  const plan = useQuery(onboardingPlanQuery)
  const generation = usePlanGeneration()
  // Both generate buttons share this one mutation, so a request started by either shows as loading
  // on both. The arrow function keeps the click event from reaching `run` as an argument.
  const generate = { loading: generation.isPending, onClick: () => generation.run() }
  const noPlan = (
    <EmptyState
      icon={<Checklist />}
      action={
        <Button variant="contained" {...generate}>
          Generate plan
        </Button>
      }
    >
      No rollout plan yet. Generate one now to get a task list for the next 2–3 weeks.
    </EmptyState>
  )

  // The alert for a failed generation stands outside `Loaded`, so it does not depend on the state
  // of the plan query. `Loaded` passes on null for a tenant without a plan, which is an answer and
  // not a failure.
  return (
    <StandalonePage>
      <WorkspacePageHero
        title="Onboarding Checklist"
        subtitle="AI-generated rollout plan tailored to your locations and modules. Mark each task complete as you progress."
        headerActions={
          <Button variant="outlined" {...generate}>
            Regenerate plan
          </Button>
        }
        maxWidth={960}
        disableContentCard
      >
        <Stack spacing={2}>
          <FailureAlert of={generation} fallback={GENERATION_FAILURE} words="fixed" />
          <Loaded query={plan} what="onboarding tasks" failureText={PLAN_FAILURE}>
            {(loaded) =>
              loaded
                ? tasksByCategory(loaded).map(([category, tasks]) => (
                    <SectionCard key={category} title={category}>
                      <TaskList tasks={tasks} dayLabel="Day" />
                    </SectionCard>
                  ))
                : noPlan
            }
          </Loaded>
        </Stack>
      </WorkspacePageHero>
    </StandalonePage>
  )
}
