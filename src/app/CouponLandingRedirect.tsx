import { useEffect } from 'react'
import { Navigate, useLocation, useParams } from 'react-router'
import { sessionStore } from '@/core/storage'

/** Where a tenant's campaign links land: the checkout will know the coupon that they bring. */
export function CouponLandingRedirect({ to = '?page=services-classic' }: { to?: string }) {
  const { slug = '' } = useParams()
  const coupon = new URLSearchParams(useLocation().search).get('coupon')?.trim()
  useEffect(() => {
    if (coupon) sessionStore.set('preselected_coupon', coupon)
  }, [coupon])
  const tail = /^[?/]/.test(to) ? to : `/${to}`
  return <Navigate replace to={`/${encodeURIComponent(slug)}${tail}`} />
}
