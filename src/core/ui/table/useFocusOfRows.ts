import { type FocusEvent, useEffect, useRef } from 'react'

/** Gives the focus of a row that is gone to the table, or to what stands in the place of an empty one. */
export function useFocusOfRows<Place extends HTMLElement>() {
  const place = useRef<Place>(null)
  const last = useRef<HTMLElement>(null)

  useEffect(() => {
    const gone = last.current
    if (!gone || gone.isConnected) return
    last.current = null
    const take = () => (place.current?.querySelector<HTMLElement>('[tabindex="0"]') ?? place.current)?.focus()
    if (document.activeElement === document.body) take()
    // The row's dialog is still open. When it closes, it gives the focus back to the button that opened it.
    else gone.focus = take
  })

  const onFocus = ({ target, currentTarget }: FocusEvent) => {
    if (currentTarget.contains(target)) last.current = target as HTMLElement
  }
  return { ref: place, onFocus, tabIndex: -1 }
}
