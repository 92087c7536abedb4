/*
 * Supplies the English wording for linking a Xero organisation, choosing default tracking,
 * matching departments and accounts, previewing a payroll journal and reading the setup help. The
 * texts follow the order of the work: connect, map, check what is missing, then export. Payroll
 * and revenue have parallel complete and incomplete messages, so that each mapping can be reported
 * on its own.
 */
import { section } from '../../section'

/**
 * {{value}} in lastSynced and {{list}} in missing are filled in when the text is shown, so their
 * names must survive rewording. A list of "Wages, Tips" gives "Missing: Wages, Tips". The two
 * noCategories texts differ on purpose: the one under defaults speaks of default tracking, while
 * the one under departments also tells the user to refresh. The help texts speak of green chips,
 * badges and a Sync to Xero button, so they need rewording if those controls change.
 */
export const xeroTexts = section('settings.xero', {
  connection: {
    title: 'Xero connection',
    connected: 'Connected',
    notConnected: 'Not connected',
    lastSynced: 'Last synced: {{value}}',
    connectNote: 'Connect your Xero organisation to enable payroll and revenue exports.',
    readOnlyNote: 'You can view Xero mappings but need finance permission to make changes.',
    connect: 'Connect Xero',
    disconnect: 'Disconnect',
  },
  presets: {
    title: 'Recommended presets',
    subtitle: 'Pick an industry preset to see suggested mapping hints.',
    label: 'Preset',
  },
  defaults: {
    title: 'Default Xero references',
    subtitle: 'Set fallback tracking and export guardrails used when a transaction has no specific tracking.',
    noCategories: 'No tracking categories available yet. Create them in Xero to enable default tracking.',
    lockDate: 'Lock exports before',
    allowBackdated: 'Allow backdated exports',
  },
  departments: {
    title: 'Departments ↔ Tracking',
    subtitle: 'Map each department to a Xero tracking category option for cost-center reporting.',
    empty: 'No departments yet.',
    noCategories: 'No tracking categories available in Xero. Add them in Xero first, then refresh.',
    name: 'Name',
  },
  tracking: { category: 'Tracking category', option: 'Tracking option' },
  mapping: {
    statusTitle: 'Mapping status',
    payroll: {
      title: 'Payroll account mapping',
      complete: 'Payroll mappings complete',
      incomplete: 'Payroll mappings missing',
    },
    revenue: {
      title: 'Revenue account mapping',
      complete: 'Revenue mappings complete',
      incomplete: 'Revenue mappings missing',
    },
    missing: 'Missing: {{list}}',
  },
  preview: { title: 'Preview payroll journal', payrollId: 'Payroll ID', load: 'Load preview' },
  help: {
    title: 'Need a hand with Xero mapping?',
    description: 'Quick reminders so finance teams can sync payroll and revenue without guesswork.',
    viewGuide: 'View setup guide',
    goToPayroll: 'Go to payroll preview',
    reminders: [
      'Map every payroll and revenue category, so that Xero accepts balanced manual journals.',
      'Include the liabilities (FICA, Medicare) and net pay: the journal then mirrors the debits and credits that Korvanta sends.',
      'Choose accounts straight from your Xero chart, or create them there, refresh, and map them here.',
      'When both chips are green, finalize payroll and push payroll or revenue journals with one click.',
    ],
    footer: 'Integration complete = payroll badge green + revenue badge green + Sync to Xero button active.',
  },
  guide: {
    title: 'Xero setup guide',
    intro: 'Map accounts once, validate the chips, then sync payroll and revenue exports with a single click.',
    openPayroll: 'Open payroll',
    openRevenue: 'Open revenue export',
  },
})
