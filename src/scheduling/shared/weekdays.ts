// The two ways in which scheduling numbers weekdays; they are never mixed.
import { weekdayShortNames } from '@/core/dates/weekdays'

/** Shift templates and recurring shifts count from 0 = Sunday. */
export const shiftTemplateWeekdays: readonly string[] = weekdayShortNames

const [sunday, ...fromMonday] = weekdayShortNames

/** The order in which a week's days are offered. */
export const weekdaysFromMonday: readonly string[] = [...fromMonday, sunday]

/** The smart shift planner and availability rules count from 0 = Monday. */
export const smartShiftWeekdays = weekdaysFromMonday.map((label, value) => ({ value, label }))

/** "Mon" of a calendar date, which is the same day in every zone; empty when it is no date. */
export const weekdayOf = (date: string): string => weekdayShortNames[new Date(date).getUTCDay()] ?? ''

export const smartShiftWeekdayLabel = (day: number): string => weekdaysFromMonday[day] ?? String(day)

/** 0 for a Monday; NaN for what is no date. */
export const smartShiftWeekdayIndex = (date: string): number => (new Date(date).getUTCDay() + 6) % 7
