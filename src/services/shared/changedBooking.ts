// What is no longer as a screen shows it, since people work on the same bookings at several desks.
import { todayIn } from '@/core/dates/formatDate'
import { viewerTimezone } from '@/core/dates/zonedMoment'
import { localizedCents, localizedMoney } from '@/core/i18n/localizedMoney'
import { timeInLanguage } from '@/core/i18n/localizedTime'
import { bookingsTexts } from '@/core/i18n/resources/en/manager.bookings'
import { bookingStatusTexts } from '@/core/i18n/resources/en/manager.bookings.status'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { getDisplayCurrency } from '@/core/money/currency'
import { toList } from '@/core/toList'
import type { StepQuestion } from '@/core/ui/ask'
import { ownAmount } from '../common/bookingPayment'
import { heldCents, summarizeTransactions } from '../payments/transactions'
import { appointmentMoment } from './bookingTimes'
import {
  bookingEmployeeId,
  bookingStatusCode,
  bookingStatusLabel,
  bookingZone,
  type ManagerBooking,
  toldZone,
} from './managerBooking'

type Booking = Partial<ManagerBooking>

const dayOf = ({ local_date, localDate, date }: Booking) => local_date || localDate || date

/** When a booking takes place, on its own clock: "Sunday, Mar 8, 2026, 11:00 AM". */
function startText(booking: Booking): string {
  const start_time = booking.local_start_time || booking.start_time_local || booking.start_time
  const moment = appointmentMoment({ date: dayOf(booking), start_time, timezone: bookingZone(booking) })
  return moment ? timeInLanguage(`${moment.longDate}, ${moment.clock}`, `${dayOf(booking)}T${start_time}`, 'UTC') : ''
}

/** The same for people, some of whom are in another zone than the visit. */
export function visitTime(booking: Booking): string {
  const [start, zone] = [startText(booking), toldZone(booking)]
  return start && zone && zone !== viewerTimezone() ? `${start} (${zone})` : start
}

export const aboutVisit = (booking: Booking) =>
  [booking.client?.full_name, booking.service?.name, visitTime(booking)].filter(Boolean).join(' • ')

export const heldFor = (booking: Booking) => heldCents(summarizeTransactions(toList(booking.payments)))

export const ENGLISH = {
  texts: bookingsTexts.english.changed,
  statuses: bookingStatusTexts.english,
}

/** The words of the question, for a screen that is translated. */
export function useChangedTexts(): typeof ENGLISH {
  return { texts: useTexts(bookingsTexts).changed, statuses: useTexts(bookingStatusTexts) }
}

export interface Look extends Partial<typeof ENGLISH> {
  /** What would be done all the same. */
  question?: StepQuestion
  /** What the step depends on; by default on all of it. */
  matters?: readonly Matter[]
}

type Matter = 'time' | 'employee' | 'service' | 'status' | 'money'

/** Before somebody pays: a visit may be moved meanwhile. */
export const MONEY_MATTERS: Matter[] = ['service', 'status', 'money']

const currencyOf = ({ currency }: Booking) => currency || getDisplayCurrency()

/** What to say of each matter that is no longer as shown. */
const CHANGES: Record<Matter, (shown: Booking, latest: Booking, words: typeof ENGLISH) => string | false> = {
  time(shown, latest, { texts }) {
    const before = startText(shown)
    // A clock may end with a full stop of its own: "5:00 p.m."
    return (
      before !== '' &&
      before !== startText(latest) &&
      fill(texts.moved, { when: visitTime(latest) }).replace(/\.\.$/, '.')
    )
  },
  employee(shown, latest, { texts }) {
    const before = bookingEmployeeId(shown)
    const isSame = !before || Number(before) === Number(bookingEmployeeId(latest))
    return !isSame && fill(texts.employee, { employee: latest.recruiter?.full_name ?? '' })
  },
  service(shown, latest, { texts }) {
    const [price, service] = [ownAmount(latest), latest.service?.name ?? '']
    const isSame = !shown.service || (shown.service.name === service && ownAmount(shown) === price)
    return !isSame && fill(texts.service, { service, price: localizedMoney(price ?? 0, currencyOf(latest)) })
  },
  status(shown, latest, { texts, statuses }) {
    const isSame = !shown.status || bookingStatusCode(shown.status) === bookingStatusCode(latest.status)
    return !isSame && fill(texts.status, { status: bookingStatusLabel(latest.status, statuses) })
  },
  money(shown, latest, { texts }) {
    const held = heldFor(latest)
    return held !== heldFor(shown) && fill(texts.held, { amount: localizedCents(held, currencyOf(latest)) })
  },
}

const ALL_MATTERS = Object.keys(CHANGES) as Matter[]

/** For `questionBefore`: whose visit it is and what has become of it, unless all that matters is as shown. */
export function changedBooking(
  shown: Booking & { id: number },
  stored: Booking | undefined,
  { question, matters = ALL_MATTERS, ...look }: Look = {},
) {
  const words = { ...ENGLISH, ...look }
  const { gone, title, goOn } = words.texts
  // What the answer lacks is not compared.
  const latest = { ...shown, ...stored }
  const lines = stored ? matters.map((matter) => CHANGES[matter](shown, latest, words)).filter(Boolean) : [gone]
  if (!lines.length) return null
  return { title, confirmLabel: goOn, ...question, text: [aboutVisit(shown), ...lines].join('\n') }
}

/** Asked before a visit of a later day is completed: nobody would name its client when the employee falls ill. */
export const earlyCompletion = (shown: Booking, { texts = ENGLISH.texts }: Look = {}) =>
  (dayOf(shown) ?? '') > todayIn(bookingZone(shown))
    ? { title: texts.early, confirmLabel: texts.goOn, text: aboutVisit(shown) }
    : null
