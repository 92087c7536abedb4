/*
 * Checks that each listed language has the same texts as English, down to placeholders and tags.
 * `outline` flattens both trees into lines, which are then compared both ways.
 */
import { expect, test } from 'vitest'
import type { Section } from './section'

const files = import.meta.glob<Record<string, unknown>>('./resources/*/*.ts', { eager: true })

const TRANSLATED = ['ru', 'zh', 'fa']

const sections = Object.entries(files)
  .filter(([path]) => path.startsWith('./resources/en/'))
  .flatMap(([, exported]) => Object.values(exported) as Section<unknown>[])

/** Every text's place in the tree, with the placeholders and tags that it holds. */
function outline(texts: unknown, place: string): string[] {
  if (typeof texts === 'object' && texts !== null)
    return Object.entries(texts).flatMap(([key, inner]) => outline(inner, `${place}.${key}`))
  // “Hi {{name}}, {{name}}” leaves one `{{name}}`: repeats and order don't count. A value that is
  // no text stands for itself.
  const marks = typeof texts === 'string' ? (texts.match(/\{\{\w+\}\}|<\/?\w+>/g) ?? []) : [String(texts)]
  return [[place, ...[...new Set(marks)].sort()].join(' ')]
}

test.each(TRANSLATED)('%s has every text, with its placeholders and tags', (code) => {
  const english = sections.flatMap(({ key, english }) => outline(english, key))
  // A file that isn't there counts as empty, so its texts are listed as missing.
  const translated = sections.flatMap(({ key }) => outline(files[`./resources/${code}/${key}.ts`]?.default ?? {}, key))
  const [wanted, given] = [new Set(english), new Set(translated)]
  expect({
    missing: english.filter((line) => !given.has(line)),
    strange: translated.filter((line) => !wanted.has(line)),
  }).toEqual({ missing: [], strange: [] })
})
