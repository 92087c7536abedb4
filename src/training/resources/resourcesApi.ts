import { apiClient } from '@/core/http/apiClient'
import { joinEdits } from '@/core/merge/joinEdits'
import { changedFields } from '@/core/ui/form/changedFields'
import { everyPageOf, overviewQuery, pickerQuery, TRAINING } from '../admin/trainingApi'
import { type LearningResource, type ResourceForm, resourceFormOf } from './resource'

export const afterResourceChange = [overviewQuery, everyPageOf('resources')]

export const saveLearningResource = (id: number | undefined, fields: Partial<ResourceForm>) =>
  id ? apiClient.patch(`${TRAINING}/resources/${id}`, fields) : apiClient.post(`${TRAINING}/resources`, fields)

/** Its audience may have lost or gained people since the list was loaded. */
export async function saveEditedResource(resource: Partial<LearningResource>, form: ResourceForm) {
  if (!resource.id) return saveLearningResource(undefined, form)
  const list = pickerQuery('resources', { status: resource.is_archived ? 'archived' : '' })
  const latest = async () =>
    resourceFormOf((await list.queryFn()).items.find(({ id }) => id === resource.id) ?? resource)
  const shown = resourceFormOf(resource)
  return saveLearningResource(resource.id, changedFields(shown, await joinEdits(shown, form, latest())))
}
