/*
 * Turns a site's nav style into the text of one CSS rule and renders it in a style element.
 */
import { useMemo } from 'react'
import { writableCssVars } from './cssVars'
import { navStyleCssVars } from './navStyle'
import { siteNavStyle } from './siteReaders'
import type { PublicSiteShell } from './siteRecords'

/** The site's nav style as custom properties of one scope of the page. */
export function SiteNavStyleInjector({
  website,
  scopeSelector = '.site-nav',
}: {
  website?: PublicSiteShell | null
  scopeSelector?: string
}) {
  const css = useMemo(() => {
    const style = siteNavStyle(website)
    // The gap comes first, so a property of the same name from the nav style would replace it. An
    // item_spacing of 8 gives --nav-btn-gap:8px.
    const properties = writableCssVars({ '--nav-btn-gap': `${style.item_spacing}px`, ...navStyleCssVars(style) })
    const declarations = Object.entries(properties).map(([property, value]) => `${property}:${value}`)
    return `${scopeSelector}{${declarations.join(';')}}`
  }, [website, scopeSelector])
  return <style>{css}</style>
}
