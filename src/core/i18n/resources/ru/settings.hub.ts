/*
 * Provides the Russian text for the settings hub, mainly the names and captions of its integration
 * tabs.
 */
import type { Translation } from '../../section'
import type { settingsHubTexts } from '../en/settings.hub'

/**
 * Each tab under integrationTabs pairs a label with a caption that says what the integration does.
 * Service names such as Xero and EasyPost stay in Latin letters, whereas Google Календарь is half
 * translated, as it is in the calendar settings.
 */
export default {
  title: 'Настройки',
  subtitle: 'Правила записи, платежи, отзывы и интеграции',
  integrations: 'Интеграции',
  integrationTabs: {
    activity: { label: 'Журнал интеграций', caption: 'Что и когда передано в бухгалтерию и с каким результатом.' },
    zapier: { label: 'Zapier', caption: 'Передавайте события в другие программы через Zapier.' },
    googleCalendar: {
      label: 'Google Календарь',
      caption: 'Записи попадают в Google Календарь, а занятое в нём время можно закрыть для клиентов.',
    },
    xero: { label: 'Xero', caption: 'Синхронизация счетов и платежей с Xero.' },
    quickbooks: { label: 'QuickBooks', caption: 'Подключите QuickBooks, чтобы учёт всегда сходился.' },
    easypost: { label: 'EasyPost', caption: 'Адрес отправителя и автоматическая доставка через EasyPost.' },
  },
  saved: 'Настройки сохранены.',
  loadFailed: 'Не удалось загрузить настройки.',
} satisfies Translation<typeof settingsHubTexts>
