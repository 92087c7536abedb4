/*
 * These tests merge two edited versions of a page with their common base, and give ids back to
 * sections that are read again without them. Pages are written as short strings, so that a whole
 * merge fits on one row.
 */
import { expect, test } from 'vitest'
import { labPageSections } from '@/public_site/shared/sitePages'
import { mergedPage, withKnownIds } from './mergePages'

/** "a b1" is a page of the sections a and b, of which b has the text "1". */
const page = (sections: string) => ({
  content: { sections: sections.split(' ').map(([id, text = '']) => ({ id, type: 'text', props: { text } })) },
})

// Each row has our version, theirs and the result, all against the base 'a b c'. Ours wins on the
// same text, and an edit outlives the other side's deletion. With a duplicate id, our version is
// taken as it is.
test.each([
  ['edits of different sections', 'a1 b c', 'a b2 c', 'a1 b2 c'],
  ['edits of the same text', 'a1 b c', 'a2 b c', 'a1 b c'],
  ['an addition on each side', 'a x b c', 'a b y c', 'a x b y c'],
  ['their move and our edit', 'a1 b c', 'c a b', 'c a1 b'],
  ['our move and their addition', 'c a b', 'a y b c', 'c a y b'],
  ['a deletion on each side', 'b c', 'a b', 'b'],
  ['their deletion of what we edited', 'a b1 c', 'a c', 'a b1 c'],
  ['our deletion of what they edited', 'a c', 'a b2 c', 'a b2 c'],
  ['ids that tell no sections apart', 'a a1 c', 'a b2 c', 'a a1 c'],
])('merges %s', (_name, ours, theirs, expected) => {
  expect(mergedPage(page('a b c'), page(ours), page(theirs))).toEqual(page(expected))
})

// The second section has no match: its type is 'faq' where the known page has 'text', so it stays
// without an id.
test('sections that are stored without ids are known again by their place', () => {
  const reread = withKnownIds({ content: { sections: [{ type: 'text' }, { type: 'faq' }] } }, page('a b'))
  expect(labPageSections(reread).map(({ id }) => id)).toEqual(['a', undefined])
})
