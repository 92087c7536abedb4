/*
 * Holds the prompt for a shift that was moved on the calendar but not yet saved. Save, cancel and
 * delete end in onDone, the first and last only once they succeed, while Edit hands the move to
 * the caller and leaves the panel's lifetime to it. While a save is pending, the Edit and Delete
 * buttons are disabled.
 */
import Button from '@mui/material/Button'
import { useState } from 'react'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { MovePrompt, useMoveSave } from '../calendar/MovePrompt'
import type { PlacedShift } from '../calendar/placedShift'
import { DeleteShiftQuestion } from '../common/DeleteShiftQuestion'

interface Props {
  move: PlacedShift
  /** Whose shift it is. */
  name: string
  onEdit: (move: PlacedShift) => void
  /** The move is saved, canceled, or gone with its shift. */
  onDone: () => void
}

export function PendingShiftMovePanel({ move, name, onEdit, onDone }: Props) {
  const save = useMoveSave(move, 'Shift update saved successfully.')
  // The question is mounted only while this is true, so reopening it starts it afresh.
  const [isDeleting, setIsDeleting] = useState(false)
  return (
    <MovePrompt
      title="Unsaved shift update"
      move={move}
      isBusy={save.isPending}
      onSave={() => save.run(undefined, { onSuccess: onDone })}
      onCancel={onDone}
      failure={<FailureAlert of={save} fallback="Error saving shift update." />}
    >
      <Button disabled={save.isPending} onClick={() => onEdit(move)}>
        Edit
      </Button>
      <Button color="error" disabled={save.isPending} onClick={() => setIsDeleting(true)}>
        Delete
      </Button>
      {isDeleting && (
        <DeleteShiftQuestion
          shift={move.shift}
          name={name}
          successText="Shift deleted."
          failureText="Error deleting shift."
          onDeleted={onDone}
          onClose={() => setIsDeleting(false)}
        />
      )}
    </MovePrompt>
  )
}
