import type { Translation } from '../../section'
import type { languageTexts } from '../en/language'

export default {
  label: 'زبان',
  english: 'انگلیسی',
  russian: 'روسی',
  farsi: 'فارسی',
  mandarin: 'ماندارین (ساده‌شده)',
  short: { english: 'EN', russian: 'RU', farsi: 'FA', mandarin: 'ZH' },
} satisfies Translation<typeof languageTexts>
