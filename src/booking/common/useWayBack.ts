import { useLocation, useNavigate } from 'react-router'
import { embedQuery } from '@/core/hosts/embed'
import { siteAddress } from '@/public_site/shared/siteAddress'

/** Goes one step back; who came by a link has no earlier page of this site, and goes to the tenant's home page. */
export function useWayBack(slug: string) {
  const { key, search } = useLocation()
  const navigate = useNavigate()
  return () => void (key === 'default' ? navigate(`${siteAddress(slug).homeHref}${embedQuery(search)}`) : navigate(-1))
}
