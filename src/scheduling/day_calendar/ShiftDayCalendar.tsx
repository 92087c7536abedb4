/*
 * Shows assigned shifts in a calendar grid, inline or in full screen, above a list for the
 * selected day. Control runs in a circle: the grid reports its range to follow, which sets the
 * month filter, the selected day and the grid's date; the hook then loads the shifts for that
 * month and range. The month field enters the same circle through chooseMonth. Grid, legend and
 * day list all draw on the one result of useAssignedShifts.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Divider from '@mui/material/Divider'
import Stack from '@mui/material/Stack'
import useEventCallback from '@mui/utils/useEventCallback'
import { useQueryClient } from '@tanstack/react-query'
import { memo, useCallback, useDeferredValue, useMemo, useState } from 'react'
import { addDays, daysBetween, todayIn } from '@/core/dates/formatDate'
import type { ShownRange } from '@/core/ui/calendar/EventCalendar'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Row } from '@/core/ui/layout/Row'
import { colorForEmployee } from '@/manager/shared/employee'
import { ColorChips } from '../calendar/ColorChips'
import { LoadingBar } from '../calendar/LoadingBar'
import type { PlacedShift } from '../calendar/placedShift'
import { ShiftCalendar } from '../calendar/ShiftCalendar'
import { useBusinessZone } from '../shared/businessClock'
import type { Shift } from '../shared/shift'
import { allShiftQueries } from '../shared/shiftsApi'
import { isoWallDate } from '../shared/shiftTimes'
import { AssignedShiftFilters } from './AssignedShiftFilters'
import { DayShiftList } from './DayShiftList'
import { DisplaySwitches, defaultDisplay } from './DisplaySwitches'
import { useAssignedShifts } from './useAssignedShifts'

interface Props {
  openFullScreenOnMount?: boolean
  onCloseFullScreen?: () => void
}

/**
 * Memoized, so that a change which does not concern the grid, such as another selected day, does
 * not lay it out again. This works only while the callbacks passed to it keep their identity,
 * hence the hooks around them below.
 */
const Grid = memo(ShiftCalendar)

/** Shifts that share a column are narrow but tall: each word of the name gets a line. */
const narrowShiftsSx = {
  '& .column-shift': { containerType: 'inline-size' },
  '@container (max-width: 76px)': {
    '& .column-shift-text': { p: '2px', fontSize: '0.6875rem', wordSpacing: '100vw', overflow: 'clip' },
    '& .column-shift-text > *': { flex: 'none', p: 0, whiteSpace: 'normal' },
  },
}

/** A date that is sure to lie in the period on screen. */
const middleOf = ({ from, to }: ShownRange) => addDays(from, Math.floor(daysBetween(from, to) / 2))

/** A month's grid also shows a few days of its neighbors, which are not of its period. */
const isInPeriod = (date: string, range: ShownRange) =>
  range.view === 'dayGridMonth' ? date.startsWith(middleOf(range).slice(0, 7)) : date >= range.from && date <= range.to

/** A week that begins or ends in the chosen month does not leave it. */
function monthOnScreen(range: ShownRange, chosen: string) {
  // With August 2026 chosen, the grid may show the week from 27 July to 2 August, whose middle is
  // 30 July. Without this check the filter would jump back to July.
  const stays = range.view !== 'dayGridMonth' && [range.from, range.to].some((day) => day.startsWith(chosen))
  // The middle decides for a month's grid: from 29 June to 9 August it is 19 July, so the month is
  // July although the range starts in June.
  return stays ? chosen : middleOf(range).slice(0, 7)
}

/** The month's assigned shifts in their employees' colors, and the list of one day's. Nothing is changed here. */
export function ShiftDayCalendar({ openFullScreenOnMount = false, onCloseFullScreen }: Props) {
  const queryClient = useQueryClient()
  // The range that the grid last reported, undefined until its first report; gridDate below is the
  // date that the grid is told to open at.
  const [shown, setShown] = useState<ShownRange>()
  const zone = useBusinessZone()
  const [gridDate, setGridDate] = useState(() => todayIn(zone))
  const [selectedDay, setSelectedDay] = useState(() => todayIn(zone))
  const [display, setDisplay] = useState(defaultDisplay)
  // The switch answers before the grid is laid out anew.
  const { weekends, workHoursOnly, compact } = useDeferredValue(display)
  // The prop counts only on mount; afterwards the buttons alone open and close the full screen.
  const [isFullScreen, setIsFullScreen] = useState(openFullScreenOnMount)
  const assigned = useAssignedShifts(shown)
  const { names, shownIds, employees } = assigned
  // Marks the shift queries as stale, not the employees, whose failure alert has its own retry.
  const refresh = () => void queryClient.invalidateQueries(allShiftQueries)

  const nameOf = useCallback(
    ({ recruiter_id: id }: Shift) => (id ? (names.get(id) ?? `Emp ${id}`) : 'Unassigned'),
    [names],
  )
  // Gets a new identity when the names change, which makes the memoized grid draw its titles
  // again.
  const toEvent = useCallback(
    ({ shift }: PlacedShift) => ({
      title: nameOf(shift),
      color: colorForEmployee(shift.recruiter_id ?? 0),
      contrastColor: '#000',
    }),
    [nameOf],
  )
  // Built from the employees asked for, not from the shifts, so somebody without a shift this
  // month is listed too.
  const legend = useMemo(
    () => shownIds.map((id) => ({ key: id, label: names.get(id) ?? String(id), color: colorForEmployee(id) })),
    [shownIds, names],
  )

  // All three are set in one event, so React renders them together and the list never shows a day
  // of the old month under the new filter.
  function chooseMonth(month: string) {
    assigned.changeFilters({ month })
    setGridDate(`${month}-01`)
    setSelectedDay(`${month}-01`)
  }
  // Keeps one identity for the memoized grid, yet reads the month filter of the latest render,
  // which a plain callback would need as a dependency.
  const follow = useEventCallback((range: ShownRange) => {
    setShown(range)
    const month = monthOnScreen(range, assigned.filters.month)
    assigned.changeFilters({ month })
    // The list of a day whose shifts are no longer loaded would read as empty.
    const isLoaded = (day: string) => day.startsWith(month) || (day >= range.from && day <= range.to)
    // A selected day stays if it lies in the month or in the visible range, which are what is
    // loaded; otherwise the first of the month replaces it.
    setSelectedDay((day) => (isLoaded(day) ? day : `${month}-01`))
    // The grid is built anew for the full screen, and opens where it was.
    setGridDate((date) => (isInPeriod(date, range) ? date : middleOf(range)))
  })
  // Takes the day from the placed start, on the shift's own clock, as the day list does; an
  // overnight shift thus selects the day it begins.
  const selectDayOf = useCallback(({ start }: PlacedShift) => setSelectedDay(isoWallDate(start)), [])
  function closeFullScreen() {
    setIsFullScreen(false)
    onCloseFullScreen?.()
  }

  const refreshButton = (
    <Button variant="outlined" onClick={refresh}>
      Refresh
    </Button>
  )
  // Until the grid has reported a range, it is treated as a month.
  const isMonth = !shown || shown.view === 'dayGridMonth'
  // A month grows with its content, while the views with an hour scale get a fixed height inline.
  const inlineHeight = isMonth ? 'auto' : 720
  // Rendered in one place at a time, inline or in the dialog. Switching mounts it anew, so the
  // view and date it should keep are held in this component's state and passed back in.
  const grid = (
    <>
      <FailureAlert of={employees} fallback="Failed to load employees." onRetry={employees.refetch} />
      <FailureAlert of={assigned} fallback="Failed to load shifts." onRetry={refresh} />
      <LoadingBar isLoading={assigned.isFetching} />
      <Box sx={{ ...narrowShiftsSx, p: compact ? 0 : { sm: 1.5 } }}>
        <Grid
          view={shown?.view}
          date={gridDate}
          height={isFullScreen ? 'max(480px, 100dvh - 260px)' : inlineHeight}
          weekends={weekends}
          columnEventClass="column-shift"
          columnEventInnerClass="column-shift-text"
          slotDuration="00:15"
          slotMinTime={workHoursOnly ? '08:00' : '00:00'}
          slotMaxTime={workHoursOnly ? '20:00' : '24:00'}
          displayEventEnd={!isMonth}
          shifts={assigned.shifts}
          toEvent={toEvent}
          nameOf={nameOf}
          onShiftClick={selectDayOf}
          onDayClick={setSelectedDay}
          onRangeChange={follow}
        />
      </Box>
    </>
  )

  return (
    <Stack useFlexGap spacing={2}>
      <AssignedShiftFilters assigned={assigned} onMonth={chooseMonth} />
      <Row>
        <DisplaySwitches value={display} onChange={setDisplay} />
        <Row sx={{ marginInlineStart: { sm: 'auto' } }}>
          {refreshButton}
          <Button variant="contained" onClick={() => setIsFullScreen(true)}>
            Open Full Screen
          </Button>
        </Row>
      </Row>
      {!isFullScreen && grid}
      <ColorChips label="Employee colors" chips={legend} />
      <Divider />
      <DayShiftList day={selectedDay} assigned={assigned} onRefresh={refresh} />
      {isFullScreen && (
        <DetailDialog
          fullScreen
          maxWidth={false}
          title="Shifts Calendar — Full Screen"
          headerActions={refreshButton}
          actions={<Button onClick={closeFullScreen}>Close</Button>}
          onClose={closeFullScreen}
        >
          {grid}
        </DetailDialog>
      )}
    </Stack>
  )
}
