/** Puts a text on the clipboard; the text stays on the page for a browser that refuses. */
export function copyText(text: string) {
  void navigator.clipboard?.writeText(text).catch(() => undefined)
}
