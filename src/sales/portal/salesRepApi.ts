import { apiBaseUrl } from '@/core/http/apiClient'
import { errorBody, errorStatus } from '@/core/http/errorMessage'
import { createHttpClient } from '@/core/http/httpClient'
import { browser } from '@/core/platform/browser'
import { buildSettings } from '@/core/settings'
import { localStore } from '@/core/storage'

const TOKEN_KEY = 'salesRepToken'

export const REP_LOGIN_PATH = '/sales/login'
export const REP_AGREEMENT_PATH = '/sales/agreement'
export const REP_HOME_PATH = '/sales/summary'

/** A rep's session, which has nothing to do with a tenant's or the console's in the same browser. */
export const repToken = {
  get: () => localStore.get(TOKEN_KEY),
  set: (token: string) => localStore.set(TOKEN_KEY, token),
  remove: () => localStore.remove(TOKEN_KEY),
}

function leadTo(path: string) {
  if (!window.location.pathname.startsWith(path)) browser.open(path)
}

/** The portal's one way to the back end. It leads to sign-in or agreement when asked to; the failure is passed on too. */
export const salesRepApi = createHttpClient({
  baseURL: `${(buildSettings.salesApiOrigin || apiBaseUrl).replace(/\/$/, '')}/sales`,
  credentials: 'omit',
  prepare({ headers }) {
    const token = repToken.get()
    if (token) headers.set('Authorization', `Bearer ${token}`)
  },
  onFailure(error) {
    const status = errorStatus(error)
    if (status === 401) leadTo(REP_LOGIN_PATH)
    if (status === 403 && errorBody(error).error === 'agreement_required') leadTo(REP_AGREEMENT_PATH)
  },
})
