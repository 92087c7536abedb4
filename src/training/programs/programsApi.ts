/*
 * Sends the changes to a program's items and the copying of a collection into a set. Each call
 * gives back the body of a program answer, which callers use to update the selected record.
 */
import { apiClient } from '@/core/http/apiClient'
import { bodyOf } from '@/core/http/requestParts'
import { TRAINING } from '../admin/trainingApi'
import type { RecordAnswer } from '../admin/useSelectedRecord'
import { type ItemForm, itemBody } from './itemForm'
import type { ProgramKind, reorderSteps, TrainingProgram } from './program'

export type ProgramAnswer = RecordAnswer<TrainingProgram>

/**
 * An existing item is addressed by its own id without its program: item 12 of a set is at
 * set-items/12 below TRAINING.
 */
const itemPath = (kind: ProgramKind, id: number) => `${TRAINING}/${kind === 'sets' ? 'set' : 'collection'}-items/${id}`

export const programsApi = {
  // Without an id the item is created under its program; with one, programId is not used.
  saveItem: (kind: ProgramKind, programId: number, id: number | undefined, form: ItemForm) =>
    bodyOf(
      id
        ? apiClient.put<ProgramAnswer>(itemPath(kind, id), itemBody(form))
        : apiClient.post<ProgramAnswer>(`${TRAINING}/${kind}/${programId}/items`, itemBody(form)),
    ),

  removeItem: (kind: ProgramKind, id: number) => bodyOf(apiClient.delete<ProgramAnswer>(itemPath(kind, id))),

  /** One item after the other; the last answer carries the new order. */
  async reorder(kind: ProgramKind, steps: ReturnType<typeof reorderSteps>) {
    // With no steps nothing is sent and this empty answer is returned.
    let answer: ProgramAnswer = {}
    // A failing request ends the loop, and the steps before it stay stored.
    for (const { id, sort_order } of steps)
      answer = await bodyOf(apiClient.put<ProgramAnswer>(itemPath(kind, id), { sort_order }))
    return answer
  },

  copyCollectionIntoSet: (setId: number, collection_id: number) =>
    bodyOf(apiClient.post<ProgramAnswer>(`${TRAINING}/sets/${setId}/add-collection`, { collection_id })),
}
