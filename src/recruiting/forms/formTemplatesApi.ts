/*
 * Reads and writes intake form templates over HTTP and describes the two cached reads for React
 * Query. Both query keys start with one shared prefix, so invalidating that prefix reaches the
 * lists and the single templates together. The writes touch no cache, so a caller that wants fresh
 * data afterwards has to invalidate it.
 */
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import type { FormTemplate, FormTemplateBody, FormTemplateEntry } from './formTemplate'

const TEMPLATES = '/api/form-templates'
const template = (id: number) => `${TEMPLATES}/${pathSegment(id)}`

interface FormTemplateFilter {
  status?: string
  profession?: string
  includeArchived?: boolean
}

export const formTemplatesApi = {
  async list({ status, profession, includeArchived }: FormTemplateFilter = {}): Promise<FormTemplateEntry[]> {
    // Empty strings and false turn into undefined, so { status: '', includeArchived: false } asks
    // for the same as no filter.
    const params = {
      status: status || undefined,
      profession: profession || undefined,
      include_archived: includeArchived ? 'true' : undefined,
    }
    const { data } = await apiClient.get<FormTemplateEntry[]>(TEMPLATES, { params })
    // A body that is no array counts as an empty list, so callers can map over the result
    // unchecked.
    return Array.isArray(data) ? data : []
  },
  get: async (id: number) => bodyOf(apiClient.get<FormTemplate>(template(id))),
  create: (body: FormTemplateBody) => bodyOf(apiClient.post<FormTemplate>(TEMPLATES, body)),
  async update(id: number, body: FormTemplateBody) {
    await apiClient.put(template(id), body)
  },
  async archive(id: number) {
    await apiClient.delete(template(id))
  },
}

/** Every list of templates and every single one. */
export const formTemplateQueries = { queryKey: ['form-templates'] }

/**
 * The defaults bring an omitted filter and an empty one under the same key: {} and { status: '' }
 * both end in 'list', '', '', false.
 */
export const formTemplatesQuery = ({ status = '', profession = '', includeArchived = false }: FormTemplateFilter) =>
  queryOptions({
    queryKey: [...formTemplateQueries.queryKey, 'list', status, profession, includeArchived],
    queryFn: () => formTemplatesApi.list({ status, profession, includeArchived }),
  })

export const formTemplateQuery = (id: number) =>
  queryOptions({ queryKey: [...formTemplateQueries.queryKey, id], queryFn: () => formTemplatesApi.get(id) })
