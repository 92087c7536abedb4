/*
 * Describes the form for a page's overall look: background and overlay, text colors and fonts,
 * cards and buttons. Most entries go through a small helper that looks up the English label and
 * derives its translation key from the same field name, so the two cannot drift apart. The rest is
 * plain data in the shape of a section schema.
 */
import { schemaTexts } from '@/core/i18n/resources/en/manager.visualBuilder.schemas'
import type { FieldType, SchemaField, SectionSchema } from './sectionSchema'

/**
 * Its keys limit what `field` accepts, so a field name without an English text does not compile.
 * The overlay opacity is written out in full instead, with a fixed label and no `labelKey`.
 */
const labels = schemaTexts.english.pageStyle.fields

/** A field whose translated label stands under its own name. */
const field = (name: keyof typeof labels, type: FieldType, details?: Partial<SchemaField>): SchemaField => ({
  name,
  type,
  label: labels[name],
  labelKey: `pageStyle.fields.${name}`,
  ...details,
})

/**
 * `satisfies` checks the entry against `SectionSchema` yet keeps its exact keys. Colors, fonts and
 * the card and button backgrounds have no `default`, so nothing here claims a value while they are
 * unset.
 */
export const pageStyleSchemas = {
  pageStyle: {
    title: 'Page Style (Background)',
    note: schemaTexts.english.pageStyle.note,
    noteKey: 'pageStyle.note',
    fields: [
      field('backgroundColor', 'color'),
      field('backgroundImage', 'image'),
      field('backgroundRepeat', 'select', {
        default: 'no-repeat',
        options: ['no-repeat', 'repeat', 'repeat-x', 'repeat-y'],
      }),
      field('backgroundSize', 'select', { default: 'cover', options: ['cover', 'contain', 'auto'] }),
      field('backgroundPosition', 'select', {
        default: 'center',
        options: ['center', 'top', 'bottom', 'left', 'right', 'top center', 'bottom center'],
      }),
      field('backgroundAttachment', 'select', { default: 'fixed', options: ['scroll', 'fixed'] }),
      field('overlayColor', 'color'),
      {
        name: 'overlayOpacity',
        type: 'number',
        label: 'Overlay opacity (0–1)',
        default: 0,
        min: 0,
        max: 1,
        step: 0.05,
      },
      field('headingColor', 'color', { aliases: ['textHeadingColor'] }),
      field('bodyColor', 'color', { aliases: ['textBodyColor'] }),
      field('linkColor', 'color', { aliases: ['textLinkColor'] }),
      field('headingFont', 'string'),
      field('bodyFont', 'string'),
      field('heroHeadingShadow', 'string', {
        ui: 'shadow',
        shadowType: 'text',
        placeholder: '0 2px 24px rgba(0,0,0,.25)',
      }),
      field('cardBg', 'string', { ui: 'gradient' }),
      field('cardRadius', 'number', { default: 12, min: 0, max: 32 }),
      field('cardBlur', 'number', { default: 0, min: 0, max: 20 }),
      field('cardShadow', 'string', { ui: 'shadow', placeholder: '0 8px 30px rgba(0,0,0,.08)' }),
      field('btnBg', 'string', { ui: 'color' }),
      field('btnColor', 'string', { ui: 'color' }),
      field('btnRadius', 'number', { default: 10, min: 0, max: 40 }),
    ],
  },
} satisfies Record<string, SectionSchema>
