import { type Rolldown, runnerImport } from 'vite'
import type { RouteGroup } from '../../src/app/routes/routeTable.ts'
import { alias } from '../alias.ts'
import { type RankedRoute, rankedRoutes } from './rankedRoutes.ts'

/** A table of `src/app/routes`, read from its source while the build runs. */
export const fromSource = async <Module>(file: string) =>
  (await runnerImport<Module>(`./src/app/routes/${file}.ts`, { resolve: { alias } })).module

export const readRoutes = async () =>
  rankedRoutes((await fromSource<{ routeTable: RouteGroup[] }>('routeTable')).routeTable)

const frameOf = ({ backOffice, layout }: RouteGroup) =>
  backOffice ? ['BackOfficeTheme', 'SiteHeader'] : layout ? ['SiteHeader', 'SiteFooter'] : []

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

/** Finds the module of a route's screen, and all that its first view begins with: outer screens and frame too. */
export function routeModules(context: Rolldown.PluginContext) {
  const lazy = lazyModules(context)
  return ({ screens, group }: RankedRoute) => ({
    screen: lazy.get(screens.at(-1) ?? ''),
    all: [...screens, ...frameOf(group)].flatMap((name) => lazy.get(name) ?? []),
  })
}
