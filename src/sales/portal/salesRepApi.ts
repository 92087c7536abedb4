import { apiBaseUrl } from '@/core/http/apiClient'
import { errorBody, errorStatus } from '@/core/http/errorMessage'
import { createHttpClient } from '@/core/http/httpClient'
import { browser } from '@/core/platform/browser'
import { appendQueryParams } from '@/core/session/landing'
import { PageSession } from '@/core/session/pageSession'
import { buildSettings } from '@/core/settings'

export const REP_LOGIN_PATH = '/sales/login'
export const REP_AGREEMENT_PATH = '/sales/agreement'
export const REP_HOME_PATH = '/sales/summary'

/** A rep's session, which has nothing to do with a tenant's or the console's in the same browser. */
export const repToken = new PageSession('salesRepToken', REP_LOGIN_PATH)

function leadTo(path: string, query = {}) {
  if (!window.location.pathname.startsWith(path)) browser.open(appendQueryParams(path, query))
}

/** The portal's one way to the back end. It leads to sign-in or agreement when asked to; the failure is passed on too. */
export const salesRepApi = createHttpClient({
  baseURL: `${(buildSettings.salesApiOrigin || apiBaseUrl).replace(/\/$/, '')}/sales`,
  credentials: 'omit',
  prepare({ headers }) {
    // A phone that signs off brings the token of its own rep.
    if (headers.has('Authorization') && !repToken.isOwn()) return
    const token = repToken.tokenToSend()
    if (token) headers.set('Authorization', `Bearer ${token}`)
  },
  onFailure(error) {
    const status = errorStatus(error)
    const isRefused = status === 401 && !error.request.url.startsWith('/auth/')
    // What was typed into the page stays until the rep has signed in again.
    if (isRefused && repToken.get()) repToken.refuse(error)
    else if (isRefused) leadTo(REP_LOGIN_PATH, { next: window.location.pathname })
    if (status === 403 && errorBody(error).error === 'agreement_required') leadTo(REP_AGREEMENT_PATH)
  },
})
