/*
 * Sorts the categories that need an account into payroll and revenue, for the settings page to
 * draw one section per group and one row per category.
 */
import type { AccountMappingKind } from './accountingRecords'

export type MappingGroup = 'payroll' | 'revenue'

/**
 * The order here is the order of the sections on the page.
 */
export const MAPPING_GROUPS = ['payroll', 'revenue'] as const

/**
 * Rows appear in this order within their group. The type does not demand completeness: a kind
 * added to `AccountMappingKind` but not here gets no row and cannot be mapped.
 */
export const ACCOUNT_MAPPING_KINDS: readonly { kind: AccountMappingKind; group: MappingGroup }[] = [
  { kind: 'wages_expense', group: 'payroll' },
  { kind: 'vacation_expense', group: 'payroll' },
  { kind: 'tips_expense', group: 'payroll' },
  { kind: 'commission_expense', group: 'payroll' },
  { kind: 'withheld_income_tax', group: 'payroll' },
  { kind: 'withheld_cpp', group: 'payroll' },
  { kind: 'withheld_ei', group: 'payroll' },
  { kind: 'withheld_fica', group: 'payroll' },
  { kind: 'withheld_medicare', group: 'payroll' },
  { kind: 'net_payable', group: 'payroll' },
  { kind: 'service_revenue', group: 'revenue' },
  { kind: 'product_revenue', group: 'revenue' },
  { kind: 'tax_collected', group: 'revenue' },
  { kind: 'tips_payable', group: 'revenue' },
]
