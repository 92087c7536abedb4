import { queryOptions, useQuery } from '@tanstack/react-query'
import { isoToZonedInput } from '@/core/dates/timezoneUtils'
import { getBrowserTimezone } from '@/core/dates/zones'
import { UserError } from '@/core/http/errorMessage'
import { serviceTexts } from '@/core/i18n/resources/en/manager.service'
import { fill, useTexts } from '@/core/i18n/useTexts'
import type { GuideSection } from '@/core/ui/dialogs/HelpDrawer'
import type { Service, ServicePackage } from '../shared/catalog'
import { catalogApi } from '../shared/catalogApi'

export const packagesQuery = queryOptions({ queryKey: ['catalog', 'packages'], queryFn: catalogApi.packages })

/** The packages that are made for a service; undefined until that is known. */
export function usePackageNames(serviceId: number | undefined) {
  const { data } = useQuery({ ...packagesQuery, enabled: Boolean(serviceId) })
  const own = data?.filter(({ service_id }) => Number(service_id) === serviceId)
  return own?.map(({ name }) => name).join(', ')
}

/** What to say before a service stops taking credits. Clients may hold some of a package that was deleted long ago. */
export function useEndedPackages({ id, allow_packages }: Service): string {
  const { deletion: texts } = useTexts(serviceTexts)
  const names = usePackageNames(id)
  const sold = names && fill(texts.packages, { names })
  return [sold, (sold || allow_packages) && texts.credits].filter(Boolean).join(' ')
}

const localText = (stored?: string | null) => isoToZonedInput(stored, getBrowserTimezone())

export const packageFormOf = (stored: ServicePackage) => ({
  id: stored.id,
  name: stored.name,
  service_id: stored.service_id ?? stored.service?.id ?? ('' as const),
  session_qty: Number(stored.session_qty) || 1,
  price: Number(stored.price) || 0,
  expires_in: stored.expires_in ?? null,
  start: localText(stored.booking_window_start),
  end: localText(stored.booking_window_end),
})

export type PackageForm = ReturnType<typeof packageFormOf>

export function packageBody(
  { name, service_id, session_qty, price, expires_in, start, end }: PackageForm,
  services: Service[],
) {
  if (!service_id) throw new UserError('Select a service for this package.')
  if (price < 0) throw new UserError('Package settings need valid values.')
  if (expires_in !== null && expires_in < 1) throw new UserError('Expiry must be 1 day or more.')
  if (start && end && end <= start) throw new UserError('Booking window end must be after the start.')
  return {
    name: name || services.find(({ id }) => id === service_id)?.name || 'Package',
    service_id,
    session_qty: Math.max(1, session_qty || 1),
    price: price || 0,
    expires_in,
    booking_window_start: start || null,
    booking_window_end: end || null,
    booking_window_timezone: getBrowserTimezone() || undefined,
  }
}

export function windowText(stored: ServicePackage) {
  const { start, end } = packageFormOf(stored)
  return start || end ? `${start || 'Any time'} -> ${end || 'Open-ended'}` : 'Any booking date'
}

export const packageGuide: GuideSection[] = [
  { text: 'Use packages when a client pays in advance and then books future appointments from that prepaid balance.' },
  {
    title: 'Live example',
    text: [
      'An instructor runs 4-hour sessions and wants one student to reserve 8 sessions in April.',
      'Service duration: 240 minutes',
      'Sessions in package: 8',
      'Booking window: April 1 to April 30',
      'After purchase, the client can book up to 8 separate 4-hour appointments inside that window. Each booking uses 1 credit.',
    ],
  },
  {
    title: 'If 5 students each need a spot',
    text: 'Packages are tracked per client. If 5 different students each need their own prepaid balance, each student needs their own package purchase or manager grant.',
  },
  {
    title: 'Important rules',
    points: [
      'Package price is the full prepaid amount, not the price per session.',
      'Each future appointment consumes 1 session credit.',
      'Booking window limits when the credits can be used, not when the package can be bought.',
      'Expires in days is separate from the booking window. You can leave expiry blank if the booking window is enough.',
    ],
  },
]
