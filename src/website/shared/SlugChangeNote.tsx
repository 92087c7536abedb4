import Alert from '@mui/material/Alert'
import type { WebsiteManagerTexts } from '@/core/i18n/resources/en/management.website'
import { fill } from '@/core/i18n/useTexts'
import { type EditedPage, screenSlugs } from '@/public_site/shared/sitePages'

const FIXED_SLUGS = [...screenSlugs, 'my-bookings']

interface Props {
  /** The page as it is stored; absent for a new one. */
  stored?: Partial<Pick<EditedPage, 'slug' | 'published' | 'is_homepage'>>
  slug: string
  texts: Pick<WebsiteManagerTexts['helpers'], 'slugChange' | 'screenSlugChange'>
}

/** What becomes of the links to a page whose slug is being changed. The home page is found without it. */
export function SlugChangeNote({ stored, slug, texts }: Props) {
  const former = stored?.slug?.toLowerCase()
  if (!former || !stored?.published || stored.is_homepage || former === slug.trim().toLowerCase()) return null
  const text = FIXED_SLUGS.includes(former) ? texts.screenSlugChange : texts.slugChange
  return <Alert severity="warning">{fill(text, { slug: former })}</Alert>
}
