/*
 * Fills the demo studio with shifts and leave, all placed relative to the present moment.
 * seedSchedule reads that moment once and registers two seeders with the store. The shift seeder
 * leaves out days of approved leave, so the leave rows must exist by the time it reads them. Each
 * regular day takes its hours from shiftOf and passes through seedShift, which adds punches, break
 * and approval as far as time has come.
 */
import { defaultClockInPolicy } from '@/settings/workspace/clockInPolicy'
import type { Backend } from '../../core/backend'
import { chance } from '../../core/chance'
import { dayOf, daysLater, iso, minutes, type ZoneDay, zoneDay } from '../../core/zoneDay'
import { SUNRISE_ID } from '../companies'
import {
  addLeave,
  addShift,
  approvalUnder,
  coversDate,
  type Punch,
  type StoredLeave,
  type StoredShift,
} from '../schedule'
import { firstDayAway, providers, weeklyHours } from './sunriseTeam'

const ZONE = 'America/Toronto'
/**
 * Staff ids, which follow the order of providers and then office in sunriseTeam.ts; reordering
 * those lists gives these names to other people.
 */
const [ELIAS, SOFIA, AMIRA, JUN, THEO, SAM, NORA] = [2, 3, 4, 5, 7, 8, 11]
/** Entries of the last days still wait for the manager's approval. */
const UNREVIEWED_DAYS = 4

type Planned = Pick<StoredShift, 'company_id' | 'recruiter_id' | 'location'>

function punch(instant: number, staffId: number, isAway: boolean): Punch {
  // With chance between 0 and 1, a punch at the studio strays at most 0.0003 degrees, some 30
  // metres, and one from elsewhere up to 0.1 degrees, about 11 kilometres. The third axis decides
  // whether a studio punch has no place at all.
  const drift = (axis: number) => (chance(staffId, instant / 60_000, axis) - 0.5) * (isAway ? 0.2 : 0.0006)
  return {
    at: iso(instant),
    ip: isAway ? `198.51.100.${10 + (staffId % 200)}` : '203.0.113.10',
    device: isAway ? 'Firefox on Windows' : staffId % 2 ? 'Safari on iPhone' : 'Chrome on Android',
    place:
      drift(3) > 0.00025 && !isAway
        ? null
        : { latitude: 43.6406 + drift(1), longitude: -79.3776 + drift(2), accuracy_m: isAway ? 140 : 18 },
  }
}

/** A planned shift, punched as far as the present has come. Now and then somebody is late, hurries their break, or is elsewhere. */
export function seedShift(
  backend: Backend,
  present: number,
  planned: Planned,
  day: ZoneDay,
  start: number,
  end: number,
) {
  const staffId = planned.recruiter_id ?? 0
  // One number per person and day drives every deviation below, so they hang together: 0.95
  // arrives 22 minutes late and leaves 8 minutes after the planned end.
  const luck = chance(staffId, day.start / minutes(60))
  const break_minutes = end - start > minutes(300) ? 30 : 0
  // Half the length in whole hours, which keeps the break on a half-hour step from the start:
  // 11:00 to 19:30 is 8.5 hours, rounded to 9, so the break begins at 15:30.
  const pause = start + minutes(Math.round((end - start) / minutes(60)) * 30)
  const arrival = start + minutes(luck > 0.92 ? 22 : Math.round(luck * 8) - 5)
  const pauseEnd = pause + minutes(luck < 0.06 ? 12 : break_minutes)
  const leaving = end + minutes(Math.round(luck * 12) - 3)
  const isAway = luck > 0.5 && luck < 0.53
  // An unassigned shift has staff id 0 and therefore never gets a punch, however old it is.
  const [hasBegun, isOver] = [staffId > 0 && arrival <= present, staffId > 0 && leaving <= present]
  const isReviewed = isOver && present - end > minutes(UNREVIEWED_DAYS * 24 * 60)
  // Later spreads overwrite earlier ones, so 'completed' has to follow 'in_progress'. A break that
  // is still running has a null end.
  return addShift(backend, {
    ...planned,
    date: day.date,
    timezone: day.zone,
    start: iso(start),
    end: iso(end),
    break_minutes,
    ...(break_minutes > 0 && { break_start: iso(pause), break_end: iso(pause + minutes(break_minutes)) }),
    ...(hasBegun && { status: 'in_progress', punch_in: punch(arrival, staffId, isAway) }),
    ...(hasBegun &&
      break_minutes > 0 &&
      pause <= present && { breaks: [{ start: iso(pause), end: pauseEnd <= present ? iso(pauseEnd) : null }] }),
    ...(isOver && { status: 'completed', punch_out: punch(leaving, staffId, false) }),
    ...(isReviewed && approvalUnder(defaultClockInPolicy, 'Maya Okafor')),
  })
}

function seedLeave(backend: Backend, today: string) {
  const add = (
    recruiter_id: number,
    leave_type: string,
    from: number,
    days: number,
    reason: string,
    more: Partial<StoredLeave> = {},
  ) => {
    // Asked twelve days ahead, but two days ago at the latest: leave starting in 36 days was
    // requested at -2, leave from 9 days ago at -21.
    const asked = `${daysLater(today, Math.min(-2, from - 12))}T15:00:00.000Z`
    const requested_hours = more.requested_hours ?? days * 8
    const review = { reviewer_name: 'Maya Okafor', reviewed_at: asked }
    // The default state. A status in `more` replaces it: a rejected request keeps only the review,
    // a pending or withdrawn one has neither.
    const approval = { ...review, status: 'approved', approved_hours: requested_hours, payroll_ready: true } as const
    addLeave(backend, {
      company_id: SUNRISE_ID,
      recruiter_id,
      leave_type,
      reason,
      start_date: daysLater(today, from),
      end_date: daysLater(today, from + days - 1),
      requested_hours,
      created_at: asked,
      ...(more.status ? more.status === 'rejected' && review : approval),
      ...more,
    })
  }
  for (let id = 1; id <= providers.length; id++) add(id, 'vacation', firstDayAway(id), 3, 'A long weekend away')
  add(SAM, 'sick', -9, 2, 'Flu')
  add(NORA, 'personal', -20, 1, 'Moving house', { is_paid_leave: false })
  add(ELIAS, 'sick', -40, 1, 'Migraine')
  add(THEO, 'vacation', -62, 5, 'Visiting family in Lyon')
  add(SOFIA, 'vacation', 36, 3, 'My sister is getting married', { status: 'pending' })
  add(AMIRA, 'personal', 33, 1, 'Dentist', {
    status: 'pending',
    duration_mode: 'partial_day',
    start_time: '09:00',
    end_time: '12:00',
    requested_hours: 3,
  })
  add(NORA, 'vacation', 12, 2, 'Concert in Montréal', { status: 'pending' })
  add(JUN, 'vacation', -30, 4, 'Ski trip', { status: 'rejected', review_comment: 'Two others are away that week.' })
  add(ELIAS, 'personal', -16, 1, 'Errands', { status: 'withdrawn' })
}

/** When a day's work begins and ends. Classes in the morning and in the evening are no twelve-hour shift. */
function shiftOf(day: ReturnType<typeof zoneDay>, hours: string[]) {
  const [from = '', noon = '', evening] = hours
  // A gap of more than two hours ends the shift at the first stretch: 07:00–09:30 and 17:30–19:30
  // gives 07:00 to 09:30. A one-hour lunch gap is bridged, so 10:00–13:00 and 14:00–18:00 runs to
  // 18:00.
  const isSplit = evening && day.at(evening) - day.at(noon) > minutes(120)
  return [day.at(from), day.at((isSplit ? noon : hours.at(-1)) ?? '')] as const
}

function seedShifts(backend: Backend, present: number) {
  const today = dayOf(present, ZONE)
  // Only approved leave clears a day; pending requests leave the shifts standing.
  const leave = backend.store.table('leave_requests').list(({ status }) => status === 'approved')
  const atStudio = (recruiter_id: number | null) => ({
    company_id: SUNRISE_ID,
    recruiter_id,
    location: '48 Harbour Lane',
  })

  // The demo employee can clock in at whatever hour the sandbox starts; no other shift of his stands in the way.
  const start = present - (present % minutes(5))
  const end = start + minutes(8 * 60)
  const own = { date: dayOf(start, ZONE).date, timezone: ZONE, start: iso(start), end: iso(end), break_minutes: 30 }
  // Goes straight to addShift, because seedShift would punch him in at once, the start being
  // already reached.
  addShift(backend, { ...atStudio(ELIAS), ...own, note: 'Treatment room 2' })

  for (let offset = -91; offset <= 28; offset++) {
    const day = zoneDay(daysLater(today.date, offset), ZONE)
    for (const [staffId, week] of weeklyHours) {
      const hours = week[day.weekday]?.flat()
      if (!hours || leave.some((one) => one.recruiter_id === staffId && coversDate(one, day.date))) continue
      const [from, until] = shiftOf(day, hours)
      // Four hours are kept free on both sides of his own shift. If it runs from 23:30 to 07:30,
      // the next day's 11:00 shift falls before 11:30 and is dropped.
      if (staffId === ELIAS && (offset === 0 || (from < end + minutes(240) && until > start - minutes(240)))) continue
      seedShift(backend, present, atStudio(staffId), day, from, until)
    }
    // Saturdays ahead also get a shift that belongs to nobody yet.
    if (offset > 0 && day.weekday === 6)
      seedShift(backend, present, atStudio(null), day, day.at('09:00'), day.at('13:00'))
  }
}

/** Three months of worked shifts and one of planned ones, and leave in every state. */
export function seedSchedule(backend: Backend) {
  const present = backend.now().toMillis()
  backend.store.seedOnUse(['leave_requests'], () => seedLeave(backend, dayOf(present, ZONE).date))
  backend.store.seedOnUse(['shifts'], () => seedShifts(backend, present))
}
