import { localizedTime } from '@/core/i18n/localizedTime'
import { commonTexts } from '@/core/i18n/resources/en/common'
import { couponTexts } from '@/core/i18n/resources/en/manager.coupons'
import { useTexts } from '@/core/i18n/useTexts'
import { currencySign, formatDollars } from '@/core/money/formatMoney'
import { StatusChip } from '@/core/ui/StatusChip'
import type { Column } from '@/core/ui/table/DataTable'
import { describeCouponServices, type Service } from '../shared/catalog'
import { describeDiscount, expiryDate } from './couponForm'
import type { ListedCoupon } from './couponsApi'

export function useCouponColumns(services: Service[]): Column<ListedCoupon>[] {
  const common = useTexts(commonTexts)
  const { allServices } = useTexts(couponTexts)
  const servicesOf = (coupon: ListedCoupon) =>
    describeCouponServices(coupon.applicable_service_ids, services, () => allServices)
  return [
    { label: 'Code', cell: ({ code }) => <strong>{code}</strong>, sortBy: ({ code }) => code },
    {
      label: 'Discount',
      cell: describeDiscount,
      sortBy: (coupon) => coupon.discount_percent || coupon.discount_fixed,
      numeric: true,
    },
    {
      label: `Min Order (${currencySign()})`,
      cell: ({ min_order_value }) => (min_order_value ? formatDollars(min_order_value) : '-'),
      sortBy: ({ min_order_value }) => min_order_value,
      numeric: true,
    },
    {
      label: 'Max Uses',
      cell: ({ max_uses }) => max_uses || common.unlimited,
      sortBy: ({ max_uses }) => max_uses || null,
      numeric: true,
    },
    { label: 'Used', cell: ({ used_count }) => used_count, sortBy: ({ used_count }) => used_count, numeric: true },
    {
      label: 'Expires',
      cell: (coupon) => (coupon.valid_to ? localizedTime(expiryDate(coupon)) : common.never),
      sortBy: expiryDate,
      noWrap: true,
    },
    {
      label: 'Active',
      cell: ({ is_active }) => (
        <StatusChip color={is_active ? 'success' : 'default'} label={is_active ? common.yes : common.no} />
      ),
      sortBy: ({ is_active }) => Number(!is_active),
    },
    {
      label: 'Services',
      cell: (coupon) =>
        coupon.hasUnknownServices ? <StatusChip color="warning" label="Not loaded" /> : servicesOf(coupon),
      sortBy: (coupon) => (coupon.hasUnknownServices ? null : servicesOf(coupon)),
    },
  ]
}
