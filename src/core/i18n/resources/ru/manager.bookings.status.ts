/*
 * Gives short Russian labels for the states of a booking.
 */
import type { Translation } from '../../section'
import type { bookingStatusTexts } from '../en/manager.bookings.status'

/**
 * Participles such as «Подтверждена» and «Отменена» are feminine to agree with «запись»; a new
 * state should follow suit.
 */
export default {
  booked: 'Оформлена',
  confirmed: 'Подтверждена',
  pending: 'Ожидает',
  in_progress: 'Идёт визит',
  completed: 'Завершена',
  cancelled: 'Отменена',
  no_show: 'Неявка',
  refunded: 'Возврат',
  processing: 'В обработке',
  draft: 'Черновик',
  unknown: 'Неизвестно',
} satisfies Translation<typeof bookingStatusTexts>
