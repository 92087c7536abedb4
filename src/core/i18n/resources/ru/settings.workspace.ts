/*
 * Russian texts for two workspace settings: limits on cancelling and rescheduling, and interview
 * reminders for candidates. Each has its own save button and confirmation.
 */
import type { Translation } from '../../section'
import type { workspaceSettingsTexts } from '../en/settings.workspace'

/**
 * Units differ between the two parts: the windows are in hours and the reminder is in minutes, so
 * one day is 24 in the first and 1440 in the second. The labels have to keep stating the unit.
 */
export default {
  cancellation: {
    title: 'Правила отмены и переноса',
    description: 'С ними меньше отмен в последний момент',
    fields: {
      cancellation_window_hours: 'Срок бесплатной отмены (ч)',
      max_cancels_per_month: 'Отмен в месяц, не больше',
      reschedule_window_hours: 'Срок бесплатного переноса (ч)',
      max_reschedules_per_month: 'Переносов в месяц, не больше',
    },
    save: 'Сохранить изменения',
    saved: 'Правила отмены и переноса сохранены.',
  },
  reminders: {
    title: 'Напоминания о собеседованиях',
    description: 'Получают ли кандидаты напоминание о собеседовании и за сколько минут до начала.',
    enabled: 'Напоминать о собеседованиях',
    minutes: { label: 'Минут до начала', helperText: 'За сколько минут до начала отправлять напоминание.' },
    save: 'Сохранить напоминания',
    saved: 'Настройки напоминаний сохранены.',
    saveFailed: 'Не удалось сохранить настройки напоминаний.',
    loadFailed: 'Не удалось загрузить настройки напоминаний.',
    retry: 'Загрузить ещё раз',
  },
} satisfies Translation<typeof workspaceSettingsTexts>
