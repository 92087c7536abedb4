/*
 * Lays out a tenant's Stripe connection, checkout settings and payment totals from payments_diag,
 * followed by the risk telemetry. It all comes from the tenant record handed in, so nothing is
 * requested here. Where either part is missing from the record, an empty object takes its place,
 * and the facts fall to their own defaults, such as a dash, No, Disabled or 0.
 */
import Alert from '@mui/material/Alert'
import Stack from '@mui/material/Stack'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { FactList } from '../shared/FactList'
import { RiskTelemetryCard } from './RiskTelemetryCard'
import { type AdminTenantRecord, formatTenantMoney, formatTenantTime, textOrDash } from './tenantRecord'

/**
 * No covers false, null and a missing flag alike.
 */
const yesOrNo = (flag?: boolean | null) => (flag ? 'Yes' : 'No')
/**
 * A setting that is null or missing reads Disabled, the same as one that is false.
 */
const onOrOff = (flag?: boolean | null) => (flag ? 'Enabled' : 'Disabled')

/** How a tenant takes payments from its own clients. It only reads. */
export function TenantPaymentsTab({ tenant }: { tenant: AdminTenantRecord }) {
  const diag = tenant.payments_diag ?? {}
  // Binds the tenant, so that the four totals are formatted alike. A missing total is passed on as
  // undefined, unlike the failure count, which is set to 0 first.
  const money = (amount?: number) => formatTenantMoney(amount, tenant)
  // The address warning needs an explicit false, so a record that says nothing about the address
  // raises none. With "city" and "postcode" in address_missing it ends in "Missing: city,
  // postcode". The requirements are written out as JSON because FactList turns values into
  // strings, and a plain object would read "[object Object]"; without any, null gives a dash.
  return (
    <Stack useFlexGap spacing={2}>
      <AutoGrid min={360}>
        <SectionCard title="Stripe connect">
          {diag.address_complete === false && (
            <Alert severity="warning">
              Company address is incomplete. Missing: {textOrDash(diag.address_missing?.join(', '))}
            </Alert>
          )}
          <FactList
            facts={{
              'Account ID': diag.stripe_connect_account_id,
              'Charges enabled': yesOrNo(diag.stripe_connect_charges_enabled),
              'Payouts enabled': yesOrNo(diag.stripe_connect_payouts_enabled),
              'Details submitted': yesOrNo(diag.stripe_connect_details_submitted),
              Requirements: diag.stripe_connect_requirements ? JSON.stringify(diag.stripe_connect_requirements) : null,
            }}
          />
        </SectionCard>
        <SectionCard title="Checkout configuration">
          <FactList
            facts={{
              'Stripe payments': onOrOff(diag.enable_stripe_payments),
              'Card on file': onOrOff(diag.allow_card_on_file),
              'Currency mode': diag.charge_currency_mode,
              'Display currency': diag.display_currency,
              'Prices include tax': yesOrNo(diag.prices_include_tax),
            }}
          />
        </SectionCard>
      </AutoGrid>
      <SectionCard title="Payments health">
        <AutoGrid min={320}>
          <FactList
            facts={{
              'Payments (30d)': money(diag.payments_30d_total),
              'Payments (90d)': money(diag.payments_90d_total),
              'Refunds (30d)': money(diag.refunds_30d_total),
              'Refunds (90d)': money(diag.refunds_90d_total),
            }}
          />
          <FactList
            facts={{
              'Failed payments (30d)': diag.failed_30d_count ?? 0,
              'Last failure': formatTenantTime(diag.last_failure_at),
              'Failure provider': diag.last_failure_provider,
            }}
          />
        </AutoGrid>
      </SectionCard>
      <RiskTelemetryCard telemetry={tenant.risk_telemetry ?? {}} />
    </Stack>
  )
}
