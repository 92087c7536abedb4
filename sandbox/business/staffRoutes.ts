import type { Context, Hono } from 'hono'
import type { StaffAccessFlags } from '@/core/session/useCurrentUser'
import type { Backend } from '../core/backend'
import { refuse, requireAccount } from '../core/session'
import type { OfTenant, Table, TableName, Tables } from '../core/store'
import { dayOf } from '../core/zoneDay'
import type { Company } from './companies'
import { type StaffMember, staffOfAccount } from './staff'

/** Who may call, besides managers, who always may: the holders of a flag, or every employee. */
export type Right = keyof StaffAccessFlags | 'employee'

export type TenantTable = { [Name in TableName]: Tables[Name] extends OfTenant ? Name : never }[TableName]
export type RowOf<Name extends TenantTable> = Tables[Name] & OfTenant

/** The tables as one tenant sees them: another tenant's record does not exist. */
export function tenantTables({ store }: Backend, company_id: number) {
  const table = <Name extends TenantTable>(name: Name) => store.table(name) as unknown as Table<RowOf<Name>>

  /** Refuses with 404 when there is none. */
  function find<Name extends TenantTable>(name: Name, id: unknown): RowOf<Name> {
    const row = table(name).get(Number(id))
    return row?.company_id === company_id ? row : refuse(404, 'Not found.')
  }

  return {
    find,
    rows: <Name extends TenantTable>(name: Name, test: (row: RowOf<Name>) => unknown = () => true) =>
      table(name).list((row) => row.company_id === company_id && test(row)),
    add: <Name extends TenantTable>(name: Name, fields: Omit<RowOf<Name>, 'id' | 'company_id'>) =>
      table(name).insert({ ...fields, id: undefined, company_id } as never),
    change: <Name extends TenantTable>(name: Name, id: unknown, changes: Partial<RowOf<Name>>) =>
      table(name).update(find(name, id).id, { ...changes, company_id }) as RowOf<Name>,
    remove: (name: TenantTable, id: unknown) => table(name).remove(find(name, id).id),
  }
}

export interface StaffRequest<Body = Record<string, unknown>> extends ReturnType<typeof tenantTables> {
  me: StaffMember
  company: Company
  params: Record<string, string | undefined>
  query: Record<string, string | undefined>
  /** The JSON body; empty when there is none. */
  body: Partial<Body>
  /** The present as an ISO instant, and as the tenant's calendar date. */
  now: string
  today: string
  context: Context
}

/** The signed-in member of staff; refuses everybody else, and those without one of the rights. */
export function requireStaff(context: Context, backend: Backend, ...rights: Right[]): StaffMember {
  const me = staffOfAccount(backend, requireAccount(context, backend, 'manager', 'recruiter'))
  const isAllowed = me && (me.is_manager || rights.some((right) => right === 'employee' || me[right]))
  return isAllowed ? me : refuse(403, 'You are not allowed to do this.')
}

export async function jsonBody<Body = Record<string, unknown>>(context: Context): Promise<Partial<Body>> {
  if (!context.req.header('Content-Type')?.includes('json')) return {}
  return (await context.req.json().catch(() => refuse(400, 'The request has no readable body.'))) ?? {}
}

/**
 * Routes for a tenant's staff. A handler returns the answer's JSON (`{ ok: true }` when it returns nothing) or a `Response`:
 *
 *     const supervisor = staffRoutes(app, backend, 'can_manage_shifts')
 *     supervisor.get('/notes', ({ rows }) => rows('notes'))
 *     supervisor.post<Note>('/notes', ({ add, body }) => add('notes', { text: body.text ?? refuse(400, '…') }))
 */
export function staffRoutes(app: Hono, backend: Backend, ...rights: Right[]) {
  const route =
    (method: string) =>
    <Body = Record<string, unknown>>(paths: string | string[], handle: (request: StaffRequest<Body>) => unknown) =>
      void app.on(method, [paths].flat(), async (context) => {
        const me = requireStaff(context, backend, ...rights)
        const company = backend.store.table('companies').get(me.company_id) as Company
        const present = backend.now()
        const answer = await handle({
          ...tenantTables(backend, company.id),
          me,
          company,
          params: context.req.param(),
          query: context.req.query(),
          body: await jsonBody<Body>(context),
          now: present.toISO() ?? '',
          today: dayOf(present.toMillis(), company.timezone).date,
          context,
        })
        return answer instanceof Response ? answer : Response.json(answer ?? { ok: true })
      })
  return { get: route('GET'), post: route('POST'), put: route('PUT'), patch: route('PATCH'), delete: route('DELETE') }
}

export type StaffRoutes = ReturnType<typeof staffRoutes>
