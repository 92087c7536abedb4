import { useState } from 'react'

/** State that belongs to something else, such as the chosen employee: it starts afresh whenever `owner` changes. */
export function useStateUnder<Value>(owner: unknown, initial: Value) {
  const [held, setHeld] = useState({ owner, value: initial })
  const isSame = Object.is(held.owner, owner)
  if (!isSame) setHeld({ owner, value: initial })
  return [isSame ? held.value : initial, (value: Value) => setHeld({ owner, value })] as const
}
