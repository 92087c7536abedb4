import { useState } from 'react'

/** State that belongs to something else, such as the chosen employee: it starts afresh whenever `owner` changes. */
export function useStateUnder<Value>(owner: unknown, initial: Value) {
  const [held, setHeld] = useState({ owner, value: initial })
  if (held.owner !== owner) setHeld({ owner, value: initial })
  return [held.owner === owner ? held.value : initial, (value: Value) => setHeld({ owner, value })] as const
}
