import { type ClientPackage, isPackageExpired } from '../checkout/clientPackages'

const left = ({ remaining }: ClientPackage) => Number(remaining ?? 0)
const packSize = ({ template }: ClientPackage) => Number(template?.session_qty ?? 0)

export function creditsText(owned: ClientPackage): string {
  const size = packSize(owned)
  return size > 0 ? `${left(owned)} left of ${size}-session pack` : `${left(owned)} left`
}

export function packageState(owned: ClientPackage, now = Date.now()) {
  if (left(owned) <= 0) return { label: 'Exhausted', color: 'default' } as const
  if (isPackageExpired(owned, now)) return { label: 'Expired', color: 'warning' } as const
  return left(owned) < packSize(owned)
    ? ({ label: 'In Use', color: 'primary' } as const)
    : ({ label: 'Active', color: 'success' } as const)
}
