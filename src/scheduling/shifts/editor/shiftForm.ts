import { type DecoratedShift, entryLocalDate, entryLocalEndTime, entryLocalStartTime } from '../../common/decorateShift'
import { type BreakForm, breakFormDefaults, readBreakPolicyForm } from '../../shared/breakPolicy'
import type { Recurrence } from '../../shared/recurrence'
import type { TemplateListEntry } from '../../shared/shiftTemplate'
import { timeOfDay } from '../../shared/shiftTimes'
import { breakFormOfTemplate } from '../../templates/templateForm'

export interface ShiftForm extends BreakForm, Recurrence {
  startTime: string
  endTime: string
  location: string
  note: string
  recurring: boolean
  /** The availability slots that are chosen. */
  slotIds: number[]
}

const newShiftFormDefaults: Omit<ShiftForm, 'date'> = {
  ...breakFormDefaults,
  startTime: '09:00',
  endTime: '17:00',
  location: '',
  note: '',
  recurring: false,
  recurringDays: ['Mon', 'Tue', 'Wed', 'Thu', 'Fri'],
  repeatMode: 'weeks',
  repeatWeeks: 2,
  repeatUntil: '',
  breakStart: '',
  breakEnd: '',
  breakMinutes: '',
  breakPaid: false,
  slotIds: [],
}

export const newShiftForm = (date: string, template?: TemplateListEntry): ShiftForm => ({
  ...newShiftFormDefaults,
  date,
  ...(template && {
    ...breakFormOfTemplate(template),
    startTime: template.start,
    endTime: template.end,
    recurring: true,
    recurringDays: template.days,
  }),
})

const GIVEN_BY_SLOT = ['date', 'startTime', 'endTime', 'recurring'] as const

/** A new shift takes its date and times from its slot: whoever enters others lets go of the slot, so that the form is true. */
export function editNewShift(form: ShiftForm, change: Partial<ShiftForm>): ShiftForm {
  const edited = { ...form, ...change }
  if (change.slotIds) return { ...edited, recurring: edited.recurring && !change.slotIds.length }
  return GIVEN_BY_SLOT.every((field) => edited[field] === form[field]) ? edited : { ...edited, slotIds: [] }
}

/** Every time is the wall clock of the shift's own zone, so that saving the form untouched moves nothing. */
export function formOfShift(shift: DecoratedShift): ShiftForm {
  const rule = readBreakPolicyForm(shift.break_policy)
  return {
    ...newShiftFormDefaults,
    ...rule,
    date: entryLocalDate(shift),
    startTime: entryLocalStartTime(shift),
    endTime: entryLocalEndTime(shift),
    location: shift.location ?? '',
    note: shift.note ?? '',
    recurringDays: [],
    breakStart: timeOfDay(shift.break_start_display || shift.break_start),
    breakEnd: timeOfDay(shift.break_end_display || shift.break_end),
    breakMinutes: shift.break_minutes ?? rule.breakLength,
    breakPaid: Boolean(shift.break_paid),
    slotIds: shift.availability_id ? [shift.availability_id] : [],
  }
}
