/*
 * Decides from the address whether the services stand here, in a frame of their own, or whether
 * the visitor is sent on to the tenant's site.
 */
import { Navigate, useLocation } from 'react-router'
import { appendQueryParams } from '@/core/session/landing'
import { useTenantSlug } from '@/core/session/tenantSlug'
import { siteAddress } from '@/public_site/shared/siteAddress'
import { useCampaignCoupon } from '@/public_site/shared/useCampaignCoupon'
import { SiteFrame } from '../common/SiteFrame'
import { chosenBefore } from '../common/serviceAddress'
import { PublicServicesCatalog } from './PublicServicesCatalog'

/** The tenant's services: on its own domain and embedded a page of its own, elsewhere one of the tenant's site. */
export function PublicServicesPage({ slugOverride }: { slugOverride?: string }) {
  const slug = useTenantSlug(slugOverride)
  useCampaignCoupon()
  const query = new URLSearchParams(useLocation().search)
  const embed = query.get('embed')
  const isEmbedded = embed === '1'
  const isModalView = isEmbedded && query.get('mode') === 'modal'
  const { basePath } = siteAddress(slug)

  // Without an own domain basePath is filled, so /sunrise-studio/services becomes
  // /sunrise-studio?page=services-classic. It replaces the history entry, as Back would otherwise
  // return here and be sent on again.
  if (!isEmbedded && basePath)
    return <Navigate replace to={appendQueryParams(basePath, { page: 'services-classic', embed, ...chosenBefore() })} />
  return (
    <SiteFrame slug={slug} isFullWidth={isModalView}>
      <PublicServicesCatalog
        key={slug}
        effectiveSlug={slug}
        isModalView={isModalView}
        disableModal={query.get('dialog') === '1'}
      />
    </SiteFrame>
  )
}
