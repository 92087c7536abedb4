/*
 * Names four languages in English, in full and as short codes.
 */
import { section } from '../../section'

/**
 * `short` repeats the four language keys, so a new language needs an entry in both places.
 */
export const languageTexts = section('language', {
  label: 'Language',
  english: 'English',
  russian: 'Russian',
  farsi: 'Farsi',
  mandarin: 'Mandarin (Simplified)',
  short: { english: 'EN', russian: 'RU', farsi: 'FA', mandarin: 'ZH' },
})
