/*
 * Reads the packages of the catalog, words what they mean for a service, and converts a package
 * between its stored shape and its form. `packageFormOf` fills in what is missing for the editor
 * and also feeds `windowText`; `packageBody` checks the edited values and builds what is sent. The
 * query is shared, so its users read one cached list.
 */
import { queryOptions, useQuery } from '@tanstack/react-query'
import { isoToZonedInput } from '@/core/dates/timezoneUtils'
import { getBrowserTimezone } from '@/core/dates/zones'
import { UserError } from '@/core/http/errorMessage'
import { listed } from '@/core/i18n/listed'
import { timeInLanguage } from '@/core/i18n/localizedTime'
import type { packageTexts } from '@/core/i18n/resources/en/manager.packages'
import { serviceTexts } from '@/core/i18n/resources/en/manager.service'
import { fill, useTexts } from '@/core/i18n/useTexts'
import type { Service, ServicePackage } from '../shared/catalog'
import { catalogApi } from '../shared/catalogApi'

type Texts = typeof packageTexts.english

export const packagesQuery = queryOptions({ queryKey: ['catalog', 'packages'], queryFn: catalogApi.packages })

/** The packages that are made for a service; undefined until that is known. */
export function usePackageNames(serviceId: number | undefined) {
  const { data } = useQuery({ ...packagesQuery, enabled: Boolean(serviceId) })
  // Both sides are compared as numbers, so an id that arrives as text, such as "3", still matches
  // 3.
  const own = data?.filter(({ service_id }) => Number(service_id) === serviceId)
  return own && listed(own.map(({ name }) => name))
}

/** What to say before a service stops taking credits. Clients may hold some of a package that was deleted long ago. */
export function useEndedPackages({ id, allow_packages }: Service): string {
  const { deletion: texts } = useTexts(serviceTexts)
  const names = usePackageNames(id)
  const sold = names && fill(texts.packages, { names })
  // The credits sentence follows when packages are on sale or when the service merely allows them,
  // since credits can outlive their package. While the names are still loading, only the flag
  // decides.
  return [sold, (sold || allow_packages) && texts.credits].filter(Boolean).join(' ')
}

const localText = (stored?: string | null) => isoToZonedInput(stored, getBrowserTimezone())

/**
 * A missing or zero quantity becomes 1, and a missing price becomes 0. The service id may stand on
 * the package or in its nested service; an empty string means that none is chosen.
 */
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
  { refusals: texts }: Texts,
) {
  if (!service_id) throw new UserError(texts.noService)
  if (price < 0) throw new UserError(texts.price)
  if (expires_in !== null && expires_in < 1) throw new UserError(texts.expires)
  // Both are local date-time texts of the same layout, so comparing them as text orders them by
  // time: "2025-04-01T10:00" is not after itself and is refused.
  if (start && end && end <= start) throw new UserError(texts.window)
  // An empty name falls back to that of the service. The window texts carry no zone, so the
  // browser's zone is sent beside them.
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

export function windowText(stored: ServicePackage, texts: Texts) {
  const { start, end } = packageFormOf(stored)
  // The form values are already wall time in the browser's zone; formatting them as UTC keeps them
  // from being shifted a second time.
  const shown = (moment: string) => moment && timeInLanguage(moment, moment, 'UTC')
  return start || end
    ? fill(texts.window, { start: shown(start) || texts.anyTime, end: shown(end) || texts.openEnded })
    : texts.anyDate
}
