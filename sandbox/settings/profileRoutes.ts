/*
 * Shows the tenant's row and part of its checkout rules as one company profile, and splits a saved
 * profile back into those two records. Saving compares the body with the profile as it stands,
 * checks the changed fields, writes the row, then the rules, and answers with a freshly built
 * profile. The slug test that guards saving also answers the form's availability query. The forms
 * of the tenant's website are handled here as well, with a key check of their own.
 */
import type { Hono } from 'hono'
import { changedFields } from '@/core/ui/form/changedFields'
import type { CompanyDetails, CompanyProfile } from '@/settings/shared/companyProfile'
import type { CheckoutRules } from '../booking/data'
import type { Company } from '../business/companies'
import { resource } from '../business/resource'
import { type StaffRequest, staffRoutes } from '../business/staffRoutes'
import type { Backend } from '../core/backend'
import { only } from '../core/lists'
import { refuse } from '../core/session'
import { changeCheckoutRules, checkoutRulesOf } from './data'

/**
 * Stands under the stored values, so a detail the company has not filled in still reaches the
 * form. The keys also extend COLUMNS: a field added here can at once be read and saved.
 */
const UNFILLED: CompanyDetails = {
  website: '',
  naics_code: '',
  address_street: '',
  address_city: '',
  address_state: '',
  address_zip: '',
  province_code: '',
  logo_url: '',
  business_number: '',
  payroll_program: '',
  employer_number: '',
  contact_person: '',
  contact_phone: '',
  contact_email: '',
  federal_employer_id: '',
  default_pay_frequency: '',
  payroll_pay_date_rule: 'end_date',
  payroll_pay_date_offset_days: null,
  payroll_payment_provider: '',
  retirement_engine_mode: 'enterprise',
  trusted_ips: [],
  prices_include_tax: false,
  tax_country_code: '',
  tax_region_code: '',
  charge_currency_mode: 'PLATFORM_FIXED',
}

const COLUMNS = [
  'name',
  'email',
  'phone',
  'slug',
  'country_code',
  ...(Object.keys(UNFILLED) as (keyof CompanyDetails)[]),
] as const
/**
 * These live with the checkout rules and not in the company's row, so they are read and written
 * apart from COLUMNS.
 */
const RULES = [
  'enable_stripe_payments',
  'allow_card_on_file',
  'stripe_publishable_key',
  'booking_hold_minutes',
  'cancellation_fee',
] as const

/** The company record: the tenant's row and its checkout rules, as one. */
export const profileOf = (backend: Backend, company: Company): CompanyProfile => ({
  ...UNFILLED,
  ...(company.currency !== 'USD' && { charge_currency_mode: 'LOCALIZED' }),
  address_street: company.address,
  address_city: company.city,
  ...only(company, ['id', 'address', ...COLUMNS]),
  ...only(checkoutRulesOf(backend, company.id), RULES),
  display_currency: company.currency,
})

export function profileRoutes(app: Hono, backend: Backend) {
  const companies = backend.store.table('companies')
  const manager = staffRoutes(app, backend)

  // Accepts groups of lower-case letters and digits joined by single hyphens: "blank-studio"
  // passes, "Blank" and "a--b" do not. A missing slug becomes an empty string and fails. The
  // company's own slug counts as free.
  const isFreeSlug = (slug: unknown, { id }: Company) =>
    /^[a-z0-9]+(-[a-z0-9]+)*$/.test(String(slug ?? '')) &&
    !companies.find((other) => other.slug === slug && other.id !== id)

  function save({ company, body }: StaffRequest<CompanyProfile>) {
    // The checks below look at what is in the changes, so a body that leaves out the name or the
    // slug is not refused for it.
    const changes = changedFields(profileOf(backend, company), body)
    if ('slug' in changes && !isFreeSlug(changes.slug, company)) refuse(409, 'This slug is already taken.')
    if ('name' in changes && !changes.name?.trim()) refuse(400, 'The company needs a name.')
    if ('email' in changes && !changes.email?.includes('@')) refuse(400, 'Enter a valid e-mail address.')
    // A missing hold becomes NaN, which is not below 0, and so passes.
    if (Number(changes.booking_hold_minutes) < 0) refuse(400, 'The booking hold cannot be negative.')

    const { address_street, address_city, display_currency } = changes
    // The row calls these fields address, city and currency, so the profile's names are mapped
    // back. An emptied street or city is saved as empty, but an empty currency keeps the old one.
    const saved = companies.update(company.id, {
      ...(only(changes, COLUMNS) as Partial<Company>),
      address: address_street ?? company.address,
      city: address_city ?? company.city,
      currency: display_currency || company.currency,
    })
    // Comes after the four checks, like the update above, so a refusal leaves neither record half
    // saved.
    changeCheckoutRules(backend, company.id, only(changes, RULES) as Partial<CheckoutRules>)
    // Built from the row that the update returned, so that the answer carries the new values.
    return profileOf(backend, saved as Company)
  }

  // Payroll and the payment desks read it too.
  staffRoutes(app, backend, 'employee').get('/admin/company-profile', ({ company }) => profileOf(backend, company))
  // The three methods share one handler, so a PUT may be as partial as a PATCH. They are called
  // detached from the manager object and must not rely on "this".
  for (const route of [manager.post, manager.put, manager.patch]) route<CompanyProfile>('/admin/company-profile', save)

  manager.get('/api/company/check-slug', ({ company, query }) => ({ available: isFreeSlug(query.slug, company) }))

  resource(manager, {
    path: '/api/website/forms',
    table: 'website_forms',
    defaults: { name: '', key: '', notify_emails: '' },
    // The form's own id is left out of the search, so it can be saved again under an unchanged
    // key.
    check({ id, key }, { rows }) {
      if (rows('website_forms', (other) => other.id !== id && other.key === key).length)
        refuse(409, 'A form with this key already exists.')
    },
  })
}
