/*
 * Shows one employee of the availability report: rules, exceptions, preferences and the reasons
 * for blocked dates. Small formatters turn each record into a line of text, and `Lines` prints the
 * lines as one block. Long lists are cut. The chosen id belongs to the parent, which is told of a
 * new choice through `onEmployee`.
 */
import Box from '@mui/material/Box'
import Stack from '@mui/material/Stack'
import { NO_VALUE } from '@/core/format'
import { EmptyState } from '@/core/ui/EmptyState'
import { SearchSelect } from '@/core/ui/form/SearchSelect'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import type {
  AvailabilityException,
  AvailabilityReportItem,
  AvailabilityRule,
  SchedulingPreference,
} from '../../shared/smartShiftRecords'
import { smartShiftWeekdayLabel, weekdaysFromMonday } from '../../shared/weekdays'

const dotted = (...parts: unknown[]) => parts.filter(Boolean).join(' • ')

/**
 * A day number outside the weekday list is shown raw, for example "DOW 9", instead of failing.
 */
const ruleLine = ({ day_of_week, start_time, end_time, status }: AvailabilityRule) =>
  dotted(weekdaysFromMonday[day_of_week] ?? `DOW ${day_of_week}`, `${start_time} - ${end_time}`, status)

/**
 * Times are added only when both ends are present, so an exception without them shows just its
 * date and type.
 */
const exceptionLine = ({ date, exception_type, start_time, end_time }: AvailabilityException) =>
  dotted(date, exception_type, start_time && end_time && `${start_time}-${end_time}`)

/**
 * `??` keeps a real 0 visible, while `||` also replaces the empty text that an empty list of days
 * joins to.
 */
const preferenceLines = ({ max_hours_per_week, min_hours_between_shifts, preferred_days }: SchedulingPreference) => [
  `Max hours/week: ${max_hours_per_week ?? NO_VALUE} • Min rest: ${min_hours_between_shifts ?? NO_VALUE}h`,
  `Preferred days: ${preferred_days?.map(smartShiftWeekdayLabel).join(', ') || NO_VALUE}`,
]

/**
 * The closing line comes on top of the limit: 15 rules with a limit of 12 give 12 lines and "+3
 * more rules". Exactly 12 are shown as they are.
 */
const firstOf = (lines: string[], most: number, rest: string) =>
  lines.length > most ? [...lines.slice(0, most), `+${lines.length - most} more ${rest}`] : lines

/**
 * `pre-line` is what makes the joined line breaks visible; without it the browser would fold them
 * into spaces. An empty list hides the caption too.
 */
const Lines = ({ caption, lines }: { caption?: string; lines: string[] }) =>
  lines.length > 0 && (
    <Box sx={{ typography: 'body2', whiteSpace: 'pre-line', lineHeight: 1.7 }}>
      {caption && <Muted>{caption}</Muted>}
      {lines.join('\n')}
    </Box>
  )

interface Props {
  items: AvailabilityReportItem[]
  employeeId: number | null
  onEmployee: (id: number | null) => void
}

export function ReportDetails({ items, employeeId, onEmployee }: Props) {
  // Falls back to the first row when no employee is chosen or the chosen one is not in the present
  // report. The select below shows `item`, not `employeeId`, so it matches what is displayed.
  const item = items.find(({ recruiter_id }) => recruiter_id === employeeId) ?? items[0]
  // Reached only when the report has no rows at all.
  if (!item) return <EmptyState>No employee selected.</EmptyState>
  const { rules = [], exceptions = [], preference, missing_by_date = [], availability_override } = item
  const reasons = missing_by_date.map(({ date, code, message }) => dotted(date, code, message))
  // Exceptions stop at ten without a closing line; the description above them carries the full
  // count. Rules and reasons do say how many were left out.
  return (
    <Stack useFlexGap spacing={2}>
      <SearchSelect
        label="Employee"
        options={items.map(({ recruiter_id, name = '' }) => ({ value: recruiter_id, label: name }))}
        value={item.recruiter_id}
        onChange={onEmployee}
      />
      <SectionCard
        title="Employee Inputs"
        description={`Rules: ${rules.length} • Exceptions: ${exceptions.length}`}
        actions={
          <StatusChip
            color={availability_override ? 'info' : 'default'}
            label={`Availability access override: ${availability_override ? 'ON' : 'OFF'}`}
          />
        }
      >
        <Lines lines={firstOf(rules.map(ruleLine), 12, 'rules')} />
        <Lines caption="Exceptions in range" lines={exceptions.slice(0, 10).map(exceptionLine)} />
        {preference && <Lines caption="Scheduling preferences" lines={preferenceLines(preference)} />}
      </SectionCard>
      <SectionCard title="Blocked Date Reasons">
        {reasons.length ? (
          <Lines lines={firstOf(reasons, 60, 'reason rows')} />
        ) : (
          <Muted>No blocked dates in current range.</Muted>
        )}
      </SectionCard>
    </Stack>
  )
}
