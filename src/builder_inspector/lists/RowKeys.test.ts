/*
 * Checks that row keys survive edits made here and versions of the list made elsewhere, and that
 * stored texts split into rows.
 */
import { expect, test } from 'vitest'
import { readTextList } from './listEntries'
import { RowKeys } from './RowKeys'

const upload = () => 'uploaded'

/**
 * Real keys start at 1, so the fallback 0 never matches a row.
 */
function watch(list: unknown[]) {
  const rows = new RowKeys()
  const [first = 0, second = 0] = rows.of(list)
  return { rows, first, second }
}

test('a late change follows its row, and never lands in an equal one', () => {
  const list = ['', '']
  const { rows, first, second } = watch(list)
  const shorter = rows.remove(list, first)
  // `toBe` counts here: EntryList takes the same list to mean that nothing changed.
  expect(rows.change(shorter, first, upload)).toBe(shorter)
  expect(rows.change(shorter, second, upload)).toEqual(['uploaded'])
  // The removal is undone.
  expect(rows.change(list, first, upload)).toEqual(['uploaded', ''])
})

// 'B' matches no old content, but the length is still 2, so it takes the key left at its place.
test.each([
  ['copied', ['a', 'b'], ['a', 'uploaded']],
  ['edited', ['a', 'B'], ['a', 'uploaded']],
  ['reordered', ['b', 'a'], ['uploaded', 'a']],
  ['shortened', ['b'], ['uploaded']],
  ['rid of the row', ['a'], ['a']],
])('a row is found in a list that was %s elsewhere', (_, later, expected) => {
  const { rows, second } = watch(['a', 'b'])
  expect(rows.change(later, second, upload)).toEqual(expected)
})

test.each([
  ['a, b\nc,', ['a', 'b', 'c']],
  ['["a, b"]', ['a, b']],
  ['[]', []],
  [7, []],
])('the text list %j has its rows', (stored, rows) => {
  expect(readTextList(stored)).toEqual(rows)
})
