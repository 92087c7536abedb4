import '@fullcalendar/react/skeleton.css'
import '@fullcalendar/react/themes/classic/theme.css'
import FullCalendar, { type CalendarOptions, useCalendarController } from '@fullcalendar/react'
import dayGrid from '@fullcalendar/react/daygrid'
import interaction from '@fullcalendar/react/interaction'
import list from '@fullcalendar/react/list'
import classicTheme from '@fullcalendar/react/themes/classic'
import timeGrid from '@fullcalendar/react/timegrid'
import ChevronLeft from '@mui/icons-material/ChevronLeft'
import ChevronRight from '@mui/icons-material/ChevronRight'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import GlobalStyles from '@mui/material/GlobalStyles'
import { useTheme } from '@mui/material/styles'
import Typography from '@mui/material/Typography'
import { type ReactNode, useEffect, useRef, useState } from 'react'
import { addDays } from '../../dates/formatDate'
import { useReadyTexts } from '../../i18n/readyTexts'
import { kitTexts } from '../../i18n/resources/en/kit'
import { calendarTexts } from '../../i18n/resources/en/kit.calendar'
import { fill } from '../../i18n/section'
import { SegmentedControl } from '../form/SegmentedControl'
import { IconAction } from '../IconAction'
import { Row } from '../layout/Row'
import { useIsNarrow } from '../layout/useIsNarrow'
import { calendarSx, TAP_HEIGHT } from './calendarSx'

const VIEW_LABELS = {
  dayGridMonth: 'month',
  timeGridWeek: 'week',
  dayGridWeek: 'week',
  timeGridDay: 'day',
  dayGridDay: 'day',
  listMonth: 'list',
  listWeek: 'list',
  listDay: 'agenda',
} as const

export type CalendarView = keyof typeof VIEW_LABELS

/** The calendar dates on screen, both included. */
export interface ShownRange {
  from: string
  to: string
  view: CalendarView
}

/** Besides these it takes the calendar library's own options: `events`, `timeZone`, `eventClick`, `select`, `eventDrop`, … */
export interface EventCalendarProps extends Omit<CalendarOptions, 'views' | 'plugins' | 'datesSet' | 'initialView'> {
  /** The views to choose from; the first one opens unless `view` names another. */
  views?: readonly CalendarView[]
  /** Shown at first, and again whenever the value changes. */
  view?: CalendarView
  /** A calendar date to show at first, and to go to whenever it changes. */
  date?: string
  onRangeChange?: (range: ShownRange) => void
  /** Further controls, beside the choice of views. */
  toolbar?: ReactNode
  hideToolbar?: boolean
}

const plugins = [classicTheme, dayGrid, timeGrid, list, interaction]
// The list behind "+N more" is drawn outside the calendar's box, where its colors are not inherited.
const popoverStyles = <GlobalStyles styles={(theme) => ({ '.calendar-popover': calendarSx(theme) })} />
const DEFAULT_VIEWS = ['dayGridMonth', 'timeGridWeek', 'timeGridDay'] as const

/** Laying out a full calendar takes a moment, so the click is painted first. */
const afterPaint = (move: () => void) => requestAnimationFrame(() => setTimeout(move))

interface ViewChoiceProps {
  views: readonly CalendarView[]
  shown: string
  onChange: (view: string) => void
}

function ViewChoice({ views, shown, onChange }: ViewChoiceProps) {
  const { views: labels, view: title } = useReadyTexts(calendarTexts)
  const [chosen, setChosen] = useState<string>()
  function choose(view: string) {
    setChosen(view)
    afterPaint(() => {
      onChange(view)
      setChosen(undefined)
    })
  }
  const options = views.map((value) => ({ value, label: labels[VIEW_LABELS[value]] }))
  return <SegmentedControl label={title} value={chosen ?? shown} onChange={choose} options={options} />
}

export function ThemedCalendar({
  views = DEFAULT_VIEWS,
  view = views[0],
  date,
  onRangeChange,
  toolbar,
  hideToolbar,
  ...options
}: EventCalendarProps) {
  const { locale } = useReadyTexts(kitTexts)
  const texts = useReadyTexts(calendarTexts)
  const controller = useCalendarController()
  const { direction } = useTheme()
  const isNarrow = useIsNarrow('md')
  const isPhone = useIsNarrow()
  const [Back, Forward] = direction === 'rtl' ? [ChevronRight, ChevronLeft] : [ChevronLeft, ChevronRight]

  // The calendar draws at once when it is told to move, which React forbids inside an effect.
  useEffect(() => {
    if (view) queueMicrotask(() => controller.view?.type !== view && controller.changeView(view))
  }, [controller, view])
  useEffect(() => {
    if (date) queueMicrotask(() => controller.gotoDate(date))
  }, [controller, date])
  // A grid of a fixed height scrolls by itself, and may hold no event from which the keyboard could scroll it.
  const box = useRef<HTMLElement>(null)
  useEffect(() => {
    const firstDay = box.current?.querySelector<HTMLElement>('[style*="overflow: hidden auto"] [role$=cell]')
    if (firstDay) firstDay.tabIndex = 0
  })

  return (
    <Box ref={box} sx={calendarSx}>
      {popoverStyles}
      {!hideToolbar && (
        <Row justify="between" sx={{ mb: 1.5 }}>
          <Row sx={{ gap: 0.5 }}>
            <Button size="small" variant="outlined" onClick={() => afterPaint(() => controller.today())}>
              {texts.today}
            </Button>
            <IconAction label={texts.previous} onClick={() => afterPaint(() => controller.prev())}>
              <Back />
            </IconAction>
            <IconAction label={texts.next} onClick={() => afterPaint(() => controller.next())}>
              <Forward />
            </IconAction>
            <Typography variant="h6" component="div" aria-live="polite">
              {controller.view?.title}
            </Typography>
          </Row>
          <Row>
            {toolbar}
            {views.length > 1 && (
              <ViewChoice
                views={views}
                shown={controller.view?.type ?? view ?? ''}
                onChange={(next) => controller.changeView(next)}
              />
            )}
          </Row>
        </Row>
      )}
      <FullCalendar
        height="auto"
        aspectRatio={isNarrow ? 1 : 1.9}
        fixedWeekCount={false}
        dayMaxEvents={3}
        // "This week" is Monday to Sunday in every filter.
        firstDay={1}
        nowIndicator
        eventMinHeight={TAP_HEIGHT}
        rowEventInnerClass="calendar-tap"
        moreLinkInnerClass="calendar-tap"
        // A phone's month has room for a title or for a time.
        displayEventTime={!(isPhone && controller.view?.type === 'dayGridMonth')}
        popoverClass="calendar-popover"
        eventInteractive={Boolean(options.eventClick)}
        direction={direction}
        locale={locale}
        {...(!locale.startsWith('en') && {
          // On a clock of 24 hours the calendar's own "7" is no time; English has "7a".
          eventTimeFormat: { hour: 'numeric', minute: '2-digit' },
          moreLinkHint: (count) => fill(texts.more, { count }),
          weekTextLong: texts.views.week,
        })}
        allDayText={texts.allDay}
        noEventsText={texts.noEvents}
        moreLinkText={(count) => fill(texts.more, { count })}
        initialDate={date}
        {...options}
        // In a lower box a month would open at today's week, with the first dates under the weekdays.
        {...((controller.view?.type ?? view) === 'dayGridMonth' && { height: 'auto' })}
        controller={controller}
        plugins={plugins}
        initialView={view}
        headerToolbar={false}
        datesSet={({ startStr, endStr, view: { type } }) =>
          onRangeChange?.({
            from: startStr.slice(0, 10),
            to: addDays(endStr.slice(0, 10), -1),
            view: type as CalendarView,
          })
        }
      />
    </Box>
  )
}
