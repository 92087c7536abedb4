/*
 * Holds short Russian phrases for settings screens that aren't tied to one feature.
 */
import type { Translation } from '../../section'
import type { settingsCommonTexts } from '../en/settings.common'

/**
 * notMapped means no counterpart was chosen, notSet that a value is absent.
 */
export default {
  saving: 'Сохранение…',
  saveFailed: 'Не удалось сохранить',
  optional: 'Необязательно',
  refresh: 'Обновить',
  notMapped: 'Не сопоставлено',
  notSet: 'Не задано',
} satisfies Translation<typeof settingsCommonTexts>
