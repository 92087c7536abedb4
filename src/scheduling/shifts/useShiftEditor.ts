import { useState } from 'react'
import { useSearchParams } from 'react-router'
import type { DecoratedShift } from '../shared/decorateShift'

/** What the shift dialog is open for: a stored shift, or new shifts from a date on. */
export type EditorTarget = { shift: DecoratedShift } | { date: string }

/** Also opens the shift that the address names in `shift_id`: once, as soon as it is loaded. */
export function useShiftEditor(shifts: readonly DecoratedShift[]) {
  const [target, setTarget] = useState<EditorTarget | null>(null)
  const linkedId = useSearchParams()[0].get('shift_id')
  const [openedId, setOpenedId] = useState<string | null>(null)
  const linked = linkedId && linkedId !== openedId && shifts.find(({ id }) => String(id) === linkedId)
  if (linked) {
    setOpenedId(linkedId)
    setTarget({ shift: linked })
  }
  return [target, setTarget] as const
}
