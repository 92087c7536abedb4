import { embedQuery } from '@/core/hosts/embed'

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

/** Takes the page whose dialog shows this one to an address, which closes the dialog; false where no page of ours does. */
export function openAroundDialog(address: string): boolean {
  if (window.parent === window.self) return false
  try {
    // Another site's page does not let its address be read.
    const { location, history } = window.parent
    if (location.origin !== window.location.origin) return false
    // The dialog belongs to the page's entry, and would open again where the address stays the same.
    history.replaceState(null, '')
    location.href = `${address}${embedQuery(location.search).replace('?', '&')}`
    return true
  } catch {
    return false
  }
}
