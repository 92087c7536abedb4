import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useServerPage } from '@/core/ui/table/Pager'
import { SCAN_POLL_MS, SCAN_WATCH_MS } from '../files/scannedFile'
import { type CommunicationKind, hasRunningScan } from './communication'
import { communicationsQuery } from './communicationsApi'

const NO_FILTERS = { status: 'active', audience_type: '', search: '', priority: '', category: '', scan_status: '' }

export type CommunicationFilters = typeof NO_FILTERS

/** The manager's two lists, with their filters and pages. */
export function useCommunications() {
  const [tab, setTab] = useState<CommunicationKind>('announcement')
  const [filters, setFilters] = useState(NO_FILTERS)
  const [scanPollDeadline, setScanPollDeadline] = useState(0)
  const pages = { announcement: useServerPage(12, filters), file: useServerPage(12, filters) }

  const paramsOf = (kind: CommunicationKind, ...own: (keyof CommunicationFilters)[]) => ({
    status: filters.status === 'active' ? undefined : filters.status,
    ...Object.fromEntries(
      (['audience_type', 'search', ...own] as const).map((name) => [name, filters[name] || undefined]),
    ),
    page: pages[kind].page,
    page_size: pages[kind].pageSize,
  })
  const lists = useQuery({
    ...communicationsQuery('manager', {
      announcement: paramsOf('announcement', 'priority'),
      file: paramsOf('file', 'category', 'scan_status'),
    }),
    refetchInterval: ({ state: { data } }) =>
      Date.now() < scanPollDeadline && data && hasRunningScan([...data.announcement.items, ...data.file.items])
        ? SCAN_POLL_MS
        : false,
  })

  const filter = (changes: Partial<CommunicationFilters>) => setFilters({ ...filters, ...changes })
  const [shown, other] = [lists.data?.[tab], lists.data?.[tab === 'file' ? 'announcement' : 'file']]
  return {
    lists,
    tab,
    filters,
    filter,
    paging: pages[tab],
    context: shown?.context ?? other?.context ?? {},
    summary: shown?.summary ?? other?.summary ?? {},
    chooseTab(kind: CommunicationKind) {
      setTab(kind)
      filter(kind === 'file' ? { priority: '' } : { category: '', scan_status: '' })
      pages[kind].onPageChange(1)
    },
    /** Looks again for two minutes, while a listed file is being checked. */
    watchScans: () => setScanPollDeadline(Date.now() + SCAN_WATCH_MS),
  }
}

export type Communications = ReturnType<typeof useCommunications>
