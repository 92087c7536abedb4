import { queryOptions } from '@tanstack/react-query'
import { useMemo, useState } from 'react'
import { apiClient } from '@/core/http/apiClient'
import { listIn } from '@/core/http/listIn'
import { bodyOf } from '@/core/http/requestParts'
import { publicPath } from './publicPath'
import { openDates, type PublicAvailabilitySlot } from './slot_picker/slotRules'

/** Everything that a service, or a provider, offers in the time ahead: enough to mark the days of a calendar. */
export const publishedTimesQuery = (slug: string, of: 'service' | 'artist', id: number | string) =>
  queryOptions({
    queryKey: ['published-times', slug, of, String(id)],
    async queryFn({ signal }) {
      const options = { signal, noAuth: true, noCompanyHeader: true }
      const answer = await bodyOf(apiClient.get(publicPath(slug, `availability-by-${of}`, id), options))
      return listIn<PublicAvailabilitySlot>(answer, 'slots')
    },
    enabled: Boolean(slug && id),
  })

interface ShownDay {
  date: string
  /** Whether the day turned out to have a free time; null while nobody knows. */
  isFree: boolean | null
}

/** The days to mark as free. What a day had when it was opened counts more than what was published before. */
export function useFreeDates(published: PublicAvailabilitySlot[] | undefined, { date, isFree }: ShownDay) {
  const [opened, setOpened] = useState<ReadonlyMap<string, boolean>>(new Map())
  if (isFree !== null && opened.get(date) !== isFree) setOpened(new Map(opened).set(date, isFree))
  return useMemo(() => {
    const dates = openDates(published ?? [])
    for (const [day, free] of opened)
      if (free) dates.add(day)
      else dates.delete(day)
    return dates
  }, [published, opened])
}
