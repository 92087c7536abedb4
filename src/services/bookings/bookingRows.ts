// The rows of the bookings table, their filter, and the size of its pages.
import { localizedTime, longDate } from '@/core/i18n/localizedTime'
import { paymentStatusTexts } from '@/core/i18n/resources/en/manager.bookings.paymentStatus'
import { bookingStatusTexts } from '@/core/i18n/resources/en/manager.bookings.status'
import { holdsPhrase, holdsWord, plainText, wordsOf } from '@/core/search'
import { localStore } from '@/core/storage'
import type { StaffChoice } from '@/manager/shared/StaffFilter'
import { derivePaymentStatus, paymentStatusLabel, shownPaymentStatus } from '../common/bookingPayment'
import { searchedText } from '../payments/paymentRows'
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

/** The texts are those of the language that the table shows. */
export function toBookingRow(
  booking: ManagerBooking,
  statuses = bookingStatusTexts.english,
  payments = paymentStatusTexts.english,
): BookingRow {
  const { id, client, service, recruiter, date, status } = booking
  const payment = derivePaymentStatus(booking)
  const paymentStatus = shownPaymentStatus(booking, payment)
  const people = [client?.full_name, client?.email, client?.phone, recruiter?.full_name]
  const paymentLabel = paymentStatus && paymentStatusLabel(paymentStatus, payments)
  const shown = [service?.name, localizedTime(date), longDate(date), bookingStatusLabel(status, statuses), paymentLabel]
  // These find it in every language.
  const known = [date, status, bookingStatusLabel(status), paymentStatus]
  const searchText = plainText(id, ...people, ...shown, ...known)
  return { id, booking, paymentStatus, hasCardOnFile: payment.cardOnFile, searchText }
}

/** Ids may come as numbers or as text. */
export const isChosen = (chosen: number | null, id: unknown) => chosen === null || String(chosen) === String(id)

/**
 * What a search says of unpaid bookings: "unpaid" means only these, and "paid" none of them, though the word stands in that
 * label, too.
 */
function isUnpaidAsked(search: string, { paid, unpaid }: typeof paymentStatusTexts.english): boolean | undefined {
  if (plainText(search).includes(plainText(unpaid))) return true
  return wordsOf(search).includes(plainText(paid)) ? false : undefined
}

export function filterBookingRows(
  rows: BookingRow[],
  { departmentId, employeeId }: StaffChoice,
  search: string,
  payments = paymentStatusTexts.english,
) {
  const phrase = searchedText(search)
  // "5 января" is a day; word by word, its 5 would stand in other days and in telephone numbers.
  const isDay = /^\d\d? [^ -~]/.test(phrase) && rows.some(({ searchText }) => holdsPhrase(searchText, phrase))
  const words = isDay ? [phrase] : wordsOf(phrase)
  const isUnpaid = isUnpaidAsked(search, payments) ?? isUnpaidAsked(search, paymentStatusTexts.english)
  return rows.filter(
    ({ booking, paymentStatus, searchText }) =>
      isChosen(departmentId, bookingDepartmentId(booking)) &&
      isChosen(employeeId, bookingEmployeeId(booking)) &&
      (isUnpaid === undefined || isUnpaid === (paymentStatus === 'unpaid')) &&
      words.every((word) => holdsWord(searchText, word)),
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
