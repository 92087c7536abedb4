/*
 * Holds the server calls of the employee profile: the record, its documents, file uploads and the
 * retirement election. Reads are mostly wrapped as query options, so components that ask for the
 * same id share one cache entry, while writes are plain functions that leave the cache to their
 * callers. Uploading a document takes two requests, first the file and then an entry that points
 * to its address.
 */
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { getCompanyId } from '@/core/http/companyId'
import { listIn } from '@/core/http/listIn'
import { bodyOf } from '@/core/http/requestParts'
import { staffFileUrl } from '../shared/absoluteMediaUrl'
import type { Employee } from '../shared/employee'
import { allEmployeeQueries } from '../shared/employeesQuery'

export interface EmployeeDocument {
  id?: number
  name: string
  provider?: string
  file_url: string
  signed_at?: string
  created_at?: string
}

export interface RetirementElection {
  contrib_percent: number | null
  contrib_flat: number | null
  contrib_type: 'traditional' | 'roth'
  effective_start_date: string | null
}

export const PAGE_SIZE = 10

/**
 * The key starts with that of allEmployeeQueries, so invalidating that one also reaches each
 * loaded page. The params are part of the key, which gives every mix of page, department and
 * archive choice its own entry.
 */
export function employeePageQuery(page: number, departmentId: number | null, includeArchived: boolean) {
  const params = {
    q: '',
    department_id: departmentId ?? '',
    page,
    per_page: PAGE_SIZE,
    include_archived: includeArchived ? 1 : undefined,
  }
  return queryOptions({
    queryKey: [...allEmployeeQueries.queryKey, 'page', params],
    queryFn: () =>
      bodyOf(apiClient.get<{ recruiters?: Employee[]; total?: number }>('/manager/recruiters', { params })),
  })
}

/**
 * Kept apart from profileQuery so that a save can read the record without going through the cache.
 */
export const readProfile = (id: number) => bodyOf(apiClient.get<Employee>(`/api/recruiters/${id}`))

export const profileQuery = (id: number) =>
  queryOptions({ queryKey: ['employee-profile', id], queryFn: () => readProfile(id) })

export const saveEmployeeProfile = (id: number, record: Employee) =>
  bodyOf(apiClient.put<Partial<Employee> | null>(`/api/recruiters/${id}`, record))

const documentsPath = (id: number) => `/manager/employees/${id}/documents`

export const documentsQuery = (id: number) =>
  queryOptions({
    queryKey: ['employee-documents', id],
    queryFn: async () => listIn<EmployeeDocument>(await bodyOf(apiClient.get(documentsPath(id))), 'documents'),
  })

type Uploaded = Partial<Record<'url_public' | 'file_url' | 'url', string>>

/** Gives the stored file's full address; an answer without one is a failure. */
export async function uploadMedia(file: File, companyId: number | null = getCompanyId()) {
  const form = new FormData()
  form.append('file', file)
  form.append('context', 'employee_profile')
  // The default company applies only when the argument is undefined. An explicit null stays null,
  // and the field is then left out of the form.
  if (companyId) form.append('company_id', String(companyId))
  const answer = await bodyOf(
    apiClient.post<(Uploaded & { items?: Uploaded[] }) | null>('/api/website/media/upload', form),
  )
  // The address may stand in the first item or at the top level, and the item goes first. With ||
  // an empty string is passed over as well: an item with url_public "" and file_url "a" gives "a",
  // even if the top level has a url.
  const item = answer?.items?.[0]
  const url = item?.url_public || item?.file_url || item?.url || answer?.url || answer?.url_public
  if (!url) throw new Error('The answer holds no address.')
  return staffFileUrl(url)
}

/**
 * The file has to be uploaded first because the entry needs its address; if the upload fails, no
 * entry is posted.
 */
export const uploadEmployeeDocument = async ({ id, company_id }: Employee, file: File) =>
  apiClient.post(documentsPath(id), {
    name: file.name,
    file_url: await uploadMedia(file, company_id),
    provider: 'manual_upload',
  })

export const deleteEmployeeDocument = (id: number, documentId: number) =>
  apiClient.delete(`${documentsPath(id)}/${documentId}`)

export const sendOnboardingToZapier = (id: number) =>
  apiClient.post(`/manager/employees/${id}/onboarding/zapier`, { context: { source: 'employee_profile' } })

const ELECTIONS = '/automation/retirement/elections'

export const electionQuery = (employee_id: number) =>
  queryOptions({
    queryKey: ['retirement-election', employee_id],
    async queryFn(): Promise<RetirementElection> {
      const stored = await bodyOf(
        apiClient.get<Partial<RetirementElection> | null>(ELECTIONS, { params: { employee_id } }),
      )
      // An employee without an election gets a full object too, so the form has something to edit.
      // The ?? keeps a stored contribution of 0, which is not the same as null, while || also
      // replaces an empty type or date.
      return {
        contrib_percent: stored?.contrib_percent ?? null,
        contrib_flat: stored?.contrib_flat ?? null,
        contrib_type: stored?.contrib_type || 'traditional',
        effective_start_date: stored?.effective_start_date || null,
      }
    },
  })

export const saveElection = (employee_id: number, plan_id: number, election: RetirementElection) =>
  apiClient.post(ELECTIONS, { employee_id, plan_id, ...election })
