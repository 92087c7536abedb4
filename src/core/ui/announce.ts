const READING_MS = 1000

let place: HTMLElement | undefined
let region: HTMLElement | undefined

/** Where what is said is heard also beside an open dialog, which hides all else of the page but its slots. */
export function heardPlace() {
  place ??= document.createElement('slot')
  if (!place.isConnected) document.body.append(place)
  return place
}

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
  heardPlace().append(region)
  region.textContent = text
  // Nobody who walks through the page should come upon it.
  setTimeout(() => region?.replaceChildren(), READING_MS)
}
