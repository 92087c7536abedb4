import { vi } from 'vitest'

/** The tab that a click opens before its address is known. */
export function watchNewTab() {
  const tab = { closed: false, opener: {}, document: document.implementation.createHTMLDocument(), close: vi.fn() }
  vi.spyOn(window, 'open').mockReturnValue(tab as never)
  return { tab, shown: () => tab.document.querySelector('a')?.getAttribute('href') }
}
