/*
 * Covers the Persian texts of the manager hub's window controls and of the Stripe account and
 * onboarding steps. Failures are worded by cause, so a missing link, a blocked popup and a failed
 * status check each tell the manager something different.
 */
import type { Translation } from '../../section'
import type { hubLineTexts } from '../en/manager.hub'

/**
 * The right-to-left mark before the emoji in ready and notReady keeps the emoji at the Persian
 * start of the sentence even inside a left-to-right paragraph. In missing, the isolate marks let
 * the inserted field list take its own direction, so Latin names do not reorder the text around
 * them.
 */
export default {
  subtitle: 'خدمات، کارکنان و برنامه‌ها را تنظیم کنید؛ رزروها، پرداخت‌ها و تحلیل‌ها هم همین‌جاست.',
  close: 'بستن',
  openFullPage: 'بازکردن در تمام صفحه',
  fullPage: 'تمام صفحه',
  exitFullPage: 'خروج از تمام صفحه',
  windowed: 'نمایش در پنجره',
  account: {
    checkFailed: 'حساب Stripe بررسی نشد.',
    openFailed: 'صفحه Stripe باز نشد.',
    noLink: 'لینکی از Stripe دریافت نشد. کمی بعد دوباره امتحان کنید.',
    popupBlocked: 'زبانه تازه باز نشد. پنجره‌های بازشو را برای این سایت مجاز کنید و دوباره امتحان کنید.',
  },
  onboarding: {
    title: 'راه‌اندازی Stripe Connect',
    dashboard: 'داشبورد مدیر',
    webOnly: 'راه‌اندازی Stripe فقط در مرورگر ممکن است، نه در برنامه موبایل',
    signIn: 'برای ادامه، با حساب مدیر وارد شوید.',
    noRedirect: 'لینک ادامه راه‌اندازی از Stripe دریافت نشد.',
    noDashboard: 'لینک داشبورد از Stripe دریافت نشد.',
    dashboardFailed: 'داشبورد Stripe باز نشد.',
    resumeFailed: 'ادامه راه‌اندازی ممکن نشد.',
    loading: 'در حال بررسی حساب Stripe',
    loadFailed: 'وضعیت حساب بارگیری نشد',
    update: 'ویرایش اطلاعات',
    finish: 'تکمیل راه‌اندازی',
    openDashboard: 'بازکردن داشبورد Stripe',
    refresh: 'بررسی دوباره',
    notConnected: 'حساب Stripe هنوز متصل نیست. راه‌اندازی را از تنظیمات آغاز کنید.',
    ready: '\u200f✅ دریافت وجه فعال است و می‌توانید پرداخت بگیرید.',
    notReady: '\u200f⚠️ حساب متصل است، اما دریافت وجه هنوز فعال نیست. راه‌اندازی را تکمیل کنید.',
    missing: 'اطلاعات لازم برای Stripe: \u2068{{fields}}\u2069',
  },
} satisfies Translation<typeof hubLineTexts>
