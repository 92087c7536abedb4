import type { ReactNode } from 'react'
import { Navigate, useLocation } from 'react-router'
import { sessionToken } from '@/core/session/storedSession'

/** Shows its children to visitors with a stored session; others sign in first and come back. */
export function RequireToken({ children }: { children: ReactNode }) {
  const { pathname, search, hash } = useLocation()
  if (sessionToken()) return children
  return <Navigate replace to={`/login?next=${encodeURIComponent(pathname + search + hash)}`} />
}
