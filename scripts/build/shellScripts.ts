/*
 * Bundles small scripts one by one and pastes them into the HTML, together with the marketing
 * origin. Each script is built when a page first names it and then kept by name; a change in the
 * shell folder empties that store, so the next page gets new code.
 */
import { build, type Plugin } from 'vite'
import { buildSettings } from '../../src/core/settings.ts'
import { alias } from '../alias.ts'

/**
 * Puts the small scripts that must run before the application's bundle into the page itself: each
 * `<!-- shell: name -->` in index.html becomes an inline script built from src/app/shell/name.ts.
 */
export function shellScripts(): Plugin {
  // Holds promises, not text, so pages transformed at the same time share one build.
  const built = new Map<string, Promise<string>>()
  let marketingOrigin = buildSettings.marketingOrigin
  return {
    name: 'korvanta-shell-scripts',
    configResolved({ env }) {
      marketingOrigin = env.VITE_MARKETING_ORIGIN || marketingOrigin
    },
    transformIndexHtml: {
      order: 'pre',
      async handler(html) {
        const names = [...html.matchAll(/<!-- shell: (\w+) -->/g)].map((match) => match[1] as string)
        let page = html.replaceAll('%MARKETING_ORIGIN%', marketingOrigin.replace(/\/+$/, ''))
        for (const name of names) {
          if (!built.has(name)) built.set(name, inlineScript(name))
          const code = await built.get(name)
          // A function as replacement keeps any `$&` in the script's code as it is.
          page = page.replace(`<!-- shell: ${name} -->`, () => `<script>${code}</script>`)
        }
        return page
      },
    },
    handleHotUpdate({ file }) {
      if (file.includes('/src/app/shell/')) built.clear()
    },
  }
}

export async function inlineScript(name: string): Promise<string> {
  const result = await build({
    configFile: false,
    logLevel: 'error',
    resolve: { alias },
    build: {
      write: false,
      target: 'es2020',
      modulePreload: false,
      lib: { entry: `src/app/shell/${name}.ts`, formats: ['iife'], name: '_' },
    },
  })
  const output = Array.isArray(result) ? result[0] : result
  if (!output || !('output' in output)) throw new Error(`No script was built for ${name}`)
  // A `</script>` inside a string would end the inline element early; `<\/` means the same to
  // JavaScript but not to the HTML parser.
  return output.output[0].code.trim().replaceAll('</', '<\\/')
}
