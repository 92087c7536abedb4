import type { Translation } from '../../section'
import type { paymentStatusTexts } from '../en/manager.bookings.paymentStatus'

export default {
  paid: '已支付',
  partly_paid: '部分支付',
  card_on_file: '已绑卡',
  pending: '待支付',
  processing: '处理中',
  partially_refunded: '部分退款',
  refunded: '已退款',
  failed: '失败',
  requires_payment_method: '需要支付方式',
  unpaid: '未支付',
  succeeded: '成功',
  captured: '已扣款',
  complete: '已完成',
  unknown: '未知',
} satisfies Translation<typeof paymentStatusTexts>
