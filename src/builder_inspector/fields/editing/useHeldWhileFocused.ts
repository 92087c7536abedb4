import { useState } from 'react'

/**
 * A value as it was when the focus came to the element that gets the handlers. What decides whether a box is shown, or
 * as which control, is held like this, so that typing in the box does not take it away.
 */
export function useHeldWhileFocused<Value>(value: Value) {
  const [held, setHeld] = useState<{ value: Value } | null>(null)
  const focusHandlers = { onFocus: () => setHeld({ value }), onBlur: () => setHeld(null) }
  return [held ? held.value : value, focusHandlers] as const
}
