// The two ways in which scheduling numbers weekdays; they are never mixed.
import { weekdayShortNames } from '@/core/dates/weekdays'

/** Shift templates and recurring shifts count from 0 = Sunday. */
export const shiftTemplateWeekdays: readonly string[] = weekdayShortNames

const [sunday, ...fromMonday] = weekdayShortNames

/** The smart shift planner and availability rules count from 0 = Monday. */
export const smartShiftWeekdays = [...fromMonday, sunday].map((label, value) => ({ value, label }))
