/*
 * Persian texts for saving, listing, previewing, restoring and deleting checkpoints of a website
 * draft. The entries under questions share their keys with the action labels, so an action and its
 * confirmation can be found by the same name. Restoring replaces the draft pages, whereas
 * restoring and publishing also changes the live site at once, and the wording keeps that
 * difference clear.
 */
import type { Translation } from '../../section'
import type { checkpointTexts } from '../en/management.checkpoints'

/**
 * onePage has the digit written into it and takes no count; manyPages takes {{count}}, as
 * pageCount does. Persian keeps the noun singular after a number, so 1 and 5 pages use the same
 * word. Checkpoint and author names are typed by people and may be in any script, hence the
 * isolates.
 */
export default {
  name: 'نام نقطه بازیابی',
  nameExample: 'پیش از طراحی دوباره صفحه نخست',
  note: 'یادداشت (اختیاری)',
  save: 'ذخیره نقطه بازیابی',
  saveHint: 'پیش‌نویس سایت را نگه می‌دارد: صفحه‌ها، محتوای بخش‌ها، سئو و تنظیمات صفحه‌ها و تنظیمات کل سایت.',
  refresh: 'تازه‌سازی',
  list: 'نقاط بازیابی',
  empty: 'هنوز نقطه بازیابی ذخیره نشده است.',
  listNotLoaded: 'نقاط بازیابی بارگیری نشد.',
  numbered: 'نقطه بازیابی شماره {{id}}',
  unnamed: 'نقطه بازیابی',
  pageCount: '{{count}} صفحه',
  onePage: '۱ صفحه',
  manyPages: '{{count}} صفحه',
  savedBy: 'ذخیره‌کننده: \u2068{{author}}\u2069',
  unknownAuthor: 'نامشخص',
  preview: 'پیش‌نمایش',
  restore: 'بازیابی',
  restoreAndPublish: 'بازیابی و انتشار',
  delete: 'حذف',
  questions: {
    delete: {
      title: 'این نقطه بازیابی حذف شود؟',
      text: 'نقطه «\u2068{{name}}\u2069» حذف می‌شود و دیگر برنمی‌گردد.',
    },
    restore: {
      title: 'سایت بازیابی شود؟',
      text: 'صفحه‌های نقطه «\u2068{{name}}\u2069» جای صفحه‌های پیش‌نویس فعلی را می‌گیرند.',
    },
    restoreAndPublish: {
      title: 'سایت بازیابی و منتشر شود؟',
      text: 'سایت از نقطه «\u2068{{name}}\u2069» بازیابی و بی‌درنگ منتشر می‌شود.',
    },
    advice: 'اگر شاید نسخه فعلی را باز هم بخواهید، ابتدا برای آن یک نقطه بازیابی ذخیره کنید.',
  },
  snapshot: {
    title: 'پیش‌نمایش نقطه بازیابی',
    loading: 'در حال بارگیری نقطه بازیابی…',
    loadFailed: 'پیش‌نمایش نقطه بازیابی بارگیری نشد.',
    pages: 'صفحه‌های ذخیره‌شده',
    page: 'صفحه {{number}}',
    homepage: 'صفحه نخست',
    empty: 'صفحه‌ای در این نقطه ذخیره نشده است.',
  },
} satisfies Translation<typeof checkpointTexts>
