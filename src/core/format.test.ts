/*
 * Checks how raw seconds and back-end codes read once they are put into words.
 */
import { expect, test } from 'vitest'
import { formatDuration, withWords } from './format'

// 345 753 s is 4 d and 153 s: the zero hours are skipped, and the cut after two units drops the 33
// s.
test.each([
  [0, '0 sec'],
  [150, '2 min 30 sec'],
  [3600, '1 h'],
  [345_753, '4 d 2 min'],
  [null, '—'],
  ['soon', '—'],
])('%j seconds read %s', (seconds, text) => expect(formatDuration(seconds)).toBe(text))

// A code has to end in letters before a blank or closing punctuation, so "@", ".pdf" and a last
// "_3" each keep a name whole.
test.each([
  ['waiting_on_tenant', 'waiting on tenant'],
  ['Stale: no_attempt_in_7_days.', 'Stale: no attempt in 7 days.'],
  ['Role: admin (platform_owner)', 'Role: admin (platform owner)'],
  // Names of things stay as they are.
  [
    'ida_voss@x.test sent my_notes.pdf, invoice in_sandbox_2_3',
    'ida_voss@x.test sent my_notes.pdf, invoice in_sandbox_2_3',
  ],
])('"%s" reads "%s"', (line, text) => expect(withWords(line)).toBe(text))
