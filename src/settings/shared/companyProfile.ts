// The tenant's company record, which the profile page and the checkout settings write and many screens read.
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { isRecord } from '@/core/isRecord'

/** What the record says beyond the company's name and contacts: address, payroll identifiers and defaults, tax. */
export interface CompanyDetails {
  website: string
  naics_code: string
  address_street: string
  address_city: string
  address_state: string
  address_zip: string
  province_code: string
  logo_url: string
  business_number: string
  payroll_program: string
  employer_number: string
  /** The three contact fields name the tax agency's payroll contact. */
  contact_person: string
  contact_phone: string
  contact_email: string
  federal_employer_id: string
  /** Empty means bi-weekly. */
  default_pay_frequency: string
  payroll_pay_date_rule: 'end_date' | 'offset_days'
  payroll_pay_date_offset_days: number | null
  payroll_payment_provider: string
  retirement_engine_mode: string
  trusted_ips: string[]
  prices_include_tax: boolean
  tax_country_code: string
  tax_region_code: string
  /** "PLATFORM_FIXED" or "LOCALIZED". */
  charge_currency_mode: string
}

interface FullProfile extends CompanyDetails {
  id: number
  name: string
  company_name: string
  email: string
  phone: string
  address: string
  /** "CA", "QC" (Québec stands in the place of a country), "US" or "OTHER". */
  country_code: string
  slug: string
  display_currency: string
  company_default_pay_frequency: string
  payroll_default_currency: string
  payroll_provider_employee_id_label: string
  enable_stripe_payments: boolean
  allow_card_on_file: boolean
  stripe_publishable_key: string
  booking_hold_minutes: number
  cancellation_fee: number
}

/** An answer may lack any key. */
export type CompanyProfile = { [Key in keyof FullProfile]?: FullProfile[Key] | null }

const PATH = '/admin/company-profile'

async function profileOf(answer: Promise<{ data: unknown }>): Promise<CompanyProfile> {
  const { data } = await answer
  if (!isRecord(data)) return {}
  return isRecord(data.profile) ? data.profile : data
}

export const companyProfileApi = {
  get: () => profileOf(apiClient.get(PATH)),
  /** The whole record. */
  save: (profile: CompanyProfile) => profileOf(apiClient[profile.id ? 'put' : 'post'](PATH, profile)),
  /** Some fields; the others keep their stored values. */
  update: (fields: CompanyProfile) => profileOf(apiClient.post(PATH, fields)),
  setSlug: async (slug: string) => void (await apiClient.patch(PATH, { slug })),
}

export const companyProfileQuery = queryOptions({ queryKey: ['company-profile'], queryFn: companyProfileApi.get })

/** A reading of its own for a form, which must not start from what another screen loaded a while ago. */
export const editedProfileQuery = (editor: string) =>
  queryOptions({ ...companyProfileQuery, queryKey: [...companyProfileQuery.queryKey, editor] })
