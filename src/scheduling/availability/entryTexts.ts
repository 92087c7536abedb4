/*
 * Turns calendar entries and booking payments into short display texts: a multi-line tooltip, a
 * one-line chip label and a payment summary. Each text is put together from a list of parts, in
 * which a missing name, service or seat count stands as an empty or falsy value. The functions
 * only read their arguments and keep no state.
 */
import { seatsLeft } from '@/booking/shared/slot_picker/slotRules'
import { formatMoney } from '@/core/money/formatMoney'
import type { ManagerBooking } from '@/services/shared/managerBooking'
import type { PaymentTransaction } from '@/services/shared/paymentTransaction'
import { joined, timesText } from '../shared/slot_calendar/slotDay'
import { type CalendarEntry, type DayEntry, SLOT_KINDS } from './calendarEntries'

/**
 * Falls through on an empty name as well as on a missing one; with neither name and an id of 7 the
 * text is "Emp 7".
 */
export const employeeOf = ({ recruiter_name, recruiter, recruiter_id }: CalendarEntry) =>
  recruiter_name || recruiter || `Emp ${recruiter_id ?? ''}`

export const clientOf = ({ bookingMeta, candidate_name }: DayEntry) => bookingMeta?.client?.full_name || candidate_name

export function slotEventTooltip(entry: DayEntry) {
  const client = clientOf(entry)
  return joined('\n', [
    `${SLOT_KINDS[entry.slotKind].label.toUpperCase()} — ${employeeOf(entry)}`,
    timesText(entry),
    entry.service_name && `Service: ${entry.service_name}`,
    client && `Client: ${client}`,
  ])
}

function seatsText({ mode, capacity, booked_count, seats_left }: CalendarEntry) {
  // Seats are worth counting only for a group with a numeric capacity; any other entry gives an
  // empty text.
  if (mode !== 'group' || typeof capacity !== 'number') return ''
  return `${booked_count ?? 0}/${capacity} booked • ${seatsLeft({ capacity, booked_count, seats_left }) ?? 0} left`
}

export const chipLabel = (entry: DayEntry, namesEmployee: boolean) =>
  joined(' • ', [
    SLOT_KINDS[entry.slotKind].label,
    `${entry.startHH}–${entry.endHH}`,
    namesEmployee && (entry.recruiter_label || entry.recruiter_id),
    entry.bookingMeta?.client?.full_name,
    entry.candidate_name,
    entry.service_name,
    seatsText(entry),
  ])

function amountText(amount: PaymentTransaction['amount'], currency?: string | null) {
  // Only a missing amount is left out, so 0 is still printed. An amount of 5 in "credits" becomes
  // "5.00 credits", while a three-letter code or none goes to formatMoney.
  if (amount === undefined || amount === null) return ''
  // A code that is no currency must not be passed off as the tenant's.
  if (currency && !/^[a-z]{3}$/i.test(currency)) return `${Number(amount).toFixed(2)} ${currency}`
  return formatMoney(amount, currency)
}

/**
 * A payment's own currency wins over the booking's, and no payments give an empty text.
 */
export const paymentsText = ({ payments, currency }: Partial<ManagerBooking>) =>
  (payments ?? [])
    .map((one) => joined(' ', [one.status || one.type || 'txn', amountText(one.amount, one.currency || currency)]))
    .join(' • ')
