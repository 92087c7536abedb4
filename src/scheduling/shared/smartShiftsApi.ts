import { apiClient } from '@/core/http/apiClient'
import { pathSegment } from '@/core/http/requestParts'

type Id = string | number

export interface RunFilter {
  limit?: number | null
  offset?: number | null
  status?: string
  q?: string
}

const get =
  (path: string) =>
  <T = unknown>(params?: Record<string, unknown>) =>
    apiClient.get<T>(path, { params })
const post =
  (path: string) =>
  <T = unknown>(body?: unknown) =>
    apiClient.post<T>(path, body)
const put =
  (path: string) =>
  <T = unknown>(body: unknown) =>
    apiClient.put<T>(path, body)
const putOne =
  (path: string) =>
  async <T = unknown>(id: Id, body: unknown) =>
    apiClient.put<T>(`${path}/${pathSegment(id)}`, body)
const deleteOne =
  (path: string) =>
  async <T = unknown>(id: Id) =>
    apiClient.delete<T>(`${path}/${pathSegment(id)}`)

function runsQuery(filter: number | RunFilter | null) {
  if (typeof filter === 'number') return { limit: filter }
  const { limit, offset, status, q } = filter ?? {}
  return {
    limit: limit ?? 20,
    offset: offset ?? 0,
    status: status === 'all' ? undefined : status || undefined,
    q: q || undefined,
  }
}

const OWN = '/api/recruiter/smart-shifts'
const MANAGED = '/api/smart-shifts'

/** The smart shift planner. Each operation resolves to the full response. */
export const smartShiftsApi = {
  /** The signed-in employee's own side; the back end calls employees recruiters. */
  recruiter: {
    getPolicy: get(`${OWN}/policy`),
    getAvailability: get(`${OWN}/availability`),
    createRule: post(`${OWN}/availability-rules`),
    updateRule: putOne(`${OWN}/availability-rules`),
    deleteRule: deleteOne(`${OWN}/availability-rules`),
    createException: post(`${OWN}/exceptions`),
    updateException: putOne(`${OWN}/exceptions`),
    deleteException: deleteOne(`${OWN}/exceptions`),
    putPreference: put(`${OWN}/preferences`),
  },
  manager: {
    getPolicy: get(`${MANAGED}/policy`),
    putPolicy: put(`${MANAGED}/policy`),
    getEmployeeOverrides: get(`${MANAGED}/policy/employee-overrides`),
    putEmployeeOverrides: put(`${MANAGED}/policy/employee-overrides`),
    suggest: post(`${MANAGED}/suggest`),
    apply: post(`${MANAGED}/apply`),
    availabilityReport: post(`${MANAGED}/availability-report`),
    listRuns: <T = unknown>(filter: number | RunFilter | null = 20) =>
      apiClient.get<T>(`${MANAGED}/runs`, { params: runsQuery(filter) }),
    getRun: async <T = unknown>(runId: Id) => apiClient.get<T>(`${MANAGED}/runs/${pathSegment(runId)}`),
    deleteRun: deleteOne(`${MANAGED}/runs`),
  },
}
