import { localizedMoney } from '@/core/i18n/localizedMoney'
import { paymentTexts } from '@/core/i18n/resources/en/manager.payments'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { PersonName } from '@/core/ui/PersonName'
import { baseAmount } from '../common/bookingPayment'
import { type PaymentRow, whenLabel } from './paymentRows'

/** What the dialogs of the payments page have in common. */
export interface PaymentDialogProps {
  row: PaymentRow
  /** For a booking that names no currency, and whose transactions do not either. */
  fallbackCurrency: string
  onClose: () => void
}

/** Whose money it is, and for what. */
export function BookingSubtitle({ row, fallbackCurrency }: Omit<PaymentDialogProps, 'onClose'>) {
  const { booking } = useTexts(paymentTexts)
  const { id, client, client_name, service, service_name } = row.booking
  const price = baseAmount(row.booking)
  const bought = [service?.name || service_name, price && localizedMoney(price, row.currency || fallbackCurrency)]
  return (
    <>
      <strong>{fill(booking, { id })}</strong>
      <div>
        <PersonName>{client?.full_name || client_name || client?.email || ''}</PersonName>
      </div>
      <div>{bought.filter(Boolean).join(' • ')}</div>
      <div>{whenLabel(row)}</div>
    </>
  )
}
