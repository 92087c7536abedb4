import { classifyHost } from '@/core/hosts/hosts'
import { localStore } from '@/core/storage'
import { type FirstLoads, preloadRoute } from './routePreload'
import { warmUp } from './warmUp'

/** Filled in by the build, once the bundle's files are known. */
declare const FIRST_LOADS: FirstLoads

const loads = FIRST_LOADS
const kind = classifyHost(window.location.host, loads.primaryHost) === 'custom' ? 'tenant' : 'platform'
const isSignedIn = Boolean(localStore.get('token'))

// A finished page is the one that a guest sees, in English and in the first palette; anybody else would see it change.
const seesOtherPage =
  kind === 'tenant' ||
  isSignedIn ||
  (localStore.get('theme') ?? 'cool') !== 'cool' ||
  (localStore.get('korvanta_lang') ?? 'en') !== 'en' ||
  /[?&](embed|mode|dialog)=/.test(window.location.search)
if (seesOtherPage) document.documentElement.classList.add('no-prerender')

// A finished page has better use for the processor.
const whileWaiting = () => (seesOtherPage || !document.getElementById('prerendered')) && warmUp()

preloadRoute(loads, kind, whileWaiting).catch(() => undefined)
