import { viewerTimezone } from '@/core/dates/zonedMoment'
import { type AppointmentTime, appointmentMoment } from '@/services/shared/bookingTimes'
import { paymentClass } from '../common/paymentStatus'
import { endingOf, type VisitMoney } from '../common/visitMoney'
import type { BookedAppointment, BookedLine, BookedTime, PublicBookingConfirmation } from './bookingRecords'

/** One appointment as its links show it. Texts that the back end did not give are empty. */
export interface LinkedVisit {
  id: string
  serviceId: string
  providerId: string
  service: string
  provider: string
  /** "yyyy-MM-dd" and "HH:mm" on the appointment's own clock, for calendars and requests. */
  date: string
  time: string
  /** The same in words, with the zone to name beside them. */
  shown: { date: string; time: string; zone: string }
  status: string
  ending?: ReturnType<typeof endingOf>
  money: VisitMoney
  /** Major units. */
  price: number
  discount: number
  tip: number
  /** What the total holds beyond the other amounts. */
  tax: number
  total: number
  /** Part of the price, unless a package's credit pays that; a visit booked alone names them only then. */
  addons: { name: string; price: number }[]
}

type Value = string | number | null | undefined

const isGiven = (value: Value) => value !== undefined && value !== null && value !== ''
const text = (...values: Value[]) => String(values.find(isGiven) ?? '')
const amount = (...values: Value[]) => Number(values.find(isGiven)) || 0

/** The first of the records that has the field under any of its names. */
function readerOf(records: (BookedTime | null | undefined)[]) {
  return (...names: (keyof BookedTime)[]) => text(...records.flatMap((record) => names.map((name) => record?.[name])))
}

const isDay = (date: string) => /^\d{4}-\d\d-\d\d$/.test(date)
const asClock = (time: string) => time.match(/^\d\d:\d\d/)?.[0] ?? ''

/** A start time in words, with the zone to name beside them. What cannot be read is shown as it stands. */
export function shownTime({ date, start_time, timezone }: AppointmentTime): LinkedVisit['shown'] {
  const moment = appointmentMoment({ date, start_time, timezone })
  if (moment) return { date: moment.longDate, time: moment.clock, zone: moment.zone }
  return { date: date || '—', time: start_time || '—', zone: timezone || viewerTimezone() }
}

function readTime(...records: (BookedTime | null | undefined)[]): Pick<LinkedVisit, 'date' | 'time' | 'shown'> {
  const read = readerOf(records)
  const timezone = read('timezone', 'tz')
  const date = read('date')
  const start_time = read('start_time', 'time')
  const localDate = read('local_date')
  const localTime = read('local_start_time', 'local_time')
  const isLocal = Boolean(localDate && localTime)
  const start = isLocal
    ? { date: localDate, start_time: localTime }
    : { date: date || localDate, start_time: start_time || localTime }
  return {
    date: [date, localDate].find(isDay) ?? '',
    time: asClock(start_time) || asClock(localTime),
    shown: shownTime({ ...start, timezone }),
  }
}

/** The same in one line. */
export const startText = ({ shown: { date, time, zone } }: Pick<LinkedVisit, 'shown'>) => `${date}, ${time} (${zone})`

/** A package's credit covers the price, never the tip or what was added. */
const isCovered = ({ paid_via, payment_status }: Pick<BookedLine, 'paid_via' | 'payment_status'>) =>
  [paid_via, payment_status].some((word) => paymentClass(word) === 'package')

/** What was added to the amounts that are listed, in whole cents. */
const taxIn = (total: number, listed: number) => Math.max(0, Math.round((total - listed) * 100)) / 100

const addonsOf = ({ addons }: Pick<BookedLine, 'addons'>) =>
  (addons ?? []).map(({ name, price }) => ({ name: text(name), price: amount(price) }))

type Cost = Pick<LinkedVisit, 'price' | 'discount' | 'tip' | 'tax' | 'total' | 'addons'>

/** What is left to pay beside a package's credit. */
function besideCredit({ tip, tax, addons }: Cost): Cost {
  const total = addons.reduce((sum, addon) => sum + addon.price, tip + tax)
  return { price: 0, discount: 0, tip, tax, total, addons }
}

function readAppointment(body: PublicBookingConfirmation): LinkedVisit {
  const record: BookedAppointment = body.appointment ?? body
  const service = record.service ?? body.service
  const provider = service?.recruiter ?? record.recruiter ?? body.recruiter
  const covered = isCovered(record)
  const listed = service?.base_price ?? service?.price
  const price = amount(listed)
  const discount = amount(record.discount_amount)
  const tip = amount(record.tip_amount)
  const due = Math.max(0, price - discount) + tip
  const told = amount(record.total, body.total)
  const tax = isGiven(listed) ? taxIn(told, due) : 0
  const full = { price, discount, tip, tax, total: isGiven(listed) ? due + tax : told, addons: [] }
  const cost = covered ? besideCredit({ ...full, addons: addonsOf(record) }) : full
  const payment_status = covered ? 'package' : text(record.payment_status)
  return {
    id: text(record.id),
    serviceId: text(service?.id, record.service_id, body.service_id),
    providerId: text(provider?.id, record.recruiter_id, body.recruiter_id),
    service: text(service?.name, record.service_name, body.service_name),
    provider: text(provider?.full_name, provider?.name),
    ...readTime(service, record, body),
    status: text(record.status),
    ending: endingOf(record.status),
    ...cost,
    money: { ...record, payment_status, total: cost.total, tax },
  }
}

function readLine(line: BookedLine, body: PublicBookingConfirmation): LinkedVisit {
  const { date, start_time, timezone } = body
  const covered = isCovered(line)
  const price = amount(line.pricing?.subtotal, line.subtotal, line.base_price)
  const discount = amount(line.pricing?.discount, line.discount)
  const tip = amount(line.tip_amount)
  const due = Math.max(0, price - discount) + tip
  const told = amount(line.pricing?.total, line.total, due)
  const tax = taxIn(told, due)
  const full = { price, discount, tip, tax, total: told, addons: addonsOf(line) }
  const cost = covered ? besideCredit(full) : full
  const payment_status = covered ? 'package' : text(line.payment_status, line.paid_via, body.payment_status)
  return {
    id: text(line.appointment_id),
    serviceId: text(line.id, line.service_id),
    providerId: text(line.recruiter?.id, line.recruiter_id),
    service: text(line.name, line.service_name),
    provider: text(line.provider_name, line.recruiter?.full_name, line.recruiter?.name),
    // The texts for people beside the list belong to one of its appointments only.
    ...readTime(line, { date, start_time, timezone }),
    status: text(line.status),
    ending: endingOf(line.status),
    ...cost,
    money: { ...line, payment_status, total: cost.total, tax },
  }
}

export const isSeveral = ({ services }: PublicBookingConfirmation): boolean => Boolean(services?.length)

/** Everything that was booked together. */
export const linkedVisits = (body: PublicBookingConfirmation): LinkedVisit[] =>
  isSeveral(body) ? (body.services ?? []).map((line) => readLine(line, body)) : [readAppointment(body)]

/** The one that a link of this appointment is about. */
export function linkedVisit(body: PublicBookingConfirmation, appointmentId: string): LinkedVisit {
  const visits = linkedVisits(body)
  return visits.find(({ id }) => id === appointmentId) ?? (visits[0] as LinkedVisit)
}
