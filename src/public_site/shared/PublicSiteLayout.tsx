import Box from '@mui/material/Box'
import Container from '@mui/material/Container'
import GlobalStyles from '@mui/material/GlobalStyles'
import { type Palette, useTheme } from '@mui/material/styles'
import { type CSSProperties, type ReactNode, use } from 'react'
import { useLocation } from 'react-router'
import { isInsideFrame, useEmbedParams } from '@/core/hosts/embed'
import { homePage } from '../chrome/builtInPages'
import { extractPageStyle } from '../chrome/framedPageStyle'
import { embedPageVars } from '../chrome/framing'
import { SiteFooter } from '../chrome/SiteFooter'
import { SiteHeader } from '../chrome/SiteHeader'
import { useSiteChrome } from '../chrome/useSiteChrome'
import { resolveCssVar, writableCssVars } from './cssVars'
import { type NavStyle, navStyleCssVars, normalizeNavStyle } from './navStyle'
import { PublicSiteContext } from './PublicSiteContext'
import { pageBackgroundStyle } from './pageStyle'
import { SiteNavStyleInjector } from './SiteNavStyleInjector'
import { isReadable, readableColor } from './siteColors'

interface Props {
  activeKey?: string
  /** Laid over the background of the site's home page. */
  pageStyleOverride?: CSSProperties
  pageCssVars?: Record<string, unknown>
  children: ReactNode
}

/** The visible frame of a tenant's page: the site's header and footer, and the page area in the site's colors. */
export function PublicSiteLayout({ activeKey, pageStyleOverride, pageCssVars, children }: Props) {
  const shared = use(PublicSiteContext)
  const { palette } = useTheme()
  const { search } = useLocation()
  const { isEmbed } = useEmbedParams()
  const isHidden = isInsideFrame(search)
  const pages = shared?.pages ?? []
  const navStyle = normalizeNavStyle(shared?.navStyle)

  const home = pageBackgroundStyle(extractPageStyle(homePage(pages) ?? pages[0]))
  const { color = palette.text.primary, ...background }: CSSProperties = { ...home, ...pageStyleOverride }
  const surface = String(background.backgroundColor ?? palette.background.default)
  const text = readableColor(color, surface)
  const vars = writableCssVars({
    '--page-link-color': linkColor(navStyle, palette, surface),
    ...pageCssVars,
    ...navStyleCssVars(navStyle),
  })
  const chrome = useSiteChrome({
    site: shared?.site ?? null,
    slug: shared?.slug ?? '',
    activeKey,
    pageVars: vars,
    pageBackground: surface,
  })

  return (
    <>
      <GlobalStyles
        styles={{
          // More specific than the rules of the application's own theme, which may come later in the document.
          'html:root': { ...vars, '--page-surface-bg': surface },
          'html body': { ...background, backgroundColor: surface, color: `var(--page-body-color, ${text})` },
        }}
      />
      <SiteNavStyleInjector website={{ nav_style: navStyle }} scopeSelector=".page-scope .site-nav" />
      <Box
        className="page-scope"
        style={{ ...vars, ...(isEmbed && embedPageVars(search)) } as CSSProperties}
        sx={{
          display: 'flex',
          flexDirection: 'column',
          minHeight: isHidden ? '100%' : '100vh',
          color: `var(--page-body-color, ${text})`,
        }}
      >
        {!isHidden && <SiteHeader chrome={chrome} />}
        <Container
          component="main"
          maxWidth={isHidden ? false : 'lg'}
          disableGutters={isHidden}
          sx={{ flex: 1, pt: isHidden ? 0 : { xs: 0.5, md: 1 }, pb: isHidden ? { xs: 2, md: 3 } : { xs: 1.25, md: 2 } }}
        >
          {children}
        </Container>
        {!isHidden && <SiteFooter chrome={chrome} />}
      </Box>
    </>
  )
}

/** Links take the color of the menu's current item where it can be read on the page. */
function linkColor({ active_text, text }: NavStyle, { primary }: Palette, surface: string): string | undefined {
  const color = resolveCssVar(active_text ?? text ?? '', { '--korv-primary': primary.main })
  return isReadable(color, surface) ? color : undefined
}
