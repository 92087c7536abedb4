// The button and the failure of a request that moves money or asks for it, which must never happen twice.
import Alert from '@mui/material/Alert'
import Button, { type ButtonProps } from '@mui/material/Button'
import { errorBody, type errorMessage, isOutcomeUnknown } from '@/core/http/errorMessage'
import type { Progress } from '@/core/http/useAction'
import { inNewTab } from '@/core/ui/ExternalLink'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { connectLinkOf } from '../shared/stripeConnect'
import { isStripeOnboardingIncomplete } from '../shared/stripeConnectApi'

interface ButtonOwnProps extends Omit<ButtonProps, 'action' | 'onClick'> {
  action: Progress
  onSend: () => void
  /** Its text while the request runs; without it the button shows a spinner. */
  busyLabel?: string
}

/** After a request without an answer it stays disabled until somebody has checked what became of that. */
export const SendButton = ({ action, onSend, busyLabel, disabled, children, ...button }: ButtonOwnProps) => (
  <Button
    variant="contained"
    {...button}
    disabled={disabled || action.isPending || isOutcomeUnknown(action.error)}
    loading={action.isPending && !busyLabel}
    // A quick answer can arrive between the two halves of a double click.
    onClick={({ detail }) => detail < 2 && onSend()}
  >
    {(action.isPending && busyLabel) || children}
  </Button>
)

interface FailureProps {
  action: Progress & { reset: () => void }
  fallback: string
  sources?: Parameters<typeof errorMessage>[2]
  /** What may have happened, and where to look. */
  unknownText: string
  /** Said when the tenant's account with the provider is not ready; without it that is a failure like any other. */
  onboardingText?: string
}

export const onboardingLinkOf = (error: unknown) => connectLinkOf({ onboarding_url: errorBody(error).onboarding_url })

const actionSx = { flex: 'none', whiteSpace: 'nowrap' }

export function SendFailure({ action, fallback, sources, unknownText, onboardingText }: FailureProps) {
  const { error } = action
  if (isOutcomeUnknown(error)) {
    const unlock = (
      <Button color="inherit" size="small" sx={actionSx} onClick={() => action.reset()}>
        I have checked
      </Button>
    )
    return (
      <Alert severity="warning" action={unlock}>
        No answer came. {unknownText}
      </Alert>
    )
  }
  if (onboardingText && isStripeOnboardingIncomplete(error)) {
    const link = onboardingLinkOf(error)
    const finish = link && (
      <Button color="inherit" size="small" sx={actionSx} {...inNewTab(link)}>
        Finish Stripe setup
      </Button>
    )
    return (
      <Alert severity="warning" action={finish || undefined}>
        {onboardingText}
      </Alert>
    )
  }
  return <FailureAlert error={error} fallback={fallback} sources={sources} />
}
