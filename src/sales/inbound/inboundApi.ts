/*
 * Holds the inbound requests and the queries built on them. Reads go through helpers that unwrap a
 * list or an object from the answer. The two saves of existing records first read the current
 * state and join it with the edit, so that a colleague's change made meanwhile is taken into
 * account before the PATCH. All query keys begin with the one in `inboundData`, which lets a
 * single invalidation reach the calls, the call details and the settings.
 */
import { queryOptions } from '@tanstack/react-query'
import { pathSegment } from '@/core/http/requestParts'
import { joinEdits } from '@/core/merge/joinEdits'
import { platformAdminApi as api, filledIn } from '@/platform_admin/shared/platformAdminApi'
import { fieldsOf, listOf } from '../common/answers'
import type { InboundCall, InboundCallFilters, InboundOverview, InboundRepAvailability } from './inboundCall'
import {
  type DepartmentForm,
  departmentBody,
  departmentForm,
  type InboundDepartment,
  type InboundMapping,
  type MappingForm,
  mappingBody,
  mappingForm,
} from './inboundRouting'

const mappingPath = (id: number) => `/inbound/rep-mappings/${pathSegment(id)}`

/** No hours mean "never closed", which is no sum of two people's changes. */
const HOURS = { together: [['business_hours_json']] } as const

/**
 * Finds the current version of the record on screen. If it is no longer in the list, the shown
 * version stands in, so the join sees no foreign change and the PATCH goes out for the back end to
 * answer.
 */
const sameIn = <Row extends { id: number }>(rows: Row[], shown: Row) => rows.find(({ id }) => id === shown.id) ?? shown

export const inboundApi = {
  fetchInboundOverview: () => fieldsOf<InboundOverview>(api.get('/inbound/overview')),
  fetchInboundCalls: (filters: InboundCallFilters) =>
    listOf<InboundCall>(api.get('/inbound/calls', { params: filledIn(filters) }), 'calls'),
  fetchInboundCall: (id: number) =>
    fieldsOf<{ call: InboundCall | null }>(api.get(`/inbound/calls/${pathSegment(id)}`)),
  fetchInboundRepsLive: () => listOf<InboundRepAvailability>(api.get('/inbound/reps/live'), 'rows'),
  fetchInboundDepartments: () => listOf<InboundDepartment>(api.get('/inbound/departments'), 'departments'),
  fetchInboundMappings: () => listOf<InboundMapping>(api.get('/inbound/rep-mappings'), 'mappings'),
  // Joins three versions of the department: as shown, as edited and as stored now. Since the
  // latest state is read first, a failure of that read ends the save before anything is sent.
  async saveDepartment(shown: InboundDepartment, edited: DepartmentForm) {
    const latest = sameIn(await inboundApi.fetchInboundDepartments(), shown)
    // The shown and the latest record take the same way through form and body as the edit did.
    // Defaults are then equal on all sides: a label that is null in one and '' in another does not
    // look like a change.
    const bodyOf = (department: InboundDepartment) => departmentBody(departmentForm(department))
    const body = await joinEdits(bodyOf(shown), departmentBody(edited), bodyOf(latest), HOURS)
    await api.patch(`/inbound/departments/${pathSegment(shown.id)}`, body)
  },
  createInboundMapping: (body: Omit<InboundMapping, 'id'>) => api.post('/inbound/rep-mappings', body),
  async saveMapping(shown: InboundMapping, edited: MappingForm) {
    // Called without `await` below, so `joinEdits` receives a promise for the latest values. The
    // join works on form values, and `mappingBody` turns an emptied priority into 0 only
    // afterwards.
    const readLatest = async () => mappingForm(sameIn(await inboundApi.fetchInboundMappings(), shown))
    await api.patch(mappingPath(shown.id), mappingBody(await joinEdits(mappingForm(shown), edited, readLatest())))
  },
  disableInboundMapping: (id: number) => api.delete(mappingPath(id)),
}

/** Everything that a saved setting makes out of date. */
export const inboundData = { queryKey: ['inbound'] } as const

/**
 * The filters are part of the key, so answers for different filters are never mixed up in the
 * cache.
 */
export const operationsQuery = (filters: InboundCallFilters) =>
  queryOptions({
    queryKey: [...inboundData.queryKey, 'operations', filters],
    async queryFn() {
      // The three requests run side by side and succeed or fail as one: if the live reps cannot be
      // loaded, the calls and metrics are not delivered either.
      const [overview, calls, rows] = await Promise.all([
        inboundApi.fetchInboundOverview(),
        inboundApi.fetchInboundCalls(filters),
        inboundApi.fetchInboundRepsLive(),
      ])
      return { overview, calls, rows }
    },
  })

export const inboundCallQuery = (id: number) =>
  queryOptions({ queryKey: [...inboundData.queryKey, 'call', id], queryFn: () => inboundApi.fetchInboundCall(id) })

/**
 * A constant and not a function, because the settings take no parameters. Departments and mappings
 * load together, so the assignments are grouped under departments from the same load.
 */
export const routingQuery = queryOptions({
  queryKey: [...inboundData.queryKey, 'settings'],
  async queryFn() {
    const [departments, mappings] = await Promise.all([
      inboundApi.fetchInboundDepartments(),
      inboundApi.fetchInboundMappings(),
    ])
    return { departments, mappings }
  },
})
