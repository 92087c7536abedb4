import { useQuery } from '@tanstack/react-query'
import { viewerTimezone } from '@/core/dates/zonedMoment'
import { apiClient } from '@/core/http/apiClient'
import { bodyOf } from '@/core/http/requestParts'
import { startInstant } from '@/services/shared/bookingTimes'
import { asGivenBy, providersApi } from '../service/providersApi'
import { publicPath } from '../shared/publicPath'
import type { PublicProvider, PublicService } from '../shared/publicService'

/** What a booking page's address chooses. There is none unless it names all of it, and a time that exists. */
export interface Preselection {
  employee_id: string
  service_id: string
  /** "yyyy-MM-dd" and "HH:mm" on the clock of `timezone`, as far as the address names one. */
  date: string
  start_time: string
  timezone: string
}

export function readPreselection(search: string): Preselection | null {
  const query = new URLSearchParams(search)
  const read = (name: string) => query.get(name)?.trim() ?? ''
  const choice = {
    employee_id: read('employee_id') || read('artist_id'),
    service_id: read('service_id'),
    date: read('date'),
    start_time: read('start_time'),
  }
  const isUsable = Object.values(choice).every(Boolean) && startInstant(choice)
  return isUsable ? { ...choice, timezone: read('timezone') } : null
}

export interface BookingChoice {
  service: PublicService
  provider: PublicProvider
  slot: { date: string; start_time: string; timezone: string }
}

async function loadChoice(slug: string, choice: Preselection): Promise<BookingChoice> {
  const { date, start_time } = choice
  const [service, provider, ownServices] = await Promise.all([
    bodyOf(apiClient.get<PublicService | null>(publicPath(slug, 'service', choice.service_id))),
    bodyOf(apiClient.get<PublicProvider | null>(publicPath(slug, 'artists', choice.employee_id))),
    providersApi.services(slug, choice.employee_id, ''),
  ])
  const slot = { date, start_time, timezone: choice.timezone || provider?.timezone || viewerTimezone() }
  if (!service || !provider || !startInstant(slot)) throw new Error('This choice cannot be booked.')
  return { service: asGivenBy(service, ownServices), provider, slot }
}

/** The service, the provider and the time that the address chooses. */
export const useBookingChoice = (slug: string, choice: Preselection | null) =>
  useQuery({
    queryKey: ['booking-choice', slug, choice],
    queryFn: () => loadChoice(slug, choice as Preselection),
    enabled: Boolean(slug && choice),
  })
