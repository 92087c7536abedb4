import type { ComponentProps } from 'react'
import { PageRenderer } from '@/public_site/shared/PageRenderer'
import { PreviewScope } from '@/public_site/shared/PreviewScope'
import { labPageSections, pageStyleFromSections } from '@/public_site/shared/sitePages'
import type { SitePage, ThemeOverrides } from '@/public_site/shared/siteRecords'

interface Props extends Pick<ComponentProps<typeof PageRenderer>, 'layout' | 'sectionSpacing' | 'defaultGutterX'> {
  page: SitePage
  overrides?: ThemeOverrides | null
  /** Of the site that the page belongs to; a template's page has none. */
  slug?: string
}

/** One page's sections in a site's own look. Its links lead nowhere and its forms send nothing. */
export const PagePreview = ({ page, overrides, slug = '', ...frame }: Props) => (
  <PreviewScope slug={slug} overrides={overrides} pageStyle={pageStyleFromSections(page)}>
    <PageRenderer key={page.slug} sections={labPageSections(page)} {...frame} />
  </PreviewScope>
)
