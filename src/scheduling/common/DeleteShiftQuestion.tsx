/*
 * Asks for confirmation before a shift is deleted, or shows a plain dialog with the reason when
 * the loaded shift already counts as worked. The shift is judged twice: as loaded, to choose the
 * dialog, and as stored, just before the delete request. Both dialogs identify it by name, day and
 * times, and the question adds the lines about what its hours leave behind.
 */
import { useLeftBehind } from '@/busy/shared/visits'
import { formatDate } from '@/core/dates/formatDate'
import { UserError } from '@/core/http/errorMessage'
import { ConfirmAction } from '@/core/ui/dialogs/ConfirmAction'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { placeShift, timesOf } from '../calendar/placedShift'
import { isWorkedShift, type Shift } from '../shared/shift'
import { allShiftQueries, deleteShift, movedError, readAround } from '../shared/shiftsApi'
import { type DecoratedShift, entryLocalDate } from './decorateShift'
import { hoursOf } from './shiftQuestions'

export const WORKED_SHIFT_TEXT =
  'Hours were clocked on this shift, so it stays. Correct or delete them under Time Tracking.'

interface Props {
  shift: DecoratedShift
  /** Whose shift it is. */
  name: string
  successText: string
  failureText: string
  onDeleted?: () => void
  onClose: () => void
}

/** Asks before a shift goes from the schedule. Its employee may know of it already, and clocked hours never go with it. */
export function DeleteShiftQuestion({ shift, name, successText, failureText, onDeleted, onClose }: Props) {
  // This hook has to run before the early return below, since React needs the same hooks on every
  // render.
  const lines = useLeftBehind(hoursOf(shift), 'this shift')
  const which = `${name}, ${formatDate(entryLocalDate(shift))}, ${timesOf(placeShift(shift))}`
  if (isWorkedShift(shift))
    return (
      <DetailDialog title="This shift cannot be deleted" subtitle={which} maxWidth="xs" onClose={onClose}>
        {WORKED_SHIFT_TEXT}
      </DetailDialog>
    )
  return (
    <ConfirmAction
      isDangerous
      title="Delete this shift?"
      failureText={failureText}
      action={{
        read: async () => (await readAround(shift)).shift,
        async mutationFn(_, stored?: Shift) {
          if (!stored) throw movedError('This shift has')
          // Hours may have been clocked after the screen loaded the shift, so the check on the
          // loaded copy is not enough.
          if (isWorkedShift(stored)) throw new UserError(WORKED_SHIFT_TEXT)
          await deleteShift(shift.id)
          return true
        },
        // A shift that is no longer stored counts as done here, whereas the mutation itself
        // refuses to start on one.
        findDone: (_, stored) => !stored,
        invalidates: [allShiftQueries],
        successText,
        onSuccess: onDeleted,
      }}
      onClose={onClose}
    >
      {[which, ...lines].join('\n')}
    </ConfirmAction>
  )
}
