import { queryOptions } from '@tanstack/react-query'
import { allPages } from '@/core/http/allPages'
import { apiClient } from '@/core/http/apiClient'
import { bodyOf } from '@/core/http/requestParts'
import type { PagedListResponse } from '@/core/ui/table/PagedListFooter'
import type { TrainingAssignment, TrainingProgressRow, TrainingProgressSummary } from '../assignments/assignment'
import type { AudienceChoices } from '../audience/AudiencePicker'
import type { TrainingAsset } from '../content/asset'
import type { TrainingProgram } from '../programs/program'
import type { TrainingQuiz } from '../quizzes/quiz'
import type { LearningResource } from '../resources/resource'
import type { TrainingOverview } from './overview'

export const TRAINING = '/manager/training'

/** What the pickers of a tab choose from. */
export interface TrainingContext extends AudienceChoices {
  training_sets?: TrainingProgram[]
  assets?: TrainingAsset[]
}

/** The record of each list, by the list's path. */
export interface TrainingRecords {
  assets: TrainingAsset
  resources: LearningResource
  collections: TrainingProgram
  quizzes: TrainingQuiz
  sets: TrainingProgram
  assignments: TrainingAssignment
  progress: TrainingProgressRow
}

export type ListName = keyof TrainingRecords
export type TrainingList<Name extends ListName> = PagedListResponse<
  TrainingRecords[Name],
  TrainingContext,
  TrainingProgressSummary
>
export type ListFilters = Record<string, string | number | undefined>

export const overviewQuery = queryOptions({
  queryKey: ['training', 'overview'],
  queryFn: async () => (await bodyOf(apiClient.get<TrainingOverview | null>(`${TRAINING}/overview`))) || {},
})

/** For `invalidates`: every page of a list, and its pickers. */
export const everyPageOf = (name: ListName) => ({ queryKey: ['training', 'list', name] })

/** Filters that are empty are left out. */
export function listQuery<Name extends ListName>(name: Name, filters: ListFilters) {
  const params = Object.fromEntries(Object.entries(filters).filter(([, value]) => value))
  return {
    queryKey: [...everyPageOf(name).queryKey, params],
    queryFn: async (): Promise<TrainingList<Name>> =>
      (await bodyOf(apiClient.get<TrainingList<Name> | null>(`${TRAINING}/${name}`, { params }))) || {},
  }
}

/** The whole list: what an editor offers, whichever page and filters the list's own tab has. */
export function pickerQuery<Name extends ListName>(name: Name, filters?: ListFilters) {
  const all = { ...filters, page_size: 100 }
  return {
    queryKey: listQuery(name, all).queryKey,
    async queryFn() {
      const pages = await allPages(
        (page) => listQuery(name, { ...all, page }).queryFn(),
        ({ pagination }) => pagination?.total_pages,
      )
      return { items: pages.flatMap(({ items }) => items ?? []) }
    },
  }
}

/** Changes the record that has an id, and creates any other. */
export const saveRecord = <Answer = unknown>(name: ListName, id: number | undefined, body: object) =>
  bodyOf(
    id ? apiClient.put<Answer>(`${TRAINING}/${name}/${id}`, body) : apiClient.post<Answer>(`${TRAINING}/${name}`, body),
  )
