/*
 * Russian texts for a calendar: its views, its navigation and its empty state.
 */
import type { Translation } from '../../section'
import type { calendarTexts } from '../en/kit.calendar'

/**
 * `more` leaves out the noun, so "Ещё 1" and "Ещё 5" are both correct without plural forms.
 */
export default {
  view: 'Вид календаря',
  views: {
    month: 'Месяц',
    week: 'Неделя',
    day: 'День',
    list: 'Список',
    agenda: 'Повестка',
  },
  today: 'Сегодня',
  previous: 'Назад',
  next: 'Вперёд',
  allDay: 'весь день',
  more: 'Ещё {{count}}',
  noEvents: 'Событий нет',
} satisfies Translation<typeof calendarTexts>
