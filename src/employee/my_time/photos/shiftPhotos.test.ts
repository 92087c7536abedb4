/*
 * Checks which shifts take photos and how a batch with many failures is summed up.
 */
import { expect, test } from 'vitest'
import { batchSummary, canUploadShiftPhotos } from './shiftPhotos'

// May 1 and May 22 are the last days allowed, 14 back and 7 ahead. An unknown user is not refused.
test.each([
  ['2026-05-01', 2, true],
  ['2026-04-30', 2, false],
  ['2026-05-22', 2, true],
  ['2026-05-23', 2, false],
  ['2026-05-15', 3, false],
  ['2026-05-15', undefined, true],
])('on May 15, employee 2’s shift of %s takes photos from user %s: %s', (date, userId, expected) => {
  expect(canUploadShiftPhotos({ id: 1, recruiter_id: 2, date }, '2026-05-15', userId)).toBe(expected)
})

// Four is the first count above the limit of three.
test('more than three failures are counted, not listed', () => {
  const failures = Array.from({ length: 4 }, () => ({ file: new File([], 'a.png'), message: 'Too large.' }))
  expect(batchSummary({ uploaded: 1, failures })).toBe('1 photo uploaded. 4 photos could not be uploaded.')
})
