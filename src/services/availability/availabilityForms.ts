// The page's three forms, and the requests that each of them stands for.
import { addDays } from '@/core/dates/formatDate'
import { lastDayAlong } from '@/core/dates/movedAlong'
import { UserError } from '@/core/http/errorMessage'
import { isSoundRange } from '@/scheduling/shared/dayActions'
import { expandRecurringDates, type Recurrence } from '@/scheduling/shared/recurrence'
import { timeOfDay } from '@/scheduling/shared/shiftTimes'
import { weekdaysFromMonday } from '@/scheduling/shared/weekdays'
import type { DailyAvailability, RecurringAvailability, ServiceSlot } from './availabilityApi'
import { type AvailabilityRow, serviceIdOf } from './availabilityRow'

/**
 * Text fields hold '' until they are filled in. A number is null when missing and NaN when
 * mistyped.
 */
interface TimeWindow {
  startDate: string
  endDate: string
  startTime: string
  endTime: string
  duration: number | null
  cooling: number | null
}

/**
 * The recurrence's own date is left out because startDate plays that part; datesOf puts it back.
 */
export interface DailyForm extends TimeWindow, Omit<Recurrence, 'date'> {
  /**
   * When off, each day from startDate to endDate is meant. When on, the weekdays and the repeat
   * settings decide, and endDate may be empty.
   */
  isRecurring: boolean
  templateName: string
  hasFixedSlots: boolean
}

export interface RecurringForm extends TimeWindow {
  breakStart: string
  breakEnd: string
}

export interface ServiceSlotForm {
  serviceId: number | ''
  date: string
  startTime: string
}

export interface AvailabilityForms {
  daily: DailyForm
  recurring: RecurringForm
  slot: ServiceSlotForm
}

export type FormKey = keyof AvailabilityForms

/**
 * One day without times. The duration is left to each form: 60 for the daily one, 30 for the
 * recurring one.
 */
const emptyWindow = (today: string) => ({ startDate: today, endDate: today, startTime: '', endTime: '', cooling: 0 })

/** What the daily form goes back to when the employee is cleared. */
export const clearedDailyWindow = (today: string) => ({ ...emptyWindow(today), hasFixedSlots: false, duration: 60 })

export const firstForms = (today: string): AvailabilityForms => ({
  daily: {
    ...clearedDailyWindow(today),
    isRecurring: false,
    recurringDays: weekdaysFromMonday.slice(0, 5),
    repeatMode: 'weeks',
    repeatWeeks: 2,
    repeatUntil: '',
    templateName: '',
  },
  recurring: { ...emptyWindow(today), duration: 30, breakStart: '', breakEnd: '' },
  slot: { serviceId: '', date: '', startTime: '' },
})

/**
 * Returns just the two dates, to be laid over a form. With start and end both on 20 July, a
 * correction to 20 June moves both; an end on 31 July would stay.
 */
export const startingOn = (form: TimeWindow, startDate: string) => ({
  startDate,
  endDate: lastDayAlong(form.endDate, form.startDate, startDate),
})

/**
 * The forms for more of the employee's hours: they begin after the last day that has any, so that no day which was closed
 * before is opened again, and take that day's times where no break divides it. Another start or time stays.
 */
export function prolonging(forms: AvailabilityForms, rows: readonly AvailabilityRow[], today: string) {
  // Booked rows and rows of a service do not count as open hours. The filter also makes a new
  // array, so sorting leaves the cached rows in their order.
  const free = rows
    .filter((row) => !row.booked && !serviceIdOf(row))
    .sort((a, b) => `${a.date}${a.start_time}`.localeCompare(`${b.date}${b.start_time}`))
  const last = free.at(-1)
  // The same object comes back, so React sees no change of state.
  if (!last) return forms
  const hours = free.filter(({ date }) => date === last.date)
  const next = addDays(last.date, 1)
  // Moves a form only if its start is not past today and the new start is. With today 10 June and
  // the last hours on 26 June, the start becomes 27 June. Otherwise this is false, and spreading
  // false adds no fields.
  const later = (form: TimeWindow) => form.startDate <= today && next > today && startingOn(form, next)
  // Each end must equal the next start; the last row is compared with itself. 09:00–12:30 and
  // 12:30–17:00 are whole, but a second start at 13:30 is not, and then no times are taken over.
  const isWhole = hours.every(({ end_time }, index) => end_time === (hours[index + 1]?.start_time ?? end_time))
  const { daily, recurring } = forms
  return {
    ...forms,
    recurring: { ...recurring, ...later(recurring) },
    daily: {
      ...daily,
      ...later(daily),
      startTime: daily.startTime || (isWhole ? timeOfDay(hours[0]?.start_time) : ''),
      endTime: daily.endTime || (isWhole ? timeOfDay(last.end_time) : ''),
    },
  }
}

/** "9:5" and "09:05:00" are both "09:05". */
export function normalizeTime(time: string) {
  // A missing part becomes "00", so "9" gives "09:00"; seconds are dropped.
  const [hours = '', minutes = ''] = time.split(':')
  return `${hours.padStart(2, '0')}:${minutes.padStart(2, '0')}`
}

/**
 * Needs the form that normalizeTime gives: "09:05" is 9 * 60 + 5 = 545, while seconds at the end
 * would make it NaN.
 */
const minuteOfDay = (time: string) => Number(time.slice(0, 2)) * 60 + Number(time.slice(3))

/**
 * In minutes: a floor for the slot that fills its window, so a length of 3 would be sent as 5.
 */
const SHORTEST_SLOT = 5

/** A mistyped number is NaN, which would travel as null. */
function coolingOf({ cooling }: TimeWindow) {
  if (Number.isNaN(cooling)) throw new UserError('Cooling time must be a number.')
  // An emptied field means no pause between slots.
  return cooling ?? 0
}

/**
 * Both modes share one expansion. Without recurrence, all seven weekdays until endDate override
 * the form's repeat settings, so 10 to 14 June gives five dates, weekend included.
 */
function datesOf(form: DailyForm) {
  const everyDay = { recurringDays: weekdaysFromMonday, repeatMode: 'until', repeatUntil: form.endDate } as const
  return expandRecurringDates({ ...form, ...(!form.isRecurring && everyDay), date: form.startDate })
}

/** One request for each date. Without fixed slots a date gets one slot, as long as its window. */
export function dailyRequests(form: DailyForm, recruiter_id: number): DailyAvailability[] {
  // Has to come before normalizeTime, which would turn an empty time into "00:00".
  if (!form.startDate || !form.startTime || !form.endTime) throw new UserError('Fill start date and times.')
  if (!form.isRecurring && !form.endDate) throw new UserError('End date required when recurring is off.')
  if (form.isRecurring && form.repeatMode === 'until' && !form.repeatUntil)
    throw new UserError('End date required for “repeat until date”.')
  // NaN is falsy too, so a mistyped duration also stops here.
  if (form.hasFixedSlots && !form.duration) throw new UserError('Slot duration required when “generate slots” is on.')

  const [start_time, end_time] = [normalizeTime(form.startTime), normalizeTime(form.endTime)]
  if (!form.hasFixedSlots && !isSoundRange(start_time, end_time))
    throw new UserError('Start time must be earlier than end time.')
  const dates = datesOf(form)
  // Happens when repeatUntil lies before the start; the save would otherwise have no request to
  // send.
  if (!dates.length) throw new UserError('No dates selected.')

  // Without fixed slots the form's own lengths are ignored: 09:00 to 17:00 gives 1020 - 540 = 480
  // minutes.
  const lengths = form.hasFixedSlots
    ? { duration: Number(form.duration), cooling_time: coolingOf(form) }
    : { duration: Math.max(SHORTEST_SLOT, minuteOfDay(end_time) - minuteOfDay(start_time)), cooling_time: 0 }
  return dates.map((date) => ({ recruiter_id, date, start_time, end_time, ...lengths }))
}

/**
 * The times are read in the given timezone's name only by the receiver; here they are just put in
 * "HH:MM" form. A duration of 0 or NaN counts as not filled in.
 */
export function recurringRequest(form: RecurringForm, timezone: string): RecurringAvailability {
  const { startDate, endDate, startTime, endTime, duration, breakStart, breakEnd } = form
  if (!startDate || !endDate || !startTime || !endTime || !duration)
    throw new UserError('Please fill all required fields.')
  return {
    start_date: startDate,
    end_date: endDate,
    start_time: normalizeTime(startTime),
    end_time: normalizeTime(endTime),
    duration,
    timezone,
    break_start_time: breakStart ? normalizeTime(breakStart) : null,
    break_end_time: breakEnd ? normalizeTime(breakEnd) : null,
    cooling_time: coolingOf(form),
  }
}

/**
 * The check also narrows serviceId from number or '' to a number.
 */
export function serviceSlotRequest({ serviceId, date, startTime }: ServiceSlotForm): ServiceSlot {
  if (!serviceId || !date || !startTime) throw new UserError('Please fill all service slot fields.')
  return { service_id: serviceId, date, start_time: startTime }
}
