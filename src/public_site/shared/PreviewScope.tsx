import GlobalStyles from '@mui/material/GlobalStyles'
import { type CSSObject, type Theme, ThemeProvider, useTheme } from '@mui/material/styles'
import { type ReactNode, type SyntheticEvent, useId, useMemo } from 'react'
import { InEnglish } from '@/core/i18n/InEnglish'
import { type PageStyle, pageBackgroundStyle, pageStyleCssVars } from './pageStyle'
import type { ThemeOverrides } from './siteRecords'
import { SiteSlugContext } from './siteSlug'
import { createSiteTheme, siteThemeRules, withPageGround } from './siteTheme'

interface Props {
  slug: string
  overrides?: ThemeOverrides | null
  pageStyle?: PageStyle | null
  children: ReactNode
}

/** The theme's rules for the document, as rules for one element and what is inside it. */
function scopedRules(theme: Theme, scope: string): CSSObject[] {
  function scoped(selector: string) {
    if ([':root', 'body', 'html body'].includes(selector)) return scope
    if (selector === ':root, .page-scope') return `${scope}, ${scope} .page-scope`
    // Adds no weight, so that a rule wins and loses against the same others as on the site.
    return `*:where(${scope}) ${selector}`
  }
  const rules = Object.entries(siteThemeRules(theme)).map(([selector, rule]) => ({ [scoped(selector)]: rule }))
  return [{ [scope]: { ...theme.typography.body1, isolation: 'isolate' } }, ...rules]
}

function keepLinksStill(event: SyntheticEvent) {
  if ((event.target as Element).closest('a')) event.preventDefault()
}

function keepFormsStill(event: SyntheticEvent) {
  event.preventDefault()
  event.stopPropagation()
}

/**
 * A piece of a site inside a tool: the site's theme and direction stay inside it, no link leads away and no form is sent.
 */
export function PreviewScope({ slug, overrides, pageStyle, children }: Props) {
  const id = useId()
  const { zIndex } = useTheme()
  // The tool may stand in a dialog, which must not cover the menu's drawer.
  const text = JSON.stringify({ ...withPageGround(overrides ?? {}, pageStyle), zIndex: { drawer: zIndex.modal } })
  const theme = useMemo(() => createSiteTheme(JSON.parse(text)), [text])
  const rules = useMemo(() => scopedRules(theme, `[data-site-preview="${id}"]`), [theme, id])

  return (
    <SiteSlugContext value={slug}>
      <InEnglish>
        <ThemeProvider theme={theme}>
          <GlobalStyles styles={rules} />
          <div
            dir="ltr"
            data-site-preview={id}
            style={{
              // The tool's page may run right to left.
              textAlign: 'left',
              color: theme.palette.text.primary,
              ...pageStyleCssVars(pageStyle),
              ...pageBackgroundStyle(pageStyle),
            }}
            onClickCapture={keepLinksStill}
            onAuxClickCapture={keepLinksStill}
            onSubmitCapture={keepFormsStill}
          >
            {children}
          </div>
        </ThemeProvider>
      </InEnglish>
    </SiteSlugContext>
  )
}
