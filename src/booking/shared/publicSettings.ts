import { queryOptions, useQuery } from '@tanstack/react-query'
import { type ApiRequestOptions, apiClient, noCompanyHeaderConfig } from '@/core/http/apiClient'
import { bodyOf } from '@/core/http/requestParts'
import { currencyForCountry, normalizeCurrencyCode } from '@/core/money/currency'
import { publicPath } from './publicPath'

/** How the tenant takes bookings and payments, as it saved it in its checkout settings. */
export interface PublicCompanyInfo {
  name?: string | null
  enable_stripe_payments?: boolean | null
  stripe_publishable_key?: string | null
  /** Clients may save a card to be charged later. */
  allow_card_on_file?: boolean | null
  /** How long a chosen time is held for a client who checks out. */
  booking_hold_minutes?: number | string | null
  display_currency?: string | null
  prices_include_tax?: boolean | null
  country_code?: string | null
  tax_country_code?: string | null
}

export interface PaymentsPolicy {
  /** "pay", "deposit" or "capture". */
  mode?: string | null
}

/** The tenant's review and tip settings. */
export interface ReviewsSettings {
  /** The tenant's page on an outside review site. */
  review_redirect_url?: string | null
  /** Shows the floating prompt on the site's pages; only the value true does. */
  google_review_cta_enabled?: boolean | null
  /** Shows the prompt on the reviews page unless it is false. */
  google_review_page_cta_enabled?: boolean | null
  google_review_cta_text?: string | null
  /** Tips are offered in the checkout unless it is false. */
  include_tip_checkout?: boolean | null
  /** The amounts that an e-mail and its page suggest as a tip. */
  tip_presets?: number[] | null
}

const read = async <T>(slug: string, name: string, options?: ApiRequestOptions) =>
  bodyOf(apiClient.get<T>(publicPath(slug, name), noCompanyHeaderConfig(options)))

export const publicSettingsApi = {
  companyInfo: (slug: string) => read<PublicCompanyInfo | null>(slug, 'company-info'),
  paymentsPolicy: (slug: string) => read<PaymentsPolicy | null>(slug, 'payments-policy'),
  reviewsSettings: (slug: string, options: ApiRequestOptions = { noAuth: true }) =>
    read<ReviewsSettings | null>(slug, 'reviews-settings', options),
}

export const reviewsSettingsQuery = (slug: string) =>
  queryOptions({ queryKey: ['reviews-settings', slug], queryFn: () => publicSettingsApi.reviewsSettings(slug) })

export const companyInfoQuery = (slug: string) =>
  queryOptions({
    queryKey: ['company-info', slug],
    queryFn: () => publicSettingsApi.companyInfo(slug),
    enabled: Boolean(slug),
  })

/** The currency of the tenant's prices. */
export const companyCurrency = (info: PublicCompanyInfo): string =>
  normalizeCurrencyCode(info.display_currency) || currencyForCountry(info.country_code || info.tax_country_code)

/** Prices are before tax. */
export const useIsTaxAdded = (slug: string) => useQuery(companyInfoQuery(slug)).data?.prices_include_tax === false

/** The length of a hold; null for a tenant that holds nothing. */
export function holdMinutes(info: PublicCompanyInfo | null | undefined): number | null {
  const minutes = Number(info?.booking_hold_minutes ?? 0)
  return Number.isFinite(minutes) && minutes > 0 ? minutes : null
}
