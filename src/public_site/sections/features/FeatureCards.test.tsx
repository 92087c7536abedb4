/*
 * Checks how the feature sections read their stored cards: pillars, stories, sizes and colours.
 * Most tests call the readers directly with incomplete or odd records; one renders the pillars
 * section to see which cards and carousel dots remain.
 */
import { screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderSection } from '@/testing/renderSection'
import { sectionColors } from './ownColors'
import { readPillar } from './pillar'
import { readStory, storySizes } from './story'

test('a pillar is read in plain words, with the first letter of its label as icon', () => {
  // The figure 0 has to survive, as a plain truth test would drop it; the entry without a value or
  // label goes. The bullets arrive as JSON text, and the empty one is removed.
  const metrics = [{ label: 'Price', value: '<b>$5</b>' }, { value: 0 }, { value: 'New' }, {}]
  expect(readPillar({ label: 'éclat', heading: 'A&amp;B', bullets: '["One",""]', metrics })).toEqual({
    icon: 'é',
    label: 'éclat',
    heading: 'A&B',
    summary: '',
    bullets: ['One'],
    metrics: ['Price · $5', '0', 'New'],
  })
})

test('pillars that only have a label are left out, and a carousel of one has no dots', async () => {
  const pillars = [{ label: 'Only a label' }, { heading: 'One' }, { summary: 'Two' }]
  const { section, redraw } = await renderSection('featurePillars', { title: 'Why', pillars, layout: 'carousel' })
  expect(section).not.toHaveTextContent('Only a label')
  // Two of the three pillars have content, which makes two dots. With one pillar left there is
  // nothing to switch between, so the dots go.
  expect(screen.getAllByRole('button')).toHaveLength(2)
  expect(getComputedStyle(screen.getByRole('heading', { name: 'Why' })).color).toBe('rgb(255, 255, 255)')
  redraw({ pillars: pillars.slice(0, 2), layout: 'carousel' })
  expect(screen.queryByRole('button')).toBeNull()
  redraw({ title: 'Why', pillars: pillars.slice(0, 1) })
  // When no pillar is left the section shows nothing, not even its title.
  expect(section).toHaveTextContent(/^$/)
})

// The letter "x" becomes the sign "X", while the emoji is passed over for a letter. A missing
// feature is replaced by statLabel as the tag, but that gives no sign. Chips of the story's own
// replace the one made from the figure, and bullets stop at three.
test.each([
  [
    { icon: 'x', feature: 'Tag', title: 'T' },
    { sign: 'X', tag: 'Tag' },
  ],
  [
    { icon: '🌿', feature: 'tag', title: 'T' },
    { sign: 'T', tag: 'tag' },
  ],
  [
    { statLabel: 'Visits', statValue: '12' },
    { sign: '', tag: 'Visits', chips: ['Visits · 12'] },
  ],
  [{ statLabel: 'Visits', statValue: '12', chips: ['Own'] }, { chips: ['Own'] }],
  [{ title: 'T', bullets: ['1', '2', '3', '4', '5'] }, { bullets: ['1', '2', '3'] }],
])('the story %j is read as %j', (stored, expected) => {
  expect(readStory(stored)).toMatchObject(expected)
})

test('a story without title, description and figure is none', () => {
  expect(readStory({ feature: 'Tag', statLabel: 'Label', bullets: ['One'] })).toBeNull()
})

// gapXs is a pixel gap capped at 28: 40 gives 28 and 20 stays 20. A gap with its own unit, such as
// "2rem", is used unchanged. Zero means "not set" for gap and maxWidth, yet a radius of 0 is kept,
// since square corners are a real choice.
test.each([
  [{}, { gap: '32px', gapXs: '28px', padding: '26px', radius: '16px', maxWidth: '1440px' }],
  [{ gap: 40 }, { gap: '40px', gapXs: '28px' }],
  [{ gap: 20 }, { gap: '20px', gapXs: '20px' }],
  [{ gap: '2rem' }, { gap: '2rem', gapXs: '2rem' }],
  [
    { gap: 0, padding: 0, radius: 0, maxWidth: 0, headingSize: '' },
    { gap: '32px', radius: '0px', maxWidth: '1440px' },
  ],
])('cards with the sizes %j have %j', (card, expected) => {
  expect(storySizes(card)).toMatchObject(expected)
})

test('colours come from the site, else from the first setting that has one, else they are the usual ones', () => {
  // Each list holds the site's colour, the usual colour and then the names of the settings, in the
  // order they are tried.
  const swatches = { icon: ['site', 'usual', 'iconBg', 'badgeBg'], text: ['site', 'usual', 'color'] } as const
  const card = { iconBg: '', badgeBg: 'red', color: 'red;} * {}' }
  // An undefined second argument behaves as a yes to the site's colours, so the card's own
  // settings are ignored.
  expect(sectionColors(swatches, undefined, card)).toEqual({ icon: 'site', text: 'site' })
  // The empty iconBg is skipped in favour of badgeBg. The text colour would close the CSS rule and
  // open another, so it is refused and the usual one is used.
  expect(sectionColors(swatches, false, card)).toEqual({ icon: 'red', text: 'usual' })
  expect(sectionColors(swatches, false, null)).toEqual({ icon: 'usual', text: 'usual' })
})
