import { useLocation } from 'react-router'
import { useTenantSlug } from '@/core/session/tenantSlug'
import { SiteFrame } from '../common/SiteFrame'
import { BookingWizard } from './BookingWizard'
import { readPreselection } from './bookingChoice'

/** The tenant's booking page. Links from free times come with everything chosen. */
export function BookPage({ slugOverride }: { slugOverride?: string }) {
  const slug = useTenantSlug(slugOverride)
  return (
    <SiteFrame slug={slug}>
      <BookingWizard companySlug={slug} preselect={readPreselection(useLocation().search)} />
    </SiteFrame>
  )
}
