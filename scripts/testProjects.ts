/*
 * Divides the test files of two folders among three Vitest projects, after reading the text of
 * each. Files that replace modules keep Vitest's default isolation, while the others share their
 * environment with `isolate: false`.
 */
import { readdirSync, readFileSync } from 'node:fs'
import type { TestProjectInlineConfiguration } from 'vitest/config'

const FOLDERS = ['src', 'sandbox']
const ASKS_FOR_PAGE = /@vitest-environment jsdom/
/** A replaced module would stay replaced for the next file of the same process. */
const REPLACES_MODULES = /\bvi\.(mock|doMock|unmock|doUnmock)\(/

function testFiles() {
  return FOLDERS.flatMap((folder) =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' })
      .filter((name) => /\.test\.tsx?$/.test(name))
      .map((name) => `${folder}/${name.replaceAll('\\', '/')}`),
  ).map((path) => ({ path, source: readFileSync(path, 'utf8') }))
}

/** How each test file runs follows from its name and its text. */
export function testProjects(): TestProjectInlineConfiguration[] {
  const files = testFiles()
  const holding = (pattern: RegExp) => files.filter(({ source }) => pattern.test(source)).map(({ path }) => path)
  const named = (extension: string) => FOLDERS.map((folder) => `${folder}/**/*.test.${extension}`)
  const isolated = holding(REPLACES_MODULES)
  const withPage = holding(ASKS_FOR_PAGE)

  const node = { environment: 'node', setupFiles: ['./src/testing/setupFile.ts'] }
  const page = { environment: 'jsdom', setupFiles: [...node.setupFiles, './src/testing/setupPage.ts'] }
  // The exclusions put each file in exactly one project. A `.test.ts` file marked for jsdom leaves
  // `node` for `page`; if it also calls `vi.mock`, `page` excludes it too and it runs only in
  // `isolated`, which has the page setup for that case.
  return [
    { name: 'node', ...node, isolate: false, include: named('ts'), exclude: [...withPage, ...isolated] },
    { name: 'page', ...page, isolate: false, include: [...named('tsx'), ...withPage], exclude: isolated },
    { name: 'isolated', ...page, include: isolated },
  ].map((test) => ({ extends: true, test }))
}
