/*
 * Persian texts for two separate forms of the workspace settings: limits on cancelling and
 * rescheduling, and reminders before an interview. Each has its own save button and success
 * message.
 */
import type { Translation } from '../../section'
import type { workspaceSettingsTexts } from '../en/settings.workspace'

/**
 * Units differ between the two parts: the free cancel and reschedule windows are in hours, the
 * reminder lead is in minutes. A value of 24 means a day in the first and 24 minutes in the
 * second, so keep the unit in each label.
 */
export default {
  cancellation: {
    title: 'قوانین لغو و تغییر زمان',
    description: 'این محدودیت‌ها عدم مراجعه‌های لحظه آخر را کمتر می‌کند',
    fields: {
      cancellation_window_hours: 'مهلت لغو رایگان (ساعت)',
      max_cancels_per_month: 'حداکثر لغو در ماه',
      reschedule_window_hours: 'مهلت تغییر زمان رایگان (ساعت)',
      max_reschedules_per_month: 'حداکثر تغییر زمان در ماه',
    },
    save: 'ذخیره تغییرات',
    saved: 'قوانین لغو و تغییر زمان ذخیره شد.',
  },
  reminders: {
    title: 'یادآوری مصاحبه',
    description: 'تعیین کنید متقاضیان یادآوری مصاحبه بگیرند یا نه، و چند دقیقه پیش از شروع.',
    enabled: 'ارسال یادآوری مصاحبه',
    minutes: { label: 'دقیقه پیش از شروع', helperText: 'یادآوری چند دقیقه پیش از شروع مصاحبه فرستاده شود.' },
    save: 'ذخیره یادآوری',
    saved: 'تنظیمات یادآوری ذخیره شد.',
    saveFailed: 'تنظیمات یادآوری ذخیره نشد.',
    loadFailed: 'تنظیمات یادآوری بارگیری نشد.',
    retry: 'بارگیری دوباره',
  },
} satisfies Translation<typeof workspaceSettingsTexts>
