/*
 * Tells which of the site's SEO values the home page overrides with its own. The caller passes one
 * of the two field maps, the filled fields of the page are turned into translated names, and these
 * are joined into one sentence.
 */
import Alert from '@mui/material/Alert'
import { useLanguage } from '@/core/i18n/currentLanguage'
import { type SeoCardTexts, seoCardTexts } from '@/core/i18n/resources/en/management.website.seo'
import { fill, useTexts } from '@/core/i18n/useTexts'
import type { EditedPage } from '@/public_site/shared/sitePages'

/**
 * Maps a field of the page to the key of its translated name, so two page fields can share one
 * word: `seo_title` and `og_title` are both called by the `title` text.
 */
type Labels = Partial<Record<keyof EditedPage, keyof SeoCardTexts['homePage']['fields']>>

export const SEARCH_FIELDS: Labels = { seo_title: 'title', seo_description: 'description', seo_keywords: 'keywords' }
export const SHARING_FIELDS: Labels = { og_title: 'title', og_description: 'description', og_image_url: 'image' }

/** A page's own fields come before the site's, so a preview of the site's address would be wrong without this word. */
export function HomePageNote({ page, fields }: { page?: EditedPage; fields: Labels }) {
  const { homePage } = useTexts(seoCardTexts)
  // Joins the names by the rules of the current language, such as "title and description" in
  // English.
  const names = new Intl.ListFormat(useLanguage())
  // An empty array adds nothing in `flatMap`, so null, empty and absent fields drop out, and
  // without a page the list is empty. The cast is needed because `Object.entries` widens the keys
  // to plain strings.
  const own = Object.entries(fields).flatMap(([name, label]) =>
    page?.[name as keyof EditedPage] ? homePage.fields[label] : [],
  )
  if (!own.length) return null
  return (
    <Alert severity="info" role="note">
      {fill(homePage.note, { fields: names.format(own) })}
    </Alert>
  )
}
