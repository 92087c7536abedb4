/*
 * Pins down what counts as an edit: null, undefined and "" are equally empty, 0 is not empty, and
 * lists are compared by content.
 */
import { expect, test } from 'vitest'
import { hasChanges } from './changedFields'

test.each([
  ['was emptied again', null, '', false],
  ['is empty, where the record lacks it', undefined, null, false],
  ['was emptied', '0', '', true],
  ['holds a zero', null, 0, true],
  ['holds a list like the loaded one', ['a'], ['a'], false],
])('a field that %s', (_, loaded, edited, isChanged) => {
  expect(hasChanges({ field: loaded as unknown }, { field: edited })).toBe(isChanged)
})
