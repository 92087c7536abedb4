/*
 * Checks the category helpers on small literal lists: how spellings merge, where chips and hints
 * are cut off, and what is derived from items.
 */
import { expect, test } from 'vitest'
import { categoriesOf, categoryRows, categorySuggestions, nearDuplicates, quickCategories } from './categories'

const named = (...names: string[]) => names.map((name) => ({ name }))

test('suggestions merge spellings and add their counts; chips leave out the current one', () => {
  const known = [
    { name: 'Spa' },
    { name: 'spa' },
    { name: 'Nails', count: 0 },
    { name: 'Hair', count: 2 },
    { name: 'hair', count: 3 },
  ]
  // Neither spelling of Spa has a count, so 0 + 0 falls back to undefined, which `toEqual`
  // ignores; the explicit 0 of Nails survives.
  const suggestions = categorySuggestions(known)
  expect(suggestions).toEqual([{ name: 'Hair', count: 5 }, { name: 'Nails', count: 0 }, { name: 'Spa' }])
  expect(quickCategories(suggestions, ' nails').map(({ name }) => name)).toEqual(['Hair', 'Spa'])
  expect(quickCategories(categorySuggestions(named(...'abcdefgh')), '')).toHaveLength(6)
})

test('names that differ in case or spacing are pointed out, three groups at most', () => {
  const [hint, ...others] = nearDuplicates(categoryRows(named('hair care', 'Hair Care', 'Spa')))
  expect([hint, others]).toEqual([{ names: ['hair care', 'Hair Care'], suggestion: 'Hair Care' }, []])
  expect(nearDuplicates(categoryRows(named('a  b', 'a b')))).toHaveLength(1)
  // The eight letters form four pairs, of which three are reported.
  expect(nearDuplicates(categoryRows(named(...'aAbBcCdD')))).toHaveLength(3)
})

test('categories derived from items keep the order of first appearance and the last spelling', () => {
  const items = ['Rings', 'Gifts', 'rings ', null].map((category) => ({ category }))
  // 'rings ' is trimmed and finds the key of 'Rings'. Setting an existing Map key keeps its place,
  // so the group stays first under its new spelling; null is skipped.
  expect(categoriesOf(items)).toEqual([
    { name: 'rings', count: 2 },
    { name: 'Gifts', count: 1 },
  ])
})
