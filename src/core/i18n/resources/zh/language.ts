import type { Translation } from '../../section'
import type { languageTexts } from '../en/language'

export default {
  label: '语言',
  english: '英语',
  russian: '俄语',
  farsi: '波斯语',
  mandarin: '普通话（简体）',
  short: { english: 'EN', russian: 'RU', farsi: 'FA', mandarin: 'ZH' },
} satisfies Translation<typeof languageTexts>
