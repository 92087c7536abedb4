const READING_MS = 1000

let region: HTMLElement | undefined

/** Tells a screen reader what others see change, where the focus stays at its place. */
export function announce(text: string) {
  region ??= document.createElement('div')
  region.ariaLive = 'polite'
  Object.assign(region.style, {
    position: 'fixed',
    width: '1px',
    height: '1px',
    overflow: 'hidden',
    clipPath: 'inset(50%)',
  })
  if (!region.isConnected) document.body.append(region)
  region.textContent = text
  // Nobody who walks through the page should come upon it.
  setTimeout(() => region?.replaceChildren(), READING_MS)
}
