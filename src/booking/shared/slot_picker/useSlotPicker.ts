import { useQuery } from '@tanstack/react-query'
import { useMemo, useState } from 'react'
import { todayIn } from '@/core/dates/formatDate'
import { apiClient } from '@/core/http/apiClient'
import { publicSiteApi } from '@/core/http/endpoints/publicSiteApi'
import { listIn } from '@/core/http/listIn'
import { bodyOf } from '@/core/http/requestParts'
import { formatDollars } from '@/core/money/formatMoney'
import { sessionToken } from '@/core/session/storedSession'
import { useDebounceElapsed } from '@/core/useDebounceElapsed'
import { newVisit, providerSlotsQuery } from '../providerSlots'
import type { PublicService } from '../publicService'
import { publishedTimesQuery, useFreeDates } from '../publishedTimes'
import { useTenantCurrency } from '../useTenantCurrency'
import { cartHasSlot, cartSlotKey, isGroupSlotFull, isSlotBookable, type PublicAvailabilitySlot } from './slotRules'

type Id = number | string

export interface StartTime {
  date: string
  start_time: string
}

interface Question {
  slug: string
  artistId: Id
  serviceId: Id
  departmentId: Id
  earlier?: StartTime
  price?: number
  autoSelectFirstTime: boolean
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
  const keys = listIn<OwnBooking>(await bodyOf(apiClient.get('/api/client/bookings')), 'bookings')
    .filter(({ status }) => !/^cancel/i.test(status ?? ''))
    .map(({ service_id, recruiter_id, date, start_time }) => cartSlotKey(service_id, recruiter_id, date, start_time))
  return new Set(keys)
}

/** What one slot picker knows and what the visitor has chosen in it. */
export function useSlotPicker({ slug, artistId, serviceId, departmentId, earlier, ...options }: Question) {
  const [visit] = useState(newVisit)
  const [wanted, setWanted] = useState(earlier ?? { date: '', start_time: '' })
  const isComplete = Boolean(slug && artistId && serviceId)

  const published = useQuery(publishedTimesQuery(slug, 'artist', artistId))
  const ofService = useMemo(
    () => published.data?.filter((slot) => !slot.service_id || String(slot.service_id) === String(serviceId)),
    [published.data, serviceId],
  )
  const knownZone = ofService?.find(({ timezone }) => timezone)?.timezone
  const today = todayIn(knownZone)
  const date = wanted.date > today ? wanted.date : today

  const isSettled = useDebounceElapsed(date)
  const day = useQuery({
    ...providerSlotsQuery(visit, { slug, serviceId, providerId: artistId, date, departmentId }),
    enabled: isComplete && isSettled,
  })
  const slots = (day.data ?? []).filter(isSlotBookable)
  const freeDates = useFreeDates(ofService, { date, isFree: day.data ? slots.length > 0 : null })

  const service = useQuery({
    queryKey: ['public-service', slug, String(serviceId)],
    queryFn: () => publicSiteApi.getService<PublicService | null>(slug, serviceId),
    enabled: isComplete,
  })
  const currency = useTenantCurrency(slug)
  const price = options.price ?? service.data?.base_price
  const own = useQuery({ queryKey: ['own-times'], queryFn: ownTimes, enabled: Boolean(sessionToken()) })
  const isOwn = ({ start_time }: PublicAvailabilitySlot) => cartHasSlot(own.data, serviceId, artistId, date, start_time)

  const isOpen = (slot: PublicAvailabilitySlot) => !isOwn(slot) && !isGroupSlotFull(slot)
  const isWanted = (slot: PublicAvailabilitySlot) => wanted.date === date && slot.start_time === wanted.start_time
  const picked = slots.find((slot) => isWanted(slot) && isOpen(slot))
  const first = options.autoSelectFirstTime && !wanted.start_time ? slots.find(isOpen) : undefined

  return {
    date,
    today,
    freeDates,
    slots,
    isOwn,
    /** The chosen start time; empty while there is none. */
    chosen: (picked ?? first)?.start_time ?? '',
    /** The time that was chosen and is not free: no other takes its place by itself. */
    lost: day.data && !picked ? wanted.start_time : '',
    zone: slots.find(({ timezone }) => timezone)?.timezone || knownZone || 'UTC',
    serviceName: service.data?.name,
    /** Empty until the price and its currency are known. */
    price: currency && typeof price === 'number' ? formatDollars(price, currency) : '',
    isLoading: !day.data && !day.isError,
    error: day.error,
    retry: () => void day.refetch(),
    choose: (start_time: string) => setWanted({ date, start_time }),
    openDay: (chosenDay: string) => setWanted({ date: chosenDay, start_time: '' }),
  }
}
