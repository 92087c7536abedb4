/*
 * Checks which refusal a file meets first, and that a file at the exact limits passes.
 */
import { expect, test } from 'vitest'
import { uploadLimitsOf } from '../forms/uploadLimits'
import { uploadRefusal } from './uploadRefusal'

const limits = uploadLimitsOf({ max_files: 1, max_file_mb: 1, allowed_mime: ['application/pdf', 'text/plain'] })

// The field `taken` already holds the one file allowed, so only `other` hits the maximum. 2 ** 20
// bytes are exactly the 1 MB limit and pass; one byte more does not.
test.each([
  ['text/plain', 1, 'taken', 'File type is not allowed'],
  ['image/png', 1, 'taken', 'File type is not permitted for this questionnaire.'],
  ['application/pdf', 2 ** 20 + 1, 'taken', 'File exceeds 1MB limit for this submission.'],
  ['application/pdf', 1, 'other', 'Maximum of 1 files reached for this submission.'],
  ['application/pdf', 2 ** 20, 'taken', undefined],
])('%s of %i bytes for the field "%s": %s', (type, size, fieldKey, refusal) => {
  expect(uploadRefusal({ name: 'a', type, size }, fieldKey, [{ id: 1, field_key: 'taken' }], limits)).toBe(refusal)
})
