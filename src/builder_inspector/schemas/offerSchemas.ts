/*
 * Describes the editable fields of the sections that present an offer: service grids, a collection
 * carousel and a pricing table. Items, perks and plans are lists of records, each with fields of
 * its own, and bounds and steps on numbers shape their controls. Where a default and a whenUnset
 * differ, the first is for new sections and the second is what an existing section shows without a
 * stored value. Both service grids use this to start with a title on the left but show "center"
 * when nothing is stored.
 */
import { followSiteTheme, recordList, title, titleAlign, widthFields } from './commonFields'
import type { SectionSchema } from './sectionSchema'

/**
 * The smart grid's dataSource may be stored as a record: the json storage shows it as indented
 * text, and writeField stores the edited text as it comes. A showcase item with only ctaText shows
 * that as its link label; editing it writes linkText and removes ctaText. The members of perView
 * fall back one by one, so a record with just desktop set still shows 2 for tablet and 1 for
 * mobile. Prices are texts, which lets "$450" keep its sign. Plans get their labelKey after the
 * spread, as recordList takes only a name, a label and fields.
 */
export const offerSchemas = {
  serviceGrid: {
    title: 'Service Grid',
    fields: [
      followSiteTheme,
      { name: 'title', type: 'richinline', label: 'Section title' },
      { name: 'subtitle', type: 'richtext', label: 'Subtitle' },
      recordList('items', 'Items', [
        { name: 'name', type: 'text', label: 'Name' },
        { name: 'description', type: 'text', label: 'Description' },
        { name: 'image', type: 'image', label: 'Image' },
        { name: 'price', type: 'text', label: 'Price' },
        { name: 'meta', type: 'text', label: 'Meta' },
      ]),
      { name: 'ctaText', type: 'richinline', label: 'CTA text', labelKey: 'pricingTable.fields.ctaText' },
      { name: 'ctaLink', type: 'string', label: 'CTA link (URL)', labelKey: 'pricingTable.fields.ctaLink' },
      { ...titleAlign('left'), whenUnset: 'center' },
      ...widthFields,
    ],
  },
  serviceGridSmart: {
    title: 'Service Grid (Smart / Data-bound)',
    fields: [
      { name: 'title', type: 'richinline', label: 'Section title' },
      { name: 'subtitle', type: 'richtext', label: 'Subtitle' },
      { name: 'dataSource', type: 'text', label: 'Data source (JSON: { url, pick })', minRows: 4, storage: 'json' },
      { name: 'ctaText', type: 'richinline', label: 'CTA text', labelKey: 'pricingTable.fields.ctaText' },
      { name: 'ctaLink', type: 'string', label: 'CTA link (URL)', labelKey: 'pricingTable.fields.ctaLink' },
      { ...titleAlign('left'), whenUnset: 'center' },
      ...widthFields,
    ],
  },
  collectionShowcase: {
    title: 'Collection Showcase',
    fields: [
      { name: 'title', type: 'richinline', label: 'Heading' },
      { name: 'subtitle', type: 'richtext', label: 'Subheading', minRows: 2 },
      recordList('items', 'Carousel items', [
        { name: 'title', type: 'richinline', label: 'Title' },
        { name: 'linkText', type: 'richinline', label: 'Link label', aliases: ['ctaText'] },
        { name: 'link', type: 'string', label: 'Link URL', aliases: ['ctaLink'] },
        { name: 'image', type: 'image', label: 'Image', aliases: ['imageUrl'] },
        { name: 'imageAlt', type: 'string', label: 'Image alt text' },
      ]),
      recordList('perks', 'Perks row', [
        { name: 'icon', type: 'richinline', label: 'Icon label' },
        { name: 'title', type: 'richinline', label: 'Title' },
        { name: 'subtitle', type: 'text', label: 'Subtitle', aliases: ['body'] },
      ]),
      { name: 'copyTitle', type: 'richinline', label: 'Copy heading' },
      { name: 'copyBody', type: 'richtext', label: 'Copy body (HTML allowed)', minRows: 4 },
      { name: 'ctaTitle', type: 'richinline', label: 'CTA heading' },
      { name: 'ctaSubtitle', type: 'richtext', label: 'CTA subtitle', minRows: 2 },
      { name: 'ctaButtonText', type: 'richinline', label: 'CTA button text' },
      { name: 'ctaButtonLink', type: 'string', label: 'CTA button link' },
      {
        name: 'perView',
        type: 'object',
        label: 'Cards per view',
        fields: [
          { name: 'desktop', type: 'number', label: 'Desktop', whenUnset: 3 },
          { name: 'tablet', type: 'number', label: 'Tablet', whenUnset: 2 },
          { name: 'mobile', type: 'number', label: 'Mobile', whenUnset: 1 },
        ],
      },
      { name: 'imageMaxWidth', type: 'number', label: 'Image width (px)', default: 260, min: 180, max: 420, step: 4 },
      { name: 'showArrows', type: 'boolean', label: 'Show arrows', default: true },
      { name: 'showDots', type: 'boolean', label: 'Show dots', default: false },
      { name: 'autoplay', type: 'boolean', label: 'Autoplay', default: true },
      {
        name: 'intervalMs',
        type: 'number',
        label: 'Autoplay interval (ms)',
        min: 1500,
        max: 12000,
        step: 100,
        whenUnset: 4200,
      },
      ...widthFields,
    ],
  },
  pricingTable: {
    title: 'Pricing Table',
    fields: [
      title,
      { name: 'intro', type: 'richtext', label: 'Intro (optional)' },
      {
        name: 'notes',
        type: 'richinline',
        label: 'Notes (optional)',
        description: 'Stands under the intro. For new text, use the intro.',
      },
      {
        ...recordList('plans', 'Plans', [
          { name: 'ribbon', type: 'string', label: 'Ribbon (optional)' },
          { name: 'name', type: 'string', label: 'Name' },
          { name: 'price', type: 'string', label: 'Price (e.g. $450)' },
          { name: 'features', type: 'arrayOfStrings', label: 'Features' },
          { name: 'ctaText', type: 'string', label: 'CTA text' },
          { name: 'ctaLink', type: 'string', label: 'CTA link (URL)' },
          { name: 'featured', type: 'boolean', label: 'Highlight this plan' },
        ]),
        labelKey: 'pricingTable.plans',
      },
      titleAlign('left'),
      ...widthFields,
    ],
  },
} satisfies Record<string, SectionSchema>
