// The two accounting services answer one family of requests, each under its own prefix.
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { listIn } from '@/core/http/listIn'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import type {
  AccountingCatalog,
  AccountingPreset,
  AccountingProvider,
  AccountMapping,
  ConnectionStatus,
  ExportDefaults,
  JournalPreviewLine,
  MappingValidation,
  PayrollExportAnswer,
  TrackingMapping,
} from './accountingRecords'

/**
 * Preview and export take the same body, so what was previewed can be sent on unchanged.
 */
interface OfPayroll {
  payroll_id: number | string
}

/**
 * One answer carries all six lists, each read under its own key, so the callers can rely on the
 * same shape for both services.
 */
const readCatalog = (body: unknown): AccountingCatalog => ({
  accounts: listIn(body, 'accounts'),
  tracking_categories: listIn(body, 'tracking_categories'),
  classes: listIn(body, 'classes'),
  locations: listIn(body, 'locations'),
  items: listIn(body, 'items'),
  customers: listIn(body, 'customers'),
})

/**
 * The provider is fixed here once and goes into each path: `requestsOf('xero').status()` asks
 * `/integrations/xero/status`.
 */
function requestsOf(provider: AccountingProvider) {
  const prefix = `/integrations/${provider}`
  // For answers that are a list as a whole, hence no key for `listIn`. `Item` is only asserted by
  // the caller; nothing checks the entries at run time.
  const list = async <Item>(path: string) => listIn<Item>((await apiClient.get(`${prefix}/${path}`)).data)
  return {
    status: () => bodyOf(apiClient.get<ConnectionStatus>(`${prefix}/status`)),
    connect: () => bodyOf(apiClient.post<{ url?: string } | null>(`${prefix}/connect`, {})),
    // Unlike the readings, this and the saves and deletions below do not go through `bodyOf`: they
    // resolve with what `apiClient` returns, and a caller awaits them only for success or failure.
    disconnect: () => apiClient.post(`${prefix}/disconnect`, {}),
    catalog: async () => readCatalog((await apiClient.get(`${prefix}/accounts`)).data),
    presets: () => list<AccountingPreset>('presets'),
    saveSettings: (defaults: ExportDefaults) => apiClient.post(`${prefix}/settings`, defaults),
    accountMap: () => list<AccountMapping>('account-map'),
    saveAccountMapping: (mapping: AccountMapping) => apiClient.post(`${prefix}/account-map`, mapping),
    deleteAccountMapping: (id: number) => apiClient.delete(`${prefix}/account-map/${pathSegment(id)}`),
    trackingMap: () => list<TrackingMapping>('tracking-map'),
    saveTrackingMapping: (mapping: TrackingMapping) => apiClient.post(`${prefix}/tracking-map`, mapping),
    /** Only QuickBooks answers this. */
    deleteTrackingMapping: (id: number) => apiClient.delete(`${prefix}/tracking-map/${pathSegment(id)}`),
    validate: () => bodyOf(apiClient.get<MappingValidation>(`${prefix}/validate`)),
    previewExport: (payload: OfPayroll) =>
      bodyOf(apiClient.post<{ journal_lines?: JournalPreviewLine[] }>(`${prefix}/export-preview`, payload)),
    // Posts to the books, so repeating it may create a second journal. `AccountingSyncRows`
    // therefore runs it through `useMoneyAction` and not as a plain request.
    exportPayroll: (payload: OfPayroll) =>
      bodyOf(apiClient.post<PayrollExportAnswer>(`${prefix}/export-payroll`, payload)),
  }
}

/**
 * The keys have to match `AccountingProvider`, since callers index this object by provider.
 */
export const accountingApi = { xero: requestsOf('xero'), quickbooks: requestsOf('quickbooks') }

/** For `invalidates`: all that is known about one service. */
export const accountingQueries = (provider: AccountingProvider) => ({ queryKey: ['accounting', provider] })

/**
 * Derived from the function, so a request added there can be used in `readingOf` without a second
 * declaration.
 */
type Requests = ReturnType<typeof requestsOf>

/**
 * Builds a query factory in two steps: first the name and request, then the provider.
 * `readingOf('status', …)('xero')` has the key `['accounting', 'xero', 'status']`. Because it
 * begins with the key of `accountingQueries('xero')`, invalidating that one reaches each reading
 * of the service. Names must differ, or two readings would share one cache entry.
 */
const readingOf =
  <Data>(name: string, request: (requests: Requests) => Promise<Data>) =>
  (provider: AccountingProvider) =>
    queryOptions({
      queryKey: [...accountingQueries(provider).queryKey, name],
      queryFn: () => request(accountingApi[provider]),
    })

export const connectionStatusQuery = readingOf('status', (requests) => requests.status())
/**
 * Depends on the stored account mappings, so whoever changes one has to invalidate this along with
 * `accountMapQuery`.
 */
export const mappingValidationQuery = readingOf('validation', (requests) => requests.validate())
export const catalogQuery = readingOf('catalog', (requests) => requests.catalog())
export const presetsQuery = readingOf('presets', (requests) => requests.presets())
export const accountMapQuery = readingOf('account-map', (requests) => requests.accountMap())
export const trackingMapQuery = readingOf('tracking-map', (requests) => requests.trackingMap())
