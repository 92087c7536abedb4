/*
 * Provides the Persian texts for adding Jitsi video links to client bookings.
 */
import type { Translation } from '../../section'
import type { clientVideoTexts } from '../en/settings.clientVideo'

/**
 * The isolate marks around domain keep a Latin host name from reordering the Persian words beside
 * it; they must stay as a pair, or the isolation runs on.
 */
export default {
  title: 'ویدیوی مشتری (Jitsi)',
  description: 'لینک جلسه ویدیویی Jitsi خودکار به رزروهای مشتریان اضافه می‌شود',
  beta: 'آزمایشی',
  enabled: 'افزودن لینک Jitsi به رزروهای مشتریان',
  domain: { label: 'دامنه Jitsi', helperText: 'مثلاً \u2068{{domain}}\u2069' },
  prefix: { label: 'پیشوند اتاق', helperText: 'در آغاز نام اتاق می‌آید' },
  stableRoom: 'اتاق ثابت برای هر نوبت',
  sharedLink: 'یک لینک مشترک برای جلسه‌های گروهی (پیشنهادی)',
  inEmails: 'گذاشتن لینک جلسه در ایمیل‌های مشتریان',
  loadFailed: 'تنظیمات ویدیوی مشتری بارگیری نشد.',
} satisfies Translation<typeof clientVideoTexts>
