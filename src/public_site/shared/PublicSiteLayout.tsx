/*
 * Works out one surface color, one text color and one set of custom properties for a tenant's
 * page, then draws the site's frame around the content. The values come from the site's nav style,
 * the home page's background and the given look. They go to the chrome hook, to global rules on
 * the document and to the box around the frame. The palette is read from context, so the tenant's
 * theme provider has to stand above it.
 */
import Box from '@mui/material/Box'
import Container from '@mui/material/Container'
import GlobalStyles from '@mui/material/GlobalStyles'
import { type Palette, useTheme } from '@mui/material/styles'
import type { CSSProperties, ReactNode } from 'react'
import { useLocation } from 'react-router'
import { isInsideFrame, useEmbedParams } from '@/core/hosts/embed'
import { homePage } from '../chrome/builtInPages'
import { extractPageStyle, type FramedPageStyle } from '../chrome/framedPageStyle'
import { embedPageVars } from '../chrome/framing'
import { SiteFrame } from '../chrome/SiteFrame'
import { useSiteChrome } from '../chrome/useSiteChrome'
import { resolveCssVar, writableCssVars } from './cssVars'
import { type NavStyle, navStyleCssVars } from './navStyle'
import { pageBackgroundStyle } from './pageStyle'
import { isReadable, readableColor } from './siteColors'
import { siteNavStyle } from './siteReaders'
import type { PublicSiteShell, SitePage } from './siteRecords'

interface Props {
  site: PublicSiteShell | null
  slug: string
  pages: SitePage[]
  activeKey?: string
  look: FramedPageStyle
  children: ReactNode
}

/** The visible frame of a tenant's page: the site's header and footer, and the page area in the site's colors. */
export function PublicSiteLayout({ site, slug, pages, activeKey, look, children }: Props) {
  const { palette } = useTheme()
  const { search } = useLocation()
  const { isEmbed } = useEmbedParams()
  const isBare = isInsideFrame(search)
  const navStyle = siteNavStyle(site)

  // Without a home page the first page lends its background.
  const home = pageBackgroundStyle(extractPageStyle(homePage(pages) ?? pages[0]))
  // The look is spread last, so it wins over the home page field by field. Color is taken out here
  // so that it can be checked against the surface before it is used.
  const { color = palette.text.primary, ...background }: CSSProperties = { ...home, ...look.background }
  const surface = String(background.backgroundColor ?? palette.background.default)
  // A page that sets --page-body-color keeps that color unchecked; the readable color is only the
  // fallback.
  const text = `var(--page-body-color, ${readableColor(color, surface)})`
  // Later entries win: the look may replace the link color, and the nav style may replace both.
  const vars = writableCssVars({
    '--page-link-color': linkColor(navStyle, palette, surface),
    ...look.vars,
    ...navStyleCssVars(navStyle),
  })
  const chrome = useSiteChrome({ site, slug, activeKey, pageVars: vars, pageBackground: surface })

  return (
    <>
      <GlobalStyles
        styles={{
          // More specific than the rules of the application's own theme, which may come later in the document.
          'html:root': { ...vars, '--page-surface-bg': surface },
          'html body': { ...background, backgroundColor: surface, color: text },
        }}
      />
      <Box
        className="page-scope"
        style={{ ...vars, ...(isEmbed && embedPageVars(search)) } as CSSProperties}
        sx={{ color: text }}
      >
        <SiteFrame chrome={chrome} isBare={isBare}>
          <Container
            component="main"
            maxWidth={isBare ? false : 'lg'}
            disableGutters={isBare}
            sx={{ flex: 1, pt: isBare ? 0 : { xs: 0.5, md: 1 }, pb: isBare ? { xs: 2, md: 3 } : { xs: 1.25, md: 2 } }}
          >
            {children}
          </Container>
        </SiteFrame>
      </Box>
    </>
  )
}

/** Links take the color of the menu's current item where it can be read on the page. */
function linkColor({ active_text, text }: NavStyle, { primary }: Palette, surface: string): string | undefined {
  // The reference has to become a real color before contrast can be measured: with a primary of
  // #1976d2, var(--korv-primary) is measured as #1976d2.
  const color = resolveCssVar(active_text ?? text ?? '', { '--korv-primary': primary.main })
  return isReadable(color, surface) ? color : undefined
}
