import { type Rolldown, runnerImport } from 'vite'
import type * as PageRules from '../../src/app/pageRules.ts'
import type { RouteGroup } from '../../src/app/routes/routeTable.ts'
import { alias } from '../alias.ts'
import { type RankedRoute, rankedRoutes } from './rankedRoutes.ts'

/** A table of `src/app/routes`, read from its source while the build runs. */
export const fromSource = async <Module>(file: string) =>
  (await runnerImport<Module>(`./src/app/routes/${file}.ts`, { resolve: { alias } })).module

export const readRoutes = async () =>
  rankedRoutes((await fromSource<{ routeTable: RouteGroup[] }>('routeTable')).routeTable)

/**
 * The platform's header frames a page that may stand in a tenant's site only when its address names none. Above a back
 * office's screen it comes while that is being drawn.
 */
async function frames() {
  const { showsSiteChrome } = await fromSource<typeof PageRules>('../pageRules')
  const page = { host: 'primary', search: '?site=named', tenantSlug: '', isEmbed: false, isNative: false } as const
  return ({ pattern, group: { backOffice, layout } }: RankedRoute) => [
    ...(backOffice ? ['BackOfficeTheme'] : []),
    ...(!backOffice && layout && showsSiteChrome({ ...page, pathname: pattern }) ? ['SiteHeader'] : []),
    ...(layout ? ['SiteFooter'] : []),
  ]
}

/** The modules that the application's start imports on demand, by the names that they export. */
function lazyModules(context: Rolldown.PluginContext): Map<string, string> {
  const found = new Map<string, string>()
  for (const id of context.getModuleIds()) {
    const { dynamicImporters = [], exports = [] } = context.getModuleInfo(id) ?? {}
    if (dynamicImporters.some((importer) => importer.includes('/src/app/')))
      for (const name of exports) found.set(name, id)
  }
  return found
}

/** The module of a view that a screen loads on demand. */
export const modulesNamed = (context: Rolldown.PluginContext, ...names: string[]) =>
  names.flatMap((name) => lazyModules(context).get(name) ?? [])

/** Finds the module of a route's screen, and all that its first view begins with: outer screens and frame too. */
export async function routeModules(context: Rolldown.PluginContext) {
  const lazy = lazyModules(context)
  const frameOf = await frames()
  return (route: RankedRoute) => ({
    screen: lazy.get(route.screens.at(-1) ?? ''),
    all: [...route.screens, ...frameOf(route)].flatMap((name) => lazy.get(name) ?? []),
  })
}
