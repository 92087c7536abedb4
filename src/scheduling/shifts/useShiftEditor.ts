import useEventCallback from '@mui/utils/useEventCallback'
import { useState } from 'react'
import { useSearchParams } from 'react-router'
import type { PlacedShift } from '../calendar/placedShift'
import type { DecoratedShift } from '../common/decorateShift'

/** What the shift dialog is open for: a stored shift, or new shifts from a date on. */
export type EditorTarget = { shift: DecoratedShift } | { date: string }

/**
 * The two ways in which a shift is changed: in the dialog, or by a move that waits to be saved.
 * Also opens the shift that the address names in `shift_id`: once, as soon as it is loaded.
 */
export function useShiftEditor(shifts: readonly DecoratedShift[]) {
  const [target, setTarget] = useState<EditorTarget | null>(null)
  const [move, setMove] = useState<PlacedShift | null>(null)
  const linkedId = useSearchParams()[0].get('shift_id')
  const [openedId, setOpenedId] = useState<string | null>(null)
  const linked = linkedId && linkedId !== openedId && shifts.find(({ id }) => String(id) === linkedId)
  if (linked) {
    setOpenedId(linkedId)
    setTarget({ shift: linked })
  }

  const open = useEventCallback((next: EditorTarget) => {
    // The dialog starts from the stored times, so the move would otherwise overwrite what it saves.
    if ('shift' in next && next.shift.id === move?.shift.id) setMove(null)
    setTarget(next)
  })

  return { target, open, close: () => setTarget(null), move, setMove }
}

export type ShiftEditor = ReturnType<typeof useShiftEditor>
