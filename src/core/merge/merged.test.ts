/*
 * Runs `merged` on small JSON values and checks both what comes out and which fields clashed.
 * `join` passes a `settle` that notes the path of each clash and lets ours hold, so `gives` is the
 * joined value followed by those paths. The last test calls `merged` directly and asks for the
 * very same object back.
 */
import { expect, test } from 'vitest'
import { type Clash, merged } from './merged'

const join = (base: unknown, ours: unknown, theirs: unknown) => {
  const clashes: string[] = []
  const settle = ({ path, ours }: Clash) => {
    clashes.push(path.join('.'))
    return ours
  }
  // Array elements are evaluated from left to right, so `clashes` is filled by the time it is
  // spread. A clash at the root has an empty path and shows as ''.
  return [merged(base, ours, theirs, settle), ...clashes]
}

// In the list of ids, 4 goes in after 2, which it follows in theirs: 1, 2, 4, 3. Then 1 is
// dropped, as they deleted it and we left it alone.
test.each([
  {
    what: 'another field',
    base: { a: 1, b: 1 },
    ours: { a: 2, b: 1 },
    theirs: { a: 1, b: 2 },
    gives: [{ a: 2, b: 2 }],
  },
  {
    what: 'the same field of an address',
    base: { home: { street: 'Elm', city: 'York' } },
    ours: { home: { street: 'Oak', city: 'York' } },
    theirs: { home: { street: 'Ash', city: 'Leeds' } },
    gives: [{ home: { street: 'Oak', city: 'Leeds' } }, 'home.street'],
  },
  { what: 'a field that is new to us', base: {}, ours: { a: 1 }, theirs: { fee: 5 }, gives: [{ a: 1, fee: 5 }] },
  { what: 'a list of ids', base: [1, 2], ours: [1, 2, 3], theirs: [2, 4], gives: [[2, 4, 3]] },
  {
    what: 'one of two like holidays, that we take out',
    base: [{ date: '12-25' }, { date: '12-26' }, { date: '01-01' }],
    ours: [{ date: '12-26' }, { date: '01-01' }],
    theirs: [{ date: '12-25' }, { date: '12-26' }, { date: '01-01' }, { date: '07-01' }],
    gives: [[{ date: '12-26' }, { date: '01-01' }, { date: '07-01' }]],
  },
  {
    what: 'records with ids',
    base: [
      { id: 1, name: 'Hair' },
      { id: 2, name: 'Skin' },
    ],
    ours: [{ id: 2, name: 'Skin care' }],
    theirs: [
      { id: 1, name: 'Hair' },
      { id: 2, name: 'Skin', price: 5 },
    ],
    gives: [[{ id: 2, name: 'Skin care', price: 5 }]],
  },
  { what: 'a note of one line', base: '', ours: 'Precise.', theirs: 'Calm.', gives: ['Precise.', ''] },
  { what: 'a note that holds theirs', base: '', ours: 'Calm.\nPrecise.', theirs: 'Calm.', gives: ['Calm.\nPrecise.'] },
  { what: 'other lines', base: 'a\nb\nc', ours: 'A\nb\nc', theirs: 'a\nb\nC', gives: ['A\nb\nC'] },
  { what: 'lines added by both', base: 'a', ours: 'a\nours', theirs: 'a\ntheirs', gives: ['a\ntheirs\nours'] },
  { what: 'a line and what follows it', base: 'a\nb', ours: 'a\nb, ours', theirs: 'a\nb\nc', gives: ['a\nb, ours\nc'] },
  { what: 'the same line', base: 'a\nb', ours: 'a\nours', theirs: 'a\ntheirs', gives: ['a\nours', ''] },
  {
    what: 'other paragraphs',
    base: '<p>Open.</p><p>Call us.</p><p>Bye.</p>',
    ours: '<p>Open daily.</p><p>Call us.</p><p>Bye.</p>',
    theirs: '<p>Open.</p><p>Call us.</p><p>See you.</p>',
    gives: ['<p>Open daily.</p><p>Call us.</p><p>See you.</p>'],
  },
])('joins $what', ({ base, ours, theirs, gives }) => {
  expect(join(base, ours, theirs)).toEqual(gives)
})

test('what only one side has changed stays exactly as typed', () => {
  const typed = { note: ' two  \n\nlines ', tags: ['b', 'a', 'a'] }
  // `toBe`, as theirs equals the base and ours must come back before any text is split or list
  // matched. A rebuilt copy would fail here even with equal contents.
  expect(merged({ note: '', tags: ['a'] }, typed, { note: '', tags: ['a'] })).toBe(typed)
})
