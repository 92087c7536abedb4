/*
 * Persian labels for the stages of a booking, from draft to completed.
 */
import type { Translation } from '../../section'
import type { bookingStatusTexts } from '../en/manager.bookings.status'

/**
 * Here pending means waiting for confirmation, unlike the payment state of the same name.
 */
export default {
  booked: 'رزروشده',
  confirmed: 'تأییدشده',
  pending: 'در انتظار تأیید',
  in_progress: 'در حال انجام',
  completed: 'انجام‌شده',
  cancelled: 'لغوشده',
  no_show: 'عدم مراجعه',
  refunded: 'بازپرداخت‌شده',
  processing: 'در حال پردازش',
  draft: 'پیش‌نویس',
  unknown: 'نامشخص',
} satisfies Translation<typeof bookingStatusTexts>
