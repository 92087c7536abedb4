/*
 * Supplies the fields for picture and video grids: columns, gap, the look of a tile and its
 * lightbox. Tile and lightbox fields name both a flat prop and a place in a nested record, which
 * the renderer prefers once the section has that record. The named fields can be picked singly, or
 * taken all together with an example ratio.
 */
import { columnFields, tileGap } from './commonFields'
import type { SchemaField } from './sectionSchema'

const lightboxSwitch = (name: string, key: string, label: string): SchemaField => ({
  name,
  type: 'boolean',
  label,
  default: true,
  within: ['lightbox', key],
})

/**
 * Copies with another `storage`, so the shared column fields keep theirs for other sections.
 */
export const tileColumnFields = columnFields(2).map((field): SchemaField => ({ ...field, storage: 'tileColumns' }))

/** The look of the tiles of a picture or video grid, and its lightbox. */
export const tileFields = {
  gap: { ...tileGap, whenUnset: 16 },
  aspectRatio: { name: 'tileAspectRatio', type: 'string', label: 'Tile aspect ratio', within: ['tile', 'aspectRatio'] },
  borderRadius: {
    name: 'tileBorderRadius',
    type: 'number',
    label: 'Tile border radius (px)',
    default: 0,
    min: 0,
    max: 64,
    // With a theme radius of 10 the control shows 30 while nothing is stored, though a new section
    // starts at the `default` of 0.
    whenUnset: ({ themeRadius }) => 3 * themeRadius,
    within: ['tile', 'borderRadius'],
    storage: 'cornerPixels',
  },
  border: {
    name: 'tileBorder',
    type: 'string',
    label: 'Tile border (CSS)',
    ui: 'border',
    placeholder: '1px solid rgba(255,255,255,0.35)',
    whenUnset: '1px solid rgba(148,163,184,0.25)',
    within: ['tile', 'border'],
  },
  hoverLift: {
    name: 'tileHoverLift',
    type: 'boolean',
    label: 'Hover lift',
    default: true,
    whenUnset: false,
    within: ['tile', 'hoverLift'],
  },
  lightbox: { ...lightboxSwitch('lightboxEnabled', 'enabled', 'Lightbox enabled'), whenUnset: false },
  loop: lightboxSwitch('lightboxLoop', 'loop', 'Lightbox loop'),
  arrows: lightboxSwitch('lightboxShowArrows', 'showArrows', 'Lightbox arrows'),
  closeOnBackdrop: lightboxSwitch('lightboxCloseOnBackdrop', 'closeOnBackdrop', 'Close on backdrop'),
} satisfies Record<string, SchemaField>

/**
 * Replacing `aspectRatio` after the spread changes its placeholder but not its place in the order,
 * and leaves `tileFields` as it is.
 */
export const tileGridFields = (exampleRatio: string): SchemaField[] => [
  ...tileColumnFields,
  ...Object.values({ ...tileFields, aspectRatio: { ...tileFields.aspectRatio, placeholder: exampleRatio } }),
]
