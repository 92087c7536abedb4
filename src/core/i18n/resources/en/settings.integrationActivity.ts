/*
 * English wording for filtering and listing integration activity, with codes as keys for types and
 * statuses.
 */
import { section } from '../../section'

/**
 * The groups statuses and results share the codes success, error and pending, differing only in
 * capitals, so a new code needs an entry in both.
 */
export const integrationActivityTexts = section('settings.integrationActivity', {
  all: 'All',
  startDate: 'Start date',
  endDate: 'End date',
  columns: {
    date: 'Date',
    provider: 'Provider',
    type: 'Type',
    status: 'Status',
    externalId: 'External ID',
    triggeredBy: 'Triggered by',
    message: 'Message',
  },
  types: { payroll: 'Payroll', revenue: 'Revenue', sales_documents: 'Sales documents' },
  statuses: { success: 'Success', error: 'Error', pending: 'Pending' },
  /** Of one entry, by the back end's code. */
  results: { success: 'success', error: 'error', pending: 'pending' },
  loadFailed: 'Failed to load activity',
  empty: 'No activity yet.',
})
