/*
 * Persian names for the languages a user can choose.
 */
import type { Translation } from '../../section'
import type { languageTexts } from '../en/language'

/**
 * The short names are each in their own script, so speakers can recognise theirs without reading
 * Persian.
 */
export default {
  label: 'زبان',
  english: 'انگلیسی',
  russian: 'روسی',
  farsi: 'فارسی',
  mandarin: 'چینی (ساده‌شده)',
  short: { english: 'English', russian: 'Русский', farsi: 'فارسی', mandarin: '中文' },
} satisfies Translation<typeof languageTexts>
