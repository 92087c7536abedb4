/*
 * Russian texts shared by form fields: validation errors, choice lists, staff pickers and the
 * prompt shown when someone else has changed the same data.
 */
import type { Translation } from '../../section'
import type { fieldTexts } from '../en/kit.fields'

/**
 * Both limits are inclusive: with `{{min}}` at 1, the message still allows 1. In `clash`, "theirs"
 * is the other person's value and "ours" the current user's; swapping them would make a user
 * discard the wrong one.
 */
export default {
  required: 'Заполните это поле.',
  notNumber: 'Введите число.',
  notWhole: 'Введите целое число.',
  tooSmall: 'Введите число не меньше {{min}}.',
  tooLarge: 'Введите число не больше {{max}}.',
  search: 'Поиск',
  choices: {
    none: 'Ничего не найдено',
    loading: 'Загрузка…',
    open: 'Открыть',
    close: 'Закрыть',
    clear: 'Очистить',
  },
  staff: {
    archived: 'В архиве',
    employeesFailed: 'Не удалось загрузить сотрудников.',
    departmentsFailed: 'Не удалось загрузить отделы.',
  },
  clash: {
    title: 'Эти данные изменил кто-то ещё',
    theirs: 'У другого пользователя: {{value}}',
    ours: 'У вас: {{value}}',
    saveOurs: 'Сохранить мои',
    keepTheirs: 'Оставить чужие',
    yes: 'да',
    no: 'нет',
  },
} satisfies Translation<typeof fieldTexts>
