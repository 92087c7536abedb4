/*
 * Persian texts for date, time, month and time zone inputs, along with the patterns that lay dates
 * out. The patterns are read by code while the placeholders are read by people, so the two groups
 * can't be swapped.
 */
import type { Translation } from '../../section'
import type { dateTexts } from '../en/kit.dates'

/**
 * In formats, MM is the month and mm the minute; the date placeholder may use mm since it is only
 * shown. The months string holds twelve Gregorian names split by a bar, and position alone tells
 * which is which: the second is February.
 */
export default {
  from: 'از',
  to: 'تا',
  reversed: 'پایان پیش از شروع است.',
  month: 'ماه',
  formats: {
    date: 'yyyy/MM/dd',
    time: 'HH:mm',
    heading: 'LLLL yyyy',
    weekday: 'ccccc',
  },
  placeholders: {
    date: 'yyyy/mm/dd',
    time: 'hh:mm',
    month: 'ماه و سال',
  },
  choose: {
    date: 'انتخاب تاریخ',
    time: 'انتخاب ساعت',
    month: 'انتخاب ماه',
  },
  now: '{{choose}}، اکنون \u2068{{value}}\u2069',
  months: 'ژانویه|فوریه|مارس|آوریل|مه|ژوئن|ژوئیه|اوت|سپتامبر|اکتبر|نوامبر|دسامبر',
  incomplete: 'کامل نیست. آن را کامل یا پاک کنید.',
  noSuchDate: 'چنین تاریخی در تقویم میلادی نیست. آن را اصلاح یا پاک کنید.',
  noMonth: 'فقط ماه و سال؛ مثلاً 2/2027.',
  whichHalf: 'پیش از ظهر یا بعدازظهر؟',
  previousMonth: 'ماه قبل',
  nextMonth: 'ماه بعد',
  toYears: 'نمایش سال‌ها',
  toDays: 'نمایش روزها',
  zone: {
    label: 'منطقه زمانی',
    unknown: 'چنین منطقه زمانی‌ای وجود ندارد. از فهرست انتخاب کنید.',
    help: 'معمولاً خودکار تشخیص داده می‌شود. هر منطقه زمانی IANA را هم می‌توانید جست‌وجو کنید.',
    useMine: 'منطقه زمانی من',
  },
} satisfies Translation<typeof dateTexts>
