/*
 * Picks the editor for a target: one that carries a shift is edited, and any other gives the date
 * for a new shift.
 */
import type { TemplateListEntry } from '../../shared/shiftTemplate'
import type { EditorTarget } from '../useShiftEditor'
import type { ShiftSchedule } from '../useShiftSchedule'
import { EditShiftDialog } from './EditShiftDialog'
import { NewShiftDialog } from './NewShiftDialog'
import { newShiftForm } from './shiftForm'

interface Props {
  target: EditorTarget
  /** Laid over the defaults of a new shift. */
  template: TemplateListEntry | undefined
  schedule: ShiftSchedule
  onClose: () => void
}

/**
 * The in check also narrows the type, so date is read only without a shift; a template has no
 * effect on a stored one.
 */
export const ShiftEditorDialog = ({ target, template, schedule, onClose }: Props) =>
  'shift' in target ? (
    <EditShiftDialog shift={target.shift} team={schedule.team} onClose={onClose} />
  ) : (
    <NewShiftDialog initial={newShiftForm(target.date, template)} schedule={schedule} onClose={onClose} />
  )
