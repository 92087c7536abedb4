/*
 * Issues signed tokens and turns a request back into an account, or ends it with a JSON error. The
 * signature is computed again over the received text, and then only the account's id is read from
 * the token. Role, tenant and disabled state come from the store, so a change there counts from
 * the next request.
 */
import { createHmac, timingSafeEqual } from 'node:crypto'
import type { Context } from 'hono'
import { HTTPException } from 'hono/http-exception'
import type { Account } from '../business/companies'
import type { Backend } from './backend'

declare module 'hono' {
  interface ContextVariableMap {
    /** The tenant's manager in whose place platform staff were let in for this one request. */
    standInFor?: Account
  }
}

/**
 * The roles let in when a caller of `requireAccount` names none.
 */
const TENANT_ROLES: Account['role'][] = ['manager', 'recruiter', 'client']

const encode = (value: unknown) => Buffer.from(JSON.stringify(value)).toString('base64url')

const sign = (text: string, { signingKey }: Backend) =>
  createHmac('sha256', signingKey).update(text).digest('base64url')

export function issueToken(account: Account, backend: Backend): string {
  const payload = { sub: account.id, role: account.role, company_id: account.company_id, iat: backend.now().toMillis() }
  const text = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(payload)}`
  return `${text}.${sign(text, backend)}`
}

/** Ends the request with a JSON error, as the back end refuses. */
export function refuse(
  status: 400 | 401 | 403 | 404 | 402 | 409 | 410 | 412 | 413 | 415 | 422 | 423 | 429 | 503,
  body: string | object,
): never {
  // Throwing is what makes the return type `never`, so calls can stand after `??` and narrow
  // types.
  throw new HTTPException(status, { res: Response.json(typeof body === 'string' ? { error: body } : body, { status }) })
}

/** The account whose token the request carries, if any. */
export function accountOf(context: Context, backend: Backend): Account | undefined {
  const token = context.req.header('Authorization')?.replace(/^Bearer /, '')
  const [head, body, signature] = token?.split('.') ?? []
  if (!head || !body || !signature) return undefined
  const expected = Buffer.from(sign(`${head}.${body}`, backend))
  const given = Buffer.from(signature)
  // `timingSafeEqual` throws on buffers of unequal length, so the lengths are compared first.
  if (given.length !== expected.length || !timingSafeEqual(given, expected)) return undefined
  const { sub } = JSON.parse(Buffer.from(body, 'base64url').toString()) as { sub: number }
  return backend.store.table('accounts').get(sub)
}

/** The signed-in account; refuses requests without a valid token, of another role, or for another tenant. */
export function requireAccount(context: Context, backend: Backend, ...roles: Account['role'][]): Account {
  const manager = context.get('standInFor')
  if (manager) return manager
  const account = accountOf(context, backend) ?? refuse(401, 'Please sign in.')
  if (account.disabled) refuse(403, { code: 'USER_DISABLED', message: 'This user account is disabled.' })
  if (backend.store.table('companies').get(account.company_id)?.disabled)
    refuse(403, { code: 'TENANT_DISABLED', message: 'This business account is disabled.' })
  if (!(roles.length ? roles : TENANT_ROLES).includes(account.role)) refuse(403, 'You are not allowed to do this.')
  const asked = context.req.header('X-Company-Id')
  // The header is text, hence `Number`. An account without a company is not held to it.
  if (asked && account.company_id && Number(asked) !== account.company_id) refuse(403, 'Company mismatch')
  return account
}
