/*
 * Keeps the visitor's wish, a date and perhaps a time, as its only changing state and derives the
 * rest from it on each render. Published times give the zone, and with it today's date; the day's
 * own query gives the times that can be booked; the client's bookings rule out times they already
 * have. `chosen` is therefore worked out afresh whenever one of these answers arrives, and is not
 * stored.
 */
import { useQuery } from '@tanstack/react-query'
import { useMemo, useState } from 'react'
import { todayIn } from '@/core/dates/formatDate'
import { viewerTimezone } from '@/core/dates/zonedMoment'
import { apiClient } from '@/core/http/apiClient'
import { listIn } from '@/core/http/listIn'
import { bodyOf } from '@/core/http/requestParts'
import { sessionToken } from '@/core/session/storedSession'
import { useDebounceElapsed } from '@/core/useDebounceElapsed'
import { newVisit, providerSlotsQuery } from '../providerSlots'
import { publishedTimesQuery, useFreeDates } from '../publishedTimes'
import { cartHasSlot, cartSlotKey, isOfService, isSlotBookable, type PublicAvailabilitySlot } from './slotRules'

export type Id = number | string

export interface StartTime {
  date: string
  start_time: string
}

interface Question {
  slug: string
  artistId: Id
  serviceId: Id
  departmentId?: Id
  earlier?: StartTime
  /** Whether a day's first free time is chosen until the visitor chooses another. */
  startsWithFirst: boolean
}

interface OwnBooking {
  service_id?: Id
  recruiter_id?: Id
  date?: string
  start_time?: string
  status?: string | null
}

/** The times that the signed-in client has booked, as keys of `cartSlotKey`. */
async function ownTimes(): Promise<ReadonlySet<string>> {
  // Bookings whose status begins with "cancel", in upper or lower case, are left out, so their
  // times can be chosen again. The key parts must keep the order that `isOwn` uses: service,
  // provider, date, time.
  const keys = listIn<OwnBooking>(await bodyOf(apiClient.get('/api/client/bookings')), 'bookings')
    .filter(({ status }) => !/^cancel/i.test(status ?? ''))
    .map(({ service_id, recruiter_id, date, start_time }) => cartSlotKey(service_id, recruiter_id, date, start_time))
  return new Set(keys)
}

/** What one slot picker knows and what the visitor has chosen in it. */
export function useSlotPicker({ slug, artistId, serviceId, departmentId, earlier, startsWithFirst }: Question) {
  const [visit] = useState(newVisit)
  const [wanted, setWanted] = useState(earlier ?? { date: '', start_time: '' })

  const published = useQuery(publishedTimesQuery(slug, 'artist', artistId))
  const ofService = useMemo(
    () => published.data?.filter((slot) => isOfService(slot, serviceId)),
    [published.data, serviceId],
  )
  const knownZone = ofService?.find(({ timezone }) => timezone)?.timezone
  const today = todayIn(knownZone)
  // Compares the dates as text, which works for the form 2025-03-07. An empty or past date becomes
  // today; an earlier choice of 2025-03-05 then no longer matches `date`, so its time is not
  // carried over to today.
  const date = wanted.date > today ? wanted.date : today

  const isSettled = useDebounceElapsed(date)
  // The request waits until the date has settled, so that clicking quickly through days does not
  // ask for each one.
  const day = useQuery({
    ...providerSlotsQuery(visit, { slug, serviceId, providerId: artistId, date, departmentId }),
    enabled: isSettled,
  })
  const slots = (day.data ?? []).filter(isSlotBookable)
  // Null says that the day's answer is not there yet, as opposed to false for a day with nothing
  // free.
  const freeDates = useFreeDates(ofService, { date, isFree: day.data ? slots.length > 0 : null })

  // Asked only with a session token. Without an answer, `isOwn` is false for every time.
  const own = useQuery({ queryKey: ['own-times'], queryFn: ownTimes, enabled: Boolean(sessionToken()) })
  const isOwn = ({ start_time }: PublicAvailabilitySlot) => cartHasSlot(own.data, serviceId, artistId, date, start_time)

  const isWanted = ({ start_time }: PublicAvailabilitySlot) =>
    wanted.start_time ? wanted.date === date && start_time === wanted.start_time : startsWithFirst
  // Takes the first slot that fits the wish and is not the client's own. If 09:00 is already
  // booked by them and 10:00 is free, a picker that starts with the first time chooses 10:00; had
  // they asked for 09:00 itself, nothing would be chosen.
  const chosen = slots.find((slot) => isWanted(slot) && !isOwn(slot))?.start_time ?? ''

  return {
    date,
    today,
    freeDates,
    slots,
    isOwn,
    /** The chosen start time; empty while there is none. */
    chosen,
    /** The time that was chosen and is not free: no other takes its place by itself. */
    lost: day.data && !chosen ? wanted.start_time : '',
    zone: slots.find(({ timezone }) => timezone)?.timezone || knownZone || viewerTimezone(),
    isLoading: !day.data && !day.isError,
    error: day.error,
    retry: () => void day.refetch(),
    // Stores the `date` in use, since the wanted one may be empty or past and the time would then
    // never match.
    choose: (start_time: string) => setWanted({ date, start_time }),
    openDay: (chosenDay: string) => setWanted({ date: chosenDay, start_time: '' }),
  }
}
