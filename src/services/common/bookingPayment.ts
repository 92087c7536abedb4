// A booking's payment status as derived from all that it carries, with its label and chip colors.

import { humanizeCode } from '@/core/format'
import { paymentStatusTexts } from '@/core/i18n/resources/en/manager.bookings.paymentStatus'
import { toList } from '@/core/toList'
import type { StatusColor } from '@/core/ui/StatusChip'
import type { ManagerBooking } from '../shared/managerBooking'

export type PaymentStatus = keyof typeof paymentStatusTexts.english

export interface BookingPayment {
  /** A `PaymentStatus`, or a code of the back end's that is passed through. */
  status: string
  paid: boolean
  cardOnFile: boolean
  firstRawStatus: string
}

const PAID = ['paid', 'succeeded', 'captured', 'complete']
const REFUNDED = ['partially_refunded', 'refunded']
const UNSETTLED = ['failed', 'pending', 'processing', 'requires_payment_method']

function rawStatuses({ payment_status, product_order, payments }: Partial<ManagerBooking>): string[] {
  const ofPayments = toList(payments).map(({ status }) => status)
  const all = [payment_status, product_order?.payment_status, product_order?.status, ...ofPayments]
  return all.flatMap((status) => (status ? [status.toLowerCase()] : []))
}

/** A refund outranks a payment, and a payment outranks attempts that failed or are under way. */
export function derivePaymentStatus(booking: Partial<ManagerBooking>): BookingPayment {
  const raw = rawStatuses(booking)
  const firstOf = (codes: string[]) => raw.find((status) => codes.includes(status))
  const cardOnFile = Boolean(booking.card_on_file) || raw.includes('card_on_file')
  const paid = Boolean(booking.paid || booking.product_order?.paid || firstOf(PAID))
  const status = paid
    ? (firstOf(REFUNDED) ?? 'paid')
    : (firstOf([...REFUNDED, ...UNSETTLED]) ?? raw[0] ?? (cardOnFile ? 'card_on_file' : 'unpaid'))
  return { status, paid, cardOnFile, firstRawStatus: raw[0] ?? '' }
}

/** `texts` is `useTexts(paymentStatusTexts)` on a translated screen. */
export function paymentStatusLabel(status?: string | null, texts = paymentStatusTexts.english): string {
  const code = (status || 'unpaid').toLowerCase()
  return texts[code as PaymentStatus] ?? humanizeCode(code, { titleCase: true })
}

const PAYMENT_COLORS: Record<string, StatusColor> = {
  paid: 'success',
  card_on_file: 'primary',
  pending: 'warning',
  processing: 'warning',
  partially_refunded: 'info',
  refunded: 'info',
  failed: 'error',
  requires_payment_method: 'error',
}

export const bookingPaymentChipColor = (status?: string | null): StatusColor =>
  PAYMENT_COLORS[status?.toLowerCase() ?? ''] ?? 'default'

const FIXED_COLORS: Record<StatusColor, { bgcolor: string; color: string; borderColor: string }> = {
  success: { bgcolor: '#dcfce7', color: '#14532d', borderColor: '#86efac' },
  primary: { bgcolor: '#dbeafe', color: '#1e3a8a', borderColor: '#93c5fd' },
  warning: { bgcolor: '#ffedd5', color: '#7c2d12', borderColor: '#fdba74' },
  info: { bgcolor: '#e0f2fe', color: '#075985', borderColor: '#7dd3fc' },
  error: { bgcolor: '#fee2e2', color: '#7f1d1d', borderColor: '#fca5a5' },
  default: { bgcolor: '#f1f5f9', color: '#0f172a', borderColor: '#cbd5e1' },
}

/** The payment chip of the bookings table, which keeps its colors in every palette. */
export const paymentChipSx = (status?: string | null) => ({
  border: '1px solid',
  fontWeight: 800,
  ...FIXED_COLORS[bookingPaymentChipColor(status)],
})

const INVOICE_COLORS: Record<string, StatusColor> = {
  paid: 'success',
  refunded: 'info',
  partial_refund: 'info',
  void: 'info',
  failed: 'error',
  canceled: 'error',
}

/** The color of a payment link's invoice. */
export const manualInvoiceStatusColor = (status?: string | null): StatusColor =>
  INVOICE_COLORS[status?.toLowerCase() ?? ''] ?? 'warning'
