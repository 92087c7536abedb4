/*
 * Russian labels for the settings area and its sections, checked against the English texts at
 * compile time.
 */
import type { Translation } from '../../section'
import type { settingsTabTexts } from '../en/settings.tabs'

/**
 * Keys are identifiers and need not match the label: workspace reads «Общие», and checkout covers
 * taxes as well.
 */
export default {
  settings: 'Настройки',
  workspace: 'Общие',
  profession: 'Отрасль',
  embed: 'Виджет записи',
  reviews: 'Отзывы и чаевые',
  artistVisibility: 'Что видят сотрудники',
  clientVideo: 'Видеовстречи',
  billing: 'Платежи',
  integrations: 'Интеграции',
  stripe: 'Подключение Stripe',
  checkout: 'Оплата и налоги',
} satisfies Translation<typeof settingsTabTexts>
