import { cardColumns, followSiteTheme, tileGap, title, titleAlign, widthFields } from './commonFields'
import type { SectionSchema } from './sectionSchema'

export const teamSchemas = {
  teamGrid: {
    title: 'Team',
    fields: [
      title,
      { name: 'subtitle', type: 'richtext', label: 'Subtitle', minRows: 3 },
      {
        name: 'items',
        type: 'objectArray',
        label: 'Team members',
        textEntry: 'image',
        fields: [
          { name: 'name', type: 'richinline', label: 'Name' },
          { name: 'role', type: 'richinline', label: 'Role' },
          { name: 'image', type: 'image', label: 'Photo', aliases: ['photo', 'avatar', 'url', 'assetKey'] },
          { name: 'email', type: 'string', label: 'Email' },
          { name: 'linkedin', type: 'string', label: 'LinkedIn URL' },
          { name: 'website', type: 'string', label: 'Website URL' },
        ],
      },
      ...cardColumns,
      tileGap,
      titleAlign('center'),
      ...widthFields,
    ],
  },
  teamMetrics: {
    title: 'Team Metrics',
    fields: [
      title,
      { name: 'subtitle', type: 'richtext', label: 'Subtitle', minRows: 3 },
      {
        name: 'items',
        type: 'objectArray',
        label: 'Metrics',
        fields: [
          { name: 'value', type: 'richinline', label: 'Value (e.g., 12+ yrs)' },
          { name: 'label', type: 'richinline', label: 'Label' },
          { name: 'caption', type: 'richtext', label: 'Caption (optional)', minRows: 2 },
        ],
      },
      titleAlign('center'),
      ...widthFields,
    ],
  },
  cultureValues: {
    title: 'Culture & Values',
    fields: [
      title,
      { name: 'subtitle', type: 'richtext', label: 'Subtitle', minRows: 3 },
      {
        name: 'items',
        type: 'objectArray',
        label: 'Values',
        fields: [
          { name: 'icon', type: 'richinline', label: 'Icon (emoji or short text)' },
          { name: 'title', type: 'richinline', label: 'Value' },
          { name: 'text', type: 'richtext', label: 'Description', minRows: 2 },
        ],
      },
      ...cardColumns,
      tileGap,
      titleAlign('center'),
      ...widthFields,
    ],
  },
  processSteps: {
    title: 'Process & Standards',
    fields: [
      title,
      { name: 'subtitle', type: 'richtext', label: 'Subtitle', minRows: 3 },
      {
        name: 'steps',
        type: 'objectArray',
        label: 'Steps',
        fields: [
          { name: 'title', type: 'richinline', label: 'Step title' },
          { name: 'description', type: 'richtext', label: 'Description', minRows: 2 },
          { name: 'meta', type: 'richinline', label: 'Meta (optional)' },
        ],
      },
      ...cardColumns,
      tileGap,
      titleAlign('center'),
      ...widthFields,
    ],
  },
  stats: {
    title: 'Stats',
    fields: [
      title,
      followSiteTheme,
      {
        name: 'items',
        type: 'objectArray',
        label: 'Items',
        fields: [
          { name: 'value', type: 'text', label: 'Value' },
          { name: 'label', type: 'text', label: 'Label' },
        ],
      },
      { name: 'disclaimer', type: 'richinline', label: 'Disclaimer (small print)' },
      titleAlign('left'),
      ...widthFields,
    ],
  },
} satisfies Record<string, SectionSchema>
