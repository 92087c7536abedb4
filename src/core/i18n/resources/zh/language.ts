/*
 * Supplies the language names for a Chinese-speaking reader, together with short names written in
 * each language's own script.
 */
import type { Translation } from '../../section'
import type { languageTexts } from '../en/language'

/**
 * The entries in short are deliberately not in Chinese: someone who cannot read 俄语 can still
 * recognise Русский. Leave them untranslated, and keep the same four keys in both sets. The
 * Persian name is right-to-left text, so an editor may display that line in a different order from
 * the one stored.
 */
export default {
  label: '语言',
  english: '英语',
  russian: '俄语',
  farsi: '波斯语',
  mandarin: '简体中文',
  short: { english: 'English', russian: 'Русский', farsi: 'فارسی', mandarin: '中文' },
} satisfies Translation<typeof languageTexts>
