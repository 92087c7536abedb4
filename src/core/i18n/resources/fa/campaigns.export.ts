/*
 * Persian wording for the form that downloads a company's clients as CSV or Excel, with filters
 * for recent visits, visit count and email.
 */
import type { Translation } from '../../section'
import type { clientExportTexts } from '../en/campaigns.export'

/**
 * The email filter has a full sentence for each state, so no on or off word is joined to it.
 */
export default {
  title: 'خروجی مشتریان',
  description: 'فهرست مشتریان همین شرکت را دانلود کنید',
  format: 'قالب فایل',
  formats: { csv: 'فایل CSV (مناسب Excel)', xlsx: 'فایل Excel (.xlsx)' },
  sinceDays: 'مراجعه در چند روز اخیر',
  sinceDaysHint: 'برای همه زمان‌ها خالی بگذارید',
  minVisits: 'حداقل مراجعه',
  requireEmail: { on: 'فقط دارای ایمیل (روشن)', off: 'فقط دارای ایمیل (خاموش)' },
  download: 'دانلود',
  failed: 'دانلود انجام نشد. دوباره امتحان کنید.',
  servicesFailed: 'خدمات بارگیری نشد.',
} satisfies Translation<typeof clientExportTexts>
