import { useQuery } from '@tanstack/react-query'
import { useEffect, useState } from 'react'
import { useLocation } from 'react-router'
import { asId, getCompanyId, setCompanyId } from '@/core/http/companyId'
import { sessionToken } from '@/core/session/storedSession'
import { lookUpCompanyId } from './lookUpCompanyId'

export interface CompanyIdOptions {
  /** An id that the caller already knows. */
  initial?: number | null
  /** Whether the address may name the company, by its id or by its site. */
  allowQuery?: boolean
  devDefault?: number | null
  backendFallback?: boolean
}

/** A link must not change whom the other tabs of a signed-in user speak for. */
function rememberLinkedId(id: number | null) {
  if (!sessionToken()) setCompanyId(id)
}

/** The company that a website tool edits, and whether it is still being looked for. */
export function useCompanyIdSearch(options: CompanyIdOptions = {}) {
  const { allowQuery = true, devDefault = 1, backendFallback = true } = options
  const location = useLocation()
  const query = new URLSearchParams(allowQuery ? location.search : '')
  const [given] = useState(asId(options.initial))
  const linkedId = given ? null : (asId(query.get('company_id')) ?? asId(query.get('cid')))
  const [ownId, setOwnId] = useState(() => given ?? getCompanyId({ allowQuery: false, devDefault }))

  const lookup = useQuery({
    queryKey: ['website', 'company-id', allowQuery, backendFallback],
    queryFn: () => lookUpCompanyId({ location: allowQuery ? location : null, backendFallback }),
    enabled: !linkedId && !ownId,
  })
  const found = lookup.data

  useEffect(() => {
    // The caller's id may come from an address too.
    if (linkedId || given) rememberLinkedId(linkedId ?? ownId)
    else if (ownId) setCompanyId(ownId)
    else if (found?.source === 'session') setCompanyId(found.id)
    else if (found) rememberLinkedId(found.id)
  }, [given, linkedId, ownId, found])

  useEffect(() => {
    function followOtherTab({ key, newValue }: StorageEvent) {
      const id = asId(newValue)
      if (key === 'company_id' && id) setOwnId(id)
    }
    window.addEventListener('storage', followOtherTab)
    return () => window.removeEventListener('storage', followOtherTab)
  }, [])

  return { companyId: linkedId ?? ownId ?? found?.id ?? null, isSearching: lookup.isLoading }
}

/** The company that a website tool edits; null while it is unknown. */
export const useCompanyId = (options?: CompanyIdOptions): number | null => useCompanyIdSearch(options).companyId
