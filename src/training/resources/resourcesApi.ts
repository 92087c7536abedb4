import { apiClient } from '@/core/http/apiClient'
import { everyPageOf, overviewQuery, pickerQuery, TRAINING } from '../admin/trainingApi'
import type { LearningResource, ResourceForm } from './resource'

export const afterResourceChange = [overviewQuery, everyPageOf('resources')]

/** As it is listed by now under the name and state that it was shown with; else as it was shown. */
export async function readResource(shown: Partial<LearningResource>) {
  const { items } = await pickerQuery('resources', {
    search: shown.title,
    status: shown.is_archived ? 'archived' : undefined,
  }).queryFn()
  return items.find(({ id }) => id === shown.id) ?? shown
}

export const saveLearningResource = (id: number | undefined, fields: Partial<ResourceForm>) =>
  id ? apiClient.patch(`${TRAINING}/resources/${id}`, fields) : apiClient.post(`${TRAINING}/resources`, fields)
