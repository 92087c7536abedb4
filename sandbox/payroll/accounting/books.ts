// What the two services hold besides the chart of accounts, and the presets that both tabs offer.
import type { AccountingCatalog, AccountingPreset, AccountingProvider } from '@/payroll/accounting/accountingRecords'
import { mapFields } from '@/payroll/common/payrollRecord'
import { CHART_OF_ACCOUNTS, MAPPING_KINDS } from './data'

/**
 * The spread makes a new array, so sorting it leaves the chart as it is. Codes have four digits
 * each, so comparing them as text gives their numeric order.
 */
export const ACCOUNTS = [{ code: '1000', name: 'Business checking' }, ...Object.values(CHART_OF_ACCOUNTS)].sort(
  (one, other) => one.code.localeCompare(other.code),
)

/**
 * Keyed by a code's first digit: "2100" is a Liability and "6010" an Expense. A new range of codes
 * needs an entry here, or its type is undefined.
 */
const TYPES: Record<string, string> = { 1: 'Bank', 2: 'Liability', 4: 'Income', 6: 'Expense' }
const typeOf = (code: string) => TYPES[code.charAt(0)]

/**
 * Ids come from the position, such as "site-1" for Downtown and "site-2" for Uptown. Mappings
 * refer to them, so append new names instead of reordering.
 */
const entries = (prefix: string, ...names: string[]) =>
  names.map((name, index) => ({ id: `${prefix}-${index + 1}`, name }))

export const CATALOGS: Record<AccountingProvider, Partial<AccountingCatalog>> = {
  xero: {
    accounts: ACCOUNTS.map(({ code, name }) => ({ code, name })),
    tracking_categories: [
      { id: 'team', name: 'Team', options: entries('team', 'Services', 'Front of house', 'Office') },
      { id: 'site', name: 'Site', options: entries('site', 'Downtown', 'Uptown') },
    ],
  },
  quickbooks: {
    accounts: ACCOUNTS.map(({ code, name }) => ({ id: code, name, type: typeOf(code) })),
    classes: entries('class', 'Services', 'Retail', 'Administration'),
    locations: entries('location', 'Downtown', 'Uptown'),
    items: entries('item', 'Appointment', 'Retail product'),
    customers: entries('customer', 'Walk-in client'),
  },
}

/**
 * For wages_expense this gives: Expense account, such as “Wages and salaries”.
 */
const usualHints = mapFields(MAPPING_KINDS, (kind) => {
  const { code, name } = CHART_OF_ACCOUNTS[kind]
  return { hint: `${typeOf(code)} account, such as “${name}”` }
})

/**
 * Staffing starts from the usual hints and replaces two of them, so its overrides must follow the
 * spread.
 */
export const PRESETS: AccountingPreset[] = [
  { id: 'salon', label: 'Salon and spa', description: 'Services, retail and tips.', kinds: usualHints },
  {
    id: 'staffing',
    label: 'Staffing agency',
    description: 'Wages are the cost of what you sell.',
    kinds: {
      ...usualHints,
      wages_expense: { hint: 'Cost of sales, such as “Placed staff wages”' },
      service_revenue: { hint: 'Income account, such as “Placement fees”' },
    },
  },
]
