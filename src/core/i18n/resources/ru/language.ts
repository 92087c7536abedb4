import type { Translation } from '../../section'
import type { languageTexts } from '../en/language'

export default {
  label: 'Язык',
  english: 'Английский',
  russian: 'Русский',
  farsi: 'Фарси',
  mandarin: 'Китайский (упрощённый)',
} satisfies Translation<typeof languageTexts>
