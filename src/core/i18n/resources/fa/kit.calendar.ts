/*
 * Persian labels for a calendar's views, navigation and empty state.
 */
import type { Translation } from '../../section'
import type { calendarTexts } from '../en/kit.calendar'

/**
 * {{count}} in more is the number of further items: 3 gives "3 more items".
 */
export default {
  view: 'نمای تقویم',
  views: {
    month: 'ماه',
    week: 'هفته',
    day: 'روز',
    list: 'فهرست',
    agenda: 'برنامه',
  },
  today: 'امروز',
  previous: 'قبلی',
  next: 'بعدی',
  allDay: 'تمام روز',
  more: '{{count}} مورد دیگر',
  noEvents: 'رویدادی نیست',
} satisfies Translation<typeof calendarTexts>
