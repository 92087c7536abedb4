/*
 * Turns a tenant record into two read-only cards of labelled facts for the overview tab. Both hand
 * FactList an object whose key order is the order on screen, and an empty value there becomes a
 * dash. Missing stats count as zero instead, and a tenant without a website still gets its card.
 */
import { formatDateTime } from '@/core/dates/formatDate'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { FactList } from '../shared/FactList'
import { type AdminTenantRecord, formatTenantMoney, type TenantFigure, tenantPublicUrl } from './tenantRecord'

export function HealthCard({ tenant }: { tenant: AdminTenantRecord }) {
  // Only null and undefined become 0, so the counts can go straight into text. With staff_active
  // 3, staff_total 5 and manager_count 1, the staff line reads "3 / 5 (Managers: 1)".
  const figure = (name: TenantFigure) => tenant.stats?.[name] ?? 0
  // A missing amount is formatted as zero money, not left empty.
  const amount = (name: TenantFigure) => formatTenantMoney(figure(name), tenant)
  return (
    <SectionCard title="Health snapshot">
      <FactList
        facts={{
          'Account status': tenant.account_status || 'active',
          'Disabled at': formatDateTime(tenant.disabled_at),
          'Disabled reason': tenant.disabled_reason,
          'Active staff': `${figure('staff_active')} / ${figure('staff_total')} (Managers: ${figure('manager_count')})`,
          'Bookings (30d)': `${figure('bookings_last_30')} (7d: ${figure('bookings_last_7')})`,
          'Cancellations (30d)': figure('cancellations_last_30'),
          'Product orders (30d)': figure('product_orders_last_30'),
          'Revenue (30d)': amount('revenue_last_30'),
          'Revenue (90d)': amount('revenue_last_90'),
          'Refunds (30d)': amount('refunds_last_30'),
          'Refunds (90d)': amount('refunds_last_90'),
          'Last booking': formatDateTime(tenant.stats?.last_booking_at),
        }}
      />
    </SectionCard>
  )
}

export function WebsiteCard({ tenant }: { tenant: AdminTenantRecord }) {
  // The website may be absent; the optional reads below then give undefined rather than throw.
  const { website } = tenant
  return (
    <SectionCard title="Website + domain">
      <FactList
        facts={{
          'Public URL': tenantPublicUrl(tenant),
          'Custom domain': website?.custom_domain,
          'Domain status': website?.domain_status,
          'SSL status': website?.ssl_status,
          'SSL error': website?.ssl_error,
          'Published at': formatDateTime(website?.branding_published_at),
          'Last publish': formatDateTime(website?.last_published_at),
        }}
      />
    </SectionCard>
  )
}
