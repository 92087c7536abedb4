/*
 * Holds short Persian words reused across settings, so they name no particular service.
 */
import type { Translation } from '../../section'
import type { settingsCommonTexts } from '../en/settings.common'

export default {
  saving: 'در حال ذخیره…',
  saveFailed: 'ذخیره نشد',
  optional: 'اختیاری',
  refresh: 'تازه‌سازی',
  notMapped: 'تطبیق نشده',
  notSet: 'تعیین نشده',
} satisfies Translation<typeof settingsCommonTexts>
