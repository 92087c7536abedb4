import { type ReactNode, StrictMode } from 'react'
import { classifyHost } from '@/core/hosts/hosts'
import { createQueryClient } from '@/core/http/queryClient'
import { currentLanguage, setCurrentLanguage } from '@/core/i18n/currentLanguage'
import { analytics } from '@/core/platform/analytics'
import { buildSettings } from '@/core/settings'
import { localStore } from '@/core/storage'
import { heldPage } from '@/core/ui/heldPage'
import { App } from './App'
import './fonts.css'
import './rightToLeft.css'
import { loadScreensAt } from './routeObjects'
import { messageOf } from './shell/resizeObserverNoise'
import { SiteFooter, SiteHeader } from './siteChrome'
import { createRoot } from './startup/reactDom'
import { readAhead } from './startup/readAhead'
import { resizeObserverErrorFilter } from './startup/resizeObserverErrorFilter'

setCurrentLanguage(currentLanguage())
resizeObserverErrorFilter()
analytics.initialise()
heldPage.watch()

// The payment provider's library loads when a card form opens; the form itself tells when it does not come.
window.addEventListener('unhandledrejection', (event) => {
  if (messageOf(event.reason).includes('Failed to load Stripe.js')) event.preventDefault()
})

const queryClient = createQueryClient()

async function loadFirstView() {
  const isOwnDomain = classifyHost() === 'custom'
  const queries = await loadScreensAt(isOwnDomain ? 'tenant' : 'platform', window.location)
  // They need the tenant's name, which a domain of the tenant's own does not tell.
  if (!isOwnDomain) await readAhead(queryClient, queries)
  // A finished page has its header and footer, so the one that takes its place must have them too.
  if (document.querySelector('#prerendered .MuiAppBar-root'))
    await Promise.all([SiteHeader.preload(), SiteFooter.preload()])
}

async function start() {
  const element = document.getElementById('root')
  if (!element) return
  const firstView = loadFirstView()
  const wantsV2 = buildSettings.themeV2 || localStore.get('korvanta_theme_version') === 'v2'
  const BaseThemeV2 = wantsV2 && (await import('./BaseThemeV2').catch(() => undefined))?.BaseThemeV2
  const root = createRoot(element)
  const show = (app: ReactNode) =>
    root.render(<StrictMode>{BaseThemeV2 ? <BaseThemeV2>{app}</BaseThemeV2> : app}</StrictMode>)

  // Theme and tenant are settled while the screen's code is still on its way.
  show(<App awaitsScreen queryClient={queryClient} />)
  await firstView
  show(<App queryClient={queryClient} />)
}

void start()
