import { readTimestamp } from '@/core/dates/formatInZone'
import { apiClient } from '@/core/http/apiClient'
import { bodyOf } from '@/core/http/requestParts'
import { startInstant } from '@/services/shared/bookingTimes'
import { type CartLine, isServiceLine, type ServiceLine } from '../basket/cartLine'
import type { BookingWindow } from '../common/creditTerms'
import { recomputePercentTip, withoutCoupon } from './pricing'

interface PackageTemplate {
  name?: string | null
  /** The credits of a full package. */
  session_qty?: number | null
  service?: { name?: string | null } | null
  service_id?: number | null
}

/** A prepaid package that a client has bought. */
export interface ClientPackage extends BookingWindow {
  id: number
  /** The credits left. */
  remaining?: number | null
  expires_at?: string | null
  expiresAt?: string | null
  template?: (PackageTemplate & BookingWindow) | null
  package_template?: (PackageTemplate & BookingWindow) | null
  service_id?: number | null
  name?: string | null
}

export const clientPackagesApi = {
  /** The signed-in client's packages, of one tenant when it is named. */
  async list(slug?: string): Promise<ClientPackage[]> {
    const body = await bodyOf(apiClient.get<ClientPackage[]>('/me/packages', { params: slug ? { slug } : {} }))
    return Array.isArray(body) ? body : []
  },
}

const timeOf = (timestamp: string | null | undefined) =>
  (timestamp && readTimestamp(timestamp)?.getTime()) || Number.NaN

const credits = ({ remaining }: ClientPackage) => {
  const left = Number(remaining ?? 0)
  return Number.isFinite(left) ? left : 0
}

/** A package past its expiry; one whose expiry cannot be read is not. */
export const isPackageExpired = ({ expires_at, expiresAt }: ClientPackage, now = Date.now()): boolean =>
  timeOf(expires_at ?? expiresAt) <= now

export const packageName = ({ template, name }: ClientPackage): string => template?.name || name || 'Package'

export function windowOf(owned: ClientPackage): BookingWindow {
  const read = (field: keyof BookingWindow) =>
    owned[field] ?? owned.template?.[field] ?? owned.package_template?.[field]
  return {
    booking_window_start: read('booking_window_start'),
    booking_window_end: read('booking_window_end'),
    booking_window_timezone: read('booking_window_timezone'),
  }
}

function allowsTime(owned: ClientPackage, line: ServiceLine): boolean {
  const window = windowOf(owned)
  const start = timeOf(startInstant(line))
  return !(start < timeOf(window.booking_window_start)) && !(start > timeOf(window.booking_window_end))
}

export const packageServiceId = ({ template, package_template, service_id }: ClientPackage) =>
  Number(template?.service_id ?? package_template?.service_id ?? service_id ?? Number.NaN)

/** The client's packages whose credits may pay for this line, in the order of the list. */
export function usableClientPackages(packages: ClientPackage[], line: ServiceLine, now = Date.now()): ClientPackage[] {
  if (!line.allow_packages) return []
  return packages.filter(
    (owned) =>
      packageServiceId(owned) === Number(line.service_id) &&
      credits(owned) > 0 &&
      !isPackageExpired(owned, now) &&
      allowsTime(owned, line),
  )
}

/** Pays the service with a credit of this package, or normally without one. */
export function withClientPackage(line: ServiceLine, packageId: number | null): ServiceLine {
  const chosen = { ...line, client_package_id: packageId, package_auto_opt_out: packageId === null }
  return packageId === null ? recomputePercentTip(chosen) : withoutCoupon(chosen)
}

/**
 * Gives each line a credit while there are some, and takes away those that the present client does not have; a guest has
 * no packages. The same list when nothing changes.
 */
export function autoApplyClientPackages(lines: CartLine[], packages: ClientPackage[], now = Date.now()): CartLine[] {
  const budget = new Map(packages.map((owned) => [owned.id, credits(owned)]))
  const spend = (id: number) => budget.set(id, (budget.get(id) ?? 0) - 1)

  const assigned = lines.map((line) => {
    if (!isServiceLine(line)) return line
    const candidates = usableClientPackages(packages, line, now).filter(({ id }) => (budget.get(id) ?? 0) > 0)
    const own = candidates.find(({ id }) => id === line.client_package_id)
    const next = own ?? (line.package_auto_opt_out ? undefined : candidates[0])
    if (next) spend(next.id)
    if (next?.id === (line.client_package_id ?? undefined)) return line
    if (next) return withClientPackage(line, next.id)
    return recomputePercentTip({ ...line, client_package_id: null })
  })
  return assigned.every((line, index) => line === lines[index]) ? lines : assigned
}
