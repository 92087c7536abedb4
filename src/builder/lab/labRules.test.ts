/*
 * Checks the lab's pure functions without rendering anything: loading a stored record, turning it
 * into section props, applying the panel's knobs, and listing and reverting changes. They share
 * one small page, and results are compared as they would look in JSON.
 */
import { expect, test } from 'vitest'
import { labPageSections } from '@/public_site/shared/sitePages'
import { type LabPage, sectionKnobPatch, sectionsIn, withSectionProps } from './screen/labPages'
import { FIRST_RECORD, loadedRecord } from './screen/labRecord'
import { applyKnobs } from './tuning/knobs'
import { computeLabChanges, revertLabChange } from './tuning/labChanges'

/**
 * The layout stands in two places, and the second section has no props; the tests below depend on
 * both.
 */
const page: LabPage = {
  layout: 'boxed',
  content: { meta: { layout: 'boxed' }, sections: [{ type: 'hero', props: { heading: 'Hi' } }, { type: 'gallery' }] },
}
/**
 * The round trip through JSON drops undefined values and turns NaN into null, so a NaN that
 * slipped into the props would show up in the comparison.
 */
const propsOf = (tuned: LabPage) => JSON.parse(JSON.stringify(labPageSections(tuned).map(({ props = {} }) => props)))

test('a record that only the tuning panel wrote loads with its switches off', () => {
  expect(loadedRecord({ layout: 'full', sectionSpacing: 8, defaultGutterX: 24 })).toEqual({
    ...FIRST_RECORD,
    layout: 'full',
    sectionSpacing: 8,
    safeTop: false,
    maxWidthMapEnabled: false,
  })
})

// A gutter of 0 with compact density gives 12. The gallery is compared exactly, so a stray hero
// height would fail.
test('only a hero gets the hero’s knobs, and no gutter means the density’s', () => {
  const record = { ...FIRST_RECORD, gutterX: 0, density: 'compact' as const }
  const [hero, gallery] = propsOf(
    withSectionProps(page, sectionsIn('all', -1, ''), (type) => sectionKnobPatch(record, type)),
  )
  expect(hero).toMatchObject({ heading: 'Hi', gutterX: 12, heroHeight: 80 })
  expect(gallery).toEqual({ gutterX: 12, bleedLeft: false, bleedRight: false })
})

// False is a set value, while undefined and NaN are not. Index -1 selects nothing, and the 'type'
// scope reaches the hero although section 1 is selected.
test.each([
  ['selected', 1, [{ heading: 'Hi' }, { bleedLeft: false }]],
  ['selected', -1, [{ heading: 'Hi' }, {}]],
  ['type', 1, [{ heading: 'Hi', bleedLeft: false }, {}]],
] as const)('the panel applies set knobs alone: scope %s, section %i', (scope, selectedIndex, props) => {
  const knobs = { bleedLeft: false, maxWidth: undefined, gutterX: Number.NaN }
  expect(propsOf(applyKnobs(page, {}, knobs, { scope, selectedIndex, type: 'hero' }))).toEqual(props)
})

// The layout is listed once, as `meta.layout`, yet reverting it must also restore the page's own
// field.
test('changes against a snapshot are listed and reverted, a layout in both of its places', () => {
  const target = { selectedIndex: 1, type: '' }
  const full = applyKnobs(page, { layout: 'full' }, {}, { ...target, scope: 'page' })
  const tuned = applyKnobs(full, {}, { gutterX: 24 }, { ...target, scope: 'selected' })
  expect(tuned.layout).toBe('full')
  const changes = computeLabChanges(page, tuned)
  expect(changes.map(({ path, after }) => [path, after])).toEqual([
    ['meta.layout', 'full'],
    ['sections[1].props.gutterX', 24],
  ])
  const reverted = changes.reduce(revertLabChange, tuned)
  expect([reverted.layout, computeLabChanges(page, reverted)]).toEqual(['boxed', []])
})
