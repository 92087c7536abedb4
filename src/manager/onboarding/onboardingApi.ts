/*
 * Loads the onboarding plan, has it generated and completes its tasks. Both actions write their
 * result into the cached plan first and also name the plan query for invalidation, so the screens
 * change before the reload answers.
 */
import { queryOptions, useQueryClient } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { pathSegment } from '@/core/http/requestParts'
import { useAction } from '@/core/http/useAction'
import { type OnboardingTask, readOnboardingPlan } from './onboardingPlan'

export const onboardingPlanQuery = queryOptions({
  queryKey: ['onboarding-plan'],
  queryFn: async () => readOnboardingPlan((await apiClient.get('/api/onboarding/plan')).data),
})

export const PLAN_FAILURE = 'Unable to load onboarding tasks.'
export const GENERATION_FAILURE = 'Failed to generate onboarding plan.'

export function usePlanGeneration() {
  const queryClient = useQueryClient()
  return useAction({
    mutationFn: async () => readOnboardingPlan((await apiClient.post('/api/onboarding/plan/generate')).data),
    // A null plan is not written, so the cached one stays until the reload.
    onSuccess: (plan) => plan && queryClient.setQueryData(onboardingPlanQuery.queryKey, plan),
    invalidates: [onboardingPlanQuery],
  })
}

export function useTaskCompletion({ id }: OnboardingTask) {
  const queryClient = useQueryClient()
  // Returns a copy for the matching task; the cached objects are not mutated.
  const completed = (task: OnboardingTask) => (task.id === id ? { ...task, status: 'done' } : task)
  return useAction({
    mutationFn: () => apiClient.post(`/api/onboarding/tasks/${pathSegment(id)}/complete`),
    // With no plan in the cache the updater returns what it got, so nothing is made up.
    onSuccess: () =>
      queryClient.setQueryData(
        onboardingPlanQuery.queryKey,
        (plan) => plan && { ...plan, tasks: plan.tasks.map(completed) },
      ),
    invalidates: [onboardingPlanQuery],
  })
}
