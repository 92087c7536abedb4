import type { ReactNode } from 'react'
import type { ChromeEditing } from '../chrome/chromeEditing'
import { startsWithHero } from '../chrome/headerLook'
import { SiteFrame } from '../chrome/SiteFrame'
import { useSiteChrome } from '../chrome/useSiteChrome'
import { PreviewScope } from './PreviewScope'
import { type PageStyle, pageStyleCssVars } from './pageStyle'
import { siteThemeOverrides } from './siteReaders'
import type { PublicSiteShell, SiteSection } from './siteRecords'

export type { FooterItem } from '../chrome/chromeEditing'

interface Props extends ChromeEditing {
  site: PublicSiteShell
  slug: string
  /** The slug of the page that the menu marks. */
  activeKey?: string
  pageStyle?: PageStyle | null
  /** The page's first section; the header may lie over a hero. */
  opensWith?: SiteSection
  layout?: string | null
  children?: ReactNode
}

/** A site that is not published yet, as a stranger will see it, inside a website tool. */
export function SitePreview({ site, slug, activeKey, pageStyle, opensWith, layout, children, ...editing }: Props) {
  const pageLook = { pageVars: pageStyleCssVars(pageStyle), pageBackground: pageStyle?.backgroundColor ?? undefined }
  const chrome = useSiteChrome({ site, slug, activeKey, asStranger: true, ...pageLook })
  return (
    <PreviewScope slug={slug} overrides={siteThemeOverrides(site)} pageStyle={pageStyle}>
      <SiteFrame chrome={chrome} hasHero={startsWithHero(opensWith && [opensWith], layout)} editing={editing}>
        {children}
      </SiteFrame>
    </PreviewScope>
  )
}
