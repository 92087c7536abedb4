/*
 * Provides the Russian text for a log of integration runs, with its date filter, columns and
 * outcomes.
 */
import type { Translation } from '../../section'
import type { integrationActivityTexts } from '../en/settings.integrationActivity'

/**
 * statuses and results carry the same three words under the same keys; keep them equal so that one
 * outcome isn't named in two ways.
 */
export default {
  all: 'Все',
  startDate: 'Начало периода',
  endDate: 'Конец периода',
  columns: {
    date: 'Дата',
    provider: 'Сервис',
    type: 'Тип',
    status: 'Статус',
    externalId: 'Внешний ID',
    triggeredBy: 'Кто запустил',
    message: 'Сообщение',
  },
  types: { payroll: 'Зарплата', revenue: 'Выручка', sales_documents: 'Документы продаж' },
  statuses: { success: 'Успешно', error: 'Ошибка', pending: 'Ожидает' },
  results: { success: 'Успешно', error: 'Ошибка', pending: 'Ожидает' },
  loadFailed: 'Не удалось загрузить журнал',
  empty: 'Журнал пока пуст.',
} satisfies Translation<typeof integrationActivityTexts>
