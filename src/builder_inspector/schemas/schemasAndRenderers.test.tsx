/*
 * Holds the section schemas against the real renderers by drawing pages and comparing their HTML.
 * Sample values are made from each field's type and limits, a section is filled with them, and one
 * field at a time is changed or left out. A field that changes nothing must be listed as unread,
 * and a control must show what is drawn while its prop is absent. A last test repeats that second
 * check for the side gutter on a page without the full layout.
 */
import { describe, expect, test } from 'vitest'
import { themesByName } from '@/core/theme/themes'
import { sectionRenderers } from '@/public_site/renderer/sectionRenderers'
import { renderPage } from '@/testing/renderSection'
import { sectionSchemas } from '../shared/sectionSchemas'
import { readField, recordOf, writeField } from './fieldValues'
import type { SchemaField, Values } from './sectionSchema'

/** Fields that are offered and stored, but that the type's renderer does not read. */
const UNREAD: Record<string, string[]> = {
  hero: ['titleAlign'],
  heroSplit: ['align'],
  testimonials: ['titleAlign'],
  richText: ['titleAlign'],
  footer: ['align'],
  bookingCtaBar: ['maxWidth'],
  featureStories: [
    'badge',
    'stories.subtitle',
    'stories.background',
    'card.statColor',
    'card.iconBg',
    'card.iconColor',
    'style',
    'showDots',
    'maxWidth',
  ],
}

/** Fields that show only as time passes, in the opened lightbox or on another page, or that have one value. */
const NOT_IN_THE_MARKUP =
  /^(autoplay|intervalMs|lightbox(Loop|ShowArrows|CloseOnBackdrop)|formKey|successMessage|dataSource|editable|provider|perView\.(tablet|mobile)|posts\.(body|galleryImages|seo_\w+|og_image_url|canonical_path))$/

/** Settings under which further fields are drawn. */
const VARIANTS: Record<string, Values[]> = {
  hero: [{ backgroundPositionY: undefined }],
  logoCloud: [
    { variant: 'cards' },
    { variant: 'cards', logos: [{ src: '/a.png' }] },
    { logos: [{ src: '/a.png', alt: 'A' }] },
  ],
  mapEmbed: [{ embedUrl: '' }],
  testimonialCarousel: [{ perView: { desktop: 1 } }],
  testimonialTiles: [{ style: 'slider' }],
  pageStyle: [{ overlayOpacity: 0.5 }],
}

/** Where the value that stands already is written out in other words. */
const LOOKS_THE_SAME = new Set([
  'bookingCtaBar.titleAlign',
  'hero.backgroundPositionY',
  'pageStyle.cardRadius',
  'pageStyle.btnRadius',
])

/**
 * Handed to `readField` as part of the scope, because some fields compute their unset value from
 * it, such as a tile's corner radius at three times this number.
 */
const themeRadius = Number(themesByName.cool.shape.borderRadius)

/** Two values of each field that differ in what they draw. */
function sample(field: SchemaField, which: 0 | 1): unknown {
  // The order of the checks matters: type comes first, then `ui`, and only then guesses from the
  // name. A number uses its limits, so `cardRadius` gives 0 and 32, and 1 and 2 stand in where a
  // field has none.
  const { name, type, ui, options, min = 1, max = 2, fields = [] } = field
  const pick = (first: unknown, second: unknown) => (which ? second : first)
  if (type === 'boolean') return which === 1
  if (type === 'select') return options?.at(which ? -1 : 0)
  if (type === 'number' || type === 'slider') return pick(min, max)
  // Ignores `which`, so a record has a single sample. Its difference comes from the edits of its
  // nested fields.
  if (type === 'object') return sampleValues(fields)
  // Two entries against three, so that the list itself differs even though its entries are alike.
  if (type === 'objectArray') return Array.from({ length: 2 + which }, () => sampleValues(fields))
  if (type === 'imageArray' || type === 'arrayOfStrings') return [`/list-${which}.png`]
  if (type === 'color' || ui === 'color' || ui === 'gradient') return pick('#112233', '#445566')
  if (ui) return pick('1px 1px red', '2px 2px blue')
  if (name === 'dataSource') return ''
  if (/ratio|position/i.test(name)) return pick('1', '2')
  if (name === 'icon') return pick('a', type === 'string' ? 'b' : 'fast')
  return /url|link|href|^src|image|video|poster|avatar/i.test(name)
    ? `https://example.com/${which}.mp4`
    : `Text ${which}`
}

const sampleValues = (fields: readonly SchemaField[]) =>
  fields.reduce<Values>((values, field) => writeField(values, field, sample(field, 0)), {})

type Edit = (values: Values) => Values

/** An edit for each field, nested ones included, under its dotted name. */
function editsOf(fields: readonly SchemaField[]): [string, Edit][] {
  // Works recursively: a list field gives its own edit plus one for each entry field, for example
  // `stories` and `stories.subtitle`.
  return fields.flatMap((field): [string, Edit][] => {
    const { name, type } = field
    const own: [string, Edit] = [name, (values) => writeField(values, field, sample(field, 1))]
    const nested = editsOf(field.fields ?? []).map(([path, edit]): [string, Edit] => [
      `${name}.${path}`,
      (values) => {
        const stored = values[name]
        // A nested edit is applied to every entry of a list, or to the one record, and copies the
        // values so that the shared starting props stay unchanged.
        return { ...values, [name]: Array.isArray(stored) ? stored.map(edit) : edit(recordOf(stored)) }
      },
    ])
    // A record gets no edit of its own because both of its samples are equal; it would always
    // count as idle.
    return type === 'object' ? nested : [own, ...nested]
  })
}

async function openCanvas(type: string, props: Values) {
  // Bleeds show only from edge to edge, and beside a gutter.
  const page = (shown: Values) => [{ type, props: { ...shown, layoutOverride: 'full' } }]
  const { scope, redraw } = await renderPage(page(props))
  // The page is rendered once and then redrawn with other props, which spares a full render for
  // each comparison.
  return (shown: Values) => {
    redraw(page(shown))
    // Takes out React's generated ids, which may differ between two drawings that are otherwise
    // the same.
    return scope.outerHTML.replace(/_r_\w+?_/g, '')
  }
}

test('every type that can be drawn has a schema', () => {
  // Compared both ways: a renderer without a schema fails just as a schema without a renderer
  // does.
  expect(Object.keys(sectionSchemas).sort()).toEqual(Object.keys(sectionRenderers).sort())
})

describe.each(Object.entries(sectionSchemas))('%s', (type, { fields }) => {
  const filled = { ...sampleValues(fields), gutterX: 24 }

  test('each field changes what is drawn', async () => {
    const draw = await openCanvas(type, filled)
    // The filled section comes first, followed by one copy for each variant of the type. `drawn`
    // keeps their HTML under the same index.
    const starts = [filled, ...(VARIANTS[type] ?? []).map((variant) => ({ ...filled, ...variant }))]
    const drawn = starts.map(draw)
    // A field is idle only if its edit changes nothing under any of the starts; one visible
    // difference is enough to clear it.
    const idle = editsOf(fields)
      .filter(([path]) => !NOT_IN_THE_MARKUP.test(path))
      .filter(([, edit]) => starts.every((start, index) => draw(edit(start)) === drawn[index]))
    // An exact match in schema order, so a listed field fails the test as soon as a renderer
    // begins to read it.
    expect(idle.map(([path]) => path)).toEqual(UNREAD[type] ?? [])
  })

  test('a control whose prop is absent shows what is drawn', async () => {
    const draw = await openCanvas(type, filled)
    const misleading = fields.filter((field) => {
      // What a control shows when there is no value at all. Types outside this table give
      // undefined and are skipped.
      const empty = { boolean: false, select: false, number: 0, slider: field.min ?? 0 }[field.type as string]
      if (empty === undefined || LOOKS_THE_SAME.has(`${type}.${field.name}`)) return false
      const props = writeField(filled, field, undefined)
      const shown = readField(props, field, { props, pageStyle: {}, themeRadius, layout: 'full' }) ?? empty
      // Writing the shown value out must draw the same as leaving it out. If a switch shows on
      // while the prop is absent, storing true may change nothing.
      return draw(props) !== draw(writeField(props, field, shown))
    })
    expect(misleading.map(({ name }) => name)).toEqual([])
  })
})

test.each(['faq', 'hero'])('the room beside a %s is what its control shows, also on a boxed page', async (type) => {
  const field = sectionSchemas[type]?.fields.find(({ name }) => name === 'gutterX') as SchemaField
  // No `layout` is given here, unlike in the tests above, which draw everything from edge to edge.
  const gutterX = readField({}, field, { props: {}, pageStyle: {}, themeRadius })
  const { scope, redraw } = await renderPage([{ type, props: {} }])
  const unset = scope.outerHTML
  redraw([{ type, props: { gutterX } }])
  expect(scope.outerHTML).toBe(unset)
  // Without this the comparison above would also pass for a gutter that is never drawn.
  redraw([{ type, props: { gutterX: 60 } }])
  expect(scope.outerHTML).not.toBe(unset)
})
