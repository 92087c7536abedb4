/*
 * Asks the back end who is signed in and brings its differing answers into one shape of user.
 * `checkSession` needs a stored token, then tries three paths in turn until one gives an object
 * that `normalizeSessionUser` can read. The role and company found are written to local storage,
 * where the role serves later answers that name none.
 */
import { type ApiError, apiClient } from '../http/apiClient'
import { localStore } from '../storage'
import { type Audience, roleAudience } from './roles'
import { sessionToken } from './storedSession'

interface SessionUser {
  role: Audience
  companyId: number | null
  [field: string]: unknown
}

interface WhoAmI {
  role?: string | null
  is_manager?: boolean
  company_id?: number | null
  companyId?: number | null
  company?: { id?: number }
  user?: { role?: string; company_id?: number }
  account?: { role?: string }
}

export function normalizeSessionUser(body: unknown): SessionUser | null {
  if (!body || typeof body !== 'object') return null
  const { role, user, account, is_manager, company, ...rest } = body as WhoAmI
  // An empty role is still an answer: { role: '', is_manager: true } gives '', not "manager".
  const named =
    role ?? user?.role ?? account?.role ?? (is_manager === true ? 'manager' : null) ?? localStore.get('role')
  // The body is spread first, so that the translated role and the company id replace its raw
  // fields.
  return {
    ...(body as object),
    role: roleAudience(named),
    companyId: rest.company_id ?? rest.companyId ?? company?.id ?? user?.company_id ?? null,
  }
}

export type SessionCheck = { user: SessionUser } | { user: null; refused: boolean }

/** Asks the back end who is signed in, and tells a refused session from one that could not be checked. */
export async function checkSession(): Promise<SessionCheck> {
  if (!sessionToken()) return { user: null, refused: false }
  let refused = false
  for (const path of ['/auth/me', '/me', '/api/auth/me']) {
    try {
      const { data } = await apiClient.get(path, { noCompanyHeader: true })
      const user = normalizeSessionUser(data)
      if (!user) continue
      if (user.role) localStore.set('role', user.role)
      if (user.companyId) localStore.set('company_id', String(user.companyId))
      return { user }
    } catch (error) {
      // Once true it stays true: a 401 followed by a 500 is still a refusal.
      refused ||= [401, 403].includes((error as ApiError).response?.status ?? 0)
    }
  }
  return { user: null, refused }
}
