/*
 * Gives the Persian texts for the state of a Google Calendar connection and for its failures.
 */
import type { Translation } from '../../section'
import type { calendarConnectionTexts } from '../en/settings.calendarConnection'

/**
 * someAccount and never are worded to stand where an account name or a sync time would otherwise
 * appear.
 */
export default {
  connected: 'متصل',
  notConnected: 'متصل نیست',
  account: 'حساب متصل',
  someAccount: 'حساب Google',
  lastSync: 'آخرین همگام‌سازی',
  never: 'هنوز انجام نشده',
  calendar: 'تقویم انتخاب‌شده',
  primary: 'اصلی',
  calendarsFailed: 'تقویم‌ها بارگیری نشد.',
  connectFailed: 'اتصال به تقویم Google آغاز نشد.',
  disconnected: 'اتصال تقویم Google قطع شد.',
  disconnectFailed: 'اتصال تقویم Google قطع نشد.',
} satisfies Translation<typeof calendarConnectionTexts>
