// @vitest-environment jsdom
import { expect, test } from 'vitest'
import type { CompanyProfile } from '../shared/companyProfile'
import { formatPostalCode, type ProfileForm, profileBody, profileFormOf } from './profileForm'

/**
 * One identifier for each country, so that a row can show which of them is cleared and which
 * survives.
 */
const both = { business_number: '123', federal_employer_id: '98-7' }
/**
 * Days are sent only under this rule, so the rows that round and limit them start from it.
 */
const offset = { payroll_pay_date_rule: 'offset_days' } as const

// Each row holds the stored record, the edits laid over its form, and the fields that the body
// must have. Since toMatchObject ignores other fields, a row pins down only what its name says.
test.each<[string, CompanyProfile, Partial<ProfileForm>, CompanyProfile]>([
  ['identifiers stay while the country does', { ...both, country_code: 'US' }, {}, both],
  ['a move south', { ...both, country_code: 'CA' }, { country_code: 'US' }, { ...both, business_number: '' }],
  ['a move to Québec', { ...both, country_code: 'US' }, { country_code: 'QC' }, { ...both, federal_employer_id: '' }],
  ['a fraction of a day', offset, { payroll_pay_date_offset_days: 3.7 }, { payroll_pay_date_offset_days: 3 }],
  ['too many days', offset, { payroll_pay_date_offset_days: 20 }, { payroll_pay_date_offset_days: 14 }],
  ['no days', offset, { payroll_pay_date_offset_days: null }, { payroll_pay_date_offset_days: null }],
  ['days without their rule', {}, { payroll_pay_date_offset_days: 5 }, { payroll_pay_date_offset_days: null }],
  ['addresses', {}, { trusted_ips: ' 10.0.0.1 ,, 10.0.0.2,' }, { trusted_ips: ['10.0.0.1', '10.0.0.2'] }],
  [
    'localized pricing',
    { charge_currency_mode: 'LOCALIZED', tax_country_code: 'QC', display_currency: 'USD' },
    {},
    { display_currency: 'CAD' },
  ],
  ['a chosen currency', { country_code: 'CA', display_currency: 'EUR' }, {}, { display_currency: 'EUR' }],
  ['no currency yet', { country_code: 'CA' }, {}, { display_currency: 'CAD' }],
  ['a slug saved meanwhile', { slug: 'new' }, { slug: 'old' }, { slug: 'new' }],
  ['a secret in the public field', { stripe_publishable_key: 'SK_live_1' }, {}, { stripe_publishable_key: '' }],
])('the saved record: %s', (_name, stored, edits, expected) =>
  expect(profileBody(stored, { ...profileFormOf(stored), ...edits })).toMatchObject(expected),
)

// Canadian codes lose their punctuation and are parted after the third character, but a bare "m5j"
// gets no trailing space. In "10a0011234" the letter goes and a hyphen follows the fifth digit.
// Elsewhere the text is only put in upper case and cut to ten characters.
test.each([
  ['m5j-2n8', 'CA', 'M5J 2N8'],
  ['h2x1', 'QC', 'H2X 1'],
  ['m5j', 'CA', 'M5J'],
  ['10a0011234', 'US', '10001-1234'],
  ['sw1a 1aa london', 'OTHER', 'SW1A 1AA L'],
])('"%s" in %s is "%s"', (typed, country, code) => expect(formatPostalCode(typed, country)).toBe(code))
