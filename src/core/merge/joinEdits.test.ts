/*
 * Checks how a save joins an edit with what somebody else has stored meanwhile. No screen is
 * needed: where `joinEdits` asks, the test waits for `openQuestion`, reads its text, and answers
 * or dismisses it.
 */
import { expect, test, vi } from 'vitest'
import { Declined, openQuestion } from '../ui/ask'
import { holdsEdits, joinEdits } from './joinEdits'

const OFFICE = { mon: ['09:00', '17:00'], fri: ['09:00', '17:00'] }
const shown = { label: 'Sales', note: '', service_id: 1, start: '09:00', end: '17:00', hours: OFFICE as object }
/**
 * Start and end are one choice: 10:00 to 17:00 against 09:00 to 16:00 is a single clash, never
 * mixed into 10:00 to 16:00.
 */
const HOURS = { together: [['start', 'end'], ['hours']] } as const

test('a save changes what was edited, and asks nothing about what others have changed beside it', async () => {
  const latest = { ...shown, note: 'Parking behind the house.', start: '08:00' }
  const joined = await joinEdits(shown, { ...shown, label: 'Orders' }, latest, HOURS)
  expect(joined).toEqual({ ...latest, label: 'Orders' })
  expect(openQuestion.get()).toBeNull()
  // The stored record lacks the new label before the save and has it afterwards.
  expect([holdsEdits(shown, joined, latest, HOURS), holdsEdits(shown, joined, joined, HOURS)]).toEqual([false, true])
})

test.each([
  { edited: { service_id: 2 }, theirs: { service_id: 3 }, says: 'Service\nTheirs: Gloss\nYours: Cut' },
  {
    edited: { end: '16:00' },
    theirs: { start: '10:00' },
    says: 'Start, end\nTheirs: 10:00, 17:00\nYours: 09:00, 16:00',
  },
  // No hours stand for "never closed", which is no sum of two people's changes.
  { edited: { hours: {} }, theirs: { hours: { ...OFFICE, sat: ['10:00', '14:00'] } }, says: /^Hours\n/ },
])('what both have changed is chosen by the user: $says', async ({ edited, theirs, says }) => {
  // Nobody here edits the label, so “Theirs” stays whichever answer is given.
  const latest = { ...shown, ...theirs, label: 'Theirs' }
  const names: Record<number, string> = { 2: 'Cut', 3: 'Gloss' }
  for (const isMine of [true, false]) {
    const options = { ...HOURS, words: { service_id: (id: unknown) => names[Number(id)] } }
    // Not awaited yet, as it settles only after the answer below.
    const joining = joinEdits(shown, { ...shown, ...edited }, latest, options)
    const { text, answer } = await vi.waitUntil(openQuestion.get)
    expect(text).toMatch(says)
    answer(isMine)
    expect(await joining).toEqual(isMine ? { ...shown, ...edited, label: 'Theirs' } : latest)
  }
  // Leaving the question picks neither side: the promise rejects, so there is no record to save.
  const left = joinEdits(shown, { ...shown, ...edited }, latest, HOURS)
  await vi.waitUntil(openQuestion.get)
  openQuestion.dismiss()
  await expect(left).rejects.toBeInstanceOf(Declined)
})
