// The rows of the bookings table, their filter, and the size of its pages.
import { formatDate } from '@/core/dates/formatDate'
import { holdsWord, plainText, wordsOf } from '@/core/search'
import { localStore } from '@/core/storage'
import type { StaffChoice } from '@/manager/shared/StaffFilter'
import { derivePaymentStatus, shownPaymentStatus } from '../common/bookingPayment'
import { withoutHash } from '../payments/paymentRows'
import {
  bookingDepartmentId,
  bookingEmployeeId,
  bookingStatusLabel,
  type ManagerBooking,
} from '../shared/managerBooking'

export interface BookingRow {
  id: number
  booking: ManagerBooking
  /** Empty where nothing is owed. */
  paymentStatus: string
  hasCardOnFile: boolean
  searchText: string
}

export interface BookingDialogProps {
  booking: ManagerBooking
  onClose: () => void
}

export function toBookingRow(booking: ManagerBooking): BookingRow {
  const { id, client, service, recruiter } = booking
  const payment = derivePaymentStatus(booking)
  const paymentStatus = shownPaymentStatus(booking, payment)
  const people = [client?.full_name, client?.email, client?.phone, recruiter?.full_name]
  const shown = [service?.name, formatDate(booking.date, 'UTC'), bookingStatusLabel(booking.status), paymentStatus]
  const searchText = plainText(id, ...people, ...shown, booking.date, booking.status)
  return { id, booking, paymentStatus, hasCardOnFile: payment.cardOnFile, searchText }
}

/** Ids may come as numbers or as text. */
export const isChosen = (chosen: number | null, id: unknown) => chosen === null || String(chosen) === String(id)

export function filterBookingRows(rows: BookingRow[], { departmentId, employeeId }: StaffChoice, search: string) {
  const words = wordsOf(withoutHash(search))
  return rows.filter(
    ({ booking, paymentStatus, searchText }) =>
      isChosen(departmentId, bookingDepartmentId(booking)) &&
      isChosen(employeeId, bookingEmployeeId(booking)) &&
      words.every((word) => holdsWord(searchText, word) && !(word === 'paid' && paymentStatus === 'unpaid')),
  )
}

export const PAGE_SIZES = [10, 20, 50, 100]
const PAGE_SIZE_KEY = 'mb.pageSize.v2'

/** The older key is only read, and a stored 100 is not taken from it. */
export function storedPageSize(): number {
  const [size, older] = [Number(localStore.get(PAGE_SIZE_KEY)), Number(localStore.get('mb.pageSize'))]
  if (PAGE_SIZES.includes(size)) return size
  return [20, 50].includes(older) ? older : 10
}

export const storePageSize = (size: number) => localStore.set(PAGE_SIZE_KEY, String(size))
