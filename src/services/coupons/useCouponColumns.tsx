/*
 * Builds the columns of the coupon table, pairing what each cell shows with the value it is sorted
 * by. The two differ where the text would sort badly or where a zero or a missing value has a
 * meaning of its own.
 */
import { localizedDollars, localizedNumber } from '@/core/i18n/localizedMoney'
import { localizedTime } from '@/core/i18n/localizedTime'
import { commonTexts } from '@/core/i18n/resources/en/common'
import { couponFormTexts } from '@/core/i18n/resources/en/manager.couponForm'
import { couponTexts } from '@/core/i18n/resources/en/manager.coupons'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { currencySign } from '@/core/money/formatMoney'
import { StatusChip } from '@/core/ui/StatusChip'
import type { Column } from '@/core/ui/table/DataTable'
import { describeCouponServices, type Service } from '../shared/catalog'
import { describeDiscount, expiryDate } from './couponForm'
import type { ListedCoupon } from './couponsApi'

export function useCouponColumns(services: Service[]): Column<ListedCoupon>[] {
  const common = useTexts(commonTexts)
  const { allServices } = useTexts(couponTexts)
  const { columns: texts } = useTexts(couponFormTexts)
  // Shared by the cell and the sort, so the rows are ordered by the text that is shown.
  const servicesOf = (coupon: ListedCoupon) =>
    describeCouponServices(coupon.applicable_service_ids, services, allServices)
  return [
    { label: texts.code, cell: ({ code }) => <strong>{code}</strong>, sortBy: ({ code }) => code },
    {
      label: texts.discount,
      cell: describeDiscount,
      // Percentages and amounts are ranked by their bare number: 20% and a fixed 20 count as
      // equal.
      sortBy: (coupon) => coupon.discount_percent || coupon.discount_fixed,
      numeric: true,
    },
    {
      label: fill(texts.minOrder, { sign: currencySign() }),
      // Zero means no minimum and shows as a dash, though it still sorts as 0.
      cell: ({ min_order_value }) => (min_order_value ? localizedDollars(min_order_value) : '-'),
      sortBy: ({ min_order_value }) => min_order_value,
      numeric: true,
    },
    {
      label: texts.maxUses,
      cell: ({ max_uses }) => (max_uses ? localizedNumber(max_uses) : common.unlimited),
      // Zero stands for unlimited, so it is passed on as null, not as the smallest limit.
      sortBy: ({ max_uses }) => max_uses || null,
      numeric: true,
    },
    {
      label: texts.used,
      cell: ({ used_count }) => localizedNumber(used_count),
      sortBy: ({ used_count }) => used_count,
      numeric: true,
    },
    {
      label: texts.expires,
      // Formats the written day and not the timestamp, so that 2025-12-31T23:59:00 stays December
      // 31 in any time zone.
      cell: (coupon) => (coupon.valid_to ? localizedTime(expiryDate(coupon)) : common.never),
      sortBy: expiryDate,
      noWrap: true,
    },
    {
      label: texts.active,
      cell: ({ is_active }) => (
        <StatusChip color={is_active ? 'success' : 'default'} label={is_active ? common.yes : common.no} />
      ),
      // Active gives 0 and inactive 1, which puts active coupons first in ascending order.
      sortBy: ({ is_active }) => Number(!is_active),
    },
    {
      label: texts.services,
      // The flag must be checked first, because the empty list of such a coupon would otherwise
      // read as "all services".
      cell: (coupon) =>
        coupon.hasUnknownServices ? <StatusChip color="warning" label={texts.notLoaded} /> : servicesOf(coupon),
      sortBy: (coupon) => (coupon.hasUnknownServices ? null : servicesOf(coupon)),
    },
  ]
}
