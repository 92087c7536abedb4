/*
 * Gives the Persian texts for filtering and reading the log of data sent to other services.
 */
import type { Translation } from '../../section'
import type { integrationActivityTexts } from '../en/settings.integrationActivity'

/**
 * statuses and results carry the same three words; keep them equal so that one outcome is not
 * shown under two names.
 */
export default {
  all: 'همه',
  startDate: 'از تاریخ',
  endDate: 'تا تاریخ',
  columns: {
    date: 'تاریخ',
    provider: 'سرویس‌دهنده',
    type: 'نوع',
    status: 'وضعیت',
    externalId: 'شناسه بیرونی',
    triggeredBy: 'اجراکننده',
    message: 'پیام',
  },
  types: { payroll: 'حقوق و دستمزد', revenue: 'درآمد', sales_documents: 'اسناد فروش' },
  statuses: { success: 'موفق', error: 'خطا', pending: 'در انتظار' },
  results: { success: 'موفق', error: 'خطا', pending: 'در انتظار' },
  loadFailed: 'فعالیت‌ها بارگیری نشد',
  empty: 'هنوز فعالیتی ثبت نشده است.',
} satisfies Translation<typeof integrationActivityTexts>
