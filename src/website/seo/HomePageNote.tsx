import Alert from '@mui/material/Alert'
import type { EditedPage } from '@/public_site/shared/sitePages'

type Labels = Partial<Record<keyof EditedPage, string>>

export const SEARCH_FIELDS: Labels = { seo_title: 'title', seo_description: 'description', seo_keywords: 'keywords' }
export const SHARING_FIELDS: Labels = { og_title: 'title', og_description: 'description', og_image_url: 'image' }

/** A page's own fields come before the site's, so a preview of the site's address would be wrong without this word. */
export function HomePageNote({ page, fields }: { page?: EditedPage; fields: Labels }) {
  const own = Object.entries(fields).flatMap(([name, label]) => (page?.[name as keyof EditedPage] ? label : []))
  if (!own.length) return null
  return (
    <Alert severity="info" role="note">
      Your home page has its own {new Intl.ListFormat('en').format(own)}, shown there in place of what you set here. To
      change that, edit it under Pages.
    </Alert>
  )
}
