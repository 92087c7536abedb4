// The company record as the profile page edits it, and as it is sent back whole.
import { currencyForCountry } from '@/core/money/currency'
import { localizedCurrency } from '../checkout/checkoutSettings'
import { storedPublishableKey } from '../checkout/publishableKey'
import { isCanada, isUnitedStates, upperCase } from '../fields/regions'
import { clamp } from '../fields/withDefaults'
import type { CompanyProfile } from '../shared/companyProfile'

/**
 * Empty strings rather than missing keys, because this is spread over the form's fields and has to
 * replace the values there.
 */
const NO_CANADIAN_IDENTIFIERS = {
  business_number: '',
  payroll_program: '',
  employer_number: '',
  contact_person: '',
  contact_phone: '',
  contact_email: '',
}
const NO_US_IDENTIFIERS = { federal_employer_id: '' }

/**
 * Lies beneath the stored record in the form, so a key that the record has, even with null, wins
 * over the value here.
 */
const DEFAULTS: CompanyProfile = {
  ...NO_CANADIAN_IDENTIFIERS,
  ...NO_US_IDENTIFIERS,
  name: '',
  email: '',
  phone: '',
  website: '',
  naics_code: '',
  address: '',
  country_code: '',
  province_code: '',
  slug: '',
  logo_url: '',
  default_pay_frequency: '',
  payroll_pay_date_rule: 'end_date',
  payroll_pay_date_offset_days: 0,
  enable_stripe_payments: false,
  allow_card_on_file: false,
  prices_include_tax: false,
  tax_country_code: '',
  tax_region_code: '',
  charge_currency_mode: 'PLATFORM_FIXED',
}

/** It holds the fields that no control shows too, so that they go back as they came. */
export type ProfileForm = Omit<CompanyProfile, 'trusted_ips'> & { trusted_ips: string }

export const profileFormOf = (stored: CompanyProfile): ProfileForm => ({
  ...DEFAULTS,
  ...stored,
  country_code: upperCase(stored.country_code),
  payroll_pay_date_rule: stored.payroll_pay_date_rule || 'end_date',
  trusted_ips: [stored.trusted_ips ?? []].flat().join(', '),
})

/**
 * A currency set by localized pricing comes first, then the chosen one, then that of the country;
 * the tax country counts only when there is no country code.
 */
export const profileCurrency = (profile: Omit<CompanyProfile, 'trusted_ips'>) =>
  localizedCurrency(profile) ??
  (profile.display_currency || currencyForCountry(profile.country_code || profile.tax_country_code))

const LONGEST_PAY_DATE_OFFSET = 14

/**
 * Gives null under another rule or without a number, else whole days from 0 to 14: 3.7 becomes 3
 * and 20 becomes 14. A missing value is turned into NaN first, since Number(null) is 0 and would
 * pass for a chosen day.
 */
function payDateOffset({ payroll_pay_date_rule, payroll_pay_date_offset_days: days }: ProfileForm) {
  if (payroll_pay_date_rule !== 'offset_days' || !Number.isFinite(Number(days ?? Number.NaN))) return null
  return clamp(Math.trunc(Number(days)), 0, LONGEST_PAY_DATE_OFFSET)
}

/** A move to another country drops the identifiers of the one that is left. */
function droppedIdentifiers(stored: CompanyProfile, { country_code }: ProfileForm) {
  // The form's code was put in upper case when it was filled, so the stored one is too; otherwise
  // a stored "ca" would look like a move.
  if (country_code === upperCase(stored.country_code)) return {}
  if (isUnitedStates(country_code)) return NO_CANADIAN_IDENTIFIERS
  // A country that is neither of the two leaves both sets as they are.
  return isCanada(country_code) ? NO_US_IDENTIFIERS : {}
}

/**
 * Later keys replace earlier ones, so the order matters: the dropped identifiers and the slug have
 * to come after the form's fields. `stored` should be the latest record, as the move to another
 * country is judged against it and the slug is taken from it.
 */
export function profileBody(stored: CompanyProfile, form: ProfileForm): CompanyProfile {
  const { stripe_publishable_key, ...fields } = form
  return {
    ...fields,
    ...droppedIdentifiers(stored, form),
    // The slug has a save of its own, which may have come after the form was filled.
    slug: stored.slug ?? '',
    stripe_publishable_key: stripe_publishable_key && storedPublishableKey(stored),
    display_currency: profileCurrency(form),
    retirement_engine_mode: 'enterprise',
    payroll_pay_date_offset_days: payDateOffset(form),
    trusted_ips: form.trusted_ips
      .split(',')
      .map((address) => address.trim())
      .filter(Boolean),
  }
}

export function formatPostalCode(typed: string, country: string | null | undefined): string {
  const text = typed.toUpperCase()
  if (isCanada(country))
    return text
      .replace(/[^A-Z0-9]/g, '')
      .replace(/^(.{3})(.{1,3})$/, '$1 $2')
      .slice(0, 7)
  // The hyphen comes with the sixth digit: "10001" stays as it is and "100011234" becomes
  // "10001-1234". A hyphen that was typed in that place is kept, as the pattern then finds nothing
  // to part.
  const code = country === 'US' ? text.replace(/[^\d-]/g, '').replace(/^(\d{5})(\d+)$/, '$1-$2') : text
  return code.slice(0, 10)
}
