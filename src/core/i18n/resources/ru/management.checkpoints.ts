/*
 * Russian texts for saving, listing, viewing, restoring and deleting the restore points of a site.
 * A point holds the draft with its settings, and the questions spell out what each action will
 * replace, publish or remove before it runs.
 */
import type { Translation } from '../../section'
import type { checkpointTexts } from '../en/management.checkpoints'

/**
 * The entries `delete`, `restore` and `restoreAndPublish` under `questions` share their keys with
 * the button labels, so an action finds its own question. The difference in their texts matters:
 * restoring replaces the draft pages, while the third also puts the result online at once. Page
 * counts follow a colon ("страниц: 5") to avoid Russian plural endings. `unknownAuthor` is lower
 * case because it can complete `savedBy`: "Кто сохранил: неизвестно".
 */
export default {
  name: 'Название точки восстановления',
  nameExample: 'Перед обновлением главной страницы',
  note: 'Примечание (необязательно)',
  save: 'Сохранить точку',
  saveHint:
    'Сохраняет черновик сайта: страницы, содержимое блоков, SEO и настройки страниц, а также настройки всего сайта.',
  refresh: 'Обновить',
  list: 'точки восстановления',
  empty: 'Точек восстановления пока нет.',
  listNotLoaded: 'Не удалось загрузить точки восстановления.',
  numbered: 'Точка восстановления № {{id}}',
  unnamed: 'Точка восстановления',
  pageCount: 'страниц: {{count}}',
  onePage: 'страниц: 1',
  manyPages: 'страниц: {{count}}',
  savedBy: 'Кто сохранил: {{author}}',
  unknownAuthor: 'неизвестно',
  preview: 'Посмотреть',
  restore: 'Восстановить',
  restoreAndPublish: 'Восстановить и опубликовать',
  delete: 'Удалить',
  questions: {
    delete: { title: 'Удалить точку восстановления?', text: 'Точку «{{name}}» нельзя будет вернуть.' },
    restore: {
      title: 'Восстановить сайт?',
      text: 'Страницы черновика будут заменены страницами из точки «{{name}}».',
    },
    restoreAndPublish: {
      title: 'Восстановить и опубликовать?',
      text: 'Сайт из точки «{{name}}» будет восстановлен и сразу опубликован.',
    },
    advice: 'Если нынешняя версия может ещё понадобиться, сначала сохраните для неё точку восстановления.',
  },
  snapshot: {
    title: 'Что сохранено в точке восстановления',
    loading: 'Загрузка точки восстановления…',
    loadFailed: 'Не удалось открыть точку восстановления.',
    pages: 'Сохранённые страницы',
    page: 'Страница {{number}}',
    homepage: 'главная',
    empty: 'Сохранённых страниц нет.',
  },
} satisfies Translation<typeof checkpointTexts>
