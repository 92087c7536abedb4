/*
 * Shows a button to the onboarding page while a manager's plan is unfinished; the plan is
 * requested for managers only.
 */
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { Link } from 'react-router'
import { workspaceTexts } from '@/core/i18n/resources/en/manager.workspace'
import { useTexts } from '@/core/i18n/useTexts'
import { useCurrentUser } from '@/core/session/useCurrentUser'
import { onboardingPlanQuery } from '../onboarding/onboardingApi'
import { isPlanDone } from '../onboarding/onboardingPlan'

/** Leads a manager on to the first steps, until they are done. */
export function GettingStartedLink() {
  const { gettingStarted } = useTexts(workspaceTexts)
  const plan = useQuery({ ...onboardingPlanQuery, enabled: useCurrentUser().isManager }).data
  // `plan` is undefined while it loads, after a failure without earlier data, or when the query is
  // disabled and nothing is cached. Hiding the button then keeps it from flashing up for somebody
  // who has finished.
  if (plan === undefined || isPlanDone(plan)) return null
  return (
    <Button variant="contained" component={Link} to="/manager/onboarding">
      {gettingStarted}
    </Button>
  )
}
