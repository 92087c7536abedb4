// A booking as the manager's screens see it, with its zone, its status label and its row tint.

import { startMillis } from '@/core/dates/startMillis'
import { humanizeCode } from '@/core/format'
import { bookingStatusTexts } from '@/core/i18n/resources/en/manager.bookings.status'
import type { PaymentTransaction } from './paymentTransaction'

type BookingStatus = keyof typeof bookingStatusTexts.english

/** The shop order that is attached to a booking; amounts are in major units. */
export interface BookingProductOrder {
  status?: string | null
  payment_status?: string | null
  paid?: boolean
  total_amount?: number | null
  total?: number | null
  grand_total?: number | null
  tip_total?: number | null
  tip?: number | null
  refunded_total?: number | null
  refund_total?: number | null
  currency?: string | null
  updated_at?: string | null
  paid_at?: string | null
  created_at?: string | null
}

/** Dates and times are the wall clock of the booking's zone; amounts are in major units. */
export interface ManagerBooking {
  id: number
  appointment_id?: number
  status?: string | null
  date?: string
  start_time?: string
  end_time?: string
  local_date?: string
  local_start_time?: string
  local_end_time?: string
  start_iso_local?: string
  end_iso_local?: string
  timezone?: string | null
  appointment_timezone?: string | null
  recruiterTimezone?: string | null
  companyTimezone?: string | null
  client?: { id?: number; full_name?: string | null; email?: string | null; phone?: string | null } | null
  service?: {
    id?: number
    name?: string
    base_price?: number | null
    price?: number | null
    booking_mode?: string | null
  } | null
  service_id?: number | null
  booking_mode?: string | null
  recruiter?: { id?: number; full_name?: string; timezone?: string | null; department_id?: number | null } | null
  recruiter_id?: number | null
  department_id?: number | null
  payment_status?: string | null
  paid?: boolean
  card_on_file?: boolean
  has_card_on_file?: boolean
  payments?: PaymentTransaction[] | null
  product_order?: BookingProductOrder | null
  total_price?: number | null
  total?: number | null
  amount?: number | null
  price?: number | null
  base_price?: number | null
  no_show_fee?: number | string | null
  currency?: string | null
  manager_note?: string | null
  meeting_link?: string | null
  meeting_url?: string | null
  public_meeting_link?: string | null
  /** Other names that some answers have for the fields above. */
  localDate?: string
  start_time_local?: string
  appointmentTimezone?: string | null
  client_name?: string | null
  service_name?: string | null
  productOrder?: BookingProductOrder | null
}

/** Empty where nobody tells it. */
export const toldZone = ({ timezone, recruiter, recruiterTimezone, companyTimezone }: Partial<ManagerBooking>) =>
  timezone || recruiter?.timezone || recruiterTimezone || companyTimezone || ''

export const bookingZone = (booking: Partial<ManagerBooking>) => toldZone(booking) || 'UTC'

export const bookingEmployeeId = ({ recruiter, recruiter_id }: Partial<ManagerBooking>) =>
  recruiter?.id ?? recruiter_id ?? null

export const bookingDepartmentId = ({ recruiter, department_id }: ManagerBooking) =>
  recruiter?.department_id ?? department_id ?? null

/** The status to compare: in lower case, with the back end's two spellings of a no-show as one. */
export function bookingStatusCode(status?: string | null): string {
  const code = (status || 'unknown').toLowerCase()
  return code === 'no-show' ? 'no_show' : code
}

const OVER = ['completed', 'cancelled', 'no_show', 'refunded']

/** The client is still expected, or was not yet said to have come. */
const isStillBooked = ({ status }: Pick<ManagerBooking, 'status'>) => !OVER.includes(bookingStatusCode(status))

/** The visit has not begun, and nobody has called it off. */
export const isComing = (booking: ManagerBooking) =>
  isStillBooked(booking) && startMillis(booking.date, booking.start_time, bookingZone(booking)) > Date.now()

/** `texts` is `useTexts(bookingStatusTexts)` on a translated screen. */
export function bookingStatusLabel(status?: string | null, texts = bookingStatusTexts.english): string {
  const code = bookingStatusCode(status)
  return texts[code as BookingStatus] ?? humanizeCode(code, { titleCase: true })
}

const ROW_TINTS: Record<string, string> = { no_show: 'rgba(255, 152, 0, 0.06)', refunded: 'rgba(0, 0, 0, 0.04)' }

export const bookingRowTint = (status?: string | null): string | undefined => ROW_TINTS[bookingStatusCode(status)]
