/*
 * Holds the state of the training admin screen above its tabs and hands it to them as one `admin`
 * object. The open tab decides which list may load: `on` turns the tab key into `isShown`, which
 * enables the query of that list. Applied filters flow into the list parameters, and the lists in
 * turn feed the selected records and the category choices. A scan watch sets a deadline, until
 * which the asset list may be polled.
 */
import { useQuery } from '@tanstack/react-query'
import { useCallback, useState } from 'react'
import { useAssignmentState } from '../assignments/useAssignmentState'
import { isDocument, type TrainingAsset } from '../content/asset'
import { isScanInProgress, SCAN_POLL_MS, SCAN_WATCH_MS } from '../files/scannedFile'
import { documentLimits, trainingCategoryChoices } from './overview'
import { overviewQuery, type TrainingList } from './trainingApi'
import { useListFilters } from './useListFilters'
import { useSelectedRecord } from './useSelectedRecord'
import { useTrainingList } from './useTrainingList'

export const trainingTabs = [
  { key: 'overview', label: 'Overview' },
  { key: 'library', label: 'Library' },
  { key: 'resources', label: 'Learning Resources' },
  { key: 'collections', label: 'Collections' },
  { key: 'quizzes', label: 'Quizzes' },
  { key: 'sets', label: 'Training Sets' },
  { key: 'assignments', label: 'Assignments' },
  { key: 'progress', label: 'Progress' },
] as const

export type TrainingTabKey = (typeof trainingTabs)[number]['key']

/**
 * Only documents that have a file can keep the polling alive.
 */
const isBeingScanned = (asset: TrainingAsset) => isDocument(asset) && asset.has_file && isScanInProgress(asset)

/** What outlives a change of tab: each list with its page, filters and selection. */
export function useTrainingAdmin() {
  const [tab, setTab] = useState<TrainingTabKey>('overview')
  // 0 lies in the past, so nothing is polled until `watchScans` has been called.
  const [scanDeadline, setScanDeadline] = useState(0)
  const [editedAsset, editAsset] = useState<Partial<TrainingAsset> | null>(null)
  // Search and category hold for the collections too.
  const libraryFilters = useListFilters({ search: '', category: '', asset_type: '', status: 'active' })
  const resourceFilters = useListFilters({ search: '', status: '', audience_type: '' })
  const assignmentState = useAssignmentState()
  // Taken from what was sent, not from what is being typed, so the collections are not read again
  // at each keystroke. Asset type and status stay with the library.
  const { search, category } = libraryFilters.sent

  // Gives the interval while the deadline lies ahead and an asset on this page is still being
  // scanned, else false, which ends the polling. It is memoized because the list hook needs the
  // same function between renders; a new deadline makes a new one.
  const pollAfter = useCallback(
    ({ items = [] }: TrainingList<'assets'>) => Date.now() < scanDeadline && items.some(isBeingScanned) && SCAN_POLL_MS,
    [scanDeadline],
  )

  const overview = useQuery(overviewQuery)
  const on = (key: TrainingTabKey, pageSize: number) => ({ isShown: tab === key, pageSize })
  // All the list hooks run on every render, as React requires a fixed order of hooks; `isShown` is
  // what keeps the lists of closed tabs from loading. The assets belong to the tab called
  // 'library'.
  const lists = {
    assets: useTrainingList('assets', {
      ...on('library', 12),
      filters: libraryFilters.sent,
      pollAfter,
    }),
    resources: useTrainingList('resources', { ...on('resources', 12), filters: resourceFilters.sent }),
    collections: useTrainingList('collections', { ...on('collections', 10), filters: { search, category } }),
    quizzes: useTrainingList('quizzes', on('quizzes', 12)),
    sets: useTrainingList('sets', on('sets', 10)),
    assignments: useTrainingList('assignments', { ...on('assignments', 12), filters: assignmentState.filters }),
    progress: useTrainingList('progress', on('progress', 10)),
  }
  const selected = {
    collections: useSelectedRecord('collections', lists.collections),
    quizzes: useSelectedRecord('quizzes', lists.quizzes),
    sets: useSelectedRecord('sets', lists.sets),
  }
  // Any of these answers may carry categories. Those that have not loaded add nothing, so the
  // choices can grow as tabs are opened.
  const answers = [overview, ...Object.values(lists).map(({ query }) => query)]

  return {
    tab,
    openTab(key: TrainingTabKey) {
      // A search that was typed but not sent takes effect with the change of tab, so the list
      // never differs from the text in its search field when the tab is seen again.
      libraryFilters.apply()
      resourceFilters.apply()
      // The lists load with their tabs; employees have gone on since the page opened.
      if (key === 'overview') void overview.refetch()
      setTab(key)
    },
    overview,
    lists,
    selected,
    libraryFilters,
    resourceFilters,
    assignmentState,
    editedAsset,
    editAsset,
    categories: trainingCategoryChoices(answers.flatMap(({ data }) => data?.categories ?? [])),
    limits: documentLimits(overview.data?.capabilities),
    // Each call moves the deadline on, counted from now, so a later upload gets the full time.
    watchScans: () => setScanDeadline(Date.now() + SCAN_WATCH_MS),
  }
}

export interface TabProps {
  admin: ReturnType<typeof useTrainingAdmin>
}
