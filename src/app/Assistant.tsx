/*
 * Decides whether the chat widget appears on the current page and with which settings. Nothing is
 * fetched or drawn until the page has loaded and a short wait has passed; then a tenant's settings
 * are queried, while a page without a tenant passes null to the widget. Suppression hides the
 * widget but does not hold back the query.
 */
import { useQuery } from '@tanstack/react-query'
import { Suspense, useEffect, useState } from 'react'
import { useLocation } from 'react-router'
import { classifyHost } from '@/core/hosts/hosts'
import { publicSiteApi } from '@/core/http/endpoints/publicSiteApi'
import { isNativeShell } from '@/core/platform/nativeShell'
import { ChatAssistantWidget } from '@/public_site/shared/ChatAssistantWidget'
import type { ChatbotConfig } from '@/public_site/shared/chatbotSettings'
import { showsAssistant } from './showsAssistant'
import { useSuppression } from './useSuppression'

async function loadConfig(tenantSlug: string): Promise<ChatbotConfig | null> {
  const ofSlug = () => publicSiteApi.getChatbotConfig<ChatbotConfig>(tenantSlug)
  // On a custom host the settings are looked up by host first, and by slug if that request fails.
  const config =
    classifyHost() === 'custom' ? publicSiteApi.getChatbotConfigByHost<ChatbotConfig>().catch(ofSlug) : ofSlug()
  // A TanStack Query function must not resolve to undefined, so an empty answer becomes null.
  return (await config) || null
}

/** The chat assistant, on the pages where it belongs. */
export function Assistant({ tenantSlug, isEmbed }: { tenantSlug: string; isEmbed: boolean }) {
  const { pathname } = useLocation()
  const isSuppressed = useSuppression()
  const isPageReady = useIsPageReady()
  const page = { pathname, tenantSlug, isEmbed, isNative: isNativeShell() }
  // The slug in the key keeps tenants' settings apart. `isEnabled` is passed as true here because
  // the real value is in the settings still to be fetched.
  const { data: config } = useQuery({
    queryKey: ['chat-assistant', tenantSlug],
    queryFn: () => loadConfig(tenantSlug),
    enabled: isPageReady && Boolean(tenantSlug) && showsAssistant({ ...page, isEnabled: true }),
  })

  if (!isPageReady || isSuppressed || !showsAssistant({ ...page, isEnabled: config?.enabled === true })) return null
  return (
    <Suspense>
      <ChatAssistantWidget companySlug={tenantSlug} config={tenantSlug ? config : null} />
    </Suspense>
  )
}

/** Becomes true when the page's own content has had its turn on the network. */
function useIsPageReady() {
  const [isReady, setIsReady] = useState(false)
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>
    const wait = () => {
      timer = setTimeout(() => setIsReady(true), 1500)
    }
    // The load event does not come again for a document that is already complete, so the wait then
    // starts at once.
    if (document.readyState === 'complete') wait()
    else window.addEventListener('load', wait, { once: true })
    // Unmounting can come before the load event or during the wait, so both are undone.
    return () => {
      clearTimeout(timer)
      window.removeEventListener('load', wait)
    }
  }, [])
  return isReady
}
