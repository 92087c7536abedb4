import { useState } from 'react'
import { useLocation, useNavigate, useNavigationType } from 'react-router'
import { notifyCandidate } from '../portal/notifyCandidate'
import { emptyJobFilters, type JobFilters, type PagingParam, readJobFilters, withJobFilters } from './jobFilters'

/**
 * The list's filters, mirrored in the address. They are held here because the address follows a moment later and trims what
 * was typed; a link or the back button hands the lead to the address again.
 */
export function useJobFilters(pagingParam: PagingParam) {
  const { key, search } = useLocation()
  const navigate = useNavigate()
  const isOwnRewrite = useNavigationType() === 'REPLACE'
  const [filters, setFilters] = useState(() => readJobFilters(search, pagingParam))
  const [readAt, setReadAt] = useState(key)
  if (readAt !== key) {
    setReadAt(key)
    if (!isOwnRewrite) setFilters(readJobFilters(search, pagingParam))
  }

  /** Every change but that of the page itself leads to the first page. */
  function change(changes: Partial<JobFilters>) {
    const changed = { ...filters, page: 1, ...changes }
    setFilters(changed)
    void navigate({ search: `?${withJobFilters(search, changed, pagingParam)}` }, { replace: true })
  }

  function clear() {
    change(emptyJobFilters)
    notifyCandidate('info', 'Filters cleared.', 2500)
    window.scrollTo({ top: 0, behavior: 'smooth' })
  }

  return { filters, change, clear }
}

export type JobFiltering = ReturnType<typeof useJobFilters>
