/*
 * Checks how `createOrFind` tells a record made by a request whose answer was lost from one that
 * was there before. The creation fails in each case, and the list read afterwards decides whether
 * a row or the original error comes back.
 */
import { expect, test } from 'vitest'
import { createOrFind, remembered } from './createOrFind'

/**
 * Without a `response` the outcome is open; `REFUSED` has one, so the list is not searched.
 */
const LOST = Object.assign(new Error('Network Error'), { request: { method: 'POST' } })
const REFUSED = Object.assign(new Error('400'), { request: { method: 'POST' }, response: { status: 400 } })
const anna = { id: 1, email: 'anna@demo.test' }

test.each([
  { what: 'a namesake who was there before', after: [anna], failure: LOST, gives: LOST },
  { what: 'a record that is new', after: [anna, { ...anna, id: 2 }], failure: LOST, gives: { ...anna, id: 2 } },
  { what: 'somebody else’s new record', after: [anna, { id: 2, email: 'ben@demo.test' }], failure: LOST, gives: LOST },
  { what: 'a refusal', after: [anna, { ...anna, id: 2 }], failure: REFUSED, gives: REFUSED },
])('after a lost answer only what is new counts as made: $what', async ({ after, failure, gives }) => {
  const lists = [[anna], after]
  // The first read gives `[anna]` and records id 1; the second, made by `createOrFind` itself,
  // gives `after`.
  const list = remembered(async () => lists.shift() ?? [])
  // The screen shows it.
  await list()
  const made = createOrFind(
    () => Promise.reject(failure),
    list,
    ({ email }) => email === anna.email,
  )
  expect(await made.catch((error) => error)).toEqual(gives)
})
