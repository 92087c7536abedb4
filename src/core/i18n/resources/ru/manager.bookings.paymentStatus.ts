/*
 * Gives short Russian labels for payment states, under keys that stay in snake_case because they
 * are identifiers and not text.
 */
import type { Translation } from '../../section'
import type { paymentStatusTexts } from '../en/manager.bookings.paymentStatus'

/**
 * The participles are neuter («Оплачено», «Списано») because they stand alone, with no noun to
 * agree with.
 */
export default {
  paid: 'Оплачено',
  partly_paid: 'Частично оплачено',
  card_on_file: 'Карта привязана',
  pending: 'Ожидает оплаты',
  processing: 'В обработке',
  partially_refunded: 'Частичный возврат',
  refunded: 'Возврат',
  failed: 'Оплата не прошла',
  requires_payment_method: 'Нужен способ оплаты',
  unpaid: 'Не оплачено',
  succeeded: 'Проведено',
  captured: 'Списано',
  complete: 'Завершено',
  unknown: 'Неизвестно',
} satisfies Translation<typeof paymentStatusTexts>
