import { useEffect, useState } from 'react'
import { useSearchParams } from 'react-router'
import { localStore } from '@/core/storage'
import { type PayoutFilters, readPayoutView } from './payoutFilters'

const STORAGE_KEY = 'admin_payout_filters'

/** The list's filters, which outlive the page. A rep in the address goes over the stored one. */
export function usePayoutFilters() {
  const linkedRep = useSearchParams()[0].get('rep_id')
  const [view, setView] = useState(() => {
    const stored = readPayoutView(localStore.getJson(STORAGE_KEY))
    return linkedRep ? { ...stored, filters: { ...stored.filters, repId: linkedRep } } : stored
  })
  const filter = (changes: Partial<PayoutFilters>) => setView({ ...view, filters: { ...view.filters, ...changes } })

  const [followedRep, setFollowedRep] = useState(linkedRep)
  if (followedRep !== linkedRep) {
    setFollowedRep(linkedRep)
    if (linkedRep) filter({ repId: linkedRep })
  }

  useEffect(() => void localStore.set(STORAGE_KEY, JSON.stringify(view)), [view])

  return { ...view, filter, setActiveOnly: (activeOnly: boolean) => setView({ ...view, activeOnly }) }
}
