/*
 * Describes, as plain data, the short forms that the advanced editor offers for some section
 * types. Small helpers build the common kinds of field, and fields from other schemas are reused,
 * some under another label. BasicRows turns the rows into controls, and SectionInspector looks a
 * form up by the section's type.
 */
import { heroBackground } from '../schemas/heroSchemas'
import type { SchemaField } from '../schemas/sectionSchema'
import { tileColumnFields, tileFields } from '../schemas/tileGridFields'

export interface BasicField extends SchemaField {
  /** For a list of records: its button, and the form of each entry. */
  addLabel?: string
  /**
   * May hold lists again, since an entry's form is built from the same kinds of row as a
   * section's.
   */
  rows?: BasicRow[]
  /** For a list of pictures. */
  hasAltTexts?: boolean
}

/** A subheading, a field, or fields side by side. */
export type BasicRow = string | BasicField | BasicField[]

const line = (name: string, label: string): BasicField => ({ name, type: 'string', label })
/**
 * Two rows are the least height unless a form asks for more, as the text section's body does with
 * 4.
 */
const lines = (name: string, label: string, minRows = 2): BasicField => ({ name, type: 'text', label, minRows })

/**
 * Subheadings are barred from an entry's rows by the type, because the new entry is made from
 * field names and a bare string has none.
 */
function list(name: string, label: string, addLabel: string, rows: (BasicField | BasicField[])[]): BasicField {
  // Flattening takes side-by-side fields apart first. A new service thus starts as name, price,
  // meta, description and image, and a new question as question and answer, with an empty string
  // in each. The field's type plays no part, so a switch or number added to an entry would start
  // as an empty string too.
  const newEntry = Object.fromEntries(rows.flat().map((field) => [field.name, '']))
  return { name, type: 'objectArray', label, addLabel, rows, newEntry }
}

const title = line('title', 'Title')
/**
 * Shared by both galleries. The plain one spreads it into a new object to add alternative texts;
 * setting that on this object would change the carousel's form as well.
 */
const images: BasicField = { name: 'images', type: 'imageArray', label: 'Images' }
/**
 * Serves both lists of the footer, so a change here reaches links and social links alike.
 */
const linkRows = [line('label', 'Label'), line('href', 'Href')]

/**
 * The keys must equal the type stored in a section. A type without an entry still opens in the
 * advanced editor, with a notice, the common settings and the raw props. The names in the rows are
 * the props that get written, so renaming one leaves the values saved under the old name out of
 * the form. Lookups go through the Map made below, where a type such as 'constructor' finds
 * nothing, while on this plain object it would find an inherited member.
 */
const forms: Record<string, { title: string; rows: BasicRow[] }> = {
  hero: {
    title: 'Hero',
    rows: [
      line('heading', 'Heading'),
      lines('subheading', 'Subheading'),
      line('ctaText', 'Button Text'),
      { ...line('ctaLink', 'Button Link'), help: 'Use ?page=services-classic, /reviews or full https:// link' },
      heroBackground,
    ],
  },
  text: { title: 'Text', rows: [title, lines('body', 'Body', 4)] },
  gallery: {
    title: 'Gallery',
    rows: [
      title,
      'Layout',
      tileColumnFields,
      tileFields.gap,
      'Tile',
      { ...tileFields.aspectRatio, label: 'Aspect ratio', placeholder: '4/5' },
      [
        { ...tileFields.borderRadius, label: 'Border radius (px)' },
        { ...tileFields.border, label: 'Border (CSS)' },
      ],
      tileFields.hoverLift,
      'Lightbox',
      { ...tileFields.lightbox, label: 'Enable lightbox' },
      [{ ...tileFields.loop, label: 'Loop' }, { ...tileFields.arrows, label: 'Arrows' }, tileFields.closeOnBackdrop],
      { ...images, hasAltTexts: true },
    ],
  },
  galleryCarousel: {
    title: 'Gallery (carousel)',
    rows: [
      title,
      { name: 'autoplay', type: 'boolean', label: 'Autoplay', whenUnset: true },
      { name: 'intervalMs', type: 'number', label: 'Interval (ms)', whenUnset: 4000 },
      images,
    ],
  },
  faq: {
    title: 'FAQ',
    rows: [title, list('items', 'Items', 'Add item', [line('question', 'Question'), lines('answer', 'Answer')])],
  },
  serviceGrid: {
    title: 'Service grid',
    rows: [
      title,
      line('subtitle', 'Subtitle'),
      list('items', 'Services', 'Add service', [
        line('name', 'Name'),
        [line('price', 'Price'), line('meta', 'Duration')],
        lines('description', 'Description'),
        { name: 'image', type: 'image', label: 'Image (optional)' },
      ]),
    ],
  },
  contact: {
    title: 'Contact',
    rows: [
      title,
      lines('intro', 'Intro'),
      line('address', 'Address'),
      line('phone', 'Phone'),
      line('email', 'Email'),
      line('mapEmbedUrl', 'Map Embed URL'),
      { name: 'showForm', type: 'boolean', label: 'Show contact form (static UI)' },
    ],
  },
  footer: {
    title: 'Footer',
    rows: [
      line('text', 'Text'),
      list('links', 'Links', 'Add link', linkRows),
      list('social', 'Social', 'Add social link', linkRows),
    ],
  },
}

/** The short forms of the advanced editor, by section type. */
export const basicForms = new Map(Object.entries(forms))
