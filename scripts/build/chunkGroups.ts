import type { Plugin, Rolldown } from 'vite'
import { matchPattern } from '../../src/app/shell/matchPattern.ts'
import { type SlowPhonePage, slowPhonePages } from '../slowPhonePages.ts'
import { readRoutes, routeModules } from './routeSource.ts'

type Graph = Pick<Rolldown.PluginContext, 'getModuleInfo'>

/** Packages too large to be taken along by a neighbor that does not need them. */
const HEAVY = [
  /\/luxon\//,
  /\/@popperjs\//,
  /\/Modal\/Modal\./,
  /\/InputBase\/InputBase\./,
  /\/Tabs\/Tabs\./,
  /\/Popover\/Popover\./,
]

/** Their packages' index imports them for everybody, and few pages use them. */
const SELDOM_USED = /\/(useQueries|queriesObserver|useMutationState|useIsFetching|usePrefetchQuery|enhance\w+)\.m?js$/

/** A module and all that it imports at once. */
function reachedFrom(start: string, graph: Graph): Set<string> {
  const reached = new Set([start])
  for (const id of reached)
    for (const imported of graph.getModuleInfo(id)?.importedIds ?? [])
      if (!SELDOM_USED.test(imported)) reached.add(imported)
  return reached
}

/** A screen's module and those that nothing else imports: they are one chunk anyway. */
function ownModules(start: string, graph: Graph): Set<string> {
  const own = new Set([start])
  for (const id of own)
    for (const imported of graph.getModuleInfo(id)?.importedIds ?? [])
      if (graph.getModuleInfo(imported)?.importers.every((importer) => own.has(importer))) own.add(imported)
  return own
}

/** The share of the pages whose common needs are taken along by all. */
const MOST = 0.7

/** It loads more than any other page that a stranger opens, and has room for nothing that it does not need. */
const CANDIDATE: Pick<SlowPhonePage, 'path' | 'host'> = { path: '/apply/token' }

const areaOf = (id: string) => (id.includes('/node_modules/') ? undefined : id.match(/.*\/src\/(?!core\/)(\w+)\//)?.[1])

const asLetters = (flags: boolean[]) => Number.parseInt(flags.map(Number).join(''), 2).toString(36)

/** What each of the slow phone's pages begins with: its screens and their frame. */
async function firstModules(context: Rolldown.PluginContext): Promise<string[][]> {
  const routes = await readRoutes()
  const modulesOf = await routeModules(context)
  const found = [...slowPhonePages, CANDIDATE].map(({ path, host }) => {
    const kind = host ? 'tenant' : 'platform'
    const [pathname = ''] = path.split('?')
    const route = routes.find(({ pattern, group: { only = kind } }) => only === kind && matchPattern(pattern, pathname))
    return route ? modulesOf(route).all : []
  })
  // The same page may be there for another host or width.
  return [...new Map(found.map((starts) => [starts.join(), starts])).values()]
}

/** A chunk's name for each module that these pages share: those that the same pages need travel together. */
function namesByNeed(pages: string[][], graph: Graph): Map<string, string> {
  const needs = pages.map((starts) => new Set(starts.flatMap((start) => [...reachedFrom(start, graph)])))
  const own = new Set(pages.flat().flatMap((start) => [...ownModules(start, graph)]))
  const shared = new Set(needs.flatMap((need) => [...need]).filter((id) => !own.has(id)))

  const nameOf = (id: string) => {
    // What a module imports is in its name too: so a chunk takes no area and no heavy package along that one of its
    // modules would not, and no two chunks can import each other.
    const imports = [...reachedFrom(id, graph)]
    const needed = needs.map((need) => need.has(id))
    // What most of the pages need travels with what all need.
    if (needed.filter(Boolean).length >= pages.length * MOST) needed.fill(true)
    const areas = new Set(imports.flatMap((imported) => areaOf(imported) ?? []))
    const weight = HEAVY.map((heavy) => imports.some((imported) => heavy.test(imported)))
    return ['shared', ...[...areas].sort(), asLetters([...weight, ...needed])].join('-')
  }
  return new Map([...shared].map((id) => [id, nameOf(id)]))
}

/** A screen waits for one section after the other: those of an area come at once. English comes with the code. */
const TEXTS = /(?<=resources\/)(?!en)\w\w\/(kit|manager\.visualBuilder|manager|settings|management)(?=\.)/

/**
 * Code that travels together: a hundred files of half a kilobyte cost a slow phone more than their bytes. None of the slow
 * phone's pages gets a module that it does not import; other pages may, and `budgets.json` bounds that.
 */
export function chunkGroups(): Plugin {
  let names = new Map<string, string>()
  const groups: Rolldown.CodeSplittingGroup[] = [
    // The shell page watches for this one by its name.
    { name: 'react', test: /node_modules\/(react|react-dom|scheduler)\/|\/startup\/reactDom\./, priority: 3 },
    { name: 'start', tags: ['$initial'], priority: 2 },
    { name: (id) => names.get(id), debugName: 'by need', includeDependenciesRecursively: false, priority: 1 },
    // Whoever needs a field's texts needs what reads its value.
    { name: 'dates', test: /\/(en\/kit\.dates|dates\/parseDateText)\.ts/, includeDependenciesRecursively: false },
    { name: (id) => id.match(TEXTS)?.[0], debugName: 'texts', includeDependenciesRecursively: false },
  ]
  return {
    name: 'korvanta-chunk-groups',
    apply: (config, { command }) => command === 'build' && !config.build?.ssr,
    config: () => ({ build: { rolldownOptions: { output: { codeSplitting: { groups } } } } }),
    async buildEnd() {
      names = namesByNeed(await firstModules(this), this)
    },
  }
}
