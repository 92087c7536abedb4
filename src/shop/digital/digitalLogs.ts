/*
 * Loads the two paged logs of digital delivery, license keys and customer accesses, through one
 * shared hook. Filters live in the hook's state; the typed ids are debounced, and the result sets
 * both the paging and the request. The hook returns the query together with the filters, a way to
 * change them and the paging, so a table needs nothing else.
 */
import { keepPreviousData, useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useServerPage } from '@/core/ui/table/Pager'
import { useDebouncedValue } from '@/core/useDebouncedValue'
import { loadLogPage } from '../parts/logPage'

/**
 * `as const` keeps the literal texts, from which the row types derive their unions.
 */
export const LICENSE_STATUSES = ['available', 'issued', 'activated', 'revoked', 'expired'] as const
export const ENTITLEMENT_STATUSES = ['pending_payment', 'active', 'revoked', 'expired'] as const
export const ACCESS_EVENT_TYPES = [
  'open_link',
  'download',
  'refresh_token',
  'redirect_external',
  'license_viewed',
  'access_denied',
] as const

type DigitalLicenseStatus = (typeof LICENSE_STATUSES)[number]
export type DigitalAccessEventType = (typeof ACCESS_EVENT_TYPES)[number]

export interface DigitalLogRow {
  id: number
  product_id?: number | null
  product_name?: string | null
  order_id?: number | null
  entitlement_id?: number | null
}

export interface DigitalLicenseKeyRow extends DigitalLogRow {
  status?: DigitalLicenseStatus
  license_code?: string | null
  activation_count?: number | null
  /** Null for no limit. */
  max_activations?: number | null
  issued_to_email?: string | null
}

export interface DigitalAccessEvent extends DigitalLogRow {
  event_type?: DigitalAccessEventType
  client_email?: string | null
  ip_address_masked?: string | null
  user_agent?: string | null
}

/**
 * The cast widens the type: a bare null would not let a product id be set later.
 */
const NO_FILTERS = { product_id: null as number | null, status: '', event_type: '', order_id: '', entitlement_id: '' }

function useDigitalLog<Row>(path: string) {
  const [filters, setFilters] = useState(NO_FILTERS)
  // Only the typed ids wait; a chosen product, status or event type counts at once. The inputs
  // keep showing `filters`, so typing does not lag.
  const asked = {
    ...filters,
    order_id: useDebouncedValue(filters.order_id.trim()),
    entitlement_id: useDebouncedValue(filters.entitlement_id.trim()),
  }
  const { page, pageSize, onPageChange } = useServerPage(10, asked)
  const params = { page, page_size: pageSize, ...asked }
  // Each page and filter set has its own cache entry, and the previous rows stay visible while the
  // next load. `paging` therefore reports `isFetching`, as `isLoading` is false while such rows
  // are shown.
  const query = useQuery({
    queryKey: ['digital-log', path, params],
    queryFn: () => loadLogPage<Row>(path, params),
    placeholderData: keepPreviousData,
  })
  return {
    query,
    filters,
    filterBy: (changes: Partial<typeof NO_FILTERS>) => setFilters({ ...filters, ...changes }),
    paging: { page, pageSize, onPageChange, total: query.data?.total, isLoading: query.isFetching },
  }
}

export type DigitalLog<Row> = ReturnType<typeof useDigitalLog<Row>>

export const useLicenseKeys = () => useDigitalLog<DigitalLicenseKeyRow>('/inventory/digital-license-keys')
export const useAccessAudit = () => useDigitalLog<DigitalAccessEvent>('/inventory/digital-access-audit')
