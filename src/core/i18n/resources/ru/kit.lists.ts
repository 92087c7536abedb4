/*
 * Russian texts for tables and lists: selection, paging, tabs and empty states.
 */
import type { Translation } from '../../section'
import type { listTexts } from '../en/kit.lists'

/**
 * Counts follow a colon, as in "Строк: 5", because the Russian noun would otherwise change with
 * the number (1 строка, 2 строки, 5 строк). `range` reads like "11–20 из 95": the first and last
 * row shown, then the total.
 */
export default {
  actions: 'Действия',
  selectAll: 'Выбрать все',
  rowsPerPage: 'Строк на странице:',
  range: '{{from}}–{{to}} из {{count}}',
  pages: {
    first: 'Первая страница',
    previous: 'Предыдущая страница',
    next: 'Следующая страница',
    last: 'Последняя страница',
    page: 'Страница {{page}}',
  },
  pageOf: 'Страница {{page}} из {{pages}} · Всего: {{total}}',
  pagesOf: 'Страницы: {{list}}',
  rows: 'Строки',
  someRows: 'Строк: {{count}}',
  tabs: 'Разделы',
  tab: 'Вкладка {{number}}',
  empty: 'Здесь пока ничего нет.',
  noData: 'Данных нет.',
  noDataInRange: 'За этот период данных нет.',
} satisfies Translation<typeof listTexts>
