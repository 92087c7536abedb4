/*
 * Russian names of the languages on offer, with short codes.
 */
import type { Translation } from '../../section'
import type { languageTexts } from '../en/language'

/**
 * Names are in Russian, not in each language's own script; the `short` codes stay in Latin
 * letters.
 */
export default {
  label: 'Язык',
  english: 'Английский',
  russian: 'Русский',
  farsi: 'Фарси',
  mandarin: 'Китайский (упрощённый)',
  short: { english: 'EN', russian: 'RU', farsi: 'FA', mandarin: 'ZH' },
} satisfies Translation<typeof languageTexts>
