import { useQuery } from '@tanstack/react-query'
import { useEffect, useMemo, useState } from 'react'
import { categoryOf, categoryOptions } from './filterOptions'
import { type ServiceFilters, type SoldPackage, servicesCatalogApi } from './servicesCatalogApi'

const EVERYTHING: ServiceFilters = { department: '', category: 'all' }
const READ_AHEAD = 4

const serviceIdOf = ({ service_id, service }: SoldPackage) => Number(service_id ?? service?.id)

/** The tenant's services under the chosen filters, and its packages. */
export function useServicesCatalog(slug: string) {
  const [filters, setFilters] = useState(EVERYTHING)
  const { department, category } = filters
  const isFiltered = Boolean(department) || category !== 'all'

  const catalog = useQuery({
    queryKey: ['services-catalogue', slug],
    queryFn: () => servicesCatalogApi.open(slug),
    enabled: Boolean(slug),
  })
  const all = catalog.data?.services ?? []
  const filtered = useQuery({
    queryKey: ['filtered-services', slug, department, category],
    queryFn: () => servicesCatalogApi.services(slug, filters),
    enabled: isFiltered && catalog.isSuccess,
    // What is known already shows until the answer is there; only the back end knows a service's department.
    placeholderData: all.filter((service) => category === 'all' || categoryOf(service) === category),
  })
  const shown = isFiltered ? filtered : { ...catalog, data: catalog.data?.services }

  const delivered = catalog.data?.packages ?? []
  const packages = useQuery({
    queryKey: ['service-packages', slug],
    queryFn: () => servicesCatalogApi.packages(slug),
    enabled: Boolean(slug) && !catalog.isLoading && !delivered.length,
  })

  const prefetch = (serviceId: number) => servicesCatalogApi.prefetch(slug, serviceId, department)
  const first = (shown.data ?? []).slice(0, READ_AHEAD).map(({ id }) => id)
  const firstIds = first.join()
  // biome-ignore lint/correctness/useExhaustiveDependencies: the ids stand for the list, which is a new one each time
  useEffect(() => first.forEach(prefetch), [slug, department, firstIds])

  // A package may outlive its service, and its credits are of no use for one that takes none.
  const takesCredits = new Set(all.filter(({ allow_packages }) => allow_packages !== false).map(({ id }) => id))
  const offers = (delivered.length ? delivered : (packages.data ?? [])).filter(
    (offer) => catalog.isError || takesCredits.has(serviceIdOf(offer)),
  )
  return {
    filters,
    isFiltered,
    setFilters: (change: Partial<ServiceFilters>) => setFilters({ ...filters, ...change }),
    clearFilters: () => setFilters(EVERYTHING),
    categories: useMemo(() => categoryOptions(catalog.data?.services ?? []), [catalog.data]),
    departments: (catalog.data?.departments ?? []).map(({ id, name }) => ({ value: String(id), label: name })),
    services: {
      list: shown.data ?? [],
      isLoading: catalog.isLoading,
      isRefreshing: filtered.isFetching,
      error: shown.error,
      retry: () => void shown.refetch(),
    },
    packages: {
      list: offers,
      isLoading: catalog.isLoading || packages.isLoading,
      error: packages.error,
      retry: () => void packages.refetch(),
    },
    packagedServices: new Set(offers.map(serviceIdOf)),
    prefetch,
  }
}
