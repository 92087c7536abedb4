/*
 * Defines the forms of the sections about a team and its work: member cards, metrics, values,
 * process steps and plain stats. They are put together from shared field pieces, and each adds one
 * list whose entry fields are its own. Three of them end in the same card layout fields, while
 * metrics and stats take only a title alignment and the width.
 */
import { cardColumns, followSiteTheme, recordList, tileGap, title, titleAlign, widthFields } from './commonFields'
import type { SchemaField, SectionSchema } from './sectionSchema'

/**
 * Shared by the four sections that have a subtitle; `stats` has none.
 */
const subtitle: SchemaField = { name: 'subtitle', type: 'richtext', label: 'Subtitle', minRows: 3 }

/**
 * The common tail of the card sections. Being spread, a change here reaches `teamGrid`,
 * `cultureValues` and `processSteps` at once, in the order given.
 */
const cardGrid = [...cardColumns, tileGap, titleAlign('center'), ...widthFields]

/**
 * In `teamGrid` a member stored as a plain text stands for its `image`, and a photo may still sit
 * under one of four older names, which a write removes. `textEntry` is added after the spread of
 * `recordList`, so it takes precedence over anything the helper sets under that key. The list is
 * called `steps` in `processSteps` and `items` in the others; stored sections depend on these
 * names.
 */
export const teamSchemas = {
  teamGrid: {
    title: 'Team',
    fields: [
      title,
      subtitle,
      {
        ...recordList('items', 'Team members', [
          { name: 'name', type: 'richinline', label: 'Name' },
          { name: 'role', type: 'richinline', label: 'Role' },
          { name: 'image', type: 'image', label: 'Photo', aliases: ['photo', 'avatar', 'url', 'assetKey'] },
          { name: 'email', type: 'string', label: 'Email' },
          { name: 'linkedin', type: 'string', label: 'LinkedIn URL' },
          { name: 'website', type: 'string', label: 'Website URL' },
        ]),
        textEntry: 'image',
      },
      ...cardGrid,
    ],
  },
  teamMetrics: {
    title: 'Team Metrics',
    fields: [
      title,
      subtitle,
      recordList('items', 'Metrics', [
        { name: 'value', type: 'richinline', label: 'Value (e.g., 12+ yrs)' },
        { name: 'label', type: 'richinline', label: 'Label' },
        { name: 'caption', type: 'richtext', label: 'Caption (optional)', minRows: 2 },
      ]),
      titleAlign('center'),
      ...widthFields,
    ],
  },
  cultureValues: {
    title: 'Culture & Values',
    fields: [
      title,
      subtitle,
      recordList('items', 'Values', [
        { name: 'icon', type: 'richinline', label: 'Icon (emoji or short text)' },
        { name: 'title', type: 'richinline', label: 'Value' },
        { name: 'text', type: 'richtext', label: 'Description', minRows: 2 },
      ]),
      ...cardGrid,
    ],
  },
  processSteps: {
    title: 'Process & Standards',
    fields: [
      title,
      subtitle,
      recordList('steps', 'Steps', [
        { name: 'title', type: 'richinline', label: 'Step title' },
        { name: 'description', type: 'richtext', label: 'Description', minRows: 2 },
        { name: 'meta', type: 'richinline', label: 'Meta (optional)' },
      ]),
      ...cardGrid,
    ],
  },
  stats: {
    title: 'Stats',
    fields: [
      title,
      followSiteTheme,
      recordList('items', 'Items', [
        { name: 'value', type: 'text', label: 'Value' },
        { name: 'label', type: 'text', label: 'Label' },
      ]),
      { name: 'disclaimer', type: 'richinline', label: 'Disclaimer (small print)' },
      titleAlign('left'),
      ...widthFields,
    ],
  },
} satisfies Record<string, SectionSchema>
