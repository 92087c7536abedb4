/*
 * Draws nothing and follows the route. A new page is sent to analytics at once and to the back end
 * after a short delay; a timer, a return to visibility and window focus prompt heartbeats in
 * between. Both kinds of report go through `ping`, which needs a staff session, and the time of
 * its last success spaces the heartbeats.
 */
import { useCallback, useEffect, useRef } from 'react'
import { useLocation } from 'react-router'
import { apiClient } from '@/core/http/apiClient'
import { analytics } from '@/core/platform/analytics'
import { withoutTokens } from '@/core/platform/withoutTokens'
import { isStaffSession, TELEMETRY_KEYS } from '@/core/session/staffSession'
import { sessionToken } from '@/core/session/storedSession'
import { sessionStore } from '@/core/storage'

const ROUTE_CHANGE_DELAY = 450
const HEARTBEAT_CHECK = 30_000
/**
 * Six checks take 180 s, but the spacing counts from the answer, which comes a little after its
 * check. The spare second lets the sixth check qualify instead of the seventh.
 */
const HEARTBEAT_SPACING = 179_000

const CONVERSION_EVENTS: Record<string, string> = { '/register': 'signup_start', '/demo': 'demo_request' }

/** One id a tab and signed-in account; another account in the same tab gets another id. */
function getTelemetrySessionId(): string {
  const token = sessionToken()
  if (!token) return ''
  // The whole token is not copied into this key; a token that differs at either end gets a new id.
  const signature = `${token.slice(0, 12)}:${token.slice(-12)}`
  const known = sessionStore.get(TELEMETRY_KEYS.sessionId)
  if (known && sessionStore.get(TELEMETRY_KEYS.tokenSignature) === signature) return known
  // Browsers offer `randomUUID` only in secure contexts, so a page on plain HTTP builds its id
  // from the time and a random part.
  const id = crypto.randomUUID?.() ?? `sess_${Date.now()}_${Math.random().toString(36).slice(2, 12)}`
  sessionStore.set(TELEMETRY_KEYS.sessionId, id)
  sessionStore.set(TELEMETRY_KEYS.tokenSignature, signature)
  return id
}

const isVisible = () => document.visibilityState === 'visible'

function countPing(ok: boolean) {
  const key = ok ? TELEMETRY_KEYS.okCount : TELEMETRY_KEYS.failCount
  // A count not yet stored reads as 0, so the first ping makes it 1.
  sessionStore.set(key, String(Number(sessionStore.get(key)) + 1))
  const okCount = Number(sessionStore.get(TELEMETRY_KEYS.okCount))
  const failCount = Number(sessionStore.get(TELEMETRY_KEYS.failCount))
  window.dispatchEvent(new CustomEvent('telemetry:ping-status', { detail: { okCount, failCount, ok } }))
}

/** Reports page views to web analytics, and to the back end which page a signed-in staff member is on. */
export function TelemetryPinger() {
  const { pathname, search, hash } = useLocation()
  const page = withoutTokens(pathname + search)
  const lastPage = useRef('')
  // Zero makes a heartbeat due at the first check. A failed ping leaves the time as it was, so a
  // later check tries again.
  const lastSuccess = useRef(0)

  const ping = useCallback(
    async (source: 'route_change' | 'heartbeat') => {
      const session_id = isStaffSession() ? getTelemetrySessionId() : ''
      // An empty id means no staff session. Only heartbeats need a visible tab; a change of route
      // is reported from a hidden one too.
      if (!session_id || (source === 'heartbeat' && !isVisible())) return
      try {
        await apiClient.post('/telemetry/ping', { source, page, session_id })
        lastSuccess.current = Date.now()
        countPing(true)
      } catch {
        countPing(false)
      }
    },
    [page],
  )

  // In development React mounts everything twice; the first page is to be reported all the same.
  useEffect(
    () => () => {
      // The ref outlives that first unmount, which also cancels the waiting ping, so without this
      // reset the second mount would return early and send none.
      lastPage.current = ''
    },
    [],
  )

  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of fragment alone also cancels a waiting ping
  useEffect(() => {
    if (page === lastPage.current) return
    lastPage.current = page
    analytics.pageView(page, document.title)
    const conversion = CONVERSION_EVENTS[pathname]
    if (conversion) analytics.event(conversion, page)
    // A page left within 450 ms, such as one that redirects, cancels its ping, though its page
    // view has already gone to analytics.
    const timer = setTimeout(() => void ping('route_change'), ROUTE_CHANGE_DELAY)
    return () => clearTimeout(timer)
  }, [page, pathname, hash, ping])

  useEffect(() => {
    const beat = () => {
      if (isVisible() && Date.now() - lastSuccess.current >= HEARTBEAT_SPACING) void ping('heartbeat')
    }
    const timer = setInterval(beat, HEARTBEAT_CHECK)
    document.addEventListener('visibilitychange', beat)
    window.addEventListener('focus', beat)
    return () => {
      clearInterval(timer)
      document.removeEventListener('visibilitychange', beat)
      window.removeEventListener('focus', beat)
    }
  }, [ping])

  return null
}
