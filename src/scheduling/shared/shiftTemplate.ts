// The shift template record, and the form in which the shift page keeps it.
import { toList } from '@/core/toList'
import type { BreakPolicy } from './breakPolicy'
import { timeOfDay } from './shiftTimes'
import { shiftTemplateWeekdays } from './weekdays'

/** Times are "HH:mm" or "HH:mm:ss". */
export interface ShiftTemplate {
  id: number
  name: string
  start_time?: string | null
  end_time?: string | null
  /** 0 = Sunday to 6 = Saturday; an item may already be a day's name. */
  days?: (number | string)[] | null
  template_type?: string
  /** Empty for any role. */
  role?: string | null
  break_start?: string | null
  break_end?: string | null
  break_minutes?: number | null
  break_paid?: boolean | null
  break_policy?: BreakPolicy | null
}

export interface TemplateListEntry {
  id: number
  label: string
  start: string
  end: string
  days: string[]
  recurring: boolean
  breakStart: string
  breakEnd: string
  breakMinutes: number | ''
  breakPaid: boolean
  breakPolicy: BreakPolicy | null
}

export const templateDayName = (day: number | string): string =>
  typeof day === 'string' ? day : (shiftTemplateWeekdays[day % 7] ?? 'Sun')

/** Day names as a template's `days`; a name that is no day's goes as -1. */
export const templateDayNumbers = (names: readonly string[]) => names.map((name) => shiftTemplateWeekdays.indexOf(name))

export const toTemplateListEntry = (template: ShiftTemplate): TemplateListEntry => ({
  id: template.id,
  label: template.name,
  start: timeOfDay(template.start_time),
  end: timeOfDay(template.end_time),
  days: toList(template.days).map(templateDayName),
  recurring: true,
  breakStart: timeOfDay(template.break_start),
  breakEnd: timeOfDay(template.break_end),
  breakMinutes: template.break_minutes ?? '',
  breakPaid: Boolean(template.break_paid),
  breakPolicy: template.break_policy ?? null,
})
