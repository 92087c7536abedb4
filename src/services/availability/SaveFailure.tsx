import Alert from '@mui/material/Alert'
import { TextList } from '@/core/ui/dialogs/HelpDrawer'
import type { FormKey } from './availabilityForms'
import { availabilityErrorMessage, leaveConflictLines } from './leaveConflict'

const FALLBACKS: Record<FormKey, string> = {
  daily: 'Save failed.',
  recurring: 'Failed to set availability.',
  slot: 'Failed to add service slot.',
}

/** Why a form was not saved, with the leave that stood in its way. */
export function SaveFailure({ error, form }: { error: unknown; form: FormKey }) {
  const conflicts = leaveConflictLines(error)
  return (
    <Alert severity="error">
      {availabilityErrorMessage(error, FALLBACKS[form])}
      {conflicts.length > 0 && <TextList items={conflicts} />}
    </Alert>
  )
}
