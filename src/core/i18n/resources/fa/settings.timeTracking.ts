/*
 * Persian texts for the form that sets the attendance rules: who may clock in and out and when,
 * what needs approval, and how worked time is rounded. Each number field pairs a label that gives
 * the unit with a helper that states the rule in a sentence. The messages for saving and loading
 * belong to the same form.
 */
import type { Translation } from '../../section'
import type { timeTrackingSettingsTexts } from '../en/settings.timeTracking'

/**
 * The snake_case keys under `fields` are identifiers, not wording, and stay the same in every
 * language. The helpers promise exact behaviour, so they have to change with the rules: with an
 * early-leave threshold of 10 minutes and a shift ending at 17:00, leaving at 16:45 asks for a
 * reason and leaving at 16:55 does not. The unpaid break is worded as applying above 6 hours, so
 * exactly 6 hours is not covered. The location text promises one reading per clocking, only with
 * the app open, and that it never blocks clocking.
 */
export default {
  title: 'حضور و غیاب',
  description: 'امکان ثبت ورود و خروج کارکنان، مهلت‌های مجاز و قوانین تأیید را تعیین کنید.',
  switches: {
    clock: 'فعال‌کردن ثبت ورود و خروج کارکنان',
    approval: 'نیاز به تأیید مدیر پیش از محاسبه حقوق',
    attestations: 'فعال‌کردن خوداظهاری شیفت',
    injuryFree: 'گرفتن تأیید عدم آسیب‌دیدگی هنگام ثبت خروج',
  },
  attestationNote:
    'پرسش‌های خوداظهاری فقط وقتی پس از ثبت خروج یا پایان استراحت نمایش داده می‌شود که یکی از موارد استثنای تعریف‌شده رخ داده باشد.',
  location: {
    label: 'ثبت موقعیت مکانی تردد',
    helper:
      'در حالت اختیاری، هنگام ثبت ورود و خروج یک بار و فقط با بازبودن برنامه موقعیت گرفته می‌شود. این کار هرگز مانع ثبت تردد نیست.',
    modes: { off: 'خاموش', optional: 'ثبت اختیاری' },
  },
  fields: {
    allow_early_clock_in_minutes: {
      label: 'بازه مجاز ورود زودهنگام (دقیقه)',
      helper: 'کارمند چند دقیقه پیش از شروع شیفت می‌تواند ورود را ثبت کند.',
    },
    allow_late_clock_in_minutes: {
      label: 'تأخیر مجاز ورود (دقیقه)',
      helper: 'تا چه مدت پس از شروع شیفت می‌تواند بدون مدیر ورود را ثبت کند.',
    },
    allow_late_clock_out_minutes: {
      label: 'مهلت ثبت خروج (دقیقه)',
      helper: 'تا چه مدت پس از پایان شیفت می‌تواند خروج را ثبت کند.',
    },
    attestation_early_clock_out_threshold_minutes: {
      label: 'آستانه خوداظهاری خروج زودهنگام (دقیقه)',
      helper: 'دلیل خروج زودهنگام فقط وقتی پرسیده می‌شود که کارمند زودتر از این آستانه خارج شود.',
    },
    rounding_minutes: { label: 'بازه گردکردن (دقیقه)', helper: 'برای گردکردن کارکردهای تأییدشده (مثلاً 15 = یک ربع).' },
    unpaid_break_minutes_over_6h: {
      label: 'استراحت بدون حقوق خودکار (بیش از ۶ ساعت)',
      helper: 'دقایقی که وقتی کارکرد تأییدشده از ۶ ساعت بیشتر شود، خودکار کسر می‌شود.',
    },
  },
  save: 'ذخیره قوانین',
  saved: 'قوانین حضور و غیاب ذخیره شد.',
  saveFailed: 'تنظیمات ذخیره نشد.',
  loadFailed: 'تنظیمات حضور و غیاب بارگیری نشد.',
  retry: 'بارگیری دوباره قوانین',
} satisfies Translation<typeof timeTrackingSettingsTexts>
