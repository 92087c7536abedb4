import { useQuery } from '@tanstack/react-query'
import { useEffect, useEffectEvent } from 'react'
import { useLocation } from 'react-router'
import { checkSession, type SessionCheck } from '@/core/session/currentUser'
import { postLoginPath } from '@/core/session/landing'
import { isSignInTab } from '@/core/session/signInTab'
import { goOnAsGuest, sessionToken } from '@/core/session/storedSession'

const nobody: SessionCheck = { user: null, refused: false }

/** Looks whether the visitor is signed in already. `home` is then where they belong instead of on this page. */
export function useSessionCheck(onRefused?: () => void): { isChecking: boolean; home?: string } {
  const { search } = useLocation()
  const { data, isPending } = useQuery({
    queryKey: ['session-check', search],
    queryFn: checkSession,
    initialData: () => (sessionToken() ? undefined : nobody),
    staleTime: Number.POSITIVE_INFINITY,
  })
  const isRefused = data?.user === null && data.refused
  const forget = useEffectEvent(() => {
    // Pages that wait for a new session keep what was typed into them, unless the old one is signed out.
    if (!isSignInTab()) goOnAsGuest()
    onRefused?.()
  })
  useEffect(() => {
    if (isRefused) forget()
  }, [isRefused])

  return {
    isChecking: isPending,
    // Pages that wait for a new session are somebody else's.
    home: data?.user && !isSignInTab() ? postLoginPath({ user: data.user, searchParams: search }) : undefined,
  }
}
