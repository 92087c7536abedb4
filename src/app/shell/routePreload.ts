/** What the build writes into the shell page about the route table. */
export interface FirstLoads {
  /** Where each screen's `ScreenFiles` lie. */
  folder: string
  /** The back end's address, where the build knows it. */
  api: string
  primaryHost: string
  /** Pattern and screen, the most specific first, and the one kind of host that has it, if only one does. */
  routes: [pattern: string, screen: string, only?: string][]
}

export interface ScreenFiles {
  files: string[]
  reads: Record<string, string[] | undefined>
}

declare global {
  interface Window {
    /** Asks for all files of a screen at once. The development server has no such list. */
    preloadScreen?: (screen: string) => void
  }
}

/** The values of a pattern's `:names` in a path; null when the path is another. */
export function matchPattern(pattern: string, pathname: string): Record<string, string> | null {
  const source = pattern
    .replace(/\/\*$/, '(?:/.*)?')
    .replace(/:(\w+)/g, '(?<$1>[^/]+)')
    .replace(/\/$/, '')
  const match = pathname.match(new RegExp(`^${source}/?$`, 'i'))
  return match && { ...match.groups }
}

function preload(files: string[]) {
  for (const href of files) {
    if (document.querySelector(`link[href="${href}"]`)) continue
    const kind = href.endsWith('.css') ? { rel: 'stylesheet' } : { rel: 'modulepreload' }
    document.head.append(Object.assign(document.createElement('link'), { ...kind, href, crossOrigin: '' }))
  }
}

function startRead(address: string, init?: RequestInit) {
  const answer = fetch(address, init)
  // Whoever takes the answer handles its failure; it may also be that nobody does.
  answer.catch(() => undefined)
  window.earlyAnswers ??= new Map()
  window.earlyAnswers.set(address, answer)
  // A screen that opens much later must not be handed old news.
  setTimeout(() => window.earlyAnswers?.delete(address), 15_000)
}

/** Everything at once would be slower: React could not be compiled while the rest is still coming. */
const reactHasArrived = () =>
  new Promise<string | undefined>((resolve) => {
    const link = document.querySelector<HTMLLinkElement>('link[rel="modulepreload"][href*="/react-"]')
    if (!link || performance.getEntriesByName(link.href).length) return resolve(link?.href)
    link.addEventListener('load', () => resolve(link.href))
  })

/** Starts the reads and then the files of the screen that the address leads to. Nothing depends on it but speed. */
export async function preloadRoute(
  { folder, api, routes }: FirstLoads,
  kind: 'platform' | 'tenant',
  isSignedIn: boolean,
  whileWaiting: () => void,
) {
  const filesOf = async (screen: string) => (await (await fetch(`${folder}/${screen}.json`)).json()) as ScreenFiles
  const asked = new Set<string>()
  window.preloadScreen = (screen) => {
    if (asked.has(screen)) return
    asked.add(screen)
    filesOf(screen).then(
      ({ files }) => preload(files),
      () => undefined,
    )
  }

  const isReady = reactHasArrived()
  if (kind === 'tenant') startRead('/public/tenant', { cache: 'no-store' })
  for (const [pattern, screen, only = kind] of routes) {
    const params = only === kind && matchPattern(pattern, window.location.pathname)
    if (!params) continue
    if (!screen) return
    asked.add(screen)
    const { files, reads } = await filesOf(screen)
    const headers = kind === 'tenant' ? { 'X-Public-Host': window.location.hostname } : undefined
    if (api && !isSignedIn)
      for (const path of reads[kind] ?? [])
        startRead(api + path.replace(/:(\w+)/g, (_, name) => params[name] ?? ''), { headers })
    setTimeout(whileWaiting)
    const react = await isReady
    preload(files)
    if (react) await import(/* @vite-ignore */ react)
    return
  }
}
