import type {
  AccountingProvider,
  AccountMappingKind,
  ExportDefaults,
  TrackingMapping,
} from '@/payroll/accounting/accountingRecords'
import type { OfTenant } from '../../core/store'

/** A tenant is connected to a service for as long as it has such a row. */
export interface AccountingConnection extends OfTenant {
  provider: AccountingProvider
  /** The name of the books at the service. */
  name: string
  last_synced_at: string | null
  last_error: string | null
  defaults: ExportDefaults
}

/** One a service and kind. */
export interface StoredAccountMapping extends OfTenant {
  provider: AccountingProvider
  kind: AccountMappingKind
  /** Xero's account code, QuickBooks' account id. */
  account_code: string
  account_name: string
}

/** One attempt to write to an accounting service. */
export interface IntegrationActivity extends OfTenant {
  created_at: string
  provider: AccountingProvider
  object_type: 'payroll' | 'revenue' | 'sales_documents'
  status: 'success' | 'error' | 'pending'
  external_id: string | null
  triggered_by: { name: string } | null
  error_message: string | null
}

declare module '../../core/store' {
  interface Tables {
    accounting_connections: AccountingConnection
    account_mappings: StoredAccountMapping
    tracking_mappings: OfTenant & TrackingMapping & { provider: AccountingProvider }
    /** A visit to a service's consent page that has not been answered yet. */
    accounting_consents: OfTenant & { provider: AccountingProvider; token: string }
    integration_activity: IntegrationActivity
  }
}

export const PROVIDER_NAMES: Record<AccountingProvider, string> = { xero: 'Xero', quickbooks: 'QuickBooks' }

interface ChartAccount {
  code: string
  name: string
  /** The export that needs the kind. */
  group: 'payroll' | 'revenue'
}

/** The books that both services play, with the account that fits each kind. */
export const CHART_OF_ACCOUNTS: Record<AccountMappingKind, ChartAccount> = {
  wages_expense: { code: '6000', name: 'Wages and salaries', group: 'payroll' },
  vacation_expense: { code: '6010', name: 'Vacation pay', group: 'payroll' },
  tips_expense: { code: '6020', name: 'Tips paid out', group: 'payroll' },
  commission_expense: { code: '6030', name: 'Commissions', group: 'payroll' },
  withheld_income_tax: { code: '2100', name: 'Income tax payable', group: 'payroll' },
  withheld_cpp: { code: '2110', name: 'CPP/QPP payable', group: 'payroll' },
  withheld_ei: { code: '2120', name: 'EI payable', group: 'payroll' },
  withheld_fica: { code: '2130', name: 'FICA payable', group: 'payroll' },
  withheld_medicare: { code: '2140', name: 'Medicare payable', group: 'payroll' },
  net_payable: { code: '1010', name: 'Payroll clearing', group: 'payroll' },
  service_revenue: { code: '4000', name: 'Service revenue', group: 'revenue' },
  product_revenue: { code: '4100', name: 'Product sales', group: 'revenue' },
  tax_collected: { code: '2200', name: 'Sales tax payable', group: 'revenue' },
  tips_payable: { code: '2210', name: 'Tips payable', group: 'revenue' },
}

export const MAPPING_KINDS = Object.keys(CHART_OF_ACCOUNTS) as AccountMappingKind[]
