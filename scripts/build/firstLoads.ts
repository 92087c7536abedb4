import { createHash } from 'node:crypto'
import type { Plugin, Rolldown } from 'vite'
import type * as FirstReads from '../../src/app/routes/firstReads.ts'
import type { FirstLoads, ScreenFiles } from '../../src/app/shell/routePreload.ts'
import { buildSettings } from '../../src/core/settings.ts'
import { fromSource, modulesNamed, readRoutes, routeModules } from './routeSource.ts'
import { inlineScript } from './shellScripts.ts'

type Chunk = Rolldown.OutputChunk

/** These chunks with all that they import, and their styles. */
function filesOf(start: (Chunk | undefined)[], bundle: Rolldown.OutputBundle): Set<string> {
  const files = new Set<string>()
  const visit = (chunk: Rolldown.OutputBundle[string] | undefined) => {
    if (chunk?.type !== 'chunk' || files.has(chunk.fileName)) return
    files.add(chunk.fileName)
    for (const name of chunk.imports) visit(bundle[name])
    for (const name of chunk.viteMetadata?.importedCss ?? []) files.add(name)
  }
  start.forEach(visit)
  return files
}

/**
 * Writes for every screen of the route table a small list of its files and first reads, and into the shell page the script
 * that acts on the list of the address's screen. Everything comes from the table and the bundle's own graph.
 */
export function firstLoads(): Plugin {
  let env: Record<string, string | undefined> = {}
  let loads: FirstLoads
  /** Screens that no tenant's visitor opens: the lists of their files stay out of the code that everybody loads. */
  const listedApart = new Set<string>()

  return {
    name: 'korvanta-first-loads',
    apply: (config, { command }) => command === 'build' && !config.build?.ssr,
    config: () => ({
      build: {
        modulePreload: {
          polyfill: false,
          resolveDependencies: (file, needed) => (listedApart.has(file) ? [] : needed),
        },
      },
    }),
    configResolved(config) {
      env = config.env
    },
    generateBundle: {
      order: 'pre',
      async handler(_options, bundle) {
        const { firstReads, wideViews } = await fromSource<typeof FirstReads>('firstReads')
        const chunks = Object.values(bundle).filter((file) => file.type === 'chunk')
        const chunkOf = new Map(chunks.flatMap((chunk) => chunk.moduleIds.map((id) => [id, chunk])))
        const modulesOf = await routeModules(this)
        const atStart = filesOf(
          chunks.filter(({ isEntry }) => isEntry),
          bundle,
        )
        const routes = await readRoutes()

        const lists = new Map<string, ScreenFiles>()
        const list = (screen: string, modules: string[]) =>
          lists.set(screen, {
            files: [
              ...filesOf(
                modules.map((id) => chunkOf.get(id)),
                bundle,
              ),
            ]
              .filter((file) => !atStart.has(file))
              .map((file) => `/${file}`),
            reads: { platform: firstReads.platform[screen], tenant: firstReads.tenant[screen] },
          })
        for (const route of routes) {
          const { screens, group } = route
          const modules = modulesOf(route)
          const screen = screens.at(-1) ?? ''
          const chunk = chunkOf.get(modules.screen ?? '')
          if (!chunk) continue
          if (group.backOffice || group.layout) listedApart.add(chunk.fileName)
          list(screen, modules.all)
        }
        for (const view of Object.values(wideViews)) list(view, modulesNamed(this, view))

        const version = createHash('sha256')
          .update(JSON.stringify([...lists]))
          .digest('hex')
          .slice(0, 8)
        const folder = `assets/screens-${version}`
        for (const [screen, list] of lists)
          this.emitFile({ type: 'asset', fileName: `${folder}/${screen}.json`, source: JSON.stringify(list) })
        loads = {
          folder: `/${folder}`,
          api: (env.VITE_ALTERNATIVE_API_URL || env.VITE_API_URL || '').replace(/\/$/, ''),
          wideViews,
          primaryHost: env.VITE_PRIMARY_HOST || buildSettings.primaryHost,
          routes: routes.map(({ pattern, screens, group: { only } }) => {
            const screen = lists.has(screens.at(-1) ?? '') ? (screens.at(-1) as string) : ''
            return only ? [pattern, screen, only] : [pattern, screen]
          }),
        }
      },
    },
    transformIndexHtml: {
      order: 'post',
      async handler(html) {
        const code = (await inlineScript('firstLoad')).replace('FIRST_LOADS', () => JSON.stringify(loads))
        // Behind the links that it watches, and before the first style sheet, which would hold it up.
        return html.replace(/<link rel="stylesheet"|<\/head>/, (next) => `<script>${code}</script>\n${next}`)
      },
    },
  }
}
