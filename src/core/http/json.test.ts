// @vitest-environment jsdom
import { expect, test } from 'vitest'
import { sanitizeForJson, toJsonParam } from './json'

test('keeps what serialises, shared records included, and drops the rest', () => {
  const shared = { color: 'teal' }
  const cyclic: Record<string, unknown> = {
    name: 'page',
    first: shared,
    second: shared,
    list: [1, () => 1, new Date()],
  }
  // `self` is met while its own record is among the holders, so it is dropped; `shared` never
  // holds itself and is kept both times.
  cyclic.self = cyclic
  cyclic.element = document.body
  expect(sanitizeForJson(cyclic)).toEqual({ name: 'page', first: shared, second: shared, list: [1] })
})

test('a value that refers to itself becomes an empty record in a query', () => {
  const cyclic: Record<string, unknown> = {}
  // JSON.stringify throws on this cycle and the catch gives '{}'; null becomes {} before it is
  // written.
  cyclic.self = cyclic
  expect([toJsonParam(cyclic), toJsonParam(null), toJsonParam({ a: 1 })]).toEqual(['{}', '{}', '{"a":1}'])
})
