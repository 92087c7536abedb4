/*
 * Defines the forms for customer quotes and for rows of logos, as grids, tiles or carousels.
 * Shared pieces supply titles, alignment, width and list fields, and each section adds its own
 * entry fields and slider settings. Some fields carry a `default`, which a new section gets and
 * the control shows, and others a `whenUnset`, which only tells what is drawn while the prop is
 * absent. Two of these are functions that look at the section's props, so that one control follows
 * another.
 */
import { alignmentOptions, followSiteTheme, maxWidth, recordList, title, titleAlign, widthFields } from './commonFields'
import type { SectionSchema } from './sectionSchema'

/**
 * Used both for the shape of all logo cards and for that of a single logo, so a shape taken over
 * from the section is always among the options of the entry.
 */
const shapeOptions = ['rounded', 'circle', 'square', 'rectangle']
/**
 * Older names under which a logo's picture may be stored. Both logo sections fall back on them for
 * `src`, and a write of that field removes them.
 */
const logoAliases = ['image', 'logo', 'logoUrl']

/**
 * Where a shared piece is spread first, the keys after it win. In `testimonials` the alignment
 * control therefore shows center while the prop is absent, although the piece is made with left.
 * The carousel gives its switches and numbers a `whenUnset` and no `default`: with nothing stored
 * it shows autoplay on, 4000 ms and 3, 2 and 1 cards for desktop, tablet and mobile. The tiles and
 * the logo carousel state the same 4000 ms as a `default` instead, with a lower limit of 1500
 * rather than 2000.
 */
export const testimonialSchemas = {
  testimonials: {
    title: 'Testimonials',
    fields: [
      title,
      {
        ...recordList('items', 'Testimonials', [
          { name: 'avatar', type: 'image', label: 'Avatar (optional)' },
          { name: 'quote', type: 'text', label: 'Quote', minRows: 2 },
          { name: 'author', type: 'string', label: 'Author' },
        ]),
        labelKey: 'testimonials.items',
      },
      { ...titleAlign('left'), whenUnset: 'center' },
      maxWidth,
    ],
  },
  testimonialCarousel: {
    title: 'Testimonial Carousel',
    fields: [
      title,
      { name: 'autoplay', type: 'boolean', label: 'Autoplay', whenUnset: true },
      { name: 'intervalMs', type: 'number', label: 'Interval (ms)', min: 2000, max: 20000, step: 250, whenUnset: 4000 },
      { name: 'showDots', type: 'boolean', label: 'Show dots', whenUnset: true },
      { name: 'showArrows', type: 'boolean', label: 'Show arrows', whenUnset: true },
      {
        name: 'perView',
        type: 'object',
        label: 'Cards per view',
        fields: [
          { name: 'desktop', type: 'number', label: 'Desktop cards', min: 1, max: 5, whenUnset: 3 },
          { name: 'tablet', type: 'number', label: 'Tablet cards', min: 1, max: 4, whenUnset: 2 },
          { name: 'mobile', type: 'number', label: 'Mobile cards', min: 1, max: 3, whenUnset: 1 },
        ],
      },
      maxWidth,
      recordList('reviews', 'Reviews', [
        { name: 'name', type: 'richinline', label: 'Name' },
        { name: 'rating', type: 'number', label: 'Rating (1-5)', min: 1, max: 5, whenUnset: 5 },
        { name: 'source', type: 'string', label: 'Source' },
        { name: 'ago', type: 'string', label: 'When ("2 months ago")' },
        { name: 'text', type: 'text', label: 'Review text', minRows: 3 },
      ]),
    ],
  },
  testimonialTiles: {
    title: 'Testimonial Tiles',
    fields: [
      followSiteTheme,
      title,
      { name: 'caption', type: 'richtext', label: 'Caption', minRows: 3 },
      recordList('testimonials', 'Testimonials', [
        { name: 'brand', type: 'text', label: 'Brand' },
        { name: 'badge', type: 'text', label: 'Badge' },
        { name: 'quote', type: 'text', label: 'Quote', minRows: 3 },
        { name: 'author', type: 'text', label: 'Author' },
        { name: 'role', type: 'text', label: 'Role' },
        { name: 'avatar', type: 'image', label: 'Avatar' },
      ]),
      { name: 'style', type: 'select', label: 'Layout', default: 'grid', options: ['grid', 'slider'] },
      { name: 'intervalMs', type: 'number', label: 'Slider interval (ms)', default: 4000, min: 1500, max: 12000 },
      { name: 'showDots', type: 'boolean', label: 'Show dots', default: true },
      maxWidth,
    ],
  },
  logoCloud: {
    title: 'Logo Cloud',
    fields: [
      followSiteTheme,
      title,
      { name: 'caption', type: 'richinline', label: 'Caption' },
      {
        ...recordList('logos', 'Logos', [
          { name: 'src', type: 'image', label: 'Logo image', aliases: logoAliases },
          { name: 'alt', type: 'text', label: 'Alt text' },
          { name: 'label', type: 'text', label: 'Label (display name)' },
          {
            name: 'imageShape',
            type: 'select',
            label: 'Image shape',
            default: 'rounded',
            options: shapeOptions,
            // `props` are those of the section, not of this logo. A logo without a shape of its
            // own thus shows the section's: with `circle` set there it shows circle, and with
            // nothing set, or an empty text, it shows rounded. It takes the place of `default` in
            // the control, which could not follow the section.
            whenUnset: ({ props }) => props.imageShape || 'rounded',
          },
          { name: 'caption', type: 'text', label: 'Caption (optional)' },
          { name: 'meta', type: 'text', label: 'Meta (price/stat)' },
          { name: 'description', type: 'text', label: 'Description', minRows: 2 },
          { name: 'features', type: 'arrayOfStrings', label: 'Feature bullets' },
          { name: 'ctaText', type: 'text', label: 'CTA text' },
          { name: 'ctaLink', type: 'string', label: 'CTA link (URL)' },
          { name: 'highlight', type: 'boolean', label: 'Highlight card' },
        ]),
        textEntry: 'label',
      },
      {
        ...recordList('tabs', 'Tabs', [
          { name: 'label', type: 'text', label: 'Tab label' },
          { name: 'href', type: 'string', label: 'Tab link (URL)' },
        ]),
        textEntry: 'label',
      },
      { name: 'tabsAlign', type: 'select', label: 'Tabs alignment', default: 'center', options: alignmentOptions },
      { name: 'supportingText', type: 'richinline', label: 'Supporting text' },
      {
        name: 'supportingTextAlign',
        type: 'select',
        label: 'Supporting text alignment',
        default: 'left',
        options: alignmentOptions,
        // The supporting text follows the title until it has an alignment of its own. With
        // `titleAlign` at center the control shows center, and without one it shows left. `||`
        // rather than `??` lets an empty text count as absent too.
        whenUnset: ({ props }) => props.titleAlign || 'left',
      },
      { name: 'showLabels', type: 'boolean', label: 'Show labels under logos' },
      { name: 'monochrome', type: 'boolean', label: 'Monochrome (grayscale) logos' },
      {
        name: 'variant',
        type: 'select',
        label: 'Display style',
        default: 'grid',
        options: ['grid', 'badges', 'cards'],
      },
      { name: 'imageShape', type: 'select', label: 'Card image shape', default: 'rounded', options: shapeOptions },
      titleAlign('left'),
      ...widthFields,
    ],
  },
  logoCarousel: {
    title: 'Logo Carousel',
    fields: [
      followSiteTheme,
      title,
      { name: 'caption', type: 'richinline', label: 'Caption' },
      {
        ...recordList('logos', 'Brand items', [
          { name: 'label', type: 'text', label: 'Label' },
          { name: 'src', type: 'image', label: 'Logo image (optional)', aliases: logoAliases },
        ]),
        textEntry: 'label',
      },
      { name: 'showDots', type: 'boolean', label: 'Show dots / controls', default: true },
      { name: 'intervalMs', type: 'number', label: 'Slide interval (ms)', default: 4000, min: 1500, max: 12000 },
      titleAlign('center'),
      ...widthFields,
    ],
  },
} satisfies Record<string, SectionSchema>
