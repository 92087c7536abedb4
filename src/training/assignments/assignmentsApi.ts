/*
 * Holds the requests behind training assignments: the query for department rules, and the calls
 * that assign a set, save a department's sets or sync a department. Mutations pair these calls
 * with the shared list of queries to invalidate.
 */
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { bodyOf } from '@/core/http/requestParts'
import { everyPageOf, overviewQuery, TRAINING, type TrainingContext } from '../admin/trainingApi'
import type { DepartmentSetRule, DepartmentSyncResult } from './assignment'

interface DepartmentRules {
  items?: DepartmentSetRule[]
  context?: TrainingContext
}

type Said = { message?: string } | null

export const departmentRulesQuery = queryOptions({
  queryKey: ['training', 'department-rules'],
  // An empty answer becomes an empty object, so readers can go straight to its optional fields.
  queryFn: async () =>
    (await bodyOf(apiClient.get<DepartmentRules | null>(`${TRAINING}/department-assignments`))) || {},
})

export const afterAssigning = [overviewQuery, everyPageOf('assignments'), everyPageOf('progress')]

export const assignmentsApi = {
  assign: (employee_id: number, training_set_id: number) =>
    bodyOf(apiClient.post<Said>(`${TRAINING}/assignments`, { employee_id, training_set_id })),

  saveDepartmentSets: (departmentId: number, training_set_ids: number[]) =>
    bodyOf(apiClient.put<Said>(`${TRAINING}/departments/${departmentId}/sets`, { training_set_ids })),

  // The empty object matters to the department card: it tests the stored result for truth, so an
  // answer without a body still shows a note, with zeros.
  syncDepartment: async (departmentId: number) =>
    (await bodyOf(apiClient.post<DepartmentSyncResult | null>(`${TRAINING}/departments/${departmentId}/sync`))) || {},
}
