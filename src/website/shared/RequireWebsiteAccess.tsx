import { type ReactNode, useState } from 'react'
import { Navigate, useLocation } from 'react-router'
import { sessionToken } from '@/core/session/storedSession'
import { useSupportSession } from './supportSession'

/** Around a website tool's route: without a session or a support session, it leads to the sign-in and back. */
export function RequireWebsiteAccess({ children }: { children: ReactNode }) {
  const { pathname, search, hash } = useLocation()
  const supportSession = useSupportSession()
  // Judged once: a sign-out in another tab must not close a tool that holds unsaved work.
  const [isAllowed] = useState(() => Boolean(supportSession || sessionToken()))
  return isAllowed ? children : <Navigate replace to={`/login?next=${encodeURIComponent(pathname + search + hash)}`} />
}
