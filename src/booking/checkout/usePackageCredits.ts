import { useQuery } from '@tanstack/react-query'
import { useEffect } from 'react'
import { updateCart, useCart } from '../basket/cartStore'
import { autoApplyClientPackages, type ClientPackage, clientPackagesApi } from './clientPackages'

export interface PackageCredits {
  packages: ClientPackage[]
  isLoading: boolean
  error: unknown
  retry: () => void
}

const NONE: ClientPackage[] = []

/**
 * The packages of the signed-in client, whose credits are given to the tenant's lines by themselves. A guest (null) has
 * none; while nobody knows who the client is (undefined), or while paused, every line keeps what it has.
 */
export function usePackageCredits(slug: string, clientId: number | null | undefined, isPaused = false): PackageCredits {
  const lines = useCart(slug)
  const owned = useQuery({
    queryKey: ['client-packages', clientId],
    queryFn: () => clientPackagesApi.list(),
    enabled: Boolean(clientId),
  })
  const packages = clientId === null ? NONE : owned.data

  useEffect(() => {
    if (!isPaused && packages && autoApplyClientPackages(lines, packages) !== lines)
      updateCart(slug, (present) => autoApplyClientPackages(present, packages))
  }, [slug, lines, packages, isPaused])

  return {
    packages: packages ?? NONE,
    isLoading: Boolean(clientId) && owned.isPending,
    error: owned.error,
    retry: () => void owned.refetch(),
  }
}
