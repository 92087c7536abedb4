/*
 * Edits the title, description and keywords for search engines next to a live preview of the
 * search result. The watched title and description feed both the preview and the advice on length
 * under the fields. An empty title is previewed as the site's own title, and an empty description
 * as the advice text. The advised lengths are softer than the fields' `maxLength`, so longer text
 * can still be typed.
 */
import Stack from '@mui/material/Stack'
import type { ReactNode } from 'react'
import { useWatch } from 'react-hook-form'
import { seoTexts } from '@/core/i18n/resources/en/management.domainSettings.seo'
import { seoCardTexts } from '@/core/i18n/resources/en/management.website.seo'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { SearchResultPreview } from '../shared/SeoPreviews'
import { Caption, HintedHeading, SeoText } from './seoControls'
import { seoLinks } from './seoLinks'
import type { SeoEditor } from './useSeoForm'

/**
 * Counts down to the advised length and stops at zero. For a maximum of 60, a title of 20
 * characters leaves 40, and one of 130 leaves 0 rather than -70.
 */
const lengthAdvice = (advice: string, typed: string, max: number) =>
  fill(advice, { max, remaining: Math.max(0, max - typed.length) })

/**
 * `note` is drawn right under the preview, because it qualifies what the preview shows; the caller
 * decides what it says.
 */
export function SearchSection({ site, form: { control }, note }: SeoEditor & { note: ReactNode }) {
  const { sections, fields, helpers } = useTexts(seoTexts)
  const hints = useTexts(seoCardTexts).search
  const [title, description] = useWatch({ control, name: ['metaTitle', 'metaDescription'] })
  // Used twice: as helper text, and in the preview while nothing is typed, where it says that 155
  // characters remain.
  const descriptionAdvice = lengthAdvice(helpers.description, description, 155)

  return (
    <>
      <HintedHeading
        label={sections.search}
        hint={hints.hint}
        description={sections.searchHint}
        example={hints.example}
      />
      <AutoGrid min={380} sx={{ alignItems: 'start' }}>
        <Stack useFlexGap spacing={1}>
          <SearchResultPreview
            title={title || site.title}
            url={seoLinks(site).publicBase}
            description={description || descriptionAdvice}
          />
          {note}
        </Stack>
        <Stack useFlexGap spacing={2}>
          <SeoText
            control={control}
            name="metaTitle"
            label={fields.metaTitle}
            hint={hints.title}
            helperText={lengthAdvice(helpers.title, title, 60)}
            maxLength={120}
          />
          <SeoText
            control={control}
            name="metaDescription"
            label={fields.metaDescription}
            hint={hints.description}
            helperText={descriptionAdvice}
            maxLength={320}
            multiline
            minRows={3}
          />
          <SeoText
            control={control}
            name="metaKeywords"
            label={fields.metaKeywords}
            hint={hints.keywords}
            helperText={helpers.keywords}
            maxLength={400}
          />
          <Caption>{hints.tip}</Caption>
        </Stack>
      </AutoGrid>
    </>
  )
}
