import { existsSync } from 'node:fs'
import { dirname, resolve } from 'node:path'
import type { Plugin } from 'vitest/config'
import { alias } from './alias.ts'

const OWN_IMPORT = /(?:from |import |import\()\s*'((?:\.{1,2}|@|@sandbox)\/[^']+)'/g
const ENDINGS = ['', '.ts', '.tsx', '/index.ts', '/index.tsx']

function pathOf(specifier: string, importer: string): string {
  const [first = '', ...rest] = specifier.split('/')
  return resolve(alias[first as keyof typeof alias] ?? resolve(dirname(importer), first), ...rest)
}

/**
 * Vitest keeps a compiled module until its own text changes, with the files that its imports led to. This makes those
 * files part of the key, so that renaming `notes.ts` to `notes.tsx` does not leave its importers broken.
 */
export function testModuleCache(): Plugin {
  return {
    name: 'korvanta-test-module-cache',
    configureVitest({ experimental_defineCacheKeyGenerator }) {
      experimental_defineCacheKeyGenerator(({ id, sourceCode }) =>
        [...sourceCode.matchAll(OWN_IMPORT)]
          .map(([, specifier = '']) => ENDINGS.filter((ending) => existsSync(pathOf(specifier, id) + ending)))
          .join(' '),
      )
    },
  }
}
