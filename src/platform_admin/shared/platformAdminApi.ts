import { apiBaseUrl } from '@/core/http/apiClient'
import { errorBody, errorStatus } from '@/core/http/errorMessage'
import { createHttpClient, type HttpError, type HttpRequest } from '@/core/http/httpClient'
import { localStore } from '@/core/storage'

const TOKEN_KEY = 'platformAdminToken'

/** The staff session, which has nothing to do with a tenant's in the same browser. */
export const adminToken = {
  get: () => localStore.get(TOKEN_KEY),
  set: (token: string) => localStore.set(TOKEN_KEY, token),
  remove: () => localStore.remove(TOKEN_KEY),
}

export interface PlatformAdminError extends HttpError {
  /** Present when the refusal is about a disabled tenant or account. */
  normalized?: { code: string; message: string; status: number }
}

function addStaffSession({ headers }: HttpRequest) {
  const token = adminToken.get()
  if (token) headers.set('Authorization', `Bearer ${token}`)
  headers.delete('X-Company-Id')
}

function markDisabledAccount(error: PlatformAdminError) {
  const body = errorBody(error)
  const code = body.code || body.error_code || body.error
  if (code !== 'TENANT_DISABLED' && code !== 'USER_DISABLED') return
  error.normalized = {
    code,
    message: body.message || body.user_message || body.error || 'Account access denied.',
    status: errorStatus(error) ?? 403,
  }
}

/** The console's one way to the back end. It never redirects and never ends the session: the frame decides that. */
export const platformAdminApi = createHttpClient({
  baseURL: `${apiBaseUrl.replace(/\/$/, '')}/platform-admin`,
  credentials: 'omit',
  prepare: addStaffSession,
  onFailure: markDisabledAccount,
})

/** The filters that are set, as a request's query; a switch is sent only when it is on. */
export const filledIn = (filters: object) =>
  Object.fromEntries(Object.entries(filters).filter(([, value]) => value !== '' && value !== false))
