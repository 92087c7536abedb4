/*
 * Gives the Chinese texts for a Google Calendar connection: whether it is connected, its account,
 * last sync and chosen calendar, and what failed.
 */
import type { Translation } from '../../section'
import type { calendarConnectionTexts } from '../en/settings.calendarConnection'

export default {
  connected: '已连接',
  notConnected: '未连接',
  account: '已连接的账号',
  someAccount: 'Google 账号',
  lastSync: '上次同步',
  never: '从未同步',
  calendar: '已选日历',
  primary: '主日历',
  calendarsFailed: '无法加载日历。',
  connectFailed: '无法开始连接 Google 日历。',
  disconnected: 'Google 日历已断开连接。',
  disconnectFailed: '无法断开 Google 日历。',
} satisfies Translation<typeof calendarConnectionTexts>
