import { apiClient } from '@/core/http/apiClient'
import { everyPageOf, overviewQuery, TRAINING } from '../admin/trainingApi'
import type { ResourceForm } from './resource'

export const afterResourceChange = [overviewQuery, everyPageOf('resources')]

export const saveLearningResource = (id: number | undefined, fields: Partial<ResourceForm>) =>
  id ? apiClient.patch(`${TRAINING}/resources/${id}`, fields) : apiClient.post(`${TRAINING}/resources`, fields)
