import { isDevelopmentHost } from '../hosts/hosts'
import { readyTexts } from '../i18n/readyTexts'
import { kitTexts } from '../i18n/resources/en/kit'
import { isRecord } from '../isRecord'
import { currencyFromRecord, rememberCurrencyFromPayload, rememberDisplayCurrency } from '../money/currency'
import { browser } from '../platform/browser'
import { isNativeShell } from '../platform/nativeShell'
import { signInPathSaying } from '../session/signInReason'
import { clearSession, clientToken, tenantSession } from '../session/storedSession'
import { buildSettings } from '../settings'
import { localStore } from '../storage'
import { dropCompanyId, getCompanyId } from './companyId'
import {
  createHttpClient,
  type HttpError,
  type HttpOptions,
  type HttpRequest,
  type HttpResponse,
  isCanceled,
} from './httpClient'

export interface ApiRequestOptions extends HttpOptions {
  /** Sends no bearer token even when one is stored. */
  noAuth?: boolean
  /** Sends no `X-Company-Id`. */
  noCompanyHeader?: boolean
}

export type ApiResponse<T = unknown> = HttpResponse<T>

export interface ApiErrorBody {
  error?: string
  code?: string
  error_code?: string
  user_message?: string
  message?: string
  detail?: string
  error_description?: string
  [field: string]: unknown
}

/** What every failed request rejects with. */
export interface ApiError extends HttpError<ApiErrorBody> {
  /** The back end's words for the user. */
  displayMessage?: string
  companyIdReset?: boolean
  stripeOnboardingIncomplete?: boolean
  accountDisabled?: boolean
  /** Sending its request again does no harm. */
  isRepeatable?: boolean
}

export const apiBaseUrl: string = chooseBaseUrl()

function chooseBaseUrl(): string {
  const { alternativeApiUrl, apiUrl, nativeApiUrl, secondNativeApiUrl, productionApiOrigin } = buildSettings
  if (alternativeApiUrl || apiUrl) return alternativeApiUrl || apiUrl
  if (typeof window === 'undefined') return '/'
  if (isNativeShell()) return nativeApiUrl || secondNativeApiUrl || productionApiOrigin
  return isDevelopmentHost() ? buildSettings.developmentApiOrigin : productionApiOrigin
}

const SUPPORT_SESSION_PATHS = [
  '/api/website',
  '/admin/website',
  '/api/domains',
  '/api/chatbot/settings',
  '/admin/company-profile',
]

/** The session belongs to the back end and to this page; no other host may see it. */
function isOwnOrigin(url: string): boolean {
  const here = window.location.href
  try {
    const { origin } = new URL(url, here)
    return origin === window.location.origin || origin === new URL(apiBaseUrl, here).origin
  } catch {
    return false
  }
}

/** Platform staff work for a tenant in such a page, whoever signs in or out in another tab meanwhile. */
const supportSession = () => new URLSearchParams(window.location.search).get('support_session')

const tokenToSend = () => (supportSession() ? tenantSession.get() : tenantSession.tokenToSend())

function addSession({ url, fullUrl, headers, options }: HttpRequest<ApiRequestOptions>) {
  if (!isOwnOrigin(fullUrl)) {
    for (const header of ['Authorization', 'X-Company-Id', 'X-Support-Session']) headers.delete(header)
    return
  }
  const token = options.noAuth ? '' : tokenToSend()
  if (options.noAuth) headers.delete('Authorization')
  else if (token) headers.set('Authorization', `Bearer ${token}`)

  if (!fullUrl.includes('/public/') && !options.noCompanyHeader && !headers.get('X-Company-Id')) {
    const companyId = getCompanyId()
    if (companyId) headers.set('X-Company-Id', String(companyId))
  }
  const support = supportSession()
  if (support && SUPPORT_SESSION_PATHS.some((path) => url.startsWith(path))) headers.set('X-Support-Session', support)
}

/** Answers that describe the tenant itself, and those of which only the member `company` does. */
const ABOUT_TENANT =
  /^(\/admin\/company-profile|\/api\/company\/me|\/settings|(\/api)?\/public(\/[^/]+)?\/(company-info|website|website-shell))$/
const NAMES_TENANT = /^(\/api)?(\/public\/.*|(\/auth)?\/me|(\/manager)?\/profile)$/

/** An employee, an invoice or an order may belong to another country, and says nothing about the tenant's prices. */
function learnCurrency({ data }: HttpResponse, { url }: HttpRequest) {
  const [path = ''] = url.split('?')
  try {
    if (ABOUT_TENANT.test(path)) rememberCurrencyFromPayload(data)
    else if (NAMES_TENANT.test(path) && isRecord(data)) rememberDisplayCurrency(currencyFromRecord(data.company))
  } catch {
    // Learning the currency is a courtesy; the answer counts.
  }
}

/** The one way to the back end for everything on the tenants' side. */
export const apiClient = createHttpClient<ApiRequestOptions>({
  baseURL: apiBaseUrl,
  prepare: addSession,
  onAnswer: learnCurrency,
  onFailure: decorateApiError,
})

const codeOf = (body: ApiErrorBody) => body.code || body.error || body.error_code
const messageOf = (body: ApiErrorBody) => body.user_message || body.message || body.detail

const NAMES_WRONG_COMPANY = ['Company mismatch', 'X-Company-Id required']

/** Adds what screens read of a failure, and draws the consequences that concern the whole application. */
function decorateApiError(failure: HttpError) {
  const error = failure as ApiError
  const { status = 0, data } = error.response ?? {}
  const body: ApiErrorBody = isRecord(data) ? data : {}
  const code = codeOf(body)
  const message = messageOf(body)

  if ([400, 403].includes(status) && NAMES_WRONG_COMPANY.includes(String(body.error))) {
    dropCompanyId(supportSession() ? null : error.request.headers.get('X-Company-Id'))
    error.companyIdReset = true
  }
  if (status === 412 || code === 'STRIPE_ONBOARDING_INCOMPLETE') {
    error.code = code || 'STRIPE_ONBOARDING_INCOMPLETE'
    error.stripeOnboardingIncomplete = true
  }
  if (status === 401 && spokeForSession(error)) tenantSession.refuse(error)
  if (message) error.displayMessage = String(message)
  if (tellsDisabledAccount(body) && carriedSession(error)) {
    leaveDisabledAccount(body)
    error.accountDisabled = true
  }
}

/** A wrong password, a wrong code and a support session that is over are refused with the same status. */
function spokeForSession({ request }: ApiError): boolean {
  if (supportSession()) return false
  const { noAuth } = request.options as ApiRequestOptions
  const sent = request.headers.get('Authorization')
  return sent ? sent === `Bearer ${clientToken()}` : !noAuth && !request.fullUrl.includes('/public/')
}

const carriedSession = ({ request }: ApiError) =>
  request.headers.has('Authorization') && !request.fullUrl.includes('/public/')

const tellsDisabledAccount = (body: ApiErrorBody) =>
  ['TENANT_DISABLED', 'USER_DISABLED'].includes(String(codeOf(body))) || body.error === 'account_access_denied'

function leaveDisabledAccount(body: ApiErrorBody) {
  const code = String(codeOf(body))
  const message = String(messageOf(body) || body.error_description || readyTexts(kitTexts).session.disabled)
  clearSession()
  localStore.remove('company_id')
  window.dispatchEvent(new CustomEvent('korvanta:account-disabled', { detail: { code, message } }))
  if (!window.location.pathname.startsWith('/login')) browser.open(signInPathSaying(message))
}

/** A PUT that goes once more as a POST when nothing answered, for networks that drop the method. */
export async function putWithMethodOverride<T = unknown>(
  url: string,
  body?: unknown,
  options: ApiRequestOptions = {},
): Promise<ApiResponse<T>> {
  try {
    return await apiClient.put<T>(url, body, options)
  } catch (error) {
    if ((error as ApiError).response || isCanceled(error)) throw error
    return apiClient.post<T>(url, body, {
      ...options,
      headers: { ...options.headers, 'X-HTTP-Method-Override': 'PUT' },
    })
  }
}

export const companyIdHeader = (companyId?: number | string | null): ApiRequestOptions =>
  companyId ? { headers: { 'X-Company-Id': Number(companyId) } } : {}

export const noCompanyHeaderConfig = (options: ApiRequestOptions = {}): ApiRequestOptions => ({
  ...options,
  noCompanyHeader: true,
})

/** Names the tenant by the page's own host, for reads on a custom domain. */
export const publicHostConfig = (): ApiRequestOptions =>
  globalThis.location ? { headers: { 'X-Public-Host': window.location.hostname } } : {}
