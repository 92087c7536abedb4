import { readEarly } from '@/core/http/earlyAnswers'
import type { FirstRead } from '../routes/firstReads'
import { firstRequest } from './firstRequest'
import { matchPattern } from './matchPattern'

/** From this width on the manager's workspace has its menu beside the view. */
const WIDE = 1200

/** What the build writes into the shell page about the route table. */
export interface FirstLoads {
  /** Where each screen's `ScreenFiles` lie. */
  folder: string
  /** The back end's address, where the build knows it. */
  api: string
  primaryHost: string
  wideViews: Record<string, string>
  /** Pattern and screen, the most specific first, and the one kind of host that has it, if only one does. */
  routes: [pattern: string, screen: string, only?: string][]
}

export interface ScreenFiles {
  files: string[]
  reads: Record<string, FirstRead[] | undefined>
}

declare global {
  interface Window {
    /** Asks for all files of a screen at once. The development server has no such list. */
    preloadScreen?: (screen: string) => void
  }
}

function preload(lists: ScreenFiles[]) {
  for (const href of lists.flatMap(({ files }) => files)) {
    if (document.querySelector(`link[href="${href}"]`)) continue
    const kind = href.endsWith('.css') ? { rel: 'stylesheet' } : { rel: 'modulepreload' }
    document.head.append(Object.assign(document.createElement('link'), { ...kind, href, crossOrigin: '' }))
  }
}

/** Everything at once would be slower: React could not be compiled while the rest is still coming. */
const reactHasArrived = () =>
  new Promise<string | undefined>((resolve) => {
    const link = document.querySelector<HTMLLinkElement>('link[rel="modulepreload"][href*="/react-"]')
    if (!link || performance.getEntriesByName(link.href).length) return resolve(link?.href)
    link.addEventListener('load', () => resolve(link.href))
  })

function routeHere(routes: FirstLoads['routes'], kind: 'platform' | 'tenant') {
  for (const [pattern, screen, only = kind] of routes) {
    const params = only === kind && matchPattern(pattern, window.location.pathname)
    if (params) return { screen, params }
  }
}

/** Starts the reads and then the files of the screen that the address leads to. Nothing depends on it but speed. */
export async function preloadRoute(
  { folder, api, routes, wideViews }: FirstLoads,
  kind: 'platform' | 'tenant',
  whileWaiting: () => void,
) {
  const listOf = async (screen: string) => (await (await fetch(`${folder}/${screen}.json`)).json()) as ScreenFiles
  /** Of the screen, and of the view that a wide window shows in it. */
  function listsHere(screen: string) {
    const view = window.innerWidth >= WIDE && !window.location.search && wideViews[window.location.pathname]
    return Promise.all((view ? [screen, view] : [screen]).map(listOf))
  }
  const asked = new Set<string>()
  window.preloadScreen = (screen) => {
    if (asked.has(screen)) return
    asked.add(screen)
    listsHere(screen).then(
      (lists) => preload(lists),
      () => undefined,
    )
  }

  const isReady = reactHasArrived()
  if (kind === 'tenant') readEarly('/public/tenant', { cache: 'no-store' })
  const here = routeHere(routes, kind)
  if (!here?.screen) return
  asked.add(here.screen)
  const lists = await listsHere(here.screen)
  for (const read of api ? lists.flatMap(({ reads }) => reads[kind] ?? []) : []) {
    const request = firstRequest(read, here.params, kind)
    if (request) readEarly(api + request.path, { headers: request.headers })
  }
  setTimeout(whileWaiting)
  const react = await isReady
  preload(lists)
  if (react) await import(/* @vite-ignore */ react)
}
