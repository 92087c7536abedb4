/*
 * Turns the loaded entries and the roster into a row of figures. The roster gives who is at work
 * or on break now; the entries, together with the range, give approvals, missing punches, hours
 * and time off.
 */
import { memo } from 'react'
import type { DateRange } from '@/core/dates/dateRange'
import { formatHours, formatNumber, NO_VALUE } from '@/core/format'
import { StatCard, StatGrid } from '@/core/ui/figures/StatCard'
import type { RosterEntry, TimeEntry } from '../shared/timeEntry'
import { countOnBreak, entryCounters } from './entryFigures'

interface Props {
  entries: readonly TimeEntry[]
  roster: readonly RosterEntry[]
  range: DateRange
  /** Until then a 0 would be a claim. */
  isLoaded: boolean
}

/**
 * The memo compares props by identity, so it helps only while the caller passes the same arrays
 * and range object between renders.
 */
export const EntryCounters = memo(({ entries, roster, range, isLoaded }: Props) => {
  const { pending, missingPunches, hours, timeOff } = entryCounters(entries, range)
  const shown = (figure: string | number) => (isLoaded ? figure : NO_VALUE)
  return (
    <StatGrid min={150}>
      <StatCard label="Clocked in now" value={shown(roster.length)} />
      <StatCard label="On break now" value={shown(countOnBreak(roster))} />
      <StatCard label="Pending approvals" value={shown(pending)} />
      <StatCard label="Missing punches" value={shown(missingPunches)} tone={missingPunches ? 'warning' : 'default'} />
      <StatCard label="Hours (range)" value={shown(formatNumber(hours, { fixed: true }))} />
      <StatCard label="PTO / time off" value={shown(formatHours(timeOff, { fixed: true }))} />
    </StatGrid>
  )
})
