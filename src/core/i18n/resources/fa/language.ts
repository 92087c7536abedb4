import type { Translation } from '../../section'
import type { languageTexts } from '../en/language'

export default {
  label: 'زبان',
  english: 'انگلیسی',
  russian: 'روسی',
  farsi: 'فارسی',
  mandarin: 'ماندارین (ساده‌شده)',
} satisfies Translation<typeof languageTexts>
