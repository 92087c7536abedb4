/*
 * Draws the filtered shifts on a calendar and lets the manager click, add and drag them. The
 * schedule supplies the shifts of its loaded weeks; when the calendar reports a shown range
 * through onRangeChange, shifts outside those weeks are fetched, filtered and joined to them. A
 * drag is stored as the editor's move and stays unsaved until the panel below the grid settles it.
 * Clicks lead either to the details of time off or to the editor. Props for the memoized grid are
 * kept stable, because a new function or array would redraw it.
 */
import Box from '@mui/material/Box'
import Chip from '@mui/material/Chip'
import { useTheme } from '@mui/material/styles'
import useEventCallback from '@mui/utils/useEventCallback'
import { memo, useCallback, useMemo, useState } from 'react'
import type { DateRange } from '@/core/dates/dateRange'
import { todayIn } from '@/core/dates/formatDate'
import type { CalendarView, ShownRange } from '@/core/ui/calendar/EventCalendar'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { useIsNarrow } from '@/core/ui/layout/useIsNarrow'
import { Muted } from '@/core/ui/Muted'
import { ColorChips } from '../calendar/ColorChips'
import { LoadingBar } from '../calendar/LoadingBar'
import { moveKey } from '../calendar/MovePrompt'
import type { PlacedShift } from '../calendar/placedShift'
import { ShiftCalendar } from '../calendar/ShiftCalendar'
import { joinShifts, useShiftsOutside } from '../calendar/useRangeShifts'
import { type DecoratedShift, decorateShift } from '../common/decorateShift'
import { useBusinessZone } from '../shared/businessClock'
import { renderShiftEvent } from './events/ShiftEventContent'
import { isTimeOffItem, lastMissedAt, shiftOwnerName, toCalendarEvent } from './events/shiftEvent'
import { employeeColor, shiftEventColors, shiftEventsSx, timeOffSx } from './events/shiftEventStyles'
import { PendingShiftMovePanel } from './PendingShiftMovePanel'
import { TimeOffDetailsDialog } from './TimeOffDetailsDialog'
import type { ShiftEditor } from './useShiftEditor'
import type { ShiftSchedule } from './useShiftSchedule'

interface Props {
  schedule: ShiftSchedule
  showTimeOff: boolean
  editor: ShiftEditor
}

/**
 * Kept outside the component, as is BUSINESS_HOURS, so that the memoized grid gets the same
 * objects on every render.
 */
const VIEWS = ['timeGridWeek', 'timeGridDay', 'dayGridMonth'] as const
const BUSINESS_HOURS = { daysOfWeek: [0, 1, 2, 3, 4, 5, 6], startTime: '08:00', endTime: '18:00' }

/** The calendar goes where the range goes: to today when the range holds it, else to its first day. */
function openingDate({ from, to }: DateRange, today: string): string | undefined {
  // Year-first dates sort as text. With a range from 2026-11-02 to 2026-11-09 and today
  // 2026-06-10, the answer is 2026-11-02; on 2026-11-04 it would be that day. When both ends are
  // empty the result is undefined, which names no date.
  return from <= today && today <= to ? today : from || undefined
}

// Opening a dialog or choosing a template must not redraw the grid.
const Grid = memo(ShiftCalendar)

/** Opens on the week, and turns to the day when the window is or becomes a phone's. */
function useWantedView(shown: CalendarView | undefined): CalendarView {
  // State is set during render here, so React renders again before the children see an outdated
  // view. Each condition becomes false after its own update, which ends the repetition.
  const isPhone = useIsNarrow()
  const [wasPhone, setWasPhone] = useState(isPhone)
  // Both the last reported view and the wanted one are kept, so a new report can be told from a
  // mere rerender.
  const [state, setState] = useState({ shown, wanted: (isPhone ? 'timeGridDay' : 'timeGridWeek') as CalendarView })
  // A view the calendar reports becomes the wanted one. Without this, the view prop would go on
  // naming the old view after the user chose another.
  if (shown && shown !== state.shown) setState({ shown, wanted: shown })
  // Only the change of width counts, not the width itself: on a phone the user can still go back
  // to the week. Widening the window leaves the view as it is.
  if (isPhone !== wasPhone) {
    setWasPhone(isPhone)
    // Only the week gives way to the day; someone looking at the month keeps it.
    if (isPhone && shown === 'timeGridWeek') setState({ shown, wanted: 'timeGridDay' })
  }
  return state.wanted
}

/** The Schedule tab's calendar with its legend, the move that waits to be saved, and the details of time off. */
export function ScheduleCalendar({ schedule, showTimeOff, editor }: Props) {
  const { filters, employees, team, employeeIds, filteredShifts, applyFilters, clock, checkedAt, graceMinutes } =
    schedule
  const { move, setMove, open: edit } = editor
  const chosenIds = filters.employeeIds
  const theme = useTheme()
  const zone = useBusinessZone()
  // Undefined until the calendar first reports its range, so the first render relies on the
  // schedule's own weeks.
  const [shown, setShown] = useState<ShownRange>()
  const [timeOff, setTimeOff] = useState<PlacedShift | null>(null)
  const view = useWantedView(shown?.view)

  const outside = useShiftsOutside(schedule.weeks, shown, employeeIds)
  // Shifts fetched for the shown range pass the same filters and decoration as the loaded ones, so
  // paging beyond the range does not bring back what the filters hide.
  const shifts = useMemo(() => {
    const more = applyFilters(outside.shifts).map((shift) => decorateShift(shift, employees))
    return joinShifts(filteredShifts, more)
  }, [filteredShifts, outside.shifts, applyFilters, employees])

  // The minute's check redraws the grid only when it finds something.
  const now = useMemo(() => lastMissedAt(shifts, graceMinutes, checkedAt), [shifts, graceMinutes, checkedAt])
  // Its identity is what redraws the events. It depends on now, not on checkedAt, so a check that
  // leaves now unchanged costs no redraw. Time off is marked as not editable.
  const toEvent = useCallback(
    (placed: PlacedShift) => {
      const item = toCalendarEvent(placed, { team, clock, graceMinutes, showTimeOff, now })
      return {
        title: item.status,
        editable: !item.isTimeOff,
        ...shiftEventColors(theme, item),
        extendedProps: { item },
      }
    },
    [team, clock, graceMinutes, showTimeOff, now, theme],
  )
  const nameOf = useCallback((shift: DecoratedShift) => shiftOwnerName(shift, team), [team])
  // With nobody picked, the legend names the whole list of employees; otherwise only those picked.
  const legend = useMemo(
    () =>
      employees
        .filter(({ id }) => !chosenIds.length || chosenIds.includes(id))
        .map(({ id, name }) => ({ key: id, label: name, color: employeeColor(theme, id) })),
    [employees, chosenIds, theme],
  )

  // useEventCallback keeps one function identity while reading the latest showTimeOff, so the grid
  // need not redraw for a new click handler.
  const open = useEventCallback((placed: PlacedShift) =>
    isTimeOffItem(placed.shift, showTimeOff) ? setTimeOff(placed) : edit({ shift: placed.shift }),
  )
  const addOn = useCallback((day: string) => edit({ date: day }), [edit])
  // Prefers the current copy of the shift, so the panel shows changes loaded since the drag. When
  // the list no longer holds it, for example after a filter change, the copy in the move keeps the
  // panel alive.
  const movedShift = move && (shifts.find(({ id }) => id === move.shift.id) ?? move.shift)

  // The panel is keyed by its move: another key mounts a new panel, so a failure or an open delete
  // question does not carry over to a different move.
  return (
    <SectionCard>
      {showTimeOff && (
        <Row>
          <Chip size="small" variant="outlined" label="Work shift" />
          <Chip size="small" label="Time off" sx={timeOffSx} />
          <Muted variant="caption">Approved time off is shown only when it has shift context.</Muted>
        </Row>
      )}
      <FailureAlert of={outside} fallback="Failed to fetch shifts." onRetry={outside.refetch} />
      <LoadingBar isLoading={schedule.isLoading || schedule.shiftsQuery.isFetching || outside.isFetching} />
      <Box sx={shiftEventsSx}>
        <Grid
          views={VIEWS}
          view={view}
          date={openingDate(filters.range, todayIn(zone))}
          height={view === 'dayGridMonth' ? 'auto' : 720}
          slotMinHeight={32}
          eventMinHeight={view === 'timeGridDay' ? 72 : 54}
          businessHours={BUSINESS_HOURS}
          eventInnerClass="shift-inner"
          shifts={shifts}
          move={move}
          toEvent={toEvent}
          nameOf={nameOf}
          shiftContent={renderShiftEvent}
          onShiftClick={open}
          onDayClick={addOn}
          onMove={setMove}
          onRangeChange={setShown}
        />
      </Box>
      <ColorChips label="Employee colors" chips={legend} />
      {move && movedShift && (
        <PendingShiftMovePanel
          key={moveKey(move)}
          move={{ ...move, shift: movedShift }}
          name={nameOf(movedShift)}
          onEdit={open}
          onDone={() => setMove(null)}
        />
      )}
      {timeOff && (
        <TimeOffDetailsDialog placed={timeOff} employeeName={nameOf(timeOff.shift)} onClose={() => setTimeOff(null)} />
      )}
    </SectionCard>
  )
}
