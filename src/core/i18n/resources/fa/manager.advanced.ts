/*
 * Persian texts for an advanced management hub that opens its panels in separate windows. They
 * name the panels, report the Stripe Connect state with the actions for finishing setup, and
 * introduce the analytics view. The same analytics title is used for the quick action and for the
 * dialog.
 */
import type { Translation } from '../../section'
import type { hubTexts } from '../en/manager.advanced'

/**
 * summaryCharges states that charges are active and takes only the payout state as {{status}},
 * which one of the two words under payouts fits: pending gives "Charges: active; payouts:
 * pending". When charges are off, summaryDisabled is the text that says so. Some panel names
 * explain more than their keys do: resources reads "rooms and equipment" and slots "bookable time
 * ranges".
 */
export default {
  heading: 'مدیریت پیشرفته',
  quickActions: { payments: 'بازکردن مرکز پرداخت‌ها', analytics: 'تحلیل‌های پیشرفته' },
  panels: {
    services: 'خدمات',
    products: 'محصولات',
    productOrders: 'سفارش‌های محصول',
    digitalProducts: 'محصولات دیجیتال',
    easypostShipping: 'ارسال با EasyPost',
    assignServices: 'تخصیص خدمات',
    promotions: 'تخفیف‌ها',
    campaigns: 'کمپین‌ها',
    addons: 'خدمات جانبی',
    slots: 'بازه‌های قابل رزرو',
    resources: 'اتاق‌ها و تجهیزات',
    employeeAvailability: 'زمان‌های آزاد کارکنان',
    shiftTemplates: 'قالب‌های شیفت',
    clientBookings: 'رزرو برای مشتری',
    managerBookings: 'مدیریت رزروها',
    manualInvoices: 'پرداخت‌ها و فاکتورهای دستی',
    payments: 'پرداخت‌ها و بازپرداخت‌ها',
    analytics: 'تحلیل‌ها (نمای کلی)',
  },
  stripe: {
    title: 'Stripe Connect',
    loading: 'در حال بررسی وضعیت Stripe Connect…',
    summaryCharges: 'دریافت وجه: فعال؛ واریز: {{status}}',
    payouts: { enabled: 'فعال', pending: 'در انتظار' },
    summaryDisabled: 'دریافت وجه با Stripe Connect غیرفعال است',
    requirements: 'الزامات باقی‌مانده: {{count}}',
    actions: {
      opening: 'در حال بازکردن…',
      finishSetup: 'تکمیل راه‌اندازی Stripe',
      openDashboard: 'بازکردن داشبورد Stripe',
      refreshing: 'در حال تازه‌سازی…',
      resume: 'ادامه راه‌اندازی',
      newLink: 'لینک جدید راه‌اندازی',
    },
    errors: {
      generic: 'ارتباط با Stripe Connect برقرار نشد.',
    },
  },
  analyticsCard: {
    title: 'نمای کلی تحلیل‌ها',
    description: 'تحلیل‌های پیشرفته را بدون ترک این صفحه کامل ببینید.',
    launch: 'بازکردن تحلیل‌های پیشرفته',
    openFullPage: 'بازکردن در تمام صفحه',
  },
  tabsHint: 'هر یک از زبانه‌های بالا را بزنید تا در پنجره‌ای جداگانه باز شود. تحلیل‌ها هم در پنجره باز می‌شود.',
  dialog: { analyticsTitle: 'تحلیل‌های پیشرفته' },
} satisfies Translation<typeof hubTexts>
