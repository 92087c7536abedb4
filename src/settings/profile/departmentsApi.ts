/*
 * Creates, changes and removes departments over HTTP, each call returning the client's promise so
 * that its caller handles the answer or a failure.
 */
import { apiClient } from '@/core/http/apiClient'
import { pathSegment } from '@/core/http/requestParts'

export interface DepartmentFields {
  name: string
  description: string
}

const PATH = '/api/departments'

export const departmentsApi = {
  create: (fields: DepartmentFields) => apiClient.post(PATH, fields),
  update: (id: number, fields: DepartmentFields) => apiClient.put(`${PATH}/${pathSegment(id)}`, fields),
  remove: (id: number) => apiClient.delete(`${PATH}/${pathSegment(id)}`),
}
