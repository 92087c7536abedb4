/*
 * Holds the fields that many section schemas share, as constants or as functions where sections
 * differ in a default. Schemas take them as they are or spread them into a new object to change a
 * member, so an edit here reaches each section that uses the field. A default is what a new
 * section starts with and what readField falls back to last; whenUnset comes before it and can
 * look at the page.
 */
import { USUAL_GUTTER } from '@/public_site/shared/sectionValues'
import type { FormScope, SchemaField } from './sectionSchema'

export const alignmentOptions = ['left', 'center', 'right']
export const widthOptions = ['xs', 'sm', 'md', 'lg', 'xl', 'full']

/** A list of records, each with these fields. */
export const recordList = (name: string, label: string, fields: readonly SchemaField[]): SchemaField => ({
  name,
  type: 'objectArray',
  label,
  fields,
})

/**
 * Without a whenUnset, a section that lacks this value shows the default, true.
 */
export const followSiteTheme: SchemaField = {
  name: 'followSiteTheme',
  type: 'boolean',
  label: 'Follow site theme',
  default: true,
}

export const title: SchemaField = {
  name: 'title',
  type: 'richinline',
  label: 'Title',
  labelKey: 'testimonials.fields.title',
}

/**
 * A section can add a whenUnset to show another alignment where none is stored, while new sections
 * still start with the one given here.
 */
export const titleAlign = (alignment: 'left' | 'center'): SchemaField => ({
  name: 'titleAlign',
  type: 'select',
  label: 'Title alignment',
  default: alignment,
  options: alignmentOptions,
})

/**
 * Stored as "align", apart from "titleAlign", so that one section can have both. The new name must
 * follow the spread to replace the old one.
 */
export const contentAlign = (alignment: 'left' | 'center'): SchemaField => ({
  ...titleAlign(alignment),
  name: 'align',
  label: 'Content alignment',
  labelKey: 'shared.contentAlignment',
})

/** A section without a width has the page's, and only without that the usual one of its type. */
export const pageWidthOr =
  (usual: string) =>
  ({ pageStyle }: FormScope) =>
    pageStyle.contentMaxWidth === false ? 'full' : pageStyle.contentMaxWidth || usual

/**
 * Has no default on purpose of the lookup: an empty text in a select counts as not set, so the
 * width then comes from the page. A page width of "md" shows "md", false shows "full", and none
 * shows "lg".
 */
export const maxWidth: SchemaField = {
  name: 'maxWidth',
  type: 'select',
  label: 'Max width',
  labelKey: 'shared.maxWidth',
  options: widthOptions,
  whenUnset: pageWidthOr('lg'),
}

export const gutterX: SchemaField = {
  name: 'gutterX',
  type: 'number',
  label: 'Inner gutter (px)',
  labelKey: 'shared.innerGutter',
  min: 0,
  max: 120,
  step: 2,
  // A page gutter wins even in a full layout, and 0 counts as one because of the ?? operator.
  // Without it, the section's own layoutOverride goes before the page's layout, and an empty
  // override is passed over.
  whenUnset: ({ props, pageStyle, layout }) =>
    pageStyle.gutterX ?? ((props.layoutOverride || layout) === 'full' ? 0 : USUAL_GUTTER),
}

/**
 * Kept apart from widthFields for sections that bring their own variant of maxWidth and so list
 * the parts themselves.
 */
export const bleeds: SchemaField[] = [
  { name: 'bleedLeft', type: 'boolean', label: 'Bleed left' },
  { name: 'bleedRight', type: 'boolean', label: 'Bleed right' },
]

/** How wide a section stands on its page. */
export const widthFields: SchemaField[] = [maxWidth, gutterX, ...bleeds]

/**
 * The ending of each name is a screen size. Where a field is stored as tileColumns, fieldValues
 * cuts "columns" off the name and looks up the rest in lower case, so "columnsXs" must stay in
 * this form.
 */
export const columnFields = (onPhones: number): SchemaField[] => [
  { name: 'columnsXs', type: 'number', label: 'Columns (xs)', default: onPhones, min: 1, max: 6 },
  { name: 'columnsSm', type: 'number', label: 'Columns (sm)', default: 2, min: 1, max: 6 },
  { name: 'columnsMd', type: 'number', label: 'Columns (md)', default: 3, min: 1, max: 6 },
]

export const cardColumns = columnFields(1)

export const tileGap: SchemaField = {
  name: 'gap',
  type: 'number',
  label: 'Tile gap (px)',
  default: 18,
  min: 0,
  max: 64,
}
