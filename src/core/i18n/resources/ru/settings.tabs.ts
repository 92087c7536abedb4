import type { Translation } from '../../section'
import type { settingsTabTexts } from '../en/settings.tabs'

export default {
  settings: 'Настройки',
  workspace: 'Рабочее пространство',
  profession: 'Профессия',
  embed: 'Встраивание',
  reviews: 'Отзывы и чаевые',
  artistVisibility: 'Видимость мастеров',
  clientVideo: 'Видео для клиентов',
  billing: 'Оплата',
  integrations: 'Журнал интеграций',
  stripe: 'Stripe Hub',
  checkout: 'Checkout и платежи',
} satisfies Translation<typeof settingsTabTexts>
