export type AccountingProvider = 'xero' | 'quickbooks'

export type PayrollMappingKind =
  | `${'wages' | 'vacation' | 'tips' | 'commission'}_expense`
  | `withheld_${'income_tax' | 'cpp' | 'ei' | 'fica' | 'medicare'}`
  | 'net_payable'

/** A category that an export needs an account for. */
export type AccountMappingKind =
  PayrollMappingKind | 'service_revenue' | 'product_revenue' | 'tax_collected' | 'tips_payable'

export interface ConnectionStatus {
  connected?: boolean
  /** Xero's name for the connected books; QuickBooks says `company_name`. */
  org_name?: string | null
  company_name?: string | null
  last_synced_at?: string | null
  last_error?: string | null
  /** Only an explicit false denies. */
  permissions?: { can_manage_integrations?: boolean; can_export_accounting?: boolean }
  defaults?: Record<string, string | boolean | null>
}

export type MappingValidation = Partial<Record<'payroll' | 'revenue', { ok?: boolean; missing?: AccountMappingKind[] }>>

export interface JournalPreviewLine {
  AccountCode?: string
  Description?: string
  Debit?: number
  Credit?: number
}

export interface PayrollExportAnswer {
  xero_journal_id?: string
  qb_journal_id?: string
}
