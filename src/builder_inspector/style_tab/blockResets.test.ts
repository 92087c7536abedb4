/*
 * Checks that both resets remove just what they are meant to and keep the rest, such as titles and
 * a card's padding.
 */
import { expect, test } from 'vitest'
import { resetBlockSpacing, resetBlockToSiteTheme } from './blockResets'

// The second row has no `card` and still ends with an empty one; the third stores its stories as
// JSON text and gets back an array.
test.each([
  ['stats', { titleColor: 'red', title: 'A' }, { title: 'A' }],
  ['featurePillars', { background: 'red' }, { card: {} }],
  [
    'featureStories',
    { card: { surface: 'red', padding: 20 }, stories: '[{"title":"A","background":"red"}]' },
    { card: { padding: 20 }, stories: [{ title: 'A' }] },
  ],
])('%s loses its own colors and nothing else', (type, props, kept) => {
  // Starts from false so that the switch to true is visible. Resetting again must return the very
  // same object, not an equal copy.
  const reset = resetBlockToSiteTheme({ type, props: { ...props, followSiteTheme: false } })
  expect(reset.props).toStrictEqual({ ...kept, followSiteTheme: true })
  expect(resetBlockToSiteTheme(reset)).toBe(reset)
})

test.each([
  ['gallery', 32],
  ['hero', 0],
])('the spacing of a %s is reset to a padding of %i', (type, py) => {
  const section = { type, props: { spaceAbove: 4, title: 'A' }, sx: { py: 96, bgcolor: 'red' } }
  expect(resetBlockSpacing(section)).toStrictEqual({ type, props: { title: 'A' }, sx: { py, bgcolor: 'red' } })
})
