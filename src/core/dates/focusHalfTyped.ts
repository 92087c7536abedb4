/** Leads to the first date or time of which a part is missing. Whoever saves waits for it: it would count as none. */
export function focusHalfTyped(within: ParentNode = document) {
  const field = within.querySelector<HTMLElement>('[data-half-typed] input')
  field?.focus()
  return Boolean(field)
}
