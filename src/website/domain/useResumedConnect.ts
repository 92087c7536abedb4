/*
 * Resumes a registrar session named in the page's address. It waits until the domain is loaded,
 * sends the session's id through `perform`, and takes the parameter out of the address without
 * waiting for the answer. The caller learns of success through `onResumed`.
 */
import { useEffect, useEffectEvent } from 'react'
import { useSearchParams } from 'react-router'
import { domainSettingsTexts } from '@/core/i18n/resources/en/management.domainSettings'
import { useTexts } from '@/core/i18n/useTexts'
import { notify } from '@/core/ui/notify'
import type { CustomDomain } from './useCustomDomain'

const PARAMETER = 'domain_connect_session'

/** Takes up the session that the registrar's consent page names when it sends the manager back. */
export function useResumedConnect(domain: CustomDomain, onResumed: () => void) {
  const { notifications } = useTexts(domainSettingsTexts)
  const [query, setQuery] = useSearchParams()
  const sessionId = domain.isLoaded && query.get(PARAMETER)

  // An effect event sees the latest query and callbacks without being a dependency, so the effect
  // below runs for a new id and not on every render.
  const resume = useEffectEvent((id: string) => {
    domain.perform({
      key: 'connect_resume',
      send: () => domain.fetchDomainConnectSession(id),
      failureText: notifications.resumeFailed,
      onDone() {
        notify(notifications.connectResumed, { variant: 'info' })
        onResumed()
      },
    })
    // Other parameters stay. Replacing the history entry means that neither a reload nor the back
    // button starts the session again.
    const rest = new URLSearchParams(query)
    rest.delete(PARAMETER)
    setQuery(rest, { replace: true })
  })

  useEffect(() => {
    if (sessionId) resume(sessionId)
  }, [sessionId])
}
