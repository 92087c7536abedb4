/*
 * Merges lists of sections with ids, posts without ids, and pictures that are plain strings or
 * records. Small helpers spell each list as a short string, and the rows give ours, theirs and the
 * expected result against one fixed base. The expectation goes through the same helper, so order
 * counts as much as content. The last test checks instead which ids `withKnownIds` carries over
 * from a known page.
 */
import { expect, test } from 'vitest'
import { labPageSections, withKnownIds } from '@/public_site/shared/sitePages'
import { merged } from './merged'

/** "a b1" is a page of the sections a and b, of which b has the text "1". */
const page = (sections: string) => ({
  content: { sections: sections.split(' ').map(([id, text = '']) => ({ id, type: 'text', props: { text } })) },
})

// Without a `settle`, ours holds where both edit one text: a1 against a2 gives a1. Our order leads
// unless only they moved sections: with theirs as c a b, our x still follows a, which gives c a x
// b. The second section with the id a gets a key of its own by counting the earlier ones, so it is
// kept as a new one.
test.each([
  ['edits of different sections', 'a1 b c', 'a b2 c', 'a1 b2 c'],
  ['edits of the same text', 'a1 b c', 'a2 b c', 'a1 b c'],
  ['an addition on each side', 'a x b c', 'a b y c', 'a x b y c'],
  ['their move and our edit', 'a1 b c', 'c a b', 'c a1 b'],
  ['our move and their addition', 'c a b', 'a y b c', 'c a y b'],
  ['their move and our addition', 'a x b c', 'c a b', 'c a x b'],
  ['their move and our deletion', 'a c', 'c a b', 'c a'],
  ['a deletion on each side', 'b c', 'a b', 'b'],
  ['their deletion of what we edited', 'a b1 c', 'a c', 'a b1 c'],
  ['our deletion of what they edited', 'a c', 'a b2 c', 'a b2 c'],
  ['ids that tell no sections apart', 'a a1 c', 'a b2 c', 'a b2 a1 c'],
])('merges %s', (_name, ours, theirs, expected) => {
  expect(merged(page('a b c'), page(ours), page(theirs))).toEqual(page(expected))
})

/** "Facial:5 Pilates" are two posts, of which the first has the text "5". */
const posts = (list: string) =>
  list.split(' ').map((post) => {
    const [title, text = ''] = post.split(':')
    return { title, text, author: 'Nora' }
  })

// Gifts:1 shares only the author with Skin, one of three filled fields, so it counts as new.
// Skin:2 shares title and author, two of three, and is known as the old Skin. We deleted that one
// but they edited it, so it stays.
test.each([
  ['our new post and their correction', 'Hair Skin Yoga Gifts', 'Hair:1 Skin Yoga', 'Hair:1 Skin Yoga Gifts'],
  ['a new post on each side', 'Hair Skin Yoga Gifts', 'Hair Skin Yoga Hours', 'Hair Skin Yoga Hours Gifts'],
  ['corrections of two posts', 'Hair:1 Skin Yoga', 'Hair Skin Yoga:2', 'Hair:1 Skin Yoga:2'],
  ['a move and a correction', 'Yoga Hair Skin', 'Hair:1 Skin Yoga', 'Yoga Hair:1 Skin'],
  ['a post in place of the one they corrected', 'Hair Gifts:1 Yoga', 'Hair Skin:2 Yoga', 'Hair Skin:2 Gifts:1 Yoga'],
  ['a deletion and a new post', 'Hair Yoga', 'News Hair Skin Yoga', 'News Hair Yoga'],
])('merges records without ids: %s', (_name, ours, theirs, expected) => {
  expect(merged(posts('Hair Skin Yoga'), posts(ours), posts(theirs))).toEqual(posts(expected))
})

/** Pictures are addresses, or records once they have a text. */
const pictures = (list: string) =>
  list.split(' ').map((picture) => {
    const [url, alt] = picture.split(':')
    return alt ? { url, alt } : url
  })

// In the last row the first b claims the b of the base and goes with their deletion. The second
// finds none left to claim, counts as new and stays.
test.each([
  ['our deletion and their new picture', 'a:door c', 'a:door b c d', 'a:door c d'],
  ['a picture in place of another and a new one', 'x b c', 'a:door b c d', 'x b c d'],
  ['new pictures on both sides, two of them alike', 'a:door b c new new', 'a:door b c d', 'a:door b c d new new'],
  ['the same picture once more and their deletion', 'a:door b c b', 'a:door c', 'a:door c b'],
])('merges pictures: %s', (_name, ours, theirs, expected) => {
  expect(merged(pictures('a:door b c'), pictures(ours), pictures(theirs))).toEqual(pictures(expected))
})

test('keeps the first pictures of both sides', () => {
  // Neither picture has a base, so both are kept. Sorting leaves open which comes first.
  expect(merged({}, { images: ['a'] }, { images: ['b'] }).images.toSorted()).toEqual(['a', 'b'])
})

test('sections that are stored without ids are known again by their place', () => {
  const reread = withKnownIds({ content: { sections: [{ type: 'text' }, { type: 'faq' }] } }, page('a b'))
  expect(labPageSections(reread).map(({ id }) => id)).toEqual(['a', undefined])
})
