import { countOf } from '@/core/format'
import { UserError } from '@/core/http/errorMessage'
import { ConfirmAction } from '@/core/ui/dialogs/ConfirmAction'
import { WORKED_SHIFT_TEXT } from '../../common/DeleteShiftQuestion'
import type { DecoratedShift } from '../../common/decorateShift'
import { isWorkedShift, type Shift } from '../../shared/shift'
import { allShiftQueries, deleteShifts, movedError, storedShifts } from '../../shared/shiftsApi'
import type { TeamById } from '../teamQuery'
import { groupByEmployee } from './shiftGroups'

interface Props {
  /** Also those whom the search hides. */
  shifts: readonly DecoratedShift[]
  team: TeamById
  onDeleted: () => void
  onClose: () => void
}

const MOST_NAMED = 12

/** Said of all: looking for the visits of so many people would take longer than their deletion. */
const BOOKED_STAYS = 'Visits in these hours stay booked, and free ones stay open to clients: see “Available Slots”.'

/** "Elias Berg (2), Sofia Marin (1)": so many that the visits below still come into view. */
function ownersOf(shifts: readonly DecoratedShift[], team: TeamById) {
  const owners = groupByEmployee(shifts, team).map(({ name, rows }) => `${name} (${rows.length})`)
  const more = owners.length - MOST_NAMED
  return [...owners.slice(0, MOST_NAMED), ...(more > 0 ? [`and ${more} more`] : [])].join(', ')
}

/** Those that are not gone. A colleague may have moved some to other days, or given them to others, meanwhile: they stay. */
async function unmovedShifts(shifts: readonly DecoratedShift[]) {
  const shown = new Map(shifts.map((shift) => [shift.id, shift]))
  return (await storedShifts(shifts)).filter(({ id, date, recruiter_id }) => {
    const before = shown.get(id)
    return before?.date === date && before?.recruiter_id === recruiter_id
  })
}

async function deleteUnworked(stored: readonly Shift[]) {
  const ids = stored.filter((shift) => !isWorkedShift(shift)).map(({ id }) => id)
  if (ids.length) return deleteShifts(ids)
  throw stored.length ? new UserError(WORKED_SHIFT_TEXT) : movedError('These shifts have')
}

export function DeleteShiftsQuestion({ shifts, team, onDeleted, onClose }: Props) {
  const workedCount = shifts.filter(isWorkedShift).length
  const staying = workedCount ? `, of which ${countOf(workedCount, 'shift')} with clocked hours will stay` : ''
  return (
    <ConfirmAction
      isDangerous
      title="Are you sure you want to delete selected shifts?"
      failureText="Bulk delete failed."
      action={{
        read: () => unmovedShifts(shifts),
        mutationFn: (_, stored) => deleteUnworked(stored),
        findDone: (_, stored) => stored.every(isWorkedShift),
        invalidates: [allShiftQueries],
        successText: (answer) => answer?.message || 'Shifts deleted successfully.',
        onSuccess: onDeleted,
      }}
      onClose={onClose}
    >
      {`${shifts.length} selected${staying}: ${ownersOf(shifts, team)}\n${BOOKED_STAYS}`}
    </ConfirmAction>
  )
}
