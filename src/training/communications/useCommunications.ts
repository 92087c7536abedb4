/*
 * Keeps the state of the manager's screen: the chosen tab, the filters, a page for each list and
 * the text in the search box. Filters and pages form the query's parameters, so changing them
 * loads both lists again. The typed text is kept apart from the applied search and joins it with
 * the next filter change, tab change, search or refresh. Polling for scans runs only until a
 * deadline that watchScans sets.
 */
import { useCallback, useState } from 'react'
import { useServerPage } from '@/core/ui/table/Pager'
import { SCAN_POLL_MS, SCAN_WATCH_MS } from '../files/scannedFile'
import { usePolledLists } from '../files/usePolledLists'
import type { CommunicationKind } from './communication'
import { type CommunicationLists, communicationsQuery, hasRunningScan } from './communicationsApi'

const NO_FILTERS = { status: 'active', audience_type: '', search: '', priority: '', category: '', scan_status: '' }
const FIRST_PAGE_SIZE = 12

export type CommunicationFilters = typeof NO_FILTERS

/** What each list's request says of the filters; one that is not set is left out. */
function filterParams({ status, audience_type, search, priority, category, scan_status }: CommunicationFilters) {
  // The status "active" counts as not set, so choosing it sends no status; any other goes as it
  // is.
  const shared = {
    status: status === 'active' ? undefined : status,
    audience_type: audience_type || undefined,
    search: search || undefined,
  }
  return {
    announcement: { ...shared, priority: priority || undefined },
    file: { ...shared, category: category || undefined, scan_status: scan_status || undefined },
  }
}

/** The manager's two lists, with their filters and pages. */
export function useCommunications() {
  const [tab, setTab] = useState<CommunicationKind>('announcement')
  const [filters, setFilters] = useState(NO_FILTERS)
  const [typedSearch, setTypedSearch] = useState('')
  // Zero lies in the past, so nothing is polled until watchScans is called.
  const [scanPollDeadline, setScanPollDeadline] = useState(0)
  const pages = {
    announcement: useServerPage(FIRST_PAGE_SIZE, filters),
    file: useServerPage(FIRST_PAGE_SIZE, filters),
  }

  const paramsOf = (kind: CommunicationKind) => ({
    ...filterParams(filters)[kind],
    page: pages[kind].page,
    page_size: pages[kind].pageSize,
  })
  // Gives the wait before the next look, or false to stop. With 7 seconds between looks and a
  // deadline 120 seconds ahead, there are about 17 at most.
  const pollAfter = useCallback(
    (data: CommunicationLists) => Date.now() < scanPollDeadline && hasRunningScan(data) && SCAN_POLL_MS,
    [scanPollDeadline],
  )
  const lists = usePolledLists(
    communicationsQuery('manager', { announcement: paramsOf('announcement'), file: paramsOf('file') }),
    { pollAfter, keepsPrevious: true },
  )

  /** Typing alone loads nothing: what was typed goes along with the next change. */
  const filter = (changes?: Partial<CommunicationFilters>) =>
    setFilters({ ...filters, ...changes, search: typedSearch })

  function typeSearch(text: string) {
    setTypedSearch(text)
    // Emptying the box is the exception: it lifts an applied search at once.
    if (!text && filters.search) setFilters({ ...filters, search: text })
  }

  // With unchanged text the query key would stay the same and load nothing, so the lists are
  // fetched again explicitly; otherwise applying the text changes the key.
  const refresh = () => (typedSearch === filters.search ? lists.refetch() : filter())

  // Results of a new search start at the first page. When both lists are there already, a refresh
  // is enough, and it also repeats an unchanged search.
  function search() {
    if (pages.announcement.page === 1 && pages.file.page === 1) return refresh()
    pages.announcement.onPageChange(1)
    pages.file.onPageChange(1)
    filter()
  }

  function chooseTab(kind: CommunicationKind) {
    setTab(kind)
    // Drops the filters that only the tab being left can show, since they would otherwise keep
    // narrowing its list unseen.
    filter(kind === 'file' ? { priority: '' } : { category: '', scan_status: '' })
    pages[kind].onPageChange(1)
  }

  const shown = lists.data?.[tab]
  // Stands in for the context and summary when the shown list's answer lacks them.
  const other = lists.data?.[tab === 'file' ? 'announcement' : 'file']
  return {
    lists,
    tab,
    chooseTab,
    filters,
    filter,
    typedSearch,
    typeSearch,
    search,
    refresh,
    paging: pages[tab],
    context: shown?.context ?? other?.context ?? {},
    summary: shown?.summary ?? other?.summary ?? {},
    /** Looks again for two minutes, while a listed file is being checked. */
    watchScans: () => setScanPollDeadline(Date.now() + SCAN_WATCH_MS),
  }
}

export type Communications = ReturnType<typeof useCommunications>
