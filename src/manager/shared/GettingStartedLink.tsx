import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { Link } from 'react-router'
import { useCurrentUser } from '@/core/session/useCurrentUser'
import { onboardingPlanQuery } from '../onboarding/onboardingApi'
import { isPlanDone } from '../onboarding/onboardingPlan'

/** Leads a manager on to the first steps, until they are done. */
export function GettingStartedLink() {
  const plan = useQuery({ ...onboardingPlanQuery, enabled: useCurrentUser().isManager }).data
  if (plan === undefined || isPlanDone(plan)) return null
  return (
    <Button variant="contained" component={Link} to="/manager/onboarding">
      Getting started
    </Button>
  )
}
