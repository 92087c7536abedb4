/*
 * Maps booking status codes to Chinese labels.
 */
import type { Translation } from '../../section'
import type { bookingStatusTexts } from '../en/manager.bookings.status'

/**
 * Here pending reads as awaiting confirmation, unlike the payment labels, where it means awaiting
 * payment.
 */
export default {
  booked: '已预约',
  confirmed: '已确认',
  pending: '待确认',
  in_progress: '进行中',
  completed: '已完成',
  cancelled: '已取消',
  no_show: '爽约',
  refunded: '已退款',
  processing: '处理中',
  draft: '草稿',
  unknown: '未知',
} satisfies Translation<typeof bookingStatusTexts>
