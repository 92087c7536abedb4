import { fileURLToPath } from 'node:url'
import type { Plugin } from 'vite'

const ROUTER = fileURLToPath(new URL('../../node_modules/react-router/dist/production/index.mjs', import.meta.url))

const refuse = (what: string) =>
  `() => { throw new Error('The build leaves out ${what}: see scripts/build/unusedParts.ts') }`

/** What packages keep for cases that are none of ours. Every page would load it, a twentieth of what the lightest one needs. */
const PARTS: [RegExp, string][] = [
  [
    /@mui\/material\/styles\/createThemeWithVars\.mjs$/,
    `export default ${refuse('themes as CSS variables')}; export const createGetCssVar = undefined`,
  ],
  [
    /@mui\/material\/styles\/ThemeProviderWithVars\.mjs$/,
    `export const CssVarsProvider = ${refuse('themes as CSS variables')}; export const useColorScheme = undefined, getInitColorSchemeScript = undefined, Experimental_CssVarsProvider = undefined`,
  ],
  [
    /query-core\/.*\/infiniteQueryBehavior\.js$/,
    `export const infiniteQueryBehavior = ${refuse('infinite queries')}; export const hasNextPage = undefined, hasPreviousPage = undefined`,
  ],
  // Only `withTheme` needs it.
  [/hoist-non-react-statics\/.*\.js$/, 'export default (component) => component'],
]

export const unusedParts = (): Plugin => ({
  name: 'korvanta-unused-parts',
  apply: (config, { command }) => command === 'build' && !config.build?.ssr,
  // The router's package names only its half with the developers' warnings.
  config: () => ({ resolve: { alias: { 'react-router': ROUTER } } }),
  load: (id) => PARTS.find(([part]) => part.test(id))?.[1],
})
