/*
 * Turns a failed save into one of two alerts. leaveConflictLines decides which: with lines, the
 * text stands above the list of conflicts; without, FailureAlert gets the error.
 */
import Alert from '@mui/material/Alert'
import { TextList } from '@/core/ui/dialogs/HelpDrawer'
import { FailureAlert } from '@/core/ui/FailureAlert'
import type { FormKey } from './availabilityForms'
import { availabilityErrorMessage, leaveConflictLines } from './leaveConflict'

/**
 * Typed by FormKey, so a further form does not compile until it has its words here.
 */
const FALLBACKS: Record<FormKey, string> = {
  daily: 'Save failed.',
  recurring: 'Failed to set availability.',
  slot: 'Failed to add service slot.',
}

/** Why a form was not saved, with the leave that stood in its way. */
export function SaveFailure({ error, form }: { error: unknown; form: FormKey }) {
  const conflicts = leaveConflictLines(error)
  const text = availabilityErrorMessage(error, FALLBACKS[form])
  if (!conflicts.length) return <FailureAlert error={error} fallback={text} words="fixed" />
  return (
    <Alert severity="error">
      {text}
      <TextList items={conflicts} />
    </Alert>
  )
}
