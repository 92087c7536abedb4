/*
 * Provides the Persian texts for choosing a company's default trade, which is preselected in
 * invitations, applicant forms and filters.
 */
import type { Translation } from '../../section'
import type { professionSettingTexts } from '../en/settings.profession'

/**
 * managersOnly and refused hold the same sentence, so edit them together.
 */
export default {
  title: 'صنف پیش‌فرض شرکت',
  description: 'این صنف در دعوت‌نامه‌ها، فرم‌های متقاضیان و فیلتر اصناف از پیش انتخاب می‌شود.',
  managersOnly: 'فقط مدیران می‌توانند صنف شرکت را تغییر دهند.',
  refused: 'فقط مدیران می‌توانند صنف شرکت را تغییر دهند.',
  label: 'صنف پیش‌فرض',
  current: 'صنف پیش‌فرض شرکت: <strong>{{profession}}</strong>',
  save: 'ذخیره صنف شرکت',
  saved: 'صنف پیش‌فرض ذخیره شد.',
  saveFailed: 'صنف پیش‌فرض ذخیره نشد.',
  loadFailed: 'تنظیمات صنف بارگیری نشد.',
} satisfies Translation<typeof professionSettingTexts>
