/*
 * Holds the English words for the form that exports a company's clients: its fields, the two file
 * formats and the messages for a failed download or a failed loading of services.
 */
import { section } from '../../section'

/**
 * The key is the file's name without its ending, the form from which textsIn builds a
 * translation's path. The members of formats are named by file type, and requireEmail has a whole
 * label for each state, so a translation can word "on" and "off" independently.
 */
export const clientExportTexts = section('campaigns.export', {
  title: 'Export Clients',
  description: 'Download your client list (this company only)',
  format: 'Format',
  formats: { csv: 'CSV (Excel-friendly)', xlsx: 'Excel (.xlsx)' },
  sinceDays: 'Seen in last N days (optional)',
  sinceDaysHint: 'Leave blank for all time',
  minVisits: 'Min visits',
  requireEmail: { on: 'Require email (ON)', off: 'Require email (OFF)' },
  download: 'Download',
  failed: 'Download failed. Please try again.',
  servicesFailed: 'Failed to load services.',
})
