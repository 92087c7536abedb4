/*
 * Provides the Russian text for managing coupons, from the page title to the result messages.
 */
import type { Translation } from '../../section'
import type { couponTexts } from '../en/manager.coupons'

/**
 * discountGreaterThanZero states a strict limit: 0 is refused as well as negative values. Creating
 * and updating have separate success messages but share the neutral saveFailed.
 */
export default {
  titles: { promotionsCoupons: 'Акции и купоны' },
  buttons: { addCoupon: 'Добавить купон' },
  allServices: 'Все услуги',
  messages: {
    errorLoadingCoupons: 'Не удалось загрузить купоны',
    couponCodeRequired: 'Укажите код купона',
    discountGreaterThanZero: 'Скидка должна быть больше нуля',
    couponCreated: 'Купон создан',
    couponUpdated: 'Купон обновлён',
    couponDeleted: 'Купон удалён',
    saveFailed: 'Не удалось сохранить',
    deleteFailed: 'Не удалось удалить',
    confirmDeleteCoupon: 'Удалить этот купон?',
  },
} satisfies Translation<typeof couponTexts>
