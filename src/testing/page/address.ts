/** Puts the page at an address, as if it had been loaded from there. */
export function openAddress(path: string, host = 'localhost:3000') {
  const { jsdom } = globalThis as unknown as { jsdom: { reconfigure(settings: { url: string }): void } }
  jsdom.reconfigure({ url: `http://${host}${path}` })
  window.history.replaceState(null, '')
}
