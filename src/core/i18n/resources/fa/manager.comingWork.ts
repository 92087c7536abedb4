/*
 * Persian texts that list a person's coming appointments, interviews, shifts and leave before an
 * action that will not cancel them. The manager is told that nobody is notified, and each line
 * links to where that work can be handled.
 */
import type { Translation } from '../../section'
import type { comingWorkTexts } from '../en/manager.comingWork'

export default {
  what: 'نوبت‌ها، مصاحبه‌ها، شیفت‌ها و مرخصی‌های پیش رو',
  none: 'نوبت، مصاحبه، شیفت یا مرخصی‌ای در پیش نیست.',
  ahead: 'این موارد در پیش است، با این کار لغو نمی‌شود و به کسی خبر داده نمی‌شود:',
  one: {
    visits: '\u200f<strong>{{count}} نوبت رزروشده</strong>: <open>تغییر کارمند یا لغو</open>',
    interviews: '\u200f<strong>{{count}} مصاحبه</strong>: <open>دیدن مصاحبه‌ها</open>',
    shifts: '\u200f<strong>{{count}} شیفت</strong>: <open>مدیریت شیفت‌ها</open>',
    approvedLeave: '\u200f<strong>{{count}} مرخصی تأییدشده</strong>: <open>دیدن مرخصی‌ها</open>',
    leaveRequests: '\u200f<strong>{{count}} درخواست مرخصی</strong>: <open>دیدن مرخصی‌ها</open>',
  },
  many: {
    visits: '\u200f<strong>{{count}} نوبت رزروشده</strong>: <open>تغییر کارمند یا لغو</open>',
    interviews: '\u200f<strong>{{count}} مصاحبه</strong>: <open>دیدن مصاحبه‌ها</open>',
    shifts: '\u200f<strong>{{count}} شیفت</strong>: <open>مدیریت شیفت‌ها</open>',
    approvedLeave: '\u200f<strong>{{count}} مرخصی تأییدشده</strong>: <open>دیدن مرخصی‌ها</open>',
    leaveRequests: '\u200f<strong>{{count}} درخواست مرخصی</strong>: <open>دیدن مرخصی‌ها</open>',
  },
} satisfies Translation<typeof comingWorkTexts>
