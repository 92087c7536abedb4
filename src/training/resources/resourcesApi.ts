/*
 * Reads and saves learning resources, and names the queries that a change to one touches.
 */
import { apiClient } from '@/core/http/apiClient'
import { everyPageOf, overviewQuery, pickerQuery, TRAINING } from '../admin/trainingApi'
import { readStored } from '../readStored'
import type { LearningResource, ResourceForm } from './resource'

export const afterResourceChange = [overviewQuery, everyPageOf('resources')]

export const readResource = (shown: Partial<LearningResource>) =>
  readStored(shown, async (filters) => (await pickerQuery('resources', filters).queryFn()).items)

/**
 * With an id the record is patched, and `fields` may be just some of the form's; without one a new
 * record is posted.
 */
export const saveLearningResource = (id: number | undefined, fields: Partial<ResourceForm>) =>
  id ? apiClient.patch(`${TRAINING}/resources/${id}`, fields) : apiClient.post(`${TRAINING}/resources`, fields)
