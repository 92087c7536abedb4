/*
 * Provides the Persian texts for the Google review link, the two cards that show it and the
 * button's wording.
 */
import type { Translation } from '../../section'
import type { googleReviewTexts } from '../en/settings.googleReviews'

/**
 * Both cards' help texts say they appear only if a review link is set, and only the first is
 * described as dismissible. The default button text is isolated, since it may be Persian or Latin.
 */
export default {
  title: 'نظرهای Google',
  configured: 'تنظیم شده',
  notConfigured: 'تنظیم نشده',
  open: 'بازکردن لینک',
  openHelp: 'به Google API نیازی نیست. صفحه عمومی نظرهای شما در Google باز می‌شود.',
  link: {
    label: 'لینک نظر در Google',
    about: 'لینک نظر',
    help: 'لینک نظر را از پروفایل کسب‌وکارتان در Google اینجا بگذارید. بازدیدکنندگان و مشتریان با آن در Google نظر می‌دهند.',
  },
  cards: {
    google_review_cta_enabled: {
      label: 'کارت نظر Google در صفحه‌های سایت',
      help: 'اگر لینک نظر تعیین شده باشد، کارت کوچکی در صفحه‌های سایت دیده می‌شود که بازدیدکننده می‌تواند آن را ببندد.',
    },
    google_review_page_cta_enabled: {
      label: 'کارت نظر Google در صفحه نظرها',
      help: 'اگر لینک نظر تعیین شده باشد، کارت Google بالای نظرهای ثبت‌شده در Korvanta دیده می‌شود.',
    },
  },
  button: { label: 'نوشته دکمه نظر Google', about: 'نوشته دکمه', help: 'پیش‌فرض: \u2068{{text}}\u2069' },
} satisfies Translation<typeof googleReviewTexts>
