import { type DefaultError, type QueryKey, type UseQueryOptions, useQuery } from '@tanstack/react-query'
import { useMemo } from 'react'

/**
 * The listed people, and after them the chosen ones whom another department or filter has left out of the list: whoever
 * is shown or planned has a name. `everybody` is asked only when somebody is missing.
 */
export function useNamedTeam<Member extends { id: number }, Key extends QueryKey>(
  listed: readonly Member[] | undefined,
  chosenIds: readonly number[],
  everybody: UseQueryOptions<Member[], DefaultError, Member[], Key>,
): readonly Member[] {
  const missing = useMemo(() => {
    const known = new Set(listed?.map(({ id }) => id))
    return listed ? chosenIds.filter((id) => !known.has(id)) : []
  }, [listed, chosenIds])
  const { data: all } = useQuery({ ...everybody, enabled: missing.length > 0 })
  return useMemo(
    () => [...(listed ?? []), ...(all?.filter(({ id }) => missing.includes(id)) ?? [])],
    [listed, all, missing],
  )
}
