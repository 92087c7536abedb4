// How the public checkout collects money: fields of the company record, as the checkout tab edits them.
import { currencyForCountry, normalizeCurrencyCode } from '@/core/money/currency'
import { upperCase } from '../fields/regions'
import type { CompanyProfile } from '../shared/companyProfile'

/**
 * The radio buttons follow this order, and each mode needs its entry in the texts.
 */
export const checkoutModes = ['offline', 'card_on_file', 'pay_now'] as const
export type CheckoutMode = (typeof checkoutModes)[number]

/**
 * Two stored flags make one mode, and payment outranks the card on file: with both true the result
 * is 'pay_now'.
 */
export function checkoutModeOf({ enable_stripe_payments, allow_card_on_file }: CompanyProfile): CheckoutMode {
  if (enable_stripe_payments) return 'pay_now'
  return allow_card_on_file ? 'card_on_file' : 'offline'
}

/**
 * Upper case lets the comparisons with 'LOCALIZED' hold however the value was stored; a blank one
 * falls back to the fixed mode.
 */
export const chargeModeOf = (profile: CompanyProfile) => upperCase(profile.charge_currency_mode) || 'PLATFORM_FIXED'

/** The currency that localized pricing puts in the place of the chosen one; none while no country is known. */
export function localizedCurrency(profile: CompanyProfile): string | undefined {
  // The form has both country fields too, so this works on unsaved edits as well as on a stored
  // record.
  const country = profile.tax_country_code || profile.country_code
  return chargeModeOf(profile) === 'LOCALIZED' && country ? currencyForCountry(country) : undefined
}

/**
 * `booking_hold_minutes` is null while its field is empty.
 */
export interface CheckoutForm {
  mode: CheckoutMode
  booking_hold_minutes: number | null
  prices_include_tax: boolean
  charge_currency_mode: string
  tax_country_code: string
  tax_region_code: string
  display_currency: string
  logo_url: string
  /** The company's own; it is never sent from here. */
  country_code: string
}

/**
 * A missing hold becomes 3, but a stored 0 stays 0, because `??` replaces only null and undefined.
 */
export const checkoutFormOf = (profile: CompanyProfile): CheckoutForm => ({
  mode: checkoutModeOf(profile),
  booking_hold_minutes: Number(profile.booking_hold_minutes ?? 3),
  prices_include_tax: profile.prices_include_tax === true,
  charge_currency_mode: chargeModeOf(profile),
  tax_country_code: upperCase(profile.tax_country_code),
  tax_region_code: upperCase(profile.tax_region_code),
  display_currency: normalizeCurrencyCode(profile.display_currency) || 'USD',
  logo_url: profile.logo_url ?? '',
  country_code: upperCase(profile.country_code),
})

/**
 * Turns the mode back into its flags: 'pay_now' sets both, 'card_on_file' only the second,
 * 'offline' neither. An emptied hold is sent as 0, not as the default of 3. The localized
 * currency, where there is one, replaces the chosen one.
 */
export const checkoutSettingsBody = (form: CheckoutForm, publishableKey: string): CompanyProfile => ({
  enable_stripe_payments: form.mode === 'pay_now',
  allow_card_on_file: form.mode !== 'offline',
  stripe_publishable_key: publishableKey,
  booking_hold_minutes: form.booking_hold_minutes || 0,
  prices_include_tax: form.prices_include_tax,
  charge_currency_mode: form.charge_currency_mode,
  tax_country_code: form.tax_country_code,
  tax_region_code: form.tax_region_code,
  display_currency: localizedCurrency(form) ?? form.display_currency,
  logo_url: form.logo_url.trim(),
})
