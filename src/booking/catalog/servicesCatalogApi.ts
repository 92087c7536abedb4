/*
 * Reads the catalogue for the services page. One bundled request opens the page, and the narrower
 * reads serve chosen filters or packages that the bundle did not bring. Lists pass through toList,
 * so callers work with arrays.
 */
import { apiClient, noCompanyHeaderConfig } from '@/core/http/apiClient'
import { publicSiteApi } from '@/core/http/endpoints/publicSiteApi'
import { bodyOf } from '@/core/http/requestParts'
import { toList } from '@/core/toList'
import type { ServicePackage } from '@/services/shared/catalog'
import { publicPath } from '../shared/publicPath'
import type { PublicService } from '../shared/publicService'

export interface Department {
  id: number
  name: string
}

export type SoldPackage = ServicePackage & { id: number }

export interface ServiceFilters {
  /** A department's id; empty for all. */
  department: string
  /** A category's name, or "all". */
  category: string
}

/**
 * Each part is optional, as the answer may lack it or be null altogether.
 */
interface Bootstrap {
  services?: PublicService[]
  departments?: Department[]
  packages?: SoldPackage[]
}

async function read<T>(slug: string, name: string, params?: object): Promise<T[]> {
  const options = noCompanyHeaderConfig({ params })
  return toList(await bodyOf(apiClient.get<T[]>(publicPath(slug, name), options)))
}

export const servicesCatalogApi = {
  /** Everything that the page opens with. */
  async open(slug: string) {
    const answer = await publicSiteApi.getBootstrap<Bootstrap | null>(slug, 'services,departments,packages')
    return {
      services: toList(answer?.services),
      departments: toList(answer?.departments),
      packages: toList(answer?.packages),
    }
  },

  // Asked for by the catalogue hook only when the opening answer held no packages.
  packages: (slug: string) => read<SoldPackage>(slug, 'packages'),

  // An empty department and the category "all" become undefined, so they are not sent as values to
  // filter by.
  services: (slug: string, { department, category }: ServiceFilters) =>
    read<PublicService>(slug, 'services', {
      department_id: department || undefined,
      category: category === 'all' ? undefined : category,
    }),

  /** Reads a service's page ahead, so that it opens from memory. */
  prefetch(slug: string, serviceId: number, department: string) {
    // Reading ahead is only a help: a failure is swallowed here, as otherwise it would surface as
    // an unhandled rejection.
    const forget = () => undefined
    publicSiteApi.getService(slug, serviceId, department).catch(forget)
    publicSiteApi.getServiceEmployees(slug, serviceId, department).catch(forget)
  },
}
