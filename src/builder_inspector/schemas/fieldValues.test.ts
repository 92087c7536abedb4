/*
 * Checks how field values are read from and written to section props, what a new section starts
 * with, and how a section's schema is found. The cases use the real section schemas through
 * fieldAt, so a change to a field's aliases, storage or fallback can fail here even when the
 * reading code is untouched.
 */
import { expect, test } from 'vitest'
import { initialPropsFromSchema, resolveSectionSchema, sectionSchemas } from '../shared/sectionSchemas'
import { readField, writeField } from './fieldValues'
import type { SchemaField, Values } from './sectionSchema'

function fieldAt(path: string): SchemaField {
  const [type = '', name] = path.split('.')
  // The cast hides a path that matches nothing; readField then throws on the undefined field, so a
  // misspelt case fails.
  return sectionSchemas[type]?.fields.find((field) => field.name === name) as SchemaField
}

// An empty text gives way to an alias, but a 0 is kept. Once a section has a tile record, that
// record alone counts, so the flat tileHoverLift is ignored. Likewise, columns goes before
// columnsMd.
test.each<[string, Values, unknown]>([
  ['hero.backgroundUrl', { backgroundUrl: '', image: 'old.png' }, 'old.png'],
  ['hero.brightness', { brightness: '' }, 1],
  ['hero.overlay', { overlay: 0 }, 0],
  ['hero.backgroundPositionY', { backgroundPosition: 'bottom' }, 100],
  ['faq.maxWidth', { maxWidth: '' }, 'md'],
  ['faq.gutterX', {}, 24],
  ['faq.gutterX', { gutterX: 0 }, 0],
  ['gallery.columnsMd', { columns: 5, columnsMd: 2 }, 5],
  ['gallery.tileHoverLift', { tile: {}, tileHoverLift: true }, false],
  ['gallery.tileBorderRadius', {}, 30],
  ['gallery.tileBorderRadius', { tile: { borderRadius: 2 } }, 20],
  ['mapEmbed.borderRadius', { borderRadius: '12px' }, 12],
  ['serviceGridSmart.dataSource', { dataSource: { url: '/a' } }, '{\n  "url": "/a"\n}'],
])('%s of %j shows %j', (path, props, shown) => {
  // With a theme radius of 10, a stored corner radius of 2 shows as 20.
  const scope = { props, pageStyle: { contentMaxWidth: 'md', gutterX: 24 }, themeRadius: 10 }
  expect(readField(props, fieldAt(path), scope)).toEqual(shown)
})

// Writes go where the value would be read next: a single column count of 5 is first spread out
// over the screen sizes, and then only xs is replaced.
test.each<[string, Values, unknown, Values]>([
  ['hero.backgroundUrl', { image: 'old.png', x: 1 }, '', { backgroundUrl: '', x: 1 }],
  ['gallery.columnsMd', {}, 4, { columnsMd: 4 }],
  ['gallery.columnsXs', { columns: 5 }, 2, { columns: { xs: 2, sm: 2, md: 5 } }],
  ['gallery.tileBorderRadius', { tile: { border: 'none' } }, 8, { tile: { border: 'none', borderRadius: '8px' } }],
  ['gallery.lightboxLoop', { lightbox: { enabled: true } }, false, { lightbox: { enabled: true, loop: false } }],
])('%s of %j, set to %j, is written where it is read', (path, props, value, written) => {
  // Strict equality also fails on members left behind as undefined, such as a cleared alias.
  expect(writeField(props, fieldAt(path), value)).toStrictEqual(written)
})

test('a write that changes nothing returns the same record', () => {
  const props = { tile: { borderRadius: '8px' } }
  // The 8 becomes "8px", which equals what is stored, so neither the tile nor the props around it
  // are copied.
  expect(writeField(props, fieldAt('gallery.tileBorderRadius'), 8)).toBe(props)
})

test('a new section gets the defaults of its schema, without a gutter', () => {
  // The gutter has no default and must be missing here, so that the page's gutter goes on
  // applying. The empty maxWidth does no harm to that rule, as a select counts it as not set.
  expect(initialPropsFromSchema(sectionSchemas.stats)).toStrictEqual({
    title: '',
    followSiteTheme: true,
    items: [],
    disclaimer: '',
    titleAlign: 'left',
    maxWidth: '',
    bleedLeft: false,
    bleedRight: false,
  })
  // The default 16 is stored in the same form that writeField gives it.
  expect(initialPropsFromSchema(sectionSchemas.mapEmbed)).toMatchObject({ height: 320, borderRadius: '16px' })
  expect(initialPropsFromSchema(sectionSchemas.testimonialCarousel).perView).toEqual({
    desktop: 0,
    tablet: 0,
    mobile: 0,
  })
  expect(initialPropsFromSchema(sectionSchemas.contactForm).fields).toHaveLength(5)
  expect(initialPropsFromSchema(undefined)).toEqual({})
})

test('a schema is found by its type in any spelling, else in the section', () => {
  expect(resolveSectionSchema({ type: 'Hero-Split' })).toBe(sectionSchemas.heroSplit)
  // A plain object lookup would find the inherited constructor member for this type.
  expect(resolveSectionSchema({ type: 'constructor' })).toBeUndefined()
  // Entries that are no record or have no name are dropped. The label is no text, so the name
  // takes its place, and enum serves as options.
  const schema = { fields: [null, { label: 'Nameless' }, { name: 'size', label: {}, enum: ['S', 'M'] }] }
  expect(resolveSectionSchema({ type: 'own', schema })?.fields).toMatchObject([
    { name: 'size', label: 'size', type: 'string', options: ['S', 'M'] },
  ])
})
