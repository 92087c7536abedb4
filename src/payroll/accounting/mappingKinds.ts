import type { AccountMappingKind } from './accountingRecords'

export type MappingGroup = 'payroll' | 'revenue'

export const MAPPING_GROUPS = ['payroll', 'revenue'] as const

export const ACCOUNT_MAPPING_KINDS: readonly { kind: AccountMappingKind; group: MappingGroup; label: string }[] = [
  { kind: 'wages_expense', group: 'payroll', label: 'Wages expense' },
  { kind: 'vacation_expense', group: 'payroll', label: 'Vacation expense' },
  { kind: 'tips_expense', group: 'payroll', label: 'Tips expense' },
  { kind: 'commission_expense', group: 'payroll', label: 'Commission expense' },
  { kind: 'withheld_income_tax', group: 'payroll', label: 'Income tax payable' },
  { kind: 'withheld_cpp', group: 'payroll', label: 'CPP/QPP payable' },
  { kind: 'withheld_ei', group: 'payroll', label: 'EI payable' },
  { kind: 'withheld_fica', group: 'payroll', label: 'FICA payable' },
  { kind: 'withheld_medicare', group: 'payroll', label: 'Medicare payable' },
  { kind: 'net_payable', group: 'payroll', label: 'Net pay (cash/bank)' },
  { kind: 'service_revenue', group: 'revenue', label: 'Service revenue' },
  { kind: 'product_revenue', group: 'revenue', label: 'Product revenue' },
  { kind: 'tax_collected', group: 'revenue', label: 'Sales tax collected' },
  { kind: 'tips_payable', group: 'revenue', label: 'Tips payable' },
]

export const kindLabel = (wanted: string) => ACCOUNT_MAPPING_KINDS.find(({ kind }) => kind === wanted)?.label ?? wanted
