/*
 * Builds the Persian QuickBooks tab from its own texts and from parts of the Xero section. Unlike
 * the type imports, the Xero import is a real one, so that module is loaded and read when this one
 * starts. Shared wording is edited in settings.xero and changes both tabs, which means the parts
 * taken from there must not mention Xero by name.
 */
import type { Translation } from '../../section'
import type { quickBooksTexts } from '../en/settings.quickbooks'
import xero from './settings.xero'

/** What does not name the service reads the same in both tabs. */
const { connection, presets, defaults, departments, mapping, preview, help, guide } = xero

/**
 * In connection, help and guide the spread comes first, so the QuickBooks keys written after it
 * win; placed last, it would overwrite any key both sections define. presets, mapping and preview
 * are the same objects as in the Xero section, not copies. From defaults and departments only
 * single labels are taken, so a new Xero key there does not appear here by itself. In
 * lockWarnings, error describes exports that are already blocked and warning those that soon will
 * be.
 */
export default {
  connection: {
    ...connection,
    title: 'اتصال QuickBooks',
    connectNote: 'برای خروجی حقوق و درآمد، سازمان خود در QuickBooks را متصل کنید.',
    readOnlyNote: 'می‌توانید تطبیق‌های QuickBooks را ببینید، اما تغییر آن‌ها به دسترسی مالی نیاز دارد.',
    connect: 'اتصال به QuickBooks',
  },
  presets,
  defaults: {
    title: 'پیش‌فرض‌های QuickBooks',
    subtitle: 'رده، شعبه، کالا یا خدمت و مشتری پیش‌فرض خروجی‌ها را انتخاب کنید.',
    lockDate: defaults.lockDate,
    allowBackdated: defaults.allowBackdated,
    noPermission: 'دسترسی مدیریت QuickBooks را ندارید.',
    lockWarnings: {
      error:
        'خروجی‌های پیش از \u2068{{date}}\u2069 مسدود است. برای ادامه، تاریخ قفل را تغییر دهید یا خروجی با تاریخ گذشته را مجاز کنید.',
      warning:
        'توجه: خروجی‌های پیش از \u2068{{date}}\u2069 به‌زودی مسدود می‌شود. اگر هنوز باید آن دوره را همگام‌سازی کنید، تاریخ قفل را تغییر دهید.',
    },
  },
  references: {
    class: 'رده پیش‌فرض (Class)',
    location: 'شعبه پیش‌فرض (Location)',
    item: 'کالا یا خدمت پیش‌فرض (Item)',
    customer: 'مشتری پیش‌فرض (Customer)',
  },
  departments: {
    title: 'دپارتمان‌ها (تیم‌ها یا شعبه‌ها) ↔ رده / شعبه',
    subtitle:
      'برای گزارش مراکز هزینه، دپارتمان‌های پروفایل شرکت (تیم، استودیو یا شعبه) را با رده‌ها یا شعبه‌های QuickBooks تطبیق دهید.',
    empty: 'هنوز موردی وجود ندارد.',
    name: departments.name,
  },
  tracking: { class: 'رده', location: 'شعبه' },
  mapping,
  preview,
  help: {
    ...help,
    title: 'برای تطبیق QuickBooks کمک لازم دارید؟',
    onboardingGuide: 'مستندات راه‌اندازی QuickBooks',
    reminders: [
      'همه دسته‌های حقوق و درآمد را تطبیق دهید تا QuickBooks اسناد حسابداری را بپذیرد.',
      'دپارتمان‌ها را با رده یا شعبه تطبیق دهید تا مراکز هزینه خودکار برچسب بخورند.',
      'برای موارد خاص، رده، شعبه، کالا یا خدمت و مشتری پیش‌فرض را تعیین کنید.',
      'هر خروجی را در «فعالیت یکپارچه‌سازی‌ها» بررسی کنید: سند و اجراکننده آن در آنجا آمده است.',
    ],
    footer: 'یکپارچه‌سازی کامل = نشان حقوق سبز + نشان درآمد سبز + دکمه Sync to QuickBooks فعال.',
  },
  guide: { ...guide, title: 'راهنمای راه‌اندازی QuickBooks' },
} satisfies Translation<typeof quickBooksTexts>
