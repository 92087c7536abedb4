/*
 * Russian texts and format patterns for picking and typing dates, times, months and time zones.
 * Patterns, placeholders and error examples describe the same notation, so they change together.
 */
import type { Translation } from '../../section'
import type { dateTexts } from '../en/kit.dates'

/**
 * `LLLL` is the stand-alone month form, giving "март 2027" and not "марта 2027" in a heading.
 * `months` lists twelve stems in calendar order. The fifth, "ма", covers both "май" and "мая" but
 * also begins "март", so "мар" has to be tried before it. In `noMonth`, 2.2027 stands for February
 * 2027.
 */
export default {
  from: 'С',
  to: 'По',
  reversed: 'Конец раньше начала.',
  month: 'Месяц',
  formats: {
    date: 'dd.MM.yyyy',
    time: 'HH:mm',
    heading: 'LLLL yyyy',
    weekday: 'ccc',
  },
  placeholders: {
    date: 'дд.мм.гггг',
    time: 'чч:мм',
    month: 'Месяц гггг',
  },
  choose: {
    date: 'Выбрать дату',
    time: 'Выбрать время',
    month: 'Выбрать месяц',
  },
  now: '{{choose}}, сейчас {{value}}',
  months: 'янв|фев|мар|апр|ма|июн|июл|авг|сен|окт|ноя|дек',
  incomplete: 'Введите до конца или очистите поле.',
  noSuchDate: 'Такой даты нет. Исправьте её или очистите поле.',
  noMonth: 'Только месяц и год, например 2.2027.',
  whichHalf: 'До полудня или после?',
  previousMonth: 'Предыдущий месяц',
  nextMonth: 'Следующий месяц',
  toYears: 'Показать годы',
  toDays: 'Показать дни',
  zone: {
    label: 'Часовой пояс',
    unknown: 'Такого часового пояса нет. Выберите его из списка.',
    help: 'Обычно определяется сам. Можно найти любой часовой пояс IANA.',
    useMine: 'Мой часовой пояс',
  },
} satisfies Translation<typeof dateTexts>
