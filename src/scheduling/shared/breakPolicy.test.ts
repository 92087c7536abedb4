/*
 * Checks the break rules in both directions: a stored policy read into form fields and built back,
 * user edits on top of it, and the fields added to a request body. Each case starts from one blank
 * form and overrides only what it is about.
 */
import { expect, test } from 'vitest'
import {
  applyBreakFields,
  type BreakForm,
  breakFormDefaults,
  buildBreakPolicy,
  editBreakForm,
  readBreakPolicyForm,
} from './breakPolicy'

/**
 * The defaults cover only the policy fields, so the four fields of the break itself are added
 * here.
 */
const blank: BreakForm = { ...breakFormDefaults, breakStart: '', breakEnd: '', breakMinutes: '', breakPaid: false }

// None of these holds a paid flag, and the builder is called without one, so the key must stay
// absent. Null passes through the mode "none" and comes back as null.
test.each([
  { mode: 'fixed', start_time: '12:00', end_time: '12:30', length_minutes: 30 },
  { mode: 'window', window_start: '11:00', window_end: '14:00', latest_start: '13:30' },
  { mode: 'stagger', window_start: '11:00', max_simultaneous: 2, shuffle: true },
  null,
])('an untouched form saves the stored policy %j', (policy) => {
  expect(buildBreakPolicy({ ...blank, ...readBreakPolicyForm(policy) })).toEqual(policy)
})

test('a limit of 0 is left out, and the break minutes stand in for a length', () => {
  // The empty length gives way to the typed 15, and the parsed limit of 0 is dropped by the filter
  // for numbers above 0.
  const form: BreakForm = { ...blank, breakMode: 'stagger', breakMinutes: '15', breakMaxSimultaneous: '0' }
  expect(buildBreakPolicy(form, false)).toEqual({ mode: 'stagger', length_minutes: 15, shuffle: false, paid: false })
})

test('edits replace what a stored fixed policy holds, and another mode forgets it', () => {
  const stored = { mode: 'fixed', start_time: '12:00', end_time: '12:30', length_minutes: 30 }
  const moved = editBreakForm({ ...blank, ...readBreakPolicyForm(stored) }, { breakStart: '12:15' })
  const edited = editBreakForm(moved, { breakMinutes: '15' })
  expect(buildBreakPolicy(edited)).toEqual({ ...stored, start_time: '12:15', length_minutes: 15 })
  // Changing the mode resets the policy fields, including the length of 15. The typed start and
  // minutes are not among those defaults and survive.
  expect(editBreakForm(edited, { breakMode: 'window' })).toEqual({
    ...blank,
    breakMode: 'window',
    breakStart: '12:15',
    breakMinutes: '15',
  })
})

// The number 0 is falsy and sends no minutes, while the text "0" is truthy and is parsed to 0. A
// time that already contains a date is not dated again.
test.each<[Partial<BreakForm>, object]>([
  [{ breakMinutes: 0 }, {}],
  [{ breakMinutes: '0' }, { break_minutes: 0 }],
  [
    { breakStart: '12:00', breakEnd: '2025-03-11T00:30' },
    { break_start: '2025-03-10T12:00', break_end: '2025-03-11T00:30' },
  ],
  [{ breakMode: 'window' }, { break_policy: { mode: 'window', paid: false } }],
])('the break %j is sent as %j', (fields, sent) => {
  expect(applyBreakFields({ note: 'x' }, '2025-03-10', { ...blank, ...fields })).toEqual({
    note: 'x',
    break_paid: false,
    ...sent,
  })
})
