/*
 * Holds the Chinese texts for two forms: limits on cancelling and moving bookings, and reminders
 * of interviews. Mind the units in the labels: free cancelling and moving are limited in hours,
 * while the reminder's lead time is in minutes.
 */
import type { Translation } from '../../section'
import type { workspaceSettingsTexts } from '../en/settings.workspace'

export default {
  cancellation: {
    title: '取消与改期规则',
    description: '这些限制可减少临时爽约',
    fields: {
      cancellation_window_hours: '免费取消时限（小时）',
      max_cancels_per_month: '每月取消上限',
      reschedule_window_hours: '免费改期时限（小时）',
      max_reschedules_per_month: '每月改期上限',
    },
    save: '保存更改',
    saved: '取消与改期规则已保存。',
  },
  reminders: {
    title: '面试提醒',
    description: '设置候选人是否收到面试提醒，以及提前多久发送。',
    enabled: '发送面试提醒',
    minutes: { label: '提前时间（分钟）', helperText: '在面试开始前多少分钟发送提醒。' },
    save: '保存提醒',
    saved: '提醒设置已保存。',
    saveFailed: '提醒设置保存失败。',
    loadFailed: '无法加载提醒设置。',
    retry: '重新加载',
  },
} satisfies Translation<typeof workspaceSettingsTexts>
