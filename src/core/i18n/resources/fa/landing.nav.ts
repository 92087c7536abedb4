/*
 * Persian labels for the landing page's navigation: the menu headings, the dashboard and sign-in
 * links, and the pages listed inside the menus. Most page entries pair a label with a short
 * description.
 */
import type { Translation } from '../../section'
import type { landingNavTexts } from '../en/landing.nav'

/**
 * Industries, status, roadmap and the three setup entries for Zapier, QuickBooks and Xero have a
 * label and no desc, so code that reads desc has to allow for its absence. Adding one here alone
 * would depart from the shape taken from the English texts.
 */
export default {
  product: 'محصول',
  resources: 'منابع',
  pricing: 'قیمت‌ها',
  platform: 'سکو',
  integrations: 'یکپارچه‌سازی‌ها',
  employeeDashboard: 'پیشخان کارمند',
  managerDashboard: 'پیشخان مدیر',
  login: 'ورود',
  logout: 'خروج',
  startTrial: 'شروع دورهٔ رایگان',
  pages: {
    features: { label: 'امکانات', desc: 'همهٔ آنچه در محصول هست' },
    workforce: { label: 'نیروی کار', desc: 'کارکنان، شیفت‌ها، زمان‌های آزاد' },
    booking: { label: 'رزرو', desc: 'رزرو آنلاین و تقویم‌ها' },
    marketing: { label: 'بازاریابی', desc: 'کمپین‌ها، تحلیل، مشتریان' },
    payroll: { label: 'حقوق', desc: 'خروجی‌ها و روند پرداخت حقوق' },
    websiteBuilder: { label: 'سایت‌ساز', desc: 'سایت با نام شما و دامنهٔ اختصاصی' },
    industries: { label: 'صنف‌ها' },
    status: { label: 'وضعیت سرویس' },
    roadmap: { label: 'نقشهٔ راه' },
    blog: { label: 'وبلاگ', desc: 'تازه‌ها و راهنماها' },
    demo: { label: 'نسخهٔ آزمایشی', desc: 'محصول را زود امتحان کنید' },
    faq: { label: 'پرسش‌های متداول', desc: 'پرسش‌های رایج' },
    helpCenter: { label: 'مرکز راهنما', desc: 'پشتیبانی مشتریان و تیم‌ها' },
    documentation: { label: 'مستندات', desc: 'برای توسعه‌دهندگان و کاربران' },
    zapier: { label: 'خودکارسازی با Zapier' },
    quickbooks: { label: 'راه‌اندازی QuickBooks' },
    xero: { label: 'راه‌اندازی Xero' },
  },
} satisfies Translation<typeof landingNavTexts>
