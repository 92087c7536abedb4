/** Takes the whole window to an address when the page stands in a frame; false where there is none, or it may not. */
export function openInWholeWindow(address: string): boolean {
  if (!window.top || window.top === window.self) return false
  try {
    // Of another site's address, a page may only set this one property.
    window.top.location.href = new URL(address, window.location.href).href
    return true
  } catch {
    return false
  }
}
