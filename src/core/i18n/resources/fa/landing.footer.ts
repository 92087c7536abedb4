import type { Translation } from '../../section'
import type { footerTexts } from '../en/landing.footer'

export default {
  showLinks: 'نمایش لینک‌های پابرگ',
  hideLinks: 'پنهان‌کردن لینک‌های پابرگ',
  changeTheme: 'تغییر پوسته',
  copyright: '\u200f© {{year}} \u2068{{company}}\u2069 همه حقوق محفوظ است.',
  company: 'شرکت',
  compare: 'مقایسه',
  legal: 'حقوقی',
  versus: 'مقایسه Korvanta و {{vendor}}',
  pages: {
    about: 'درباره ما',
    careers: 'فرصت‌های شغلی (به‌زودی)',
    press: 'رسانه‌ها',
    compareHub: 'همه مقایسه‌ها',
    alternatives: 'همه جایگزین‌ها',
    terms: 'شرایط استفاده از خدمات',
    userAgreement: 'توافق‌نامه کاربری',
    privacy: 'سیاست حریم خصوصی',
    accountDeletion: 'حذف حساب',
    cookies: 'سیاست کوکی',
    acceptableUse: 'سیاست استفاده مجاز',
    dataProcessing: 'پیوست پردازش داده‌های شخصی',
    security: 'امنیت',
  },
} satisfies Translation<typeof footerTexts>
