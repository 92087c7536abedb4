/*
 * Describes the editable fields of the sections made mainly of text: rich and free text, calls to
 * action, questions and blog posts. Each entry lists its fields with type, label, bounds and
 * fallbacks, and the type and hints decide on the control. Fields within a list of records get
 * simpler controls than the same types do at the top of a section, so a question's answer is
 * edited in a text area and not in the rich text editor. The names are the keys under which values
 * are stored, which is why some posts fields keep underscores.
 */
import {
  alignmentOptions,
  cardColumns,
  contentAlign,
  gutterX,
  maxWidth,
  recordList,
  tileGap,
  title,
  titleAlign,
  widthFields,
} from './commonFields'
import type { SectionSchema } from './sectionSchema'

/**
 * An FAQ starts with its title on the left, but one without a stored alignment shows "center",
 * because readField asks whenUnset before default. The booking bar labels its alignment as that of
 * the content, yet stores it as titleAlign, since only the label is replaced. A post's cover image
 * may still stand under "image": it is read from there while coverImage is empty, and the first
 * write moves it to coverImage and drops the alias. In posts, minRows and the richtext type give a
 * text area; a richinline title gets a single line.
 */
export const contentSchemas = {
  richText: {
    title: 'Rich Text',
    fields: [
      title,
      { name: 'body', type: 'richtext', label: 'Body (rich text; sanitized on render)', minRows: 6 },
      contentAlign('left'),
      titleAlign('left'),
      ...widthFields,
    ],
  },
  textFree: {
    title: 'Free Text (Draggable)',
    fields: [
      { name: 'text', type: 'string', label: 'Text', labelKey: 'bookingCtaBar.fields.text' },
      { name: 'x', type: 'number', label: 'X (px)', min: -2000, max: 2000 },
      { name: 'y', type: 'number', label: 'Y (px)', min: -2000, max: 2000 },
      { name: 'width', type: 'number', label: 'Width (px)', min: 80, max: 2000, step: 10, whenUnset: 480 },
      { name: 'align', type: 'select', label: 'Text alignment', default: 'left', options: alignmentOptions },
      { name: 'fontSize', type: 'number', label: 'Font size (px)', default: 24, min: 8, max: 200 },
      { name: 'fontWeight', type: 'number', label: 'Font weight', default: 700, min: 100, max: 1000, step: 50 },
      { name: 'color', type: 'string', label: 'Text color (CSS)', ui: 'color' },
      { name: 'background', type: 'string', label: 'Background (CSS)', ui: 'gradient' },
      { name: 'padding', type: 'number', label: 'Padding (px)', default: 8, min: 0, max: 120 },
      { name: 'borderRadius', type: 'number', label: 'Border radius (px)', default: 8, min: 0, max: 64 },
      { name: 'editable', type: 'boolean', label: 'Editable', default: true },
    ],
  },
  cta: {
    title: 'Call to Action',
    fields: [
      title,
      { name: 'subtitle', type: 'richinline', label: 'Subtitle' },
      { name: 'buttonText', type: 'richinline', label: 'Button text', labelKey: 'bookingCtaBar.fields.buttonText' },
      { name: 'buttonLink', type: 'string', label: 'Button link (URL)', labelKey: 'bookingCtaBar.fields.buttonLink' },
      titleAlign('center'),
      maxWidth,
    ],
  },
  bookingCtaBar: {
    title: 'Booking CTA Bar',
    fields: [
      {
        name: 'text',
        type: 'richinline',
        label: 'Text',
        labelKey: 'bookingCtaBar.fields.text',
        whenUnset: 'Ready to book?',
      },
      {
        name: 'buttonText',
        type: 'richinline',
        label: 'Button text',
        labelKey: 'bookingCtaBar.fields.buttonText',
        whenUnset: 'See availability',
      },
      { name: 'buttonLink', type: 'string', label: 'Button link (URL)', labelKey: 'bookingCtaBar.fields.buttonLink' },
      { ...titleAlign('left'), label: 'Content alignment', labelKey: 'shared.contentAlignment' },
      maxWidth,
      gutterX,
    ],
  },
  faq: {
    title: 'FAQ',
    fields: [
      title,
      recordList('items', 'Questions', [
        { name: 'question', type: 'string', label: 'Question' },
        { name: 'answer', type: 'richtext', label: 'Answer' },
      ]),
      { ...titleAlign('left'), whenUnset: 'center' },
      ...widthFields,
    ],
  },
  blogList: {
    title: 'Blog',
    fields: [
      title,
      { name: 'subtitle', type: 'richtext', label: 'Subtitle', minRows: 3 },
      recordList('posts', 'Posts', [
        { name: 'slug', type: 'string', label: 'Slug (URL id)' },
        { name: 'title', type: 'richinline', label: 'Title' },
        { name: 'date', type: 'string', label: 'Date (YYYY-MM-DD)' },
        { name: 'excerpt', type: 'richtext', label: 'Excerpt', minRows: 2 },
        { name: 'body', type: 'richtext', label: 'Body', minRows: 6 },
        { name: 'coverImage', type: 'image', label: 'Cover image', aliases: ['image'] },
        { name: 'galleryImages', type: 'imageArray', label: 'Gallery images' },
        { name: 'seo_title', type: 'string', label: 'SEO title' },
        { name: 'seo_description', type: 'text', label: 'SEO description', minRows: 2 },
        { name: 'seo_keywords', type: 'string', label: 'SEO keywords (comma separated)' },
        { name: 'og_image_url', type: 'image', label: 'OG image' },
        { name: 'canonical_path', type: 'string', label: 'Canonical path (optional)' },
      ]),
      ...cardColumns,
      { ...tileGap, label: 'Card gap (px)' },
      titleAlign('center'),
      ...widthFields,
    ],
  },
} satisfies Record<string, SectionSchema>
