/*
 * Compares the hours requested for full days off with the shifts planned in that time, and offers
 * to take over the planned hours. It shows nothing until the shifts are loaded, and asks for them
 * only when employee, start date and requested hours are known.
 */
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { addDays, formatDate } from '@/core/dates/formatDate'
import { countOf } from '@/core/format'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { isWorkedShift } from '@/scheduling/shared/shift'
import { shiftsQuery } from '@/scheduling/shared/shiftsApi'
import { scheduledHours } from '@/scheduling/shared/shiftTimes'
import { workdayHours } from '../../shared/leaveBalances'
import { formatLeaveHours } from '../../shared/leaveNumbers'
import { normalizeLeaveRequest } from '../../shared/leaveRequest'
import type { LeaveReview } from './useLeaveReview'

interface Props {
  review: LeaveReview
  /** What stands in the form. */
  hours: number | null
  onTake: (hours: number) => void
}

/** Days off are asked for in full workdays, also by those who work fewer hours. */
export function PlannedHours({ review: { request, balance }, hours, onTake }: Props) {
  const { recruiter_id, start_date, end_date, duration_mode, requested_hours } = normalizeLeaveRequest(request)
  // Looks 31 days past the end, since a later shift proves that the schedule covers the whole
  // leave. The 0 only satisfies the type: without a recruiter_id the query is disabled.
  const { data } = useQuery({
    ...shiftsQuery({ start_date, end_date: end_date && addDays(end_date, 31), recruiter_ids: [recruiter_id ?? 0] }),
    enabled: Boolean(recruiter_id && start_date && Number(requested_hours)) && duration_mode === 'full_day',
  })
  if (!data) return null
  const scheduled = data.filter((shift) => scheduledHours(shift) > 0)
  // Worked shifts are left out of the sum but still count for isWhole. For a leave until Friday,
  // 7.5h on Monday and on Wednesday plus a shift next Tuesday give 15h in 2 shifts; without that
  // Tuesday, no hours are offered.
  const shifts = scheduled.filter((shift) => !isWorkedShift(shift) && (shift.date ?? '') <= end_date)
  // Rounding to two decimals removes floating-point residue, which would make the comparison with
  // the form's hours fail.
  const planned = Math.round(100 * shifts.reduce((sum, shift) => sum + scheduledHours(shift), 0)) / 100
  // Else the schedule ends within the leave, and says nothing about the rest of it.
  const isWhole = scheduled.some(({ date = '' }) => date >= end_date)
  const days = shifts.map(({ date }) => date).sort()
  const plan = isWhole
    ? `Planned: ${formatLeaveHours(planned)} in ${countOf(shifts.length, 'shift')}`
    : `Shifts are planned only until ${formatDate(days.at(-1))}`
  return (
    <Row justify="between">
      <Muted variant="caption">
        {planned
          ? `Requested: ${formatLeaveHours(requested_hours)} · ${plan}`
          : `No shifts are planned in these days: ${formatLeaveHours(workdayHours(balance))} were counted for each workday.`}
      </Muted>
      {isWhole && planned > 0 && planned !== hours && (
        <Button size="small" onClick={() => onTake(planned)}>
          Take {formatLeaveHours(planned)}
        </Button>
      )}
    </Row>
  )
}
