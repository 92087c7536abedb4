/*
 * Persian texts for a theme editor covering colours, corners, fonts, saving and a live preview.
 */
import type { Translation } from '../../section'
import type { themeDesignerTexts } from '../en/management.themeDesigner'

/**
 * The limits in the hints are plain text in Persian digits: 0 to 24 for corners, and 300, 400 and
 * so on up to 900 for heading weight.
 */
export default {
  title: 'طراحی پوسته',
  primary: 'رنگ اصلی',
  secondary: 'رنگ دوم',
  borderRadius: 'گردی گوشه‌ها',
  borderRadiusHint: 'از ۰ تا ۲۴',
  fontFamily: 'فونت',
  headingWeight: 'ضخامت تیتر اصلی',
  headingWeightHint: 'از ۳۰۰ تا ۹۰۰، هر بار ۱۰۰ واحد',
  save: 'ذخیره پوسته',
  saved: 'تغییرات پوسته ذخیره شد.',
  saveFailed: 'پوسته ذخیره نشد: \u2068{{reason}}\u2069',
  unknownReason: 'خطای ناشناخته.',
  json: 'تغییرات پوسته (JSON)',
  preview: 'پیش‌نمایش زنده',
  previewFailed: 'پیش‌نمایش بارگیری نشد.',
} satisfies Translation<typeof themeDesignerTexts>
