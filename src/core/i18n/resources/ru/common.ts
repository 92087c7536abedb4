import type { Translation } from '../../section'
import type { commonTexts } from '../en/common'

export default {
  yes: 'Да',
  no: 'Нет',
  never: 'Никогда',
  allServices: 'Все услуги',
  unlimited: 'Без ограничений',
  rowsPerPage: 'Строк на странице',
  none: 'Нет',
  previous: 'Назад',
  next: 'Далее',
  enabled: 'Включено',
  disabled: 'Отключено',
  cancel: 'Отмена',
  close: 'Закрыть',
} satisfies Translation<typeof commonTexts>
