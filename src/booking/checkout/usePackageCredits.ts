import { useQuery } from '@tanstack/react-query'
import { useEffect } from 'react'
import { isServiceLine } from '../basket/cartLine'
import { updateCart, useCart } from '../basket/cartStore'
import { autoApplyClientPackages, type ClientPackage, clientPackagesApi } from './clientPackages'
import type { CheckoutClient } from './useCheckoutClient'

export interface PackageCredits {
  packages: ClientPackage[]
  /** They may still pay for a part of the basket. */
  isLoading: boolean
  error: unknown
  retry: () => void
}

const NONE: ClientPackage[] = []

/**
 * The packages of the signed-in client, whose credits are given to the tenant's lines by themselves. A guest (null) has
 * none; while nobody knows who the client is (undefined), or while paused, every line keeps what it has.
 */
export function usePackageCredits(
  slug: string,
  client: CheckoutClient | null | undefined,
  isPaused: boolean,
): PackageCredits {
  const lines = useCart(slug)
  const clientId = client?.id
  const owned = useQuery({
    queryKey: ['client-packages', clientId],
    queryFn: () => clientPackagesApi.list(),
    enabled: Boolean(clientId),
  })
  const packages = client === undefined || clientId ? owned.data : NONE

  useEffect(() => {
    if (!isPaused && packages && autoApplyClientPackages(lines, packages) !== lines)
      updateCart(slug, (present) => autoApplyClientPackages(present, packages))
  }, [slug, lines, packages, isPaused])

  return {
    packages: packages ?? NONE,
    isLoading: Boolean(clientId) && owned.isPending && lines.some((line) => isServiceLine(line) && line.allow_packages),
    error: owned.error,
    retry: () => void owned.refetch(),
  }
}
