/*
 * Turns a stored shift, or the defaults, into the dialog's form, and the form back into request
 * bodies. `plannedDates` tells which days the form stands for, and `plannerBody` makes the body
 * for one of them. An edited shift has its time fields built from the old record as well as the
 * new times.
 */
import { editedTimeFields } from '../calendar/placedShift'
import { type DecoratedShift, entryLocalDate, entryLocalEndTime, entryLocalStartTime } from '../common/decorateShift'
import type { ShiftTimes } from '../fields/ShiftTimeFields'
import { expandRecurringDates } from '../shared/recurrence'
import type { ShiftStatus } from '../shared/shift'
import { type ShiftBody, shiftTimeFields } from '../shared/shiftsApi'
import { wallSpan } from '../shared/shiftTimes'

export const plannerStatuses = { pending: 'Pending', accepted: 'Accepted', rejected: 'Rejected' }

/**
 * The keys are the values sent; no role goes out as empty text.
 */
export const plannerRoles = { '': 'None', greeter: 'Greeter', trainer: 'Trainer', admin: 'Admin', support: 'Support' }

export interface PlannerShiftForm extends ShiftTimes {
  location: string
  note: string
  status: ShiftStatus
  role: string
  recurring: boolean
  /**
   * Kept while `recurring` is off, but then not read: `plannedDates` returns the form's own date.
   */
  recurringDays: string[]
}

export const newPlannerForm = (date: string): PlannerShiftForm => ({
  date,
  startTime: '09:00',
  endTime: '17:00',
  location: '',
  note: '',
  status: 'pending',
  role: '',
  recurring: false,
  recurringDays: ['Mon'],
})

/**
 * Starting from the defaults leaves `recurring` false, so an edit plans a single date. An empty
 * status also becomes pending.
 */
export const plannerFormOf = (shift: DecoratedShift): PlannerShiftForm => ({
  ...newPlannerForm(entryLocalDate(shift)),
  startTime: entryLocalStartTime(shift),
  endTime: entryLocalEndTime(shift),
  location: shift.location ?? '',
  note: shift.note ?? '',
  status: shift.status || 'pending',
  role: shift.role ?? '',
})

/** A recurring shift is planned for one week from its date. */
export const plannedDates = (form: PlannerShiftForm) =>
  form.recurring ? expandRecurringDates({ ...form, repeatMode: 'weeks', repeatWeeks: 1, repeatUntil: '' }) : [form.date]

/**
 * `date` is passed separately because a recurring form yields several; the form's own date isn't
 * read here.
 */
export const plannerBody = (
  { startTime, endTime, location, note, status, role }: PlannerShiftForm,
  date: string,
  edited?: DecoratedShift,
): ShiftBody => ({
  ...(edited
    ? editedTimeFields(edited, wallSpan(date, startTime, endTime))
    : shiftTimeFields(date, startTime, endTime)),
  location,
  note,
  status,
  role,
})
