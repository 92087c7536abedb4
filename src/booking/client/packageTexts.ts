/*
 * Puts a client's package into words: credits left, expiry and a state with its color. A missing
 * count is read as zero throughout.
 */
import { formatInZone } from '@/core/dates/formatInZone'
import { type ClientPackage, isPackageExpired, packageServiceId, windowOf } from '../checkout/clientPackages'
import { windowText } from '../common/creditTerms'
import type { PublicService } from '../shared/publicService'

const left = ({ remaining }: ClientPackage) => Number(remaining ?? 0)
const packSize = ({ template }: ClientPackage) => Number(template?.session_qty ?? 0)

export function creditsText(owned: ClientPackage): string {
  // Zero stands for an unknown size, and the pack is then not mentioned.
  const size = packSize(owned)
  return size > 0 ? `${left(owned)} left of ${size}-session pack` : `${left(owned)} left`
}

export function expiryText(owned: ClientPackage): string {
  const date = formatInZone(owned.expires_at ?? owned.expiresAt, null, { dateStyle: 'medium' })
  return [date || 'No expiry', windowText(windowOf(owned))].filter(Boolean).join('. ')
}

/** `services` are those that the business offers, where that is known. */
export function packageState(owned: ClientPackage, services?: PublicService[], now = Date.now()) {
  // The order decides: a package both used up and expired reads "Exhausted".
  if (left(owned) <= 0) return { label: 'Exhausted', color: 'default' } as const
  if (isPackageExpired(owned, now)) return { label: 'Expired', color: 'warning' } as const
  // Skipped while `services` is undefined, but an empty list matches, as `every` is true of it.
  if (services?.every(({ id, allow_packages }) => id !== packageServiceId(owned) || allow_packages === false))
    return { label: 'Not offered now: please contact us', color: 'warning' } as const
  // 3 left of 5 is "In Use", 5 of 5 "Active"; so is a pack of unknown size.
  return left(owned) < packSize(owned)
    ? ({ label: 'In Use', color: 'primary' } as const)
    : ({ label: 'Active', color: 'success' } as const)
}
