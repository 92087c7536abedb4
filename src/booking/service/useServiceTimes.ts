import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useLocation } from 'react-router'
import { todayIn } from '@/core/dates/formatDate'
import { momentOf, openTimes } from '../availability/mergedTimes'
import { useDayTimes } from '../availability/useDayTimes'
import { chosenBefore, type ServicePlace } from '../common/serviceAddress'
import type { PublicProvider, PublicService } from '../shared/publicService'
import { publishedTimesQuery, useFreeDates } from '../shared/publishedTimes'
import type { StartTime } from '../shared/slot_picker/useSlotPicker'

interface Question {
  place: ServicePlace
  service: PublicService
  providers: PublicProvider[]
  /** Whether a day's first free time is chosen until the visitor chooses another. */
  startsWithFirst: boolean
}

/** The free times of a service, with everybody who offers them, and what the visitor has chosen of them. */
export function useServiceTimes({ place, service, providers, startsWithFirst }: Question) {
  const today = todayIn(providers.find(({ timezone }) => timezone)?.timezone)
  const { state } = useLocation()
  const [earlier] = useState<StartTime | undefined>(() => state?.chosenSlot ?? chosenBefore())
  const [date, setDate] = useState(earlier && earlier.date > today ? earlier.date : today)
  const [picked, setPicked] = useState('')
  const day = useDayTimes({ ...place, duration: service.duration, providers, date })
  const free = openTimes(day.times)
  const isKnown = !day.isLoading && !day.error
  const published = useQuery(publishedTimesQuery(place.slug, 'service', place.serviceId))
  const freeDates = useFreeDates(published.data, { date, isFree: isKnown ? free.length > 0 : null })

  const wanted = date === earlier?.date ? earlier.start_time : ''
  const first = startsWithFirst && !wanted ? free[0] : undefined
  const time =
    day.times.find(({ key }) => key === picked) ?? free.find((one) => momentOf(one, day.zone)?.time === wanted) ?? first

  return {
    today,
    date,
    day,
    free,
    isKnown,
    published,
    freeDates,
    time: time ?? null,
    /** The time that was chosen before and is not free: no other takes its place by itself. */
    lost: !time && free.length > 0 ? wanted : '',
    pick: setPicked,
    openDay(chosen: string) {
      setDate(chosen)
      setPicked('')
    },
  }
}
