/*
 * Short Russian words meant for reuse across screens.
 */
import type { Translation } from '../../section'
import type { commonTexts } from '../en/common'

/**
 * `never` reads as "with no end date" and `none` as "not selected", so neither suits a plain
 * "never" or "nothing".
 */
export default {
  yes: 'Да',
  no: 'Нет',
  never: 'Бессрочно',
  unlimited: 'Без ограничений',
  rowsPerPage: 'Строк на странице',
  none: 'Не выбрано',
  previous: 'Назад',
  next: 'Далее',
  enabled: 'Включено',
  disabled: 'Отключено',
} satisfies Translation<typeof commonTexts>
