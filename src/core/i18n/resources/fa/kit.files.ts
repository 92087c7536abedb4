/*
 * Persian texts for uploading and opening files, their scan state, and pages that have to be
 * opened in a browser instead of the mobile app.
 */
import type { Translation } from '../../section'
import type { fileTexts } from '../en/kit.files'

/**
 * File names are wrapped in direction isolates inside the quotation marks; without them a name
 * such as photo.png could shift the punctuation beside it.
 */
export default {
  uploading: 'در حال بارگذاری',
  opening: 'در حال بازکردن…',
  tabBlocked: 'مرورگر زبانه تازه را باز نکرد. پنجره‌های بازشو را برای این سایت مجاز و دوباره تلاش کنید.',
  isEmpty: 'فایل «\u2068{{file}}\u2069» خالی است.',
  noPicture: 'تصویر «\u2068{{file}}\u2069» در همه مرورگرها نمایش داده نمی‌شود. فایل JPG، PNG یا WebP انتخاب کنید.',
  scan: {
    ready: 'آماده',
    blocked: 'مسدود',
    pending: 'بررسی امنیتی',
  },
  webOnly: {
    text: 'این صفحه در برنامه موبایل نیست. آن را در مرورگر باز کنید.',
    payments: 'پرداخت با Stripe و راه‌اندازی حساب پرداخت را در مرورگر رایانه انجام دهید.',
    copy: 'کپی لینک',
    copied: 'کپی شد',
  },
} satisfies Translation<typeof fileTexts>
