/*
 * Checks the three-way merge behind a save: what was shown, what the user made of it and what is
 * stored by now give the record to send. The first test merges a whole record, where the field's
 * name picks the rule for lists, notes and texts. The two tables then try the rules for notes and
 * choices alone, each row reading latest, shown, edited, result.
 */
import { expect, test } from 'vitest'
import { choiceOver, notesOver, overLatest } from './overLatest'

test('a save changes what was edited, and leaves what others have changed meanwhile', async () => {
  const shown = {
    phone: '1',
    online: true,
    address: { street: 'Elm', city: 'York' },
    days: [1, 2],
    staff_ids: [1, 2],
    notify_emails: 'ada@a.test, ben@a.test',
    note: 'old',
    knowledge: 'Parking: behind the house.\n\nDogs: welcome.',
  }
  // The key must be absent, not undefined: only then does the merge delete the field.
  const { note: _removed, ...left } = shown
  const edited = {
    ...left,
    phone: '2',
    address: { street: 'Oak', city: 'York' },
    days: [1, 2, 5],
    staff_ids: [1, 2, 3],
    notify_emails: 'ada@a.test,ben@a.test, cy@a.test',
    knowledge: 'Parking: in Mill Street.\n\nDogs: welcome.',
  }
  const latest = {
    ...shown,
    online: false,
    address: { street: 'Elm', city: 'Leeds' },
    days: [3],
    staff_ids: [2, 4],
    notify_emails: 'ben@a.test, dee@a.test',
    knowledge: 'Parking: behind the house.\n\nDogs: welcome.\nClosed on Friday.',
    fee: 5,
  }
  expect(await overLatest<object>(shown, edited, async () => latest)).toEqual({
    phone: '2',
    online: false,
    address: { street: 'Oak', city: 'Leeds' },
    days: [5, 3],
    staff_ids: [2, 3, 4],
    notify_emails: 'ben@a.test, cy@a.test, dee@a.test',
    knowledge: 'Parking: in Mill Street.\n\nDogs: welcome.\nClosed on Friday.',
    fee: 5,
  })
})

// Only a whole line counts as there already: "late" inside "came late" is still added.
test.each([
  ['old', 'old', 'old and mine', 'old and mine'],
  ['theirs', 'old', 'old', 'theirs'],
  ['theirs', '', 'mine', 'theirs\nmine'],
  ['old, theirs', 'old', 'old\nmine', 'old, theirs\nmine'],
  ['old, mine', 'old', 'old, mine', 'old, mine'],
  ['came late', '', 'late', 'came late\nlate'],
  ['theirs\nmine', '', 'mine', 'theirs\nmine'],
  ['old, theirs', 'old', '', 'old, theirs'],
  ['', 'old', 'old\nmine', 'mine'],
])('over notes that are %j by now, for %j edited to %j: %j', (latest, shown, edited, result) => {
  expect(notesOver(latest, shown, edited)).toBe(result)
})

// In the third row 1 was taken out by others and 2 by the user, which leaves nothing, so the
// edited [1] wins.
test.each([
  [[1, 2], [1], [1, 3], [1, 3, 2]],
  [[2], [1, 2], [1, 2], [2]],
  [[2], [1, 2], [1], [1]],
  [[], [1], [1, 2], [1, 2]],
  [[1, 2], [1], [], []],
])('over a choice that is %j by now, for %j edited to %j: %j, since none is all', (latest, shown, edited, result) => {
  expect(choiceOver<number>(latest, shown, edited)).toEqual(result)
})
