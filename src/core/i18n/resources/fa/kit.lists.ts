/*
 * Persian texts for tables and lists: row selection, paging, tabs and empty states.
 */
import type { Translation } from '../../section'
import type { listTexts } from '../en/kit.lists'

/**
 * With from 11, to 20 and count 45, range reads "11 to 20 of 45". rowsPerPage ends in a colon
 * here, while the common text of that name has none.
 */
export default {
  actions: 'عملیات',
  selectAll: 'انتخاب همه',
  rowsPerPage: 'تعداد در هر صفحه:',
  range: '{{from}} تا {{to}} از {{count}}',
  pages: {
    first: 'صفحه اول',
    previous: 'صفحه قبل',
    next: 'صفحه بعد',
    last: 'صفحه آخر',
    page: 'صفحه {{page}}',
  },
  pageOf: 'صفحه {{page}} از {{pages}} · مجموع: {{total}}',
  pagesOf: 'صفحه‌های \u2068{{list}}\u2069',
  rows: 'ردیف‌ها',
  someRows: '{{count}} ردیف',
  tabs: 'بخش‌ها',
  tab: 'زبانه {{number}}',
  empty: 'چیزی برای نمایش نیست.',
  noData: 'داده‌ای نیست.',
  noDataInRange: 'در این بازه داده‌ای نیست.',
} satisfies Translation<typeof listTexts>
