/*
 * Keeps the filters and the active-only switch in one state, stores it on each change and also
 * puts the filters into the history entry. At the start the stored view comes first, the linked
 * rep goes over it, and the history entry's filters go over both.
 */
import { useEffect, useState } from 'react'
import { useLocation, useNavigate } from 'react-router'
import { localStore } from '@/core/storage'
import { type PayoutFilters, readPayoutView } from './payoutFilters'

const STORAGE_KEY = 'admin_payout_filters'

/** The list's filters, which outlive the page. A rep in the address goes over the stored one, and Back finds all as it was. */
export function usePayoutFilters() {
  const navigate = useNavigate()
  const { search, state } = useLocation()
  const linkedRep = new URLSearchParams(search).get('rep_id')
  const [view, setView] = useState(() => {
    const { filters, activeOnly } = readPayoutView(localStore.getJson(STORAGE_KEY))
    return { filters: { ...filters, ...(linkedRep && { repId: linkedRep }), ...state } as PayoutFilters, activeOnly }
  })

  function filter(changes: Partial<PayoutFilters>) {
    const filters = { ...view.filters, ...changes }
    setView({ ...view, filters })
    // Replacing the entry keeps each keystroke from becoming a step of Back.
    void navigate({ search }, { replace: true, state: filters })
  }

  const [followedRep, setFollowedRep] = useState(linkedRep)
  // Takes over a rep linked while the page is open, once per change of link, so that a later
  // choice by hand stays.
  if (followedRep !== linkedRep) {
    setFollowedRep(linkedRep)
    if (linkedRep) setView({ ...view, filters: { ...view.filters, repId: linkedRep } })
  }

  useEffect(() => void localStore.set(STORAGE_KEY, JSON.stringify(view)), [view])

  return { ...view, filter, setActiveOnly: (activeOnly: boolean) => setView({ ...view, activeOnly }) }
}
