import Alert from '@mui/material/Alert'
import { useQuery } from '@tanstack/react-query'
import { bookingsTexts } from '@/core/i18n/resources/en/manager.bookings'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { toCents } from '@/core/money/cents'
import { formatCents } from '@/core/money/formatMoney'
import { amountLeft, amountOverpaid, derivePaymentStatus, ownAmount } from '../common/bookingPayment'
import { serviceAssignmentsQuery, termsOf } from '../common/serviceAssignment'
import { bookingEmployeeId, type ManagerBooking } from '../shared/managerBooking'
import { bookingCurrency } from './amountBuilder'

/** What another service does to the money of a visit, where its price is known. */
export function PriceNote({ booking, serviceId }: { booking: ManagerBooking; serviceId: number }) {
  const { edit: texts } = useTexts(bookingsTexts)
  const { data: assignments } = useQuery(serviceAssignmentsQuery)
  const price = (id: number | null | undefined) => {
    const given = assignments?.find((one) => one.service?.id === id && one.recruiter?.id === bookingEmployeeId(booking))
    return given ? toCents(termsOf(given).price) : Number.NaN
  }
  const before = toCents(ownAmount(booking))
  const bookedId = booking.service_id ?? booking.service?.id
  // The list may name another price by now than the one it was booked at.
  const bookedPrice = toCents(booking.service?.base_price) || price(bookedId)
  const after = serviceId === bookedId ? before : before + price(serviceId) - bookedPrice
  // Where a package has paid for the service, the amount is that of its add-ons, if any.
  const isByPackage = !before && !['unpaid', 'card_on_file'].includes(derivePaymentStatus(booking).status)
  if (isByPackage || Number.isNaN(after) || after < 0 || after === before) return null

  const owed = after && toCents(amountLeft({ ...booking, total_price: after / 100 }))
  const overpaid = amountOverpaid(booking, after / 100)
  const money = (cents: number) => formatCents(cents, bookingCurrency(booking))
  return (
    <Alert severity="warning">
      {fill(texts.priceChange, { before: money(before), after: money(after) })}{' '}
      {owed > 0 && fill(texts.priceOwed, { amount: money(owed) })}
      {overpaid > 0 && fill(texts.priceOver, { amount: money(toCents(overpaid)) })}
    </Alert>
  )
}
