export type AccountingProvider = 'xero' | 'quickbooks'

export type PayrollMappingKind =
  | `${'wages' | 'vacation' | 'tips' | 'commission'}_expense`
  | `withheld_${'income_tax' | 'cpp' | 'ei' | 'fica' | 'medicare'}`
  | 'net_payable'

/** A category that an export needs an account for. */
export type AccountMappingKind =
  PayrollMappingKind | 'service_revenue' | 'product_revenue' | 'tax_collected' | 'tips_payable'

type Id = string | number

/** Under the service's own keys; both know `lock_exports_before` and `allow_backdated_exports`. */
export type ExportDefaults = Record<string, Id | boolean | null>

export interface ConnectionStatus {
  connected?: boolean
  /** Xero's name for the connected books; QuickBooks says `company_name`. */
  org_name?: string | null
  company_name?: string | null
  last_synced_at?: string | null
  last_error?: string | null
  /** Only an explicit false denies. */
  permissions?: { can_manage_integrations?: boolean; can_export_accounting?: boolean }
  defaults?: ExportDefaults
}

export const canManage = (status?: ConnectionStatus) => status?.permissions?.can_manage_integrations !== false

export interface ListEntry {
  id: Id
  name?: string
}

/** What the connected books offer to choose from. Xero has the categories, QuickBooks the four lists. */
export interface AccountingCatalog extends Record<'classes' | 'locations' | 'items' | 'customers', ListEntry[]> {
  /** Xero knows an account by its code, QuickBooks by its id. */
  accounts: { code?: string; id?: Id; name?: string; type?: string; subType?: string }[]
  tracking_categories: (ListEntry & { options?: ListEntry[] })[]
}

export interface AccountMapping {
  id?: number
  kind: AccountMappingKind
  xero_account_code?: string
  xero_account_name?: string
  qb_account_id?: Id
  qb_account_name?: string
  qb_account_type?: string
  qb_account_subtype?: string
}

export type TrackingFields = Partial<
  Record<`tracking_${'category' | 'option'}_id` | `qb_${'class' | 'location'}_${'id' | 'name'}`, Id | null>
>

/** Where a department's costs go in the books. */
export interface TrackingMapping extends TrackingFields {
  id?: number
  local_type: string
  local_id: Id
}

/** Only supplies the hints under the mapping rows. */
export interface AccountingPreset {
  id: string
  label: string
  description?: string
  kinds?: Partial<Record<AccountMappingKind, { hint?: string }>>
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
