import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { errorBody } from '@/core/http/errorMessage'
import { NoAnswerAlert } from '@/core/money/NoAnswerAlert'
import type { MoneyProgress } from '@/core/money/useMoneyAction'
import { inNewTab } from '@/core/ui/ExternalLink'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { connectLinkOf } from '../shared/stripeConnect'
import { isStripeOnboardingIncomplete } from '../shared/stripeConnectApi'

export interface FailureProps {
  action: MoneyProgress
  fallback: string
  /** What may have happened, and where to look. */
  unknownText: string
  /** Said when the tenant's account with the provider is not ready; without it that is a failure like any other. */
  onboarding?: { text: string; finish: string }
}

export const onboardingLinkOf = (error: unknown) => connectLinkOf({ onboarding_url: errorBody(error).onboarding_url })

const actionSx = { flex: 'none', whiteSpace: 'nowrap' }

/** The failure of a request that moves money or asks for it. */
export function SendFailure({ action, fallback, unknownText, onboarding }: FailureProps) {
  const { error } = action
  if (action.isUnknown) return <NoAnswerAlert action={action}>{unknownText}</NoAnswerAlert>
  const isOnboarding = onboarding && isStripeOnboardingIncomplete(error)
  const link = isOnboarding && onboardingLinkOf(error)
  const finish = link && (
    <Button color="inherit" size="small" sx={actionSx} {...inNewTab(link)}>
      {onboarding.finish}
    </Button>
  )
  return (
    <>
      {isOnboarding && (
        <Alert severity="warning" action={finish || undefined}>
          {onboarding.text}
        </Alert>
      )}
      <FailureAlert of={action} error={isOnboarding ? null : error} fallback={fallback} />
    </>
  )
}
