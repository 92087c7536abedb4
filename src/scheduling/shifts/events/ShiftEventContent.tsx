/*
 * Draws one shift inside a calendar cell. The calendar hands its event to renderShiftEvent, which
 * puts the event's current start and end over those of the item; ShiftEventContent then adds the
 * frame, the tooltip and the employee's colour. Lines picks the layout: time off has its own in
 * every view, and other shifts are laid out by month, day or remaining views. The class names set
 * here are what the rules in shiftEventsSx match.
 */
import type { EventDisplayInfo } from '@fullcalendar/react'
import Avatar from '@mui/material/Avatar'
import { useTheme } from '@mui/material/styles'
import type { ReactNode } from 'react'
import { countOf, humanizeCode } from '@/core/format'
import { safeMediaUrl } from '@/core/safety/links'
import { timesOf } from '../../calendar/placedShift'
import { paidLabel, problemsOf, type ShiftCalendarEvent, timeOffLabel, tooltipOf } from './shiftEvent'
import { employeeColor, type TagTone } from './shiftEventStyles'

interface Props {
  item: ShiftCalendarEvent
}

/**
 * A status that is not listed, such as 'assigned', gets the 'warning' tone in StatusTag.
 */
const STATUS_TONES: Record<string, TagTone> = { accepted: 'success', pending: 'info', rejected: 'error' }
const pictureSx = { width: 22, height: 22, fontSize: 12, bgcolor: 'background.paper', color: 'text.primary' }

/**
 * Without a tone the tag keeps the dashed border of the plain `.shift-tag` rule; a tone makes it
 * solid and coloured.
 */
const Tag = ({ tone, children }: { tone?: TagTone; children: ReactNode }) => (
  <span className={`shift-tag ${tone ?? ''}`}>{children}</span>
)

const StatusTag = ({ item: { status } }: Props) => (
  <Tag tone={STATUS_TONES[status] ?? 'warning'}>{humanizeCode(status)}</Tag>
)

const Place = ({ item: { shift } }: Props) => shift.location && <div className="shift-place">{shift.location}</div>

function TimeOffLines({ item }: Props) {
  // The check for a number lets 0 through, which shows as "0h". Only a whole ".00" is cut off: 8
  // gives "8h", but 7.5 gives "7.50h".
  const hours = item.shift.leave_approved_hours
  return (
    <>
      <div className="shift-line">
        <Tag>OFF</Tag>
        <strong>{item.name}</strong>
      </div>
      <div>
        {timeOffLabel(item.shift)}
        {typeof hours === 'number' && ` · ${hours.toFixed(2).replace(/\.00$/, '')}h`}
      </div>
      <div>{`${timesOf(item, '\u00a0– ')} · ${paidLabel(item.shift)}`}</div>
    </>
  )
}

function TimeGridLines({ item, isDay }: Props & { isDay: boolean }) {
  // problemsOf puts the gravest first, so the one line there is room for shows that one. With
  // three problems, views other than the day's add a count of the remaining two; the day view
  // shows the place instead.
  const [topProblem, ...others] = problemsOf(item)
  return (
    <>
      <div className="shift-line">
        <StatusTag item={item} />
        <strong>{item.name}</strong>
      </div>
      <div>{timesOf(item, isDay ? '\u00a0– ' : '\u00a0- ')}</div>
      {topProblem && <div className="shift-problem">{topProblem}</div>}
      {!isDay && others.length > 0 && <div>+{countOf(others.length, 'more issue')}</div>}
      {isDay && <Place item={item} />}
    </>
  )
}

/**
 * A break takes the place of "Clocked in", so the two tags do not appear together. The minutes are
 * compared with 0 because React would print a bare 0. When no tag applies to the last line, it is
 * left empty and the `.shift-line:empty` rule hides it. The avatar falls back to the name's first
 * letter, or to 'E' for an empty name.
 */
const MonthLines = ({ item }: Props) => (
  <>
    <div className="shift-line">
      <StatusTag item={item} />
      {item.isClockedIn && !item.isOnBreak && <Tag tone="success">Clocked in</Tag>}
      {item.isOnBreak && <Tag tone="warning">On break</Tag>}
      {item.missedClockIn && <Tag tone="error">Missed clock‑in</Tag>}
    </div>
    <div className="shift-line" style={{ flexWrap: 'nowrap' }}>
      <Avatar aria-hidden alt="" src={safeMediaUrl(item.picture) || undefined} sx={pictureSx}>
        {item.name.charAt(0) || 'E'}
      </Avatar>
      <strong>{item.name}</strong>
    </div>
    <div>{timesOf(item, '\u00a0– ')}</div>
    <div className="shift-line">
      {item.lateMinutes > 0 && <Tag tone="warning">Late +{item.lateMinutes}m</Tag>}
      {item.breakMissingMinutes > 0 && <Tag tone="error">Break missing {item.breakMissingMinutes}m</Tag>}
      {item.isBreakNonCompliant && <Tag tone="error">Break non‑compliant</Tag>}
    </div>
    <Place item={item} />
  </>
)

function Lines({ item, view }: Props & { view: string }) {
  // Must come before the choice by view, as time off looks the same in all of them.
  if (item.isTimeOff) return <TimeOffLines item={item} />
  return view === 'dayGridMonth' ? (
    <MonthLines item={item} />
  ) : (
    <TimeGridLines item={item} isDay={view === 'timeGridDay'} />
  )
}

export function ShiftEventContent({ item, view }: Props & { view: string }) {
  // Time off gets no inline colour: it would win over the grey border that the `.shift-leave` rule
  // sets.
  const color = employeeColor(useTheme(), item.shift.recruiter_id)
  return (
    <div
      className={`shift-item ${view} ${item.status}`}
      title={tooltipOf(item)}
      style={item.isTimeOff ? undefined : { borderColor: color }}
    >
      <div className="shift-lines">
        <Lines item={item} view={view} />
      </div>
    </div>
  )
}

/** The times are the calendar's, so that they follow a shift while it is dragged. */
export const renderShiftEvent = ({ event, view }: EventDisplayInfo) => (
  <ShiftEventContent
    item={{ ...event.extendedProps.item, start: event.startStr, end: event.endStr }}
    view={view.type}
  />
)
