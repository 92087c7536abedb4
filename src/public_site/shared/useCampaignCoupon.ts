import { useEffect } from 'react'
import { useLocation } from 'react-router'
import { sessionStore } from '@/core/storage'

/** Keeps the coupon that a campaign's link brings, wherever on the tenant's site it leads: the checkout will know it. */
export function useCampaignCoupon() {
  const coupon = new URLSearchParams(useLocation().search).get('coupon')?.trim()
  useEffect(() => {
    if (coupon) sessionStore.set('preselected_coupon', coupon)
  }, [coupon])
}
