import { useSearchParams } from 'react-router'

/** One of a few choices, such as a tab, kept in the address so that a reload and a link find it; the first is the default. */
export function useSearchParam<Key extends string>(name: string, choices: readonly [Key, ...Key[]] | readonly Key[]) {
  const [query, setQuery] = useSearchParams()
  const value = (choices.find((choice) => choice === query.get(name)) ?? choices[0]) as Key
  function choose(key: Key) {
    const next = new URLSearchParams(query)
    next.set(name, key)
    setQuery(next, { replace: true })
  }
  return [value, choose] as const
}
