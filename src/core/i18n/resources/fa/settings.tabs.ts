/*
 * Persian labels for the tabs of the settings area, checked at compile time against the English
 * set.
 */
import type { Translation } from '../../section'
import type { settingsTabTexts } from '../en/settings.tabs'

/**
 * The `stripe` and `checkout` labels are quoted word for word in the steps of the Persian tax
 * guide, so change them together.
 */
export default {
  settings: 'تنظیمات',
  workspace: 'فضای کاری',
  profession: 'صنف',
  embed: 'کد جاسازی',
  reviews: 'نظرها و انعام',
  artistVisibility: 'آنچه کارکنان می‌بینند',
  clientVideo: 'ویدیوی مشتری',
  billing: 'پرداخت‌ها',
  integrations: 'یکپارچه‌سازی‌ها',
  stripe: 'مرکز Stripe',
  checkout: 'تسویه‌حساب و پرداخت',
} satisfies Translation<typeof settingsTabTexts>
