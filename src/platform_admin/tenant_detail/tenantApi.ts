/*
 * Builds the requests for one tenant, with the company id closed over so that callers don't pass
 * it again. The detail query joins tenant, users and notes into one result, while loadTenant alone
 * serves a fresh look before an action. The changes leave the cached query as it is, so whoever
 * makes one has to invalidate the key of detailQuery to see it.
 */
import { queryOptions } from '@tanstack/react-query'
import { apiBaseUrl } from '@/core/http/apiClient'
import { createOrFind, remembered } from '@/core/http/createOrFind'
import { listIn } from '@/core/http/listIn'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import type { DomainDiagnosis } from '@/website/shared/domainDiagnosis'
import { platformAdminApi } from '../shared/platformAdminApi'
import type { AdminTenantRecord, TenantNote } from './tenantRecord'
import type { TenantUserRecord } from './tenantUser'

export type WebsiteStep = 'publish' | 'unpublish' | 'republish' | 'clear-cache'
type DomainTest = 'diagnose' | 'ssl/retry'

/** Everything that the console reads of one tenant and does to it. */
export function tenantApi(companyId: string) {
  // For company 42, path() gives "/tenants/42" and path('/notes') gives "/tenants/42/notes".
  const path = (rest = '') => `/tenants/${pathSegment(companyId)}${rest}`
  // For company 42, account(7) gives "/tenants/42/users/7" and account() gives "/tenants/42". User
  // ids have to be above zero, since 0 counts as no user.
  const account = (userId?: number) => path(userId ? `/users/${userId}` : '')

  // The same loader serves load and addNote, which looks for its note in the list.
  const loadNotes = remembered(async () =>
    listIn<TenantNote>(await bodyOf(platformAdminApi.get(path('/notes'))), 'notes'),
  )

  // An empty body arrives as an empty string and is turned into null, so callers have a single
  // value for no tenant.
  const loadTenant = async () => (await bodyOf(platformAdminApi.get<AdminTenantRecord | ''>(path()))) || null

  async function load() {
    // The three requests run side by side. If one fails, the whole load fails, so the page does
    // not show a tenant with part of its data missing.
    const [tenant, users, notes] = await Promise.all([
      loadTenant(),
      bodyOf(platformAdminApi.get(path('/users'))),
      loadNotes(),
    ])
    return {
      tenant,
      users: listIn<TenantUserRecord>(users, 'users'),
      notes,
    }
  }

  return {
    load,
    loadTenant,
    detailQuery: queryOptions({ queryKey: ['platform-admin', 'tenant', companyId], queryFn: load }),
    changeWebsite: (step: WebsiteStep) => platformAdminApi.post(path(`/website/${step}`)),
    /** One of the tenant's users; without one, the tenant itself. */
    enable: (userId?: number) => platformAdminApi.post(`${account(userId)}/enable`),
    disable: (reason: string, userId?: number) => platformAdminApi.post(`${account(userId)}/disable`, { reason }),
    // The new note is recognised by its exact text, so the text that is sent and the one compared
    // must stay the same string.
    addNote: (note: string) =>
      createOrFind<TenantNote, unknown>(
        () => platformAdminApi.post(path('/notes'), { note }),
        loadNotes,
        (made) => made.note === note,
      ),
    /** These two stand among the tenants' own paths, and take the staff token there. */
    testDomain: (test: DomainTest) =>
      bodyOf(
        platformAdminApi.post<DomainDiagnosis | ''>(
          `/api/domains/${test}`,
          { company_id: Number(companyId) },
          { baseURL: apiBaseUrl },
        ),
      ),
  }
}

/**
 * Taken from the function itself, so the prop type of the cards follows what is returned above.
 */
export type TenantApi = ReturnType<typeof tenantApi>
