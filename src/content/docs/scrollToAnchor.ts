const NARROW_BELOW = 960
const OFFSETS = { narrow: 120, wide: 160 }

/** The same room for the browser's own jumps to a section. */
export const anchorMargin = {
  scrollMarginTop: `${OFFSETS.narrow}px`,
  [`@media (min-width: ${NARROW_BELOW}px)`]: { scrollMarginTop: `${OFFSETS.wide}px` },
}

export function scrollToAnchor(id: string) {
  const element = document.getElementById(id)
  if (!element) return
  const offset = window.innerWidth < NARROW_BELOW ? OFFSETS.narrow : OFFSETS.wide
  const top = Math.max(0, element.getBoundingClientRect().top + window.scrollY - offset)
  const wantsStillness = window.matchMedia('(prefers-reduced-motion: reduce)').matches
  window.scrollTo({ top, behavior: wantsStillness ? 'auto' : 'smooth' })
}

/** For an effect. It waits a frame, since the application puts a new page at its top right after the page's effects. */
export function scrollToAnchorSoon(id: string) {
  const frame = requestAnimationFrame(() => scrollToAnchor(id))
  return () => cancelAnimationFrame(frame)
}
