/*
 * Runs each mode over the same starts and compares which ones are removed.
 */
import { expect, test } from 'vitest'
import { removesSlot } from './dayActions'

/**
 * Both limits occur as starts, once with seconds, which are cut off before comparing.
 */
const starts = ['09:30', '10:00:00', '13:30', '14:00']

test.each([
  ['close-day', starts],
  ['close-before', ['09:30']],
  ['close-after', starts.slice(1)],
  ['keep-range', ['09:30', '14:00']],
] as const)('%s with 10:00 and 14:00', (mode, removed) => {
  expect(starts.filter((start) => removesSlot({ mode, first: '10:00', second: '14:00' }, start))).toEqual(removed)
})
