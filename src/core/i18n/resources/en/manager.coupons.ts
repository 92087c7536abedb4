/*
 * English wording for managing coupons, from the add button to the results of loading, saving and
 * deleting.
 */
import { section } from '../../section'

/**
 * Creating and updating have their own success texts but share saveFailed. The discount rule is
 * strict: by its wording, 0 is refused too.
 */
export const couponTexts = section('manager.coupons', {
  titles: { promotionsCoupons: 'Promotions / Coupons' },
  buttons: { addCoupon: 'Add Coupon' },
  allServices: 'All Services',
  messages: {
    errorLoadingCoupons: 'Error loading coupons',
    couponCodeRequired: 'Coupon code is required',
    discountGreaterThanZero: 'Discount must be greater than zero',
    couponCreated: 'Coupon created',
    couponUpdated: 'Coupon updated',
    couponDeleted: 'Coupon deleted',
    saveFailed: 'Save failed',
    deleteFailed: 'Delete failed',
    confirmDeleteCoupon: 'Delete this coupon?',
  },
})
