/*
 * Fills the sandbox with example swaps and a long clock history. The swaps are laid over shifts
 * that are already in the store, through seedOnUse for the shift_swaps table, while the history is
 * written straight away as new shifts. Both count from the backend's present, so the data moves
 * along with its clock.
 */
import { CHAIN_ID, SUNRISE_ID } from '../business/companies'
import { seedShift } from '../business/demo/schedule'
import type { Backend } from '../core/backend'
import { dayOf, daysLater, iso, minutes, zoneDay } from '../core/zoneDay'
import type { StoredSwap } from './swaps'

const DAY = minutes(24 * 60)
/**
 * These numbers are compared with recruiter_id, so they have to match the ids of the company's
 * staff.
 */
const [ELIAS, SOFIA, AMIRA, JUN, THEO, NORA] = [2, 3, 4, 5, 7, 11]

/**
 * The list runs from the oldest request to the newest, because the position of an entry sets its
 * created_at.
 */
const SWAPS: [requester: number, target: number, status: StoredSwap['status'], message: string][] = [
  [ELIAS, AMIRA, 'denied', 'Any chance? My parents are visiting.'],
  [SOFIA, JUN, 'cancelled', ''],
  [THEO, SOFIA, 'executed', 'Thank you for offering!'],
  [JUN, NORA, 'peer_accepted', 'I have an exam that morning.'],
  [THEO, ELIAS, 'pending', 'I need that day for the dentist.'],
]

/** A swap in every state, each between two shifts of one day late in the planned month. */
export function seedSwaps({ store, now }: Backend) {
  const present = now().toMillis()
  store.seedOnUse(['shift_swaps'], () => {
    const late = store
      .table('shifts')
      .list(({ company_id, start }) => company_id === SUNRISE_ID && start > iso(present + 13 * DAY))
    // Each swap takes a day of its own, so no shift ends up in two of these swaps.
    const usedDates = new Set<string>()
    for (const [index, [requester_id, target_id, status, message]] of SWAPS.entries()) {
      const shiftOn = (date: string, id: number) => late.find((one) => one.date === date && one.recruiter_id === id)
      // Finds a shift on the first unused date on which both people work; only its date matters
      // afterwards.
      const day = late.find(
        ({ date }) => !usedDates.has(date) && shiftOn(date, requester_id) && shiftOn(date, target_id),
      )
      // When the two share no free day, this swap is left out and the others still follow.
      if (!day) continue
      usedDates.add(day.date)
      // After a swap that was carried out, each holds the other's shift.
      const [giver, taker] = status === 'executed' ? [target_id, requester_id] : [requester_id, target_id]
      // With five entries, the first was created five days ago (5 - 0) and the last one day ago (5
      // - 4).
      store.table('shift_swaps').insert({
        company_id: SUNRISE_ID,
        from_shift_id: shiftOn(day.date, giver)?.id ?? 0,
        target_shift_id: shiftOn(day.date, taker)?.id ?? 0,
        ...{ requester_id, target_id, status, message },
        created_at: iso(present - (SWAPS.length - index) * DAY),
      })
    }
  })
}

/** The chain's manager has clocked 2,000 shifts in the years before its seeded months. */
export function seedLongHistory(backend: Backend) {
  const owner = backend.store.table('staff').find(({ company_id, is_manager }) => company_id === CHAIN_ID && is_manager)
  if (!owner) return
  const present = backend.now().toMillis()
  const planned = { company_id: CHAIN_ID, recruiter_id: owner.id, location: '' }
  const today = dayOf(present, owner.timezone).date
  // Runs from 40 to 2039 days ago, one shift a day, which makes the 2,000.
  for (let daysAgo = 40; daysAgo < 2040; daysAgo++) {
    const day = zoneDay(daysLater(today, -daysAgo), owner.timezone)
    seedShift(backend, present, planned, day, day.at('09:00'), day.at('15:00'))
  }
}
