import { section } from '../../section'

/** What the Xero and the QuickBooks tab share, beside the texts of each. */
export const accountingTexts = section('settings.accounting', {
  /** What each part of a tab loads. */
  loaded: {
    status: 'the {{service}} status',
    presets: 'presets',
    accounts: 'accounts',
    mappings: 'account mappings',
    mappingStatus: 'the mapping status',
    departments: 'departments',
    departmentMappings: 'department mappings',
  },
  connection: {
    connectFailed: 'Failed to start {{service}} connection',
    noPage: 'Unable to start {{service}} connection',
    disconnected: '{{service}} disconnected',
    disconnectFailed: 'Failed to disconnect',
  },
  accountsFailed: 'Failed to load {{service}} accounts',
  defaults: {
    saved: { xero: 'Defaults saved', quickbooks: 'Default QuickBooks references saved' },
    saveFailed: 'Failed to save defaults',
    notes: {
      xero: 'Journals stay balanced (debits = credits). Use lock dates to protect closed periods, and review Integration Activity as your audit log (who exported what, when, and to which Xero ID).',
      quickbooks:
        'Korvanta posts balanced journal entries (debits = credits). Use "Lock exports before" to protect closed periods, and rely on Integration Activity as your audit log (who exported what, when, and to which external ID).',
    },
  },
  mapping: {
    account: 'Account',
    unnamed: 'Unnamed',
    saving: 'Saving',
    saved: 'Mapping saved',
    removed: 'Mapping removed',
    saveFailed: 'Failed to save mapping',
  },
  departments: 'Departments',
  /** What an export needs an account for. */
  kinds: {
    wages_expense: 'Wages expense',
    vacation_expense: 'Vacation expense',
    tips_expense: 'Tips expense',
    commission_expense: 'Commission expense',
    withheld_income_tax: 'Income tax payable',
    withheld_cpp: 'CPP/QPP payable',
    withheld_ei: 'EI payable',
    withheld_fica: 'FICA payable',
    withheld_medicare: 'Medicare payable',
    net_payable: 'Net pay (cash/bank)',
    service_revenue: 'Service revenue',
    product_revenue: 'Product revenue',
    tax_collected: 'Sales tax collected',
    tips_payable: 'Tips payable',
  },
  journal: {
    label: 'Journal lines',
    account: 'Account',
    description: 'Description',
    Debit: 'Debit',
    Credit: 'Credit',
    empty: 'This payroll has no journal lines.',
    loadFailed: 'Failed to load preview',
  },
})
