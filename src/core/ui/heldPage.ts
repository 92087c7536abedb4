/** The history entry of a page that would lose something, while a step away from it is being taken back. */
let heldEntry = ''

export const heldPage = {
  /** For a step that the browser does not let the page stop. */
  hold() {
    heldEntry ||= window.navigation.currentEntry?.key ?? ''
  },
  isAt: (entry: string) => entry === heldEntry,
  /** Runs before the router starts: a step that is taken back must not reach it, or the page would be gone. */
  watch() {
    window.addEventListener('popstate', (event) => {
      if (!heldEntry) return
      event.stopImmediatePropagation()
      if (window.navigation.currentEntry?.key === heldEntry) heldEntry = ''
      else window.navigation.traverseTo(heldEntry)
    })
  },
}
