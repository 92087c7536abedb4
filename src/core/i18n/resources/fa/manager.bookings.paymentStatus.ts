/*
 * Persian labels for the payment states of a booking.
 */
import type { Translation } from '../../section'
import type { paymentStatusTexts } from '../en/manager.bookings.paymentStatus'

/**
 * The snake_case keys are state codes and must not be translated or restyled. Here pending means
 * waiting for payment, not for approval.
 */
export default {
  paid: 'پرداخت‌شده',
  partly_paid: 'پرداخت جزئی',
  card_on_file: 'کارت ذخیره‌شده',
  pending: 'در انتظار پرداخت',
  processing: 'در حال پردازش',
  partially_refunded: 'بازپرداخت جزئی',
  refunded: 'بازپرداخت‌شده',
  failed: 'ناموفق',
  requires_payment_method: 'بدون روش پرداخت',
  unpaid: 'پرداخت‌نشده',
  succeeded: 'موفق',
  captured: 'دریافت‌شده',
  complete: 'تکمیل‌شده',
  unknown: 'نامشخص',
} satisfies Translation<typeof paymentStatusTexts>
