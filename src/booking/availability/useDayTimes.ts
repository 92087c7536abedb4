import { useQueries, useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { useDebounceElapsed } from '@/core/useDebounceElapsed'
import { newVisit, providerSlotsQuery, type SlotQuestion } from '../shared/providerSlots'
import type { PublicProvider } from '../shared/publicService'
import { dayZone, type MergedTimeSlot, mergeTimeSlots } from './mergedTimes'

interface Day extends Omit<SlotQuestion, 'providerId' | 'date'> {
  providers: PublicProvider[]
  /** Nothing is loaded without a day. */
  date: string | null
}

export interface DayTimes {
  times: MergedTimeSlot[]
  /** The zone in which all of them are written. */
  zone: string
  isLoading: boolean
  /** Set while some provider's times could not be loaded; the others' stand in `times`. */
  error: unknown
  retry: () => void
}

/**
 * The start times of a day with everybody who offers them. A day that was shown within the last minute is there at once;
 * clicking quickly through several days loads only the one on which the visitor stays.
 */
export function useDayTimes({ providers, date, ...question }: Day): DayTimes {
  const [visit] = useState(newVisit)
  const client = useQueryClient()
  const isSettled = useDebounceElapsed(date)

  const day = useQueries({
    queries: providers.map(({ id }) => ({
      ...providerSlotsQuery(visit, { ...question, providerId: id, date: date ?? '' }),
      enabled: Boolean(date) && isSettled,
    })),
    combine: (results) => {
      const isLoading = results.some(({ data, isError, isFetching }) => !data && (isFetching || !isError))
      const slots = results.map(({ data }, index) => ({
        provider: providers[index] as PublicProvider,
        slots: data ?? [],
      }))
      const times = date && !isLoading ? mergeTimeSlots(slots) : []
      return {
        times,
        isLoading: Boolean(date) && isLoading,
        error: results.find(({ isError }) => isError)?.error ?? null,
      }
    },
  })
  const isFailed = {
    queryKey: ['provider-slots', visit],
    predicate: ({ state }: { state: { status: string } }) => state.status === 'error',
  }
  return { ...day, zone: dayZone(day.times, providers), retry: () => void client.refetchQueries(isFailed) }
}
