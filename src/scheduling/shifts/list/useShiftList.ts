import { useDeferredValue, useMemo, useState } from 'react'
import { usePaging } from '@/core/ui/table/Pager'
import type { ShiftSchedule } from '../useShiftSchedule'
import { groupByEmployee, searchGroups } from './shiftGroups'

/** The summary list's search, page and selection. The page holds them, so that they outlast a change of tab. */
export function useShiftList({ shifts, team }: ShiftSchedule) {
  const [search, setSearch] = useState('')
  const [isCompact, setIsCompact] = useState(true)
  const [ticked, setTicked] = useState<ReadonlySet<number>>(new Set())
  const searched = useDeferredValue(search)
  const groups = useMemo(() => groupByEmployee(shifts, team), [shifts, team])
  const found = useMemo(() => searchGroups(groups, searched), [groups, searched])
  const { shown, paging } = usePaging(found, 8)
  // A shift that is no longer loaded is not selected: nothing is deleted that the list cannot show.
  const selected = useMemo(
    () => (ticked.size ? new Set(shifts.map(({ id }) => id).filter((id) => ticked.has(id))) : ticked),
    [shifts, ticked],
  )

  return {
    search,
    setSearch(text: string) {
      setSearch(text)
      paging.onPageChange(1)
    },
    isCompact,
    setIsCompact,
    groups: shown,
    paging: { ...paging, pageSizes: [5, 8, 12, 20], pageSizeLabel: 'Per page' },
    selected,
    setSelected: setTicked,
  }
}

export type ShiftList = ReturnType<typeof useShiftList>
