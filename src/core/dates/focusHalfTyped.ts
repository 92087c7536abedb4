/** Leads to the first date or time of which a part is missing. Whoever saves waits for it: it would count as none. */
export function focusHalfTyped(within: ParentNode = document) {
  const field = within.querySelector<HTMLElement>('[data-half-typed] input')
  field?.focus()
  const folded = field?.closest('[hidden]')
  if (folded) {
    document.querySelector<HTMLElement>(`[aria-controls="${folded.id}"]`)?.click()
    // The section opens once the press is over.
    setTimeout(() => field?.focus())
  }
  return Boolean(field)
}
