/*
 * Offers the site's themes in a select whose values are text.
 */
import type { ReactNode } from 'react'
import type { WebsiteManagerTexts } from '@/core/i18n/resources/en/management.website'
import { fill } from '@/core/i18n/useTexts'
import { SelectField } from '@/core/ui/form/SelectField'
import type { SiteThemeChoice } from '../shared/websiteRecords'

interface Props {
  /**
   * May be absent, which gives a select without options.
   */
  themes?: readonly SiteThemeChoice[]
  value: string
  onChange: (id: string) => void
  disabled: boolean
  helperText?: ReactNode
  texts: WebsiteManagerTexts
}

export function ThemeSelect({ themes = [], texts, ...select }: Props) {
  // Ids become text to match the value. A theme with id 7 and neither name nor key has the value
  // "7" and a label built from that id.
  const options = themes.map(({ id, name, key }) => ({
    value: String(id),
    label: name || key || fill(texts.labels.themeFallback, { id }),
  }))
  return <SelectField {...select} label={texts.fields.theme} options={options} sx={{ minWidth: 180 }} />
}
