/*
 * Turns one recurring availability form into a request for each day and sends them. The form
 * starts from firstRecurringValues, recurringBodies checks it and expands it into dated bodies,
 * and saveRecurringAvailability hands each body to openDays as a call still to be made. Bad input
 * throws before any request is sent.
 */
import { apiClient } from '@/core/http/apiClient'
import { UserError } from '@/core/http/errorMessage'
import { openDays, opens } from '@/scheduling/shared/openDays'
import { expandRecurringDates, type Recurrence } from '@/scheduling/shared/recurrence'
import { weekdaysFromMonday } from '@/scheduling/shared/weekdays'

export interface RecurringValues extends Recurrence {
  /** No date after it is sent; may be empty. */
  lastDate: string
  start_time: string
  end_time: string
  duration: number | null
  breakStart: string
  breakEnd: string
  cooling_time: number
}

export const firstRecurringValues = (today: string): RecurringValues => ({
  date: today,
  recurringDays: weekdaysFromMonday.slice(0, 5),
  repeatMode: 'weeks',
  repeatWeeks: 2,
  repeatUntil: today,
  lastDate: '',
  start_time: '',
  end_time: '',
  duration: 60,
  breakStart: '',
  breakEnd: '',
  cooling_time: 0,
})

/** One request's body for each date. Throws what the form lacks. */
export function recurringBodies(values: RecurringValues) {
  const { start_time, end_time, duration, cooling_time, breakStart, breakEnd, lastDate } = values
  // A duration of 0 is refused like null, whereas cooling_time may be 0 and is not checked.
  if (!values.date || !start_time || !end_time || !duration)
    throw new UserError('Start date, time, and duration are required.')
  if (values.repeatMode === 'until' && !values.repeatUntil)
    throw new UserError('End date is required for “repeat until date”.')
  // Dates are yyyy-mm-dd strings, whose alphabetical order is also their order in time. The last
  // date itself is kept.
  const dates = expandRecurringDates(values).filter((date) => !lastDate || date <= lastDate)
  if (!dates.length) throw new UserError('No dates selected.')

  const pause = breakStart && breakEnd ? { break_start_time: breakStart, break_end_time: breakEnd } : {}
  // The duration goes out as a whole number: 45.9 is sent as 45.
  const day = { start_time, end_time, duration: Math.trunc(duration), cooling_time, ...pause }
  return dates.map((date) => ({ start_date: date, end_date: date, ...day }))
}

/**
 * Being async, it turns a throw from recurringBodies into a rejected promise.
 */
export const saveRecurringAvailability = async (values: RecurringValues) =>
  openDays(
    recurringBodies(values).map((body) => ({
      date: body.start_date,
      open: () => opens(apiClient.post('/api/set-recurring-availability', body)),
    })),
    (count) => `${count} day(s) saved.`,
  )
