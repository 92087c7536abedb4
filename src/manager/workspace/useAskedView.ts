import { useState } from 'react'
import { type Location, useLocation, useNavigationType } from 'react-router'
import { decodeText } from '@/core/decodeText'

export const isSupportVisit = (search: string) => Boolean(new URLSearchParams(search).get('support_session'))

/** The view that an address names, which may be none that exists. */
export function viewOfAddress({ pathname, search }: Pick<Location, 'pathname' | 'search'>): string {
  if (isSupportVisit(search)) return 'website-pages'
  const segment = decodeText(pathname.split('/')[2] ?? '')
  return (segment !== 'dashboard' && segment) || new URLSearchParams(search).get('view') || '__landing__'
}

/** The view of the address, or the one shown in its place until the user next goes somewhere. */
export function useAskedView() {
  const location = useLocation()
  const isReplaced = useNavigationType() === 'REPLACE'
  const [shown, setShown] = useState<{ view: string; at: Location } | null>(null)
  if (shown && shown.at !== location) {
    // A view that keeps its tab or filter in the query has gone nowhere.
    const stays =
      isReplaced && viewOfAddress(shown.at) === viewOfAddress(location) && shown.at.search !== location.search
    setShown(stays ? { ...shown, at: location } : null)
  }
  return [shown?.view ?? viewOfAddress(location), (view: string) => setShown({ view, at: location })] as const
}
