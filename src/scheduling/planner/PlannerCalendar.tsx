/*
 * Draws one employee's shifts on a week or month calendar and lets a dragged shift be saved or
 * dropped. The planner brings the shifts of its own date range; `useShiftsOutside` compares that
 * range with the one the calendar shows, and what it brings is decorated and joined in before the
 * status filter runs. A drag only sets `move`, which the calendar receives and the prompt saves;
 * saving or cancelling clears it. A click hands the shift to `onEdit`.
 */
import { useTheme } from '@mui/material/styles'
import { useMemo, useState } from 'react'
import { withWords } from '@/core/format'
import type { ShownRange } from '@/core/ui/calendar/EventCalendar'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { type Employee, employeeName } from '@/manager/shared/employee'
import { LoadingBar } from '../calendar/LoadingBar'
import { MovePrompt, moveKey, useMoveSave } from '../calendar/MovePrompt'
import { type PlacedShift, timesOf } from '../calendar/placedShift'
import { ShiftCalendar } from '../calendar/ShiftCalendar'
import { joinShifts, useShiftsOutside } from '../calendar/useRangeShifts'
import { type DecoratedShift, decorateShift } from '../common/decorateShift'
import { shiftStatus } from '../shared/shift'
import { filterShifts } from '../shifts/shiftFilters'
import { plannerClock, plannerMoment } from './plannerChecks'
import type { Planner } from './usePlanner'

const VIEWS = ['timeGridWeek', 'dayGridMonth'] as const

/**
 * The title tells the times itself, since the calendar is given `displayEventTime={false}`.
 */
const toEvent = (placed: PlacedShift) => ({
  title: `${timesOf(placed, ' - ')} (${withWords(shiftStatus(placed.shift))})`,
})

/**
 * `onDone` runs on cancel and on a successful save. A failed save leaves the prompt open, with the
 * failure shown in it.
 */
function PlannerMovePrompt({ move, onDone }: { move: PlacedShift; onDone: () => void }) {
  const save = useMoveSave(move, 'Shift updated via drag.')
  return (
    <MovePrompt
      title="Save drag/update to shift?"
      move={move}
      isBusy={save.isPending}
      failure={<FailureAlert of={save} fallback="Drag update failed." />}
      onSave={() => save.run(undefined, { onSuccess: onDone })}
      onCancel={onDone}
    />
  )
}

interface Props {
  planner: Planner
  employee: Employee
  status: string
  onEdit: (shift: DecoratedShift) => void
}

/** One employee's shifts, with their approved leave shaded behind them. */
export function PlannerCalendar({ planner, employee, status, onEdit }: Props) {
  const { leave, zone } = planner
  const color = useTheme().palette.text.secondary
  const [move, setMove] = useState<PlacedShift | null>(null)
  const [shown, setShown] = useState<ShownRange>()
  // `shown` is unset until the calendar reports a range; until then leave is shaded by its clock
  // times, as in the week view.
  const isMonth = shown?.view === 'dayGridMonth'
  const outside = useShiftsOutside(planner.range, shown, [employee.id])
  const shifts = useMemo(() => {
    const more = outside.shifts.map((shift) => decorateShift(shift, [employee]))
    return filterShifts(joinShifts(planner.shifts, more), status, [])
  }, [planner.shifts, outside.shifts, employee, status])
  // The whole-day end is exclusive, so it is the day after the last one touched. One millisecond
  // is taken off first, or leave that ends at midnight would shade a day too many: an end of
  // 2025-01-03T00:00 falls back to 2 January and gives 2025-01-03, while 2025-01-03T10:00 gives
  // 2025-01-04.
  const backgrounds = useMemo(() => {
    // A month's grid shades whole days only.
    const wholeDays = (from: string, to: string) => ({
      start: plannerClock(from, zone).slice(0, 10),
      end: plannerMoment(to, zone).minus(1).plus({ days: 1 }).toFormat('yyyy-MM-dd'),
    })
    return leave.map(({ from, to }) => ({
      ...(isMonth ? wholeDays(from, to) : { start: plannerClock(from, zone), end: plannerClock(to, zone) }),
      display: 'background',
      color,
    }))
  }, [leave, zone, color, isMonth])

  function open({ shift }: PlacedShift) {
    // Editing the shift that was just dragged drops its unsaved move, so that the prompt and the
    // editor don't both hold changes to it. A click on another shift leaves the move waiting.
    if (shift.id === move?.shift.id) setMove(null)
    onEdit(shift)
  }

  return (
    <SectionCard>
      <FailureAlert of={outside} fallback="Failed to fetch shifts." onRetry={outside.refetch} />
      <LoadingBar isLoading={planner.shiftsQuery.isFetching || outside.isFetching} />
      <ShiftCalendar
        views={VIEWS}
        height={680}
        displayEventTime={false}
        shifts={shifts}
        backgrounds={backgrounds}
        move={move}
        toEvent={toEvent}
        nameOf={() => employeeName(employee)}
        onShiftClick={open}
        onMove={setMove}
        onRangeChange={setShown}
      />
      {move && <PlannerMovePrompt key={moveKey(move)} move={move} onDone={() => setMove(null)} />}
    </SectionCard>
  )
}
