/*
 * Provides the Chinese titles, buttons and messages for managing coupons.
 */
import type { Translation } from '../../section'
import type { couponTexts } from '../en/manager.coupons'

/**
 * The discountGreaterThanZero text excludes 0 itself, so it fits a check that refuses 0 as well as
 * negative amounts.
 */
export default {
  titles: { promotionsCoupons: '促销 / 优惠券' },
  buttons: { addCoupon: '添加优惠券' },
  allServices: '全部服务',
  messages: {
    errorLoadingCoupons: '优惠券加载失败',
    couponCodeRequired: '请输入优惠码',
    discountGreaterThanZero: '减免必须大于 0',
    couponCreated: '优惠券已创建',
    couponUpdated: '优惠券已更新',
    couponDeleted: '优惠券已删除',
    saveFailed: '优惠券保存失败',
    deleteFailed: '优惠券删除失败',
    confirmDeleteCoupon: '删除此优惠券？',
  },
} satisfies Translation<typeof couponTexts>
