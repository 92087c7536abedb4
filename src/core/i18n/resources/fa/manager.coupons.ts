/*
 * Supplies the Persian wording for adding, validating, saving and deleting discount codes as
 * static strings.
 */
import type { Translation } from '../../section'
import type { couponTexts } from '../en/manager.coupons'

/**
 * Loading, saving and deleting each have a separate failure text. The discount message says
 * "greater than zero", so it presents 0 as refused, not just negative amounts.
 */
export default {
  titles: { promotionsCoupons: 'کدهای تخفیف' },
  buttons: { addCoupon: 'افزودن کد تخفیف' },
  allServices: 'همه خدمات',
  messages: {
    errorLoadingCoupons: 'کدهای تخفیف بارگیری نشد',
    couponCodeRequired: 'کد تخفیف الزامی است',
    discountGreaterThanZero: 'تخفیف باید بیشتر از صفر باشد',
    couponCreated: 'کد تخفیف ایجاد شد',
    couponUpdated: 'کد تخفیف به‌روز شد',
    couponDeleted: 'کد تخفیف حذف شد',
    saveFailed: 'کد تخفیف ذخیره نشد',
    deleteFailed: 'کد تخفیف حذف نشد',
    confirmDeleteCoupon: 'این کد تخفیف حذف شود؟',
  },
} satisfies Translation<typeof couponTexts>
