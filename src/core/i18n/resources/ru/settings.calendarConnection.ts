/*
 * Provides the Russian text for the state of a Google Calendar connection and its failures.
 */
import type { Translation } from '../../section'
import type { calendarConnectionTexts } from '../en/settings.calendarConnection'

/**
 * never and primary are lower-case because they complete other text: «Последняя синхронизация»
 * followed by «ещё не было». someAccount is a general name for an account without a more specific
 * one.
 */
export default {
  connected: 'Подключено',
  notConnected: 'Не подключено',
  account: 'Подключённый аккаунт',
  someAccount: 'Аккаунт Google',
  lastSync: 'Последняя синхронизация',
  never: 'ещё не было',
  calendar: 'Календарь для записей',
  primary: 'основной',
  calendarsFailed: 'Не удалось загрузить календари.',
  connectFailed: 'Не удалось начать подключение Google Календаря.',
  disconnected: 'Google Календарь отключён.',
  disconnectFailed: 'Не удалось отключить Google Календарь.',
} satisfies Translation<typeof calendarConnectionTexts>
