/*
 * Describes the editable fields of the sections for contact details, a contact form, a map and the
 * footer. The order of the fields is kept in the list, and shared fields are spread in from
 * commonFields with changes where a section needs them. Other code reads and writes the values by
 * field name, so renaming a field cuts it off from what is already stored.
 */
import { defaultContactFields } from '@/public_site/shared/sectionValues'
import { bleeds, contentAlign, gutterX, maxWidth, recordList, title, titleAlign, widthFields } from './commonFields'
import type { SectionSchema } from './sectionSchema'

/**
 * The contact form sets its own default width, but keeps the inherited whenUnset, which readField
 * asks first: a form without a stored width still shows the page's. In its list of fields, the
 * default must follow the recordList spread as an added member. The map's corner radius is stored
 * as text with a unit: the default 16 becomes "16px" in a new section, "12px" is shown as 12, and
 * a bare stored number is multiplied by the theme's radius.
 */
export const contactSchemas = {
  contact: {
    title: 'Contact',
    fields: [
      title,
      { name: 'intro', type: 'richtext', label: 'Intro (optional)', minRows: 4 },
      { name: 'email', type: 'richinline', label: 'Email' },
      { name: 'phone', type: 'richinline', label: 'Phone' },
      { name: 'address', type: 'richinline', label: 'Address' },
      // A text keeps the code that map services give to be embedded.
      { name: 'mapEmbedUrl', type: 'text', label: 'Google Maps Embed URL', minRows: 1 },
      titleAlign('left'),
      ...widthFields,
    ],
  },
  contactForm: {
    title: 'Contact Form',
    fields: [
      { ...title, default: 'Contact Us' },
      { name: 'intro', type: 'richtext', label: 'Intro (optional)', minRows: 4 },
      {
        name: 'formKey',
        type: 'string',
        label: 'Form key',
        default: 'contact',
        help: 'Sent to POST /api/public/:slug/form/:formKey',
      },
      {
        name: 'successMessage',
        type: 'string',
        label: 'Success message',
        default: 'Thanks! We’ll get back to you shortly.',
      },
      {
        ...recordList('fields', 'Fields', [
          {
            name: 'name',
            type: 'select',
            label: 'Field',
            default: 'name',
            options: ['name', 'email', 'phone', 'subject', 'message'],
          },
          { name: 'label', type: 'string', label: 'Label (optional)' },
          { name: 'required', type: 'boolean', label: 'Required' },
        ]),
        default: defaultContactFields,
        textEntry: 'name',
        newEntry: { name: 'name' },
      },
      titleAlign('left'),
      { ...maxWidth, default: 'lg' },
      gutterX,
      ...bleeds,
    ],
  },
  mapEmbed: {
    title: 'Map',
    fields: [
      { name: 'title', type: 'richinline', label: 'Title (optional)' },
      { name: 'provider', type: 'select', label: 'Provider', default: 'google', options: ['google'] },
      { name: 'query', type: 'string', label: 'Address / query' },
      { name: 'embedUrl', type: 'text', label: 'Embed URL (optional)', minRows: 1 },
      { name: 'height', type: 'number', label: 'Height (px)', default: 320, min: 180, max: 900, step: 10 },
      {
        name: 'borderRadius',
        type: 'number',
        label: 'Border radius (px)',
        default: 16,
        min: 0,
        max: 64,
        storage: 'cornerPixels',
      },
      titleAlign('left'),
      ...widthFields,
    ],
  },
  footer: {
    title: 'Footer',
    fields: [
      { name: 'text', type: 'richtext', label: 'Copyright / Footer text', minRows: 3, whenUnset: '© Your business' },
      contentAlign('center'),
      maxWidth,
      gutterX,
    ],
  },
} satisfies Record<string, SectionSchema>
