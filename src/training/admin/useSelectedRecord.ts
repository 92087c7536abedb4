import { skipToken, useQuery, useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { apiClient } from '@/core/http/apiClient'
import { bodyOf } from '@/core/http/requestParts'
import { TRAINING, type TrainingRecords } from './trainingApi'
import type { PagedTrainingList } from './useTrainingList'

/** The key under which answers carry a list's whole record. */
const ANSWER_KEYS = { quizzes: 'quiz', sets: 'training_set', collections: 'collection' } as const

type SelectableList = keyof typeof ANSWER_KEYS
export type RecordAnswer<Item> = { [Key in (typeof ANSWER_KEYS)[SelectableList]]?: Item } & { message?: string }

export const loadRecord = async <Name extends SelectableList>(name: Name, id: number) =>
  (await bodyOf(apiClient.get<RecordAnswer<TrainingRecords[Name]>>(`${TRAINING}/${name}/${id}`)))?.[ANSWER_KEYS[name]]

/** The record whose details stand beside a list. It stays selected only while it is on the page shown. */
export function useSelectedRecord<Name extends SelectableList>(name: Name, paged: PagedTrainingList<Name>) {
  type Item = TrainingRecords[Name]
  const { query: list, isShown } = paged
  const queryClient = useQueryClient()
  const [row, select] = useState<Item | null>(null)
  if (row && list.data && !list.isFetching && !list.data.items?.some(({ id }) => id === row.id)) select(null)

  const keyOf = (id: number | undefined) => ['training', 'details', name, id]
  const recordIn = (answer: RecordAnswer<Item> | null) => answer?.[ANSWER_KEYS[name]]
  const load = async (listed: Item) => (await loadRecord(name, listed.id)) ?? listed
  // Read again when its tab opens: meanwhile an item's asset or quiz may have been renamed or archived.
  const details = useQuery({ queryKey: keyOf(row?.id), queryFn: row ? () => load(row) : skipToken, enabled: isShown })

  /** Puts the record that a change's answer carries in the place of what was loaded. */
  function update(answer: RecordAnswer<Item> | null) {
    const record = recordIn(answer)
    if (!record) return undefined
    const queryKey = keyOf(record.id)
    queryClient.setQueryData(queryKey, record)
    // A load that began before the change would bring the older record back.
    if (queryClient.isFetching({ queryKey })) void queryClient.invalidateQueries({ queryKey })
    return record
  }

  return {
    /** As the list gave it, until its details have loaded. */
    record: (details.data as Item | undefined) ?? row,
    details,
    select,
    update,
    selectSaved: (answer: RecordAnswer<Item> | null) => select(update(answer) ?? row),
  }
}

export type SelectedRecord<Name extends SelectableList> = ReturnType<typeof useSelectedRecord<Name>>
