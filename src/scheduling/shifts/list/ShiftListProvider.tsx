import { createContext, type ReactNode, useContext, useDeferredValue, useMemo, useState } from 'react'
import { usePaging } from '@/core/ui/table/Pager'
import type { ShiftSchedule } from '../useShiftSchedule'
import { groupByEmployee, searchGroups } from './shiftGroups'

function useListState({ shifts, team }: ShiftSchedule) {
  const [search, setSearch] = useState('')
  const [isCompact, setIsCompact] = useState(true)
  const [ticked, setTicked] = useState<ReadonlySet<number>>(new Set())
  const searched = useDeferredValue(search)
  const groups = useMemo(() => groupByEmployee(shifts, team), [shifts, team])
  const found = useMemo(() => searchGroups(groups, searched), [groups, searched])
  const { shown, paging } = usePaging(found, 8, searched)
  // A shift that is no longer loaded is not selected: nothing is deleted that the list cannot show.
  const selected = useMemo(
    () => (ticked.size ? new Set(shifts.map(({ id }) => id).filter((id) => ticked.has(id))) : ticked),
    [shifts, ticked],
  )

  return {
    search,
    setSearch,
    isCompact,
    setIsCompact,
    groups: shown,
    paging: { ...paging, pageSizes: [5, 8, 12, 20], pageSizeLabel: 'Per page' },
    selected,
    setSelected: setTicked,
  }
}

const ListContext = createContext<ReturnType<typeof useListState> | null>(null)

/** The summary list's search, page and selection. They outlast a change of tab, and a key or a tick redraws only the list. */
export const ShiftListProvider = ({ schedule, children }: { schedule: ShiftSchedule; children: ReactNode }) => (
  <ListContext value={useListState(schedule)}>{children}</ListContext>
)

export function useShiftList() {
  const list = useContext(ListContext)
  if (!list) throw new Error('useShiftList needs a ShiftListProvider.')
  return list
}
