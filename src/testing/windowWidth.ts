import { act } from '@testing-library/react'

/** Screens are tested as on a desktop unless a test says otherwise. */
export const DESKTOP_WIDTH = 1280

function matchesWidth(query: string): boolean {
  const min = Number(query.match(/min-width:\s*([\d.]+)px/)?.[1] ?? 0)
  const max = Number(query.match(/max-width:\s*([\d.]+)px/)?.[1] ?? Number.POSITIVE_INFINITY)
  return /width/.test(query) && min <= window.innerWidth && window.innerWidth <= max
}

/** Answers the media queries about the window's width; all others are not met. */
export function installMatchMedia() {
  window.innerWidth = DESKTOP_WIDTH
  window.matchMedia = (media) => {
    const list = {
      media,
      onchange: null,
      get matches() {
        return matchesWidth(media)
      },
      addEventListener: (_: string, listener: () => void) => window.addEventListener('resize', listener),
      removeEventListener: (_: string, listener: () => void) => window.removeEventListener('resize', listener),
    }
    return list as unknown as MediaQueryList
  }
}

/** Resizes the window until the test ends. `useMediaQuery` follows it; the breakpoints of style rules do not. */
export function setWindowWidth(width: number) {
  act(() => {
    window.innerWidth = width
    window.dispatchEvent(new Event('resize'))
  })
}
