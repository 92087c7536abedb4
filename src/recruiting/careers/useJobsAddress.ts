import { useParams } from 'react-router'
import { siteAddress } from '@/public_site/shared/siteAddress'

/** Whose jobs a route shows, and under which path they live on this host. */
export function useJobsAddress(slugOverride?: string) {
  const { companySlug, slug: routeSlug } = useParams()
  const slug = slugOverride || companySlug || routeSlug || ''
  const { isCustomDomain, basePath } = siteAddress(slug)
  const prefix = companySlug && !isCustomDomain ? '/public' : ''
  return { slug, jobsBasePath: `${prefix}${basePath}/jobs` }
}
