/*
 * Maps payment status codes to the Chinese labels shown for them.
 */
import type { Translation } from '../../section'
import type { paymentStatusTexts } from '../en/manager.bookings.paymentStatus'

/**
 * Keys are codes used for lookup and stay untranslated; near synonyms such as paid, succeeded and
 * captured keep distinct labels.
 */
export default {
  paid: '已付款',
  partly_paid: '部分付款',
  card_on_file: '已绑卡',
  pending: '待付款',
  processing: '处理中',
  partially_refunded: '部分退款',
  refunded: '已退款',
  failed: '付款失败',
  requires_payment_method: '需更换付款方式',
  unpaid: '未付款',
  succeeded: '付款成功',
  captured: '已扣款',
  complete: '已完成',
  unknown: '未知',
} satisfies Translation<typeof paymentStatusTexts>
