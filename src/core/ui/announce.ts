/** By then a screen reader knows a region that has just come. */
const NOTICED_MS = 100
const READING_MS = 1000

let place: HTMLElement | undefined
let region: HTMLElement | undefined

/** Where what is said is heard also beside an open dialog, which hides all else of the page but its slots. */
export function heardPlace() {
  place ??= document.createElement('slot')
  if (!place.isConnected) document.body.append(place)
  return place
}

function standingRegion() {
  if (region?.isConnected) return region
  region = document.createElement('div')
  region.ariaLive = 'polite'
  Object.assign(region.style, {
    position: 'fixed',
    width: '1px',
    height: '1px',
    overflow: 'hidden',
    clipPath: 'inset(50%)',
  })
  heardPlace().append(region)
  return region
}

/** Tells a screen reader what others see change, where the focus stays at its place. */
export function announce(text: string) {
  const heard = standingRegion()
  const words = new Text(text)
  // What a region holds from its beginning is not read out.
  setTimeout(() => heard.replaceChildren(words), NOTICED_MS)
  // Nobody who walks through the page should come upon it.
  setTimeout(() => words.remove(), READING_MS)
}
