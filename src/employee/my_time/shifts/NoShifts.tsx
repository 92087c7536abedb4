/*
 * Fills the place of an empty shift list by looking further ahead for the next planned shift, and
 * offers to widen the range up to it.
 */
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import type { DateRange } from '@/core/dates/dateRange'
import { addDays, todayIn } from '@/core/dates/formatDate'
import { EmptyState } from '@/core/ui/EmptyState'
import { formatShiftDay, isPlanned, shiftHoursLabel } from './myShifts'
import { myShiftsQuery } from './myShiftsApi'

const DAYS_AHEAD = 60

/** Somebody who begins next week has shifts, although the range shows none. */
export function NoShifts({ onRangeChange }: { onRangeChange: (range: DateRange) => void }) {
  const today = todayIn()
  const { data, isLoading } = useQuery(myShiftsQuery({ from: today, to: addDays(today, DAYS_AHEAD) }))
  // The first planned shift in the order of the answer is taken as the next one.
  const next = data?.find(isPlanned)
  // Shows nothing while loading, so that "No shifts assigned yet" does not flash up before a shift
  // is found.
  if (isLoading) return null
  if (!next?.date) return <EmptyState>No shifts assigned yet.</EmptyState>
  const { date } = next
  // The new range ends on the shift's own day, so the shift falls just inside it.
  return (
    <EmptyState
      title="No shifts on these dates."
      action={<Button onClick={() => onRangeChange({ from: today, to: date })}>Show it</Button>}
    >
      {`Your next shift is on ${formatShiftDay(date)}, ${shiftHoursLabel(next)}.`}
    </EmptyState>
  )
}
