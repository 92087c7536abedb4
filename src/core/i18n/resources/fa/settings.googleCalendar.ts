/*
 * Provides the Persian texts for connecting staff calendars to Google, testing access, retrying
 * failed bookings and reading recent activity. Two separate settings run through them: sync writes
 * bookings into Google, while busyBlocking hides Google's busy times from clients. The rollout
 * text puts them in order, asking managers to confirm that bookings arrive before hiding busy
 * times, because even private events can then reduce bookable hours.
 */
import type { Translation } from '../../section'
import type { googleCalendarTexts } from '../en/settings.googleCalendar'

/**
 * The owner texts state that employees connect their own accounts and that the connect button here
 * serves only the manager's own calendar. In failed, one and many are identical because the count
 * follows a colon, so 1 and 5 need no change of wording. With 3 synced and 1 failed, retried
 * reports 3 recorded and 1 still failing. Isolate marks surround the calendar and time slots,
 * whose content may run in either direction.
 */
export default {
  status: 'وضعیت تقویم Google',
  loadFailed: 'وضعیت تقویم Google بارگیری نشد.',
  notConfigured: 'تقویم Google روی سرور تنظیم نشده است. پیش از اتصال تقویم‌ها، اطلاعات Google OAuth را اضافه کنید.',
  title: 'اتصال تقویم کارکنان',
  description:
    'هر کارمند خودش به حساب Google خود اجازه دسترسی می‌دهد. مدیر تعیین می‌کند رزروها در آن تقویم ثبت شوند یا نه، و زمان‌های پر آن از مشتریان پنهان بماند یا نه.',
  owner: 'تقویم کدام کارمند',
  ownerNote:
    'حساب شخصی Google را خود کارمند در داشبورد کارمند، بخش «تقویم Google»، متصل می‌کند. دکمه اتصال در اینجا فقط برای تقویم خود شماست.',
  connectOwn:
    'تقویم Google خود را اینجا یا در داشبورد کارمند، بخش «تقویم Google»، متصل کنید. رزروها بدون این اتصال هم کار می‌کنند.',
  notConnectedYet:
    'این کارمند هنوز تقویم Google را متصل نکرده است. از او بخواهید این کار را در داشبورد کارمند، بخش «تقویم Google»، انجام دهد. خودتان وارد حساب شخصی او نشوید.',
  connect: 'اتصال تقویم Google من',
  disconnect: 'قطع اتصال',
  test: 'آزمودن دسترسی',
  verified: 'دسترسی به تقویم Google برقرار است: \u2068{{calendar}}\u2069.',
  someCalendar: 'تقویم انتخاب‌شده',
  testFailed: 'دسترسی به تقویم Google تأیید نشد.',
  sync: 'ثبت رزروهای تازه و تغییرکرده در تقویم Google',
  rollout:
    'نخست مطمئن شوید رزروها در تقویم ثبت می‌شوند. زمان‌های پر را فقط وقتی پنهان کنید که این کارمند می‌خواهد رویدادهایش در Google، حتی رویدادهای شخصی، ساعت‌های قابل رزرو او را کم کند.',
  busyBlocking: 'پنهان‌کردن زمان‌های پر تقویم Google از مشتریان',
  updated: 'تنظیمات تقویم Google ذخیره شد.',
  updateFailed: 'تنظیمات تقویم Google ذخیره نشد.',
  failed: {
    one: 'رزروهایی که در تقویم Google ثبت نشدند: {{count}}',
    many: 'رزروهایی که در تقویم Google ثبت نشدند: {{count}}',
  },
  retry: 'تلاش دوباره',
  retried: 'ثبت‌شده: {{synced}}؛ همچنان ناموفق: {{failed}}.',
  retryFailed: 'تلاش دوباره انجام نشد.',
  staff: {
    title: 'وضعیت اتصال کارکنان',
    empty: 'هنوز کارمندی وجود ندارد.',
    employee: 'کارمند',
    status: 'وضعیت',
    details: 'جزئیات',
    mustConnect: 'کارمند باید حساب Google خود را خودش متصل کند.',
    calendar: 'تقویم انتخاب شده',
    syncOn: 'ثبت رزرو: روشن',
    syncOff: 'ثبت رزرو: خاموش',
    busyBlockingOn: 'پنهان‌کردن زمان پر: روشن',
    busyBlockingOff: 'پنهان‌کردن زمان پر: خاموش',
    lastSync: 'آخرین همگام‌سازی: \u2068{{time}}\u2069',
  },
  activity: {
    title: 'فعالیت‌های اخیر تقویم Google',
    label: 'فعالیت‌های تقویم',
    empty: 'هنوز فعالیتی ثبت نشده است.',
    loadFailed: 'فعالیت‌های تقویم بارگیری نشد.',
    status: 'وضعیت',
    event: 'رویداد',
    time: 'زمان',
    words: {
      success: 'موفق',
      failed: 'ناموفق',
      error: 'خطا',
      skipped: 'ردشده',
      connect: 'اتصال',
      disconnect: 'قطع اتصال',
      upsert: 'ثبت',
      booking: 'رزرو',
      employee: 'کارمند',
    },
  },
} satisfies Translation<typeof googleCalendarTexts>
