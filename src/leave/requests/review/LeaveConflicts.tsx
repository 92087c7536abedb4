// What a decision meets or has run into: booked appointments stop it, all else only warns.
import Alert from '@mui/material/Alert'
import AlertTitle from '@mui/material/AlertTitle'
import MuiLink from '@mui/material/Link'
import Stack from '@mui/material/Stack'
import type { ReactNode } from 'react'
import { Link } from 'react-router'
import { countOf, NO_VALUE } from '@/core/format'
import { toList } from '@/core/toList'
import { TextList } from '@/core/ui/dialogs/HelpDrawer'
import { StatusChip } from '@/core/ui/StatusChip'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { hubPanelPath, managerViewPath, useManagerWorkspace } from '@/manager/shared/managerViews'
import { useLeaveRights } from '../../page/leaveRights'
import type { ConflictingBooking, LeaveBookingConflict, LeaveReviewAnswer } from './leaveReviewApi'
import type { LeaveReview } from './useLeaveReview'

/**
 * Only the list is cut, not the count: with 6 open slots and no count from the server, the chip
 * says 6 and 4 are listed.
 */
const SLOTS_SHOWN = 4

/**
 * Keeps the hyphen when one end is missing, so a start without an end does not look like a single
 * point in time.
 */
const timesOf = ({ start_time, end_time }: ConflictingBooking) => `${start_time || NO_VALUE}-${end_time || NO_VALUE}`
/**
 * Falsy parts are dropped before joining, so a slot without a service leaves no separator hanging
 * at its end.
 */
const joined = (...parts: unknown[]) => parts.filter(Boolean).join(' · ')

/**
 * Rows may name the service and the ID by either of two fields, and the first one that is filled
 * wins. The ID falls back with ?? and so would still show a 0. Without any time the date stands
 * alone, as timesOf would add two placeholders to it.
 */
const COLUMNS: Column<ConflictingBooking>[] = [
  { label: 'Client', cell: (row) => row.client_name || 'Client' },
  { label: 'Service', cell: (row) => row.service || row.service_name || 'Service' },
  { label: 'Date/time', cell: (row) => joined(row.date || NO_VALUE, (row.start_time || row.end_time) && timesOf(row)) },
  { label: 'Status', cell: (row) => row.status || 'booked' },
  { label: 'ID', cell: (row) => row.booking_id ?? row.appointment_id ?? NO_VALUE },
]

/** It appears far from the button that brought it about. */
const bringIntoView = (element: HTMLElement | null) => void element?.scrollIntoView({ block: 'start' })

interface OutcomeProps {
  severity: 'error' | 'warning'
  title: string
  /**
   * The text of a line is also its React key, so the lines of one outcome must differ from each
   * other.
   */
  lines: string[]
  count: string
  children: ReactNode
}

/**
 * The ref is a function defined once outside the component, so React calls it on mounting and not
 * on each render. Written inline it would be a new function every time, and each render would pull
 * the page back to this alert. On unmounting it may be called with null, hence the optional call
 * inside it.
 */
const Outcome = ({ severity, title, lines, count, children }: OutcomeProps) => (
  <Alert ref={bringIntoView} severity={severity} variant="outlined" sx={{ '& .MuiAlert-message': { flex: 1 } }}>
    <AlertTitle>{title}</AlertTitle>
    <Stack spacing={1}>
      {lines.map((line) => (
        <span key={line}>{line}</span>
      ))}
      <div>
        <StatusChip color={severity} label={count} />
      </div>
      {children}
    </Stack>
  </Alert>
)

interface ConflictProps {
  conflict: LeaveBookingConflict
  employeeId?: number | null
}

function MoveVisitsLink({ employeeId }: Pick<ConflictProps, 'employeeId'>) {
  const { canSeeVisits } = useLeaveRights()
  const canReassign = useManagerWorkspace().allowedViewKeys.includes('advanced-management')
  // Stands after the hooks, which React needs in the same order on every render.
  if (!employeeId || !canSeeVisits) return null
  // The employee is appended with an ampersand, so hubPanelPath has to return a path that already
  // has a query. The path to the free slots carries no employee.
  const path = canReassign
    ? `${hubPanelPath('managerBookings')}&employee=${employeeId}`
    : managerViewPath('available-slots')
  return (
    <div>
      <MuiLink component={Link} to={path} target="_blank">
        {canReassign ? 'Reassign' : 'Reschedule'} or cancel them in a new tab
      </MuiLink>
    </div>
  )
}

/** Known before anybody decides. */
export function LeaveClashes({ review: { clashes, request } }: { review: LeaveReview }) {
  // Without clashes both lists are empty and nothing is rendered. The defaults replace undefined
  // only, not null.
  const { lostShift = [], visits = [] } = clashes ?? {}
  return (
    <>
      {lostShift.length > 0 && <Alert severity="warning">{lostShift.join(' ')}</Alert>}
      {visits.length > 0 && (
        <Alert severity="warning">
          <span style={{ whiteSpace: 'pre-line' }}>{visits.join('\n')}</span>
          <MoveVisitsLink employeeId={request.recruiter_id} />
        </Alert>
      )}
    </>
  )
}

/**
 * The server's count goes before the number of rows received, so the chip can say 12 above a table
 * of 10. The table is left out when no rows came, and the message and count then stand alone.
 */
export function LeaveBookingConflicts({ conflict, employeeId }: ConflictProps) {
  const bookings = toList(conflict.bookings)
  return (
    <Outcome
      severity="error"
      title="Booked appointment conflict"
      lines={[
        conflict.message || 'This employee has booked client appointments during the requested leave window.',
        'Resolve these bookings first, then try approval again.',
      ]}
      count={countOf(conflict.overlapping_booking_count ?? bookings.length, 'overlapping booking')}
    >
      <MoveVisitsLink employeeId={employeeId} />
      {bookings.length > 0 && <DataTable label="Overlapping bookings" columns={COLUMNS} rows={bookings} emptyText="" />}
    </Outcome>
  )
}

export function LeaveOpenAvailabilityList({ warning }: { warning: LeaveReviewAnswer }) {
  const slots = toList(warning.availability_slots)
  // The date and the times are never empty here because of their placeholders, so only the service
  // can drop out of a line.
  const lines = slots.slice(0, SLOTS_SHOWN).map((slot) => joined(slot.date || NO_VALUE, timesOf(slot), slot.service))
  return (
    <Outcome
      severity="warning"
      title="Availability still open"
      lines={[
        warning.availability_warning_message ||
          'This employee still has availability slots during the approved leave window.',
      ]}
      count={countOf(warning.overlapping_availability_count ?? slots.length, 'overlapping availability slot')}
    >
      {lines.length > 0 && <TextList items={lines} />}
    </Outcome>
  )
}
