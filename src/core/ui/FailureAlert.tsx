import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { useLayoutEffect } from 'react'
import { errorMessage, type FailureWords, isOutcomeUnknown } from '../http/errorMessage'
import type { Progress } from '../http/useAction'
import { useReadyTexts } from '../i18n/readyTexts'
import { kitTexts } from '../i18n/resources/en/kit'
import { refusalOf, SessionRefused } from './SessionRefused'

interface Props {
  /** The action or query whose failure stands here. */
  of?: { error: unknown; shownBy?: Progress['shownBy'] }
  /** A failure that belongs to neither. */
  error?: unknown
  /** What to say when the back end gave no words of its own. */
  fallback: string
  /** "fixed" says it whatever the back end says. */
  words?: FailureWords
  /** The tenant's site whose client would sign in again. */
  site?: string
  onRetry?: () => void
  retryLabel?: string
  /** Lets the user put it away, where there is nothing to try again. */
  onClose?: () => void
}

/** Says that something failed, where it failed; nothing while there is no error. */
export function FailureAlert({ of, error = of?.error, fallback, words, site, onRetry, retryLabel, onClose }: Props) {
  const { tryAgain, close } = useReadyTexts(kitTexts)
  const shownBy = of?.shownBy
  // Ends already while the next page loads and this one is hidden.
  useLayoutEffect(() => shownBy?.((failure) => errorMessage(failure, fallback, words)), [shownBy, fallback, words])
  if (!error) return null
  const refusal = refusalOf(error)
  if (refusal) return <SessionRefused error={refusal} site={site} onRetry={onRetry} />
  return (
    <Alert
      severity={isOutcomeUnknown(error) ? 'warning' : 'error'}
      closeText={close}
      onClose={onClose}
      action={
        onRetry && (
          <Button color="inherit" size="small" onClick={() => onRetry()}>
            {retryLabel ?? tryAgain}
          </Button>
        )
      }
    >
      {errorMessage(error, fallback, words)}
    </Alert>
  )
}
