import { only } from '../core/lists'
import type { RowOf, StaffRequest, StaffRoutes, TenantTable } from './staffRoutes'

type Fields<Name extends TenantTable> = Omit<RowOf<Name>, 'id' | 'company_id'>

interface Resource<Name extends TenantTable> {
  path: string
  table: Name
  /** A new record. Its keys are the fields that a request may set. */
  defaults: Partial<Fields<Name>>
  /** The fields of a new record that the back end sets itself. */
  stamp?: (request: StaffRequest) => Partial<Fields<Name>>
  /** Refuses a record as it would be stored; a new one has no id. */
  check?: (row: Fields<Name> & { id?: number }, request: StaffRequest) => void
  beforeRemove?: (row: RowOf<Name>, request: StaffRequest) => void
  /** Search and filters of the list. */
  filter?: (row: RowOf<Name>, request: StaffRequest) => unknown
  /** One record as it is answered. */
  view?: (row: RowOf<Name>, request: StaffRequest) => unknown
  /** The list's answer, where it is no bare list: `(items, { query }) => pageOf(items, query)`. */
  list?: (items: unknown[], request: StaffRequest) => unknown
  /** Who may read, where that is more than those who may write. */
  readers?: StaffRoutes
}

/** The plain routes of one table: list, read, create, change (PUT or PATCH) and delete. */
export function resource<Name extends TenantTable>(writers: StaffRoutes, options: Resource<Name>) {
  const {
    path,
    table,
    defaults,
    stamp,
    check,
    beforeRemove,
    filter,
    view = (row) => row,
    list = (items) => items,
    readers = writers,
  } = options
  const one = `${path}/:id{[0-9]+}`
  const given = ({ body }: StaffRequest) => only(body, Object.keys(defaults))

  readers.get(path, (request) => {
    const rows = request.rows(table, (row) => !filter || filter(row, request))
    return list(
      rows.map((row) => view(row, request)),
      request,
    )
  })
  readers.get(one, (request) => view(request.find(table, request.params.id), request))
  writers.post(path, (request) => {
    const row = { ...defaults, ...given(request), ...stamp?.(request) } as Fields<Name>
    check?.(row, request)
    return Response.json(view(request.add(table, row), request), { status: 201 })
  })
  for (const route of [writers.put, writers.patch])
    route(one, (request) => {
      const row = { ...request.find(table, request.params.id), ...given(request) }
      check?.(row, request)
      return view(request.change(table, row.id, row), request)
    })
  writers.delete(one, (request) => {
    beforeRemove?.(request.find(table, request.params.id), request)
    request.remove(table, request.params.id)
  })
}
