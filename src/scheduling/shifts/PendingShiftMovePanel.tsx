import Button from '@mui/material/Button'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { MovePrompt, useMoveSave } from '../calendar/MovePrompt'
import type { PlacedShift } from '../calendar/placedShift'
import { allShiftQueries, deleteShift } from '../shared/shiftsApi'

interface Props {
  move: PlacedShift
  onEdit: (move: PlacedShift) => void
  /** The move is saved, canceled, or gone with its shift. */
  onDone: () => void
}

export function PendingShiftMovePanel({ move, onEdit, onDone }: Props) {
  const save = useMoveSave(move, 'Shift update saved successfully.')
  const removal = useAction({
    mutationFn: deleteShift,
    invalidates: [allShiftQueries],
    successText: 'Shift deleted.',
    once: true,
  })
  const isBusy = save.isPending || removal.isPending
  return (
    <MovePrompt
      title="Unsaved shift update"
      move={move}
      isBusy={isBusy}
      onSave={() => save.run(undefined, { onSuccess: onDone })}
      onCancel={onDone}
      failure={
        <>
          <FailureAlert error={save.error} fallback="Error saving shift update." />
          <FailureAlert error={removal.error} fallback="Error deleting shift." />
        </>
      }
    >
      <Button disabled={isBusy} onClick={() => onEdit(move)}>
        Edit
      </Button>
      <Button color="error" disabled={isBusy} onClick={() => removal.run(move.shift.id, { onSuccess: onDone })}>
        Delete
      </Button>
    </MovePrompt>
  )
}
