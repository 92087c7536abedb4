import type { Location } from 'react-router'
import { decodeText } from '@/core/decodeText'

export const isSupportVisit = (search: string) => Boolean(new URLSearchParams(search).get('support_session'))

/** The view that an address names, which may be none that exists. */
export function viewOfAddress({ pathname, search }: Pick<Location, 'pathname' | 'search'>): string {
  if (isSupportVisit(search)) return 'website-pages'
  const segment = decodeText(pathname.split('/')[2] ?? '')
  return (segment !== 'dashboard' && segment) || new URLSearchParams(search).get('view') || '__landing__'
}
