/*
 * Holds the requests behind an employee's training page and the shapes of their answers.
 * myTrainingQuery loads a page of assignments and a page of resources as one cached result, while
 * myTrainingApi acts on a single item or resource. Item calls share itemPath and resolve to an
 * ItemAnswer, which is an empty object when the body was empty, so callers can read its fields
 * without a null check.
 */
import { apiClient } from '@/core/http/apiClient'
import { listIn } from '@/core/http/listIn'
import { bodyOf } from '@/core/http/requestParts'
import type { PagedListResponse } from '@/core/ui/table/PagedListFooter'
import type { TrainingCapabilities } from '../admin/overview'
import type { TrainingAssignment } from '../assignments/assignment'
import type { TrainingItem, TrainingItemProgress } from '../content/item'
import type { ListsQuery } from '../files/usePolledLists'
import type { VideoProgressReport } from '../player/useTrackedPlayback'
import type { LearningResource } from '../resources/resource'

export interface MyAssignment extends TrainingAssignment {
  /**
   * When an action's answer replaces a listed assignment, useApplyAnswer fills this from
   * training_set_description, if that is there.
   */
  description?: string
  /** The description, in the answers of actions. */
  training_set_description?: string
  items?: TrainingItem[]
}

export interface QuizAttempt {
  attempt_id?: number
  attempt_number?: number
  quiz_title?: string
  passing_score_percent?: number
  questions?: { id: number; question_text?: string; options?: { id: number; option_text?: string }[] }[]
}

/** What an action on an item answers; each has its own few fields. */
export interface ItemAnswer {
  assignment?: MyAssignment
  message?: string
  url?: string
  attempt?: QuizAttempt
  passed?: boolean
  score_percent?: number
  progress?: TrainingItemProgress
}

/**
 * Any figure may be absent, so a reader needs a fallback; recounted takes a missing one as 0.
 */
type Counts<Name extends string> = Partial<Record<Name, number>>

export interface MyTrainingList
  extends PagedListResponse<MyAssignment, never, Counts<'assigned' | 'completed' | 'in_progress' | 'not_started'>> {
  capabilities?: TrainingCapabilities
}

export type MyResourceList = PagedListResponse<LearningResource, never, Counts<'resources' | 'unread_count'>>

export interface MyTraining {
  /**
   * `items` is required here because loadPage sets it through listIn; hasRunningScan and
   * useApplyAnswer go through it without a guard.
   */
  training: MyTrainingList & { items: MyAssignment[] }
  resources: MyResourceList & { items: LearningResource[] }
}

/** One item of one assignment. */
export interface AssignedItem {
  assignmentId: number
  item: TrainingItem
}

const PAGE_SIZE = 6
const RESOURCES = '/employee/training/resources'

export const ACTION_FAILURE = 'Training action failed.'

/**
 * React Query matches keys by their beginning, so this filter reaches the cached results of
 * myTrainingQuery whatever page numbers follow.
 */
export const allMyTraining = { queryKey: ['my-training'] }

/**
 * `items` stands after the spread so that the result of listIn replaces the raw field; the rest,
 * such as the summary, passes through.
 */
async function loadPage<Item, List extends object>(path: string, page: number) {
  const list = await bodyOf(apiClient.get<List>(path, { params: { page, page_size: PAGE_SIZE } }))
  return { ...list, items: listIn<Item>(list, 'items') }
}

/**
 * Both page numbers are in the key, so turning one list, say to { training: 2, resources: 1 },
 * makes a new entry and loads both lists.
 */
export const myTrainingQuery = (pages: Record<keyof MyTraining, number>): ListsQuery<MyTraining> => ({
  queryKey: [...allMyTraining.queryKey, pages],
  async queryFn() {
    // The requests run side by side, and if either fails the query fails as a whole.
    const [training, resources] = await Promise.all([
      loadPage<MyAssignment, MyTrainingList>('/employee/my-training', pages.training),
      loadPage<LearningResource, MyResourceList>(RESOURCES, pages.resources),
    ])
    return { training, resources }
  },
})

const itemPath = ({ assignmentId, item }: AssignedItem) => `/employee/my-training/${assignmentId}/items/${item.id}`

const post = async (target: AssignedItem, step: string, body?: object) =>
  (await bodyOf(apiClient.post<ItemAnswer | null>(`${itemPath(target)}/${step}`, body))) || {}

/**
 * useItemActions calls start, confirm and startQuiz by name with the target as sole argument, so
 * these three must keep their names and that signature.
 */
export const myTrainingApi = {
  start: (target: AssignedItem) => post(target, 'start'),
  confirm: (target: AssignedItem) => post(target, 'confirm'),
  startQuiz: (target: AssignedItem) => post(target, 'quiz-start'),
  submitQuiz: (target: AssignedItem, attempt_id: number | undefined, answers: Record<number, number>) =>
    post(target, 'quiz-submit', { attempt_id, answers }),
  reportVideoProgress: (target: AssignedItem, report: VideoProgressReport) => post(target, 'video-progress', report),
  // Answers in full, not just with the address, because useItemActions applies the assignment in
  // it before it opens the url.
  document: async (target: AssignedItem) =>
    (await bodyOf(apiClient.get<ItemAnswer | null>(`${itemPath(target)}/document`))) || {},

  resourceDocument: async (id: number) =>
    (await bodyOf(apiClient.get<ItemAnswer | null>(`${RESOURCES}/${id}/document`)))?.url,
  async viewResource(id: number) {
    const answer = await bodyOf(
      apiClient.post<{ resource?: { action?: { url?: string } } } | null>(`${RESOURCES}/${id}/view`),
    )
    return answer?.resource?.action?.url
  },
}
