/*
 * Describes a tenant as the admin console receives it and turns its loosely filled fields into
 * display text. Only ids and a note's text are required, so the helpers fill gaps themselves: a
 * dash for missing text, "active" for a missing status, US dollars for a missing currency. The
 * place and time helpers also serve the user details, which build their lines from them.
 */
import { isCalendarDate } from '@/core/dates/formatDate'
import { formatInZone } from '@/core/dates/formatInZone'
import { resolveTimezone } from '@/core/dates/zones'
import { NO_VALUE } from '@/core/format'
import { formatMoney } from '@/core/money/formatMoney'
import { isDomainVerified } from '@/website/shared/domainDiagnosis'
import { tenantSiteAddress } from '../shared/tenantSiteAddress'

export type Text = string | null

export interface Place {
  country?: Text
  region?: Text
  city?: Text
}

/**
 * The names of the numeric figures in a tenant's stats. The record holds them as a Partial, so a
 * figure can be absent, which is not the same as zero.
 */
export type TenantFigure =
  | 'staff_active'
  | 'staff_total'
  | 'manager_count'
  | 'bookings_last_30'
  | 'bookings_last_7'
  | 'cancellations_last_30'
  | 'product_orders_last_30'
  | 'revenue_last_30'
  | 'revenue_last_90'
  | 'refunds_last_30'
  | 'refunds_last_90'

export interface TenantWebsite {
  custom_domain?: Text
  domain_status?: Text
  domain_verified_at?: Text
  ssl_status?: Text
  ssl_error?: Text
  is_live?: boolean
  has_unpublished_changes?: boolean
  branding_published_at?: Text
  last_published_at?: Text
}

/** How a tenant takes payments from its own clients. Amounts are in major units. */
export interface TenantPaymentsDiag {
  address_complete?: boolean
  address_missing?: string[]
  stripe_connect_account_id?: Text
  stripe_connect_charges_enabled?: boolean
  stripe_connect_payouts_enabled?: boolean
  stripe_connect_details_submitted?: boolean
  stripe_connect_requirements?: unknown
  enable_stripe_payments?: boolean | null
  allow_card_on_file?: boolean | null
  charge_currency_mode?: Text
  display_currency?: Text
  prices_include_tax?: boolean | null
  payments_30d_total?: number
  payments_90d_total?: number
  refunds_30d_total?: number
  refunds_90d_total?: number
  failed_30d_count?: number
  last_failure_at?: Text
  last_failure_provider?: Text
}

export interface RiskTelemetry {
  latest_client_telemetry?: Place | null
  recent_client_telemetry?: (Place &
    Partial<Record<'event_at' | 'ip_masked' | 'device' | 'browser' | 'page' | 'source', Text>>)[]
  recent_login_audit?: { timestamp?: Text; outcome?: Text; ip_masked?: Text; user_agent?: Text; user_id?: number }[]
}

/**
 * Nearly everything is optional and many parts may be null, so read nested parts with optional
 * chaining and a fallback.
 */
export interface AdminTenantRecord {
  id: number
  name?: string
  slug?: string
  email?: Text
  phone?: Text
  timezone?: Text
  account_status?: Text
  disabled_at?: Text
  disabled_reason?: Text
  stats?: (Partial<Record<TenantFigure, number>> & { last_booking_at?: Text }) | null
  website?: TenantWebsite | null
  payments_diag?: TenantPaymentsDiag | null
  risk_telemetry?: RiskTelemetry | null
  display_currency?: Text
  currency?: Text
}

export interface TenantNote {
  id: number
  note: string
  created_at?: Text
}

/**
 * Uses || rather than ??, so an empty text becomes a dash just as null and undefined do.
 */
export const textOrDash = (text: Text | undefined) => text || NO_VALUE

/**
 * Lower-cased so that callers can compare it directly: "Disabled" gives "disabled", and a null or
 * empty status gives "active".
 */
export const accountState = ({ account_status }: AdminTenantRecord) => (account_status || 'active').toLowerCase()

/**
 * Keeps three positions whatever is known, so { country: 'CA' } gives "CA, —, —" and a null place
 * gives three dashes.
 */
export const formatPlace = (place: Place | null | undefined) =>
  [place?.country, place?.region, place?.city].map(textOrDash).join(', ')

export function formatTenantTime(value: Text | undefined): string {
  // A value that is already the dash passes through without being read as a time.
  if (!value || value === NO_VALUE) return NO_VALUE
  // A bare date such as 2026-03-01 is returned as it is, since it has no time of day to convert
  // and a zone shift could move it to a neighbouring day. Where formatInZone yields nothing, the
  // raw text is shown rather than lost.
  return isCalendarDate(value) ? value : formatInZone(value, resolveTimezone()) || value
}

/** The tenant's own domain once it is verified, else its place on the platform. */
export function tenantPublicUrl({ website, slug }: AdminTenantRecord): string {
  if (!website?.custom_domain || !isDomainVerified(website)) return tenantSiteAddress(slug)
  return `https://${website.custom_domain.replace(/^https?:\/\//i, '')}`
}

/** In this tenant's currency, never in the one that the browser remembers from another. */
export const formatTenantMoney = (amount: number | undefined, tenant: AdminTenantRecord) =>
  formatMoney(amount, tenant.payments_diag?.display_currency || tenant.display_currency || tenant.currency || 'USD')
