import { apiBaseUrl } from '@/core/http/apiClient'
import { errorBody, errorStatus } from '@/core/http/errorMessage'
import { createHttpClient, type HttpError, type HttpRequest } from '@/core/http/httpClient'
import { PageSession } from '@/core/session/pageSession'

/** The staff session, which has nothing to do with a tenant's in the same browser. */
export const adminToken = new PageSession('platformAdminToken', '/admin/login')

interface PlatformAdminError extends HttpError {
  /** Present when the refusal is about a disabled tenant or account. */
  normalized?: { code: string; message: string; status: number }
  displayMessage?: string
}

function addStaffSession({ headers }: HttpRequest) {
  const token = adminToken.tokenToSend()
  if (token) headers.set('Authorization', `Bearer ${token}`)
  headers.delete('X-Company-Id')
}

function explainRefusal(error: PlatformAdminError) {
  // A wrong password is refused with the same status; the frame itself asks who is signed in.
  if (errorStatus(error) === 401 && !error.request.url.startsWith('/auth/')) adminToken.refuse(error)
  const body = errorBody(error)
  const code = body.code || body.error_code || body.error
  if (code !== 'TENANT_DISABLED' && code !== 'USER_DISABLED') return
  error.normalized = {
    code,
    message: body.message || body.user_message || body.error || 'Account access denied.',
    status: errorStatus(error) ?? 403,
  }
  error.displayMessage = error.normalized.message
}

/** The console's one way to the back end. It never redirects and never ends the session: the frame decides that. */
export const platformAdminApi = createHttpClient({
  baseURL: `${apiBaseUrl.replace(/\/$/, '')}/platform-admin`,
  credentials: 'omit',
  prepare: addStaffSession,
  onFailure: explainRefusal,
})

/** The filters that are set, as a request's query; a switch is sent only when it is on. */
export const filledIn = (filters: object) =>
  Object.fromEntries(Object.entries(filters).filter(([, value]) => value !== '' && value !== false))
