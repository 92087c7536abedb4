import { useTheme } from '@mui/material/styles'
import { useSyncExternalStore } from 'react'
import { type HeaderLook, headerLook, type Surroundings } from './headerLook'
import type { SiteChrome } from './useSiteChrome'

// Kept here, because reading it from the window lays the page out: in the middle of its first drawing, that is done twice.
let scrolled = 0

function watchScrolling(onChange: () => void) {
  function read() {
    scrolled = window.scrollY
    onChange()
  }
  const firstRead = requestAnimationFrame(read)
  window.addEventListener('scroll', read, { passive: true })
  return () => {
    cancelAnimationFrame(firstRead)
    window.removeEventListener('scroll', read)
    scrolled = 0
  }
}

/** How far the page is scrolled, as far as the marks tell: the header is drawn anew only when one of them is passed. */
function useScrollPast(marks: number[]): number {
  return useSyncExternalStore(watchScrolling, () =>
    Math.max(0, ...marks.filter((mark) => scrolled > mark).map((mark) => mark + 1)),
  )
}

export interface ShownHeaderLook extends HeaderLook {
  around: Surroundings
}

/** The header's look at the present place of the page, and the colors around it. */
export function useHeaderLook(chrome: SiteChrome, hasHero: boolean, isAtRest = false): ShownHeaderLook {
  const { palette } = useTheme()
  const { header, hasHeader, themeOverrides, pageVars = {}, pageBackground } = chrome
  const scrollY = useScrollPast(isAtRest ? [] : [header.scroll_threshold, header.scroll_cta_after])
  const around: Surroundings = {
    background: themeOverrides.header?.background || (hasHeader ? undefined : palette.background.paper),
    text: themeOverrides.header?.text,
    page: pageBackground || palette.background.default,
    pageText: String(pageVars['--page-body-color'] || palette.text.primary),
    vars: {
      '--korv-primary': palette.primary.main,
      '--korv-text': palette.text.primary,
      '--page-link-color': palette.primary.main,
      ...pageVars,
    },
  }
  return { ...headerLook(header, around, { scrollY, hasHero }), around }
}
