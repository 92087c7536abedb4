/*
 * Runs the campaign coupon hook, then replaces the address with a page of the tenant's site.
 */
import { Navigate, useParams } from 'react-router'
import { useCampaignCoupon } from '@/public_site/shared/useCampaignCoupon'

/** Where a tenant's campaign links land. */
export function CouponLandingRedirect({ to = '?page=services-classic' }: { to?: string }) {
  const { slug = '' } = useParams()
  useCampaignCoupon()
  // A target that begins with "?" or "/" is appended as it is; "offers" becomes "/offers", which
  // for the slug "bella" gives "/bella/offers".
  const tail = /^[?/]/.test(to) ? to : `/${to}`
  return <Navigate replace to={`/${encodeURIComponent(slug)}${tail}`} />
}
