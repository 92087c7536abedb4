/*
 * Sends the smart shift planner's requests through a few small factories. `get`, `post` and `put`
 * take a path and return the function that makes the call, so the table of operations fixes each
 * path and answer type once, and callers give only parameters or a body. Employee operations go
 * under `OWN` and manager operations under `MANAGED`. The answer types help the compiler alone;
 * nothing here checks the data at run time.
 */
import { apiClient } from '@/core/http/apiClient'
import { pathSegment } from '@/core/http/requestParts'
import type {
  AvailabilityException,
  AvailabilityOverride,
  AvailabilityReport,
  AvailabilityRule,
  SmartAvailability,
  SmartShiftApplyResult,
  SmartShiftPolicy,
  SmartShiftRun,
  SmartShiftRunDetails,
} from './smartShiftRecords'

type Id = string | number

export interface RunFilter {
  limit?: number | null
  offset?: number | null
  status?: string
  q?: string
}

/**
 * Takes its arguments in two steps, so that `Answer` and the path are settled when the table is
 * built and the parameters at each call.
 */
const get =
  <Answer>(path: string) =>
  (params?: Record<string, unknown>) =>
    apiClient.get<Answer>(path, { params })
const post =
  <Answer>(path: string) =>
  (body?: object) =>
    apiClient.post<Answer>(path, body)
const put =
  <Answer>(path: string) =>
  (body: object) =>
    apiClient.put<Answer>(path, body)
/**
 * Being async, it turns anything thrown while the path is built into a rejected promise, so
 * callers need to handle failure in one way only.
 */
const putOne = (path: string) => async (id: Id, body: object) => apiClient.put(`${path}/${pathSegment(id)}`, body)
const deleteOne = (path: string) => async (id: Id) => apiClient.delete(`${path}/${pathSegment(id)}`)

/**
 * A plain number is a limit and nothing else: 5 gives `{ limit: 5 }`, with no offset. Null gives a
 * limit of 20 and an offset of 0. `??` lets a limit of 0 through, while `||` turns an empty status
 * or search text into undefined, as happens to the status `all`.
 */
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
    getPolicy: get<SmartShiftPolicy | null>(`${OWN}/policy`),
    getAvailability: get<SmartAvailability>(`${OWN}/availability`),
    createRule: post(`${OWN}/availability-rules`),
    updateRule: putOne(`${OWN}/availability-rules`),
    deleteRule: deleteOne(`${OWN}/availability-rules`),
    createException: post(`${OWN}/exceptions`),
    updateException: putOne(`${OWN}/exceptions`),
    deleteException: deleteOne(`${OWN}/exceptions`),
    putPreference: put(`${OWN}/preferences`),
  },
  manager: {
    getPolicy: get<SmartShiftPolicy | null>(`${MANAGED}/policy`),
    putPolicy: put<SmartShiftPolicy | null>(`${MANAGED}/policy`),
    getEmployeeOverrides: get<{ items?: AvailabilityOverride[] }>(`${MANAGED}/policy/employee-overrides`),
    putEmployeeOverrides: put(`${MANAGED}/policy/employee-overrides`),
    listRules: get<{ items?: AvailabilityRule[] }>(`${MANAGED}/availability-rules`),
    createRule: post(`${MANAGED}/availability-rules`),
    listExceptions: get<{ items?: AvailabilityException[] }>(`${MANAGED}/exceptions`),
    suggest: post<SmartShiftRunDetails>(`${MANAGED}/suggest`),
    apply: post<SmartShiftApplyResult>(`${MANAGED}/apply`),
    availabilityReport: post<AvailabilityReport | null>(`${MANAGED}/availability-report`),
    // Called without an argument it asks for 20 runs and sends no offset.
    listRuns: (filter: number | RunFilter | null = 20) =>
      apiClient.get<{ items?: SmartShiftRun[]; paging?: { total?: number } }>(`${MANAGED}/runs`, {
        params: runsQuery(filter),
      }),
    getRun: async (runId: Id) => apiClient.get<SmartShiftRunDetails | null>(`${MANAGED}/runs/${pathSegment(runId)}`),
    deleteRun: deleteOne(`${MANAGED}/runs`),
  },
}
