import type { Translation } from '../../section'
import type { settingsTabTexts } from '../en/settings.tabs'

export default {
  settings: 'تنظیمات',
  workspace: 'فضای کار',
  profession: 'حرفه',
  embed: 'جاسازی',
  reviews: 'نظرها و انعام',
  artistVisibility: 'نمایش متخصصان',
  clientVideo: 'ویدئوی مشتری',
  billing: 'صورت‌حساب',
  integrations: 'فعالیت یکپارچه‌سازی‌ها',
  stripe: 'Stripe Hub',
  checkout: 'Checkout & Payments',
} satisfies Translation<typeof settingsTabTexts>
