// @vitest-environment jsdom
import { beforeEach, expect, test, vi } from 'vitest'
import { setCurrentLanguage } from '../i18n/currentLanguage'
import { loadKitTexts } from '../i18n/readyTexts'
import { getDisplayCurrency, rememberDisplayCurrency } from '../money/currency'
import { browser } from '../platform/browser'
import { signInReason } from '../session/signInReason'
import { localStore } from '../storage'
import { type ApiError, type ApiRequestOptions, apiBaseUrl, apiClient, putWithMethodOverride } from './apiClient'
import { errorMessage, isOutcomeUnknown } from './errorMessage'

/**
 * What reached the stubbed `fetch`, in the order of sending; emptied before each test.
 */
let requests: Request[]
/** Answers every request with this; without an answer the connection breaks. */
function answer(make?: (request: Request) => Response) {
  vi.stubGlobal('fetch', async (request: Request) => {
    // Noted before the connection may break, so that a lost request can be counted too.
    requests.push(request)
    if (!make) throw new TypeError('Failed to fetch')
    // A response body can be read once, so each request gets a newly made one.
    return make(request)
  })
}
const refuse = (status: number, body: unknown) => answer(() => Response.json(body, { status }))
/**
 * Resolves to the error, so that a test can look at its fields. Both handlers stand in one `then`:
 * what `expect.unreachable` throws after a success is not caught by the second one, and fails the
 * test.
 */
const failure = async (url = '/x', options?: ApiRequestOptions): Promise<ApiError> =>
  apiClient.get(url, options).then(
    () => expect.unreachable(),
    (error) => error,
  )

beforeEach(() => {
  requests = []
  answer(() => Response.json({}))
  // The page's address matters to several tests, which change it: it can carry a support session
  // or a company number, and on the sign-in page nothing is opened.
  window.history.replaceState(null, '', '/manager/dashboard')
  localStore.set('token', 'T')
  localStore.set('company_id', '3')
  localStore.set('role', 'manager')
})

const signedIn = { authorization: 'Bearer T' }

// A company number given with the request wins over the stored one, while a given `Authorization`
// loses to the session's token. Public paths get no company, and a foreign origin gets neither
// header, even when the caller passes the token along.
test.each<[string, ApiRequestOptions | undefined, Record<string, string>]>([
  ['/manager/time-entries', undefined, { ...signedIn, 'x-company-id': '3' }],
  ['/manager/time-entries', { headers: { 'X-Company-Id': 7 } }, { ...signedIn, 'x-company-id': '7' }],
  ['/api/public/bella/website', undefined, signedIn],
  ['/login', { noAuth: true, noCompanyHeader: true }, {}],
  ['/x', { headers: { Authorization: 'Bearer other' }, noCompanyHeader: true }, signedIn],
  [`${apiBaseUrl}/x`, undefined, { ...signedIn, 'x-company-id': '3' }],
  ['https://files.example/upload', { headers: { Authorization: 'Bearer T' } }, {}],
])('a request to %s with %j carries %j', async (url, options, headers) => {
  await apiClient.get(url, options)
  // Iterating over `Headers` yields lower-case names, hence the lower-case keys below. A header
  // that a case does not list has to be absent.
  const sent = Object.fromEntries(requests[0]?.headers ?? [])
  expect({ authorization: sent.authorization, 'x-company-id': sent['x-company-id'] }).toEqual({
    authorization: undefined,
    'x-company-id': undefined,
    ...headers,
  })
})

test('a support session in the address goes along to the website tools only', async () => {
  window.history.replaceState(null, '', '/manager/website?support_session=S')
  // The three requests leave from the same page, so it is the path of the request that decides.
  for (const path of ['/api/domains/status', '/admin/pages/nav', '/manager/time-entries']) await apiClient.get(path)
  expect(requests.map(({ headers }) => headers.get('X-Support-Session'))).toEqual(['S', null, null])
})

test('a support session’s page goes on working after a sign-out in another tab', async () => {
  window.history.replaceState(null, '', '/manager/website?support_session=S')
  await apiClient.get('/api/website/pages')
  localStore.remove('token')
  // The token is gone, but the change is still sent, just without `Authorization`.
  await apiClient.put('/api/website/pages/1', {})
  expect(requests.map(({ headers }) => headers.get('Authorization'))).toEqual(['Bearer T', null])
})

test('a company that does not fit is forgotten', async () => {
  // The wording is compared with its capital: the lower-case text leaves the stored company alone.
  refuse(400, { error: 'company mismatch' })
  expect((await failure()).companyIdReset).toBeUndefined()
  expect(localStore.get('company_id')).toBe('3')
  refuse(400, { error: 'Company mismatch' })
  expect((await failure()).companyIdReset).toBe(true)
  expect(localStore.get('company_id')).toBeNull()
})

test('a bookmark of another business loads anew without its number', async () => {
  const replace = vi.spyOn(browser, 'replace').mockImplementation(() => undefined)
  refuse(403, { error: 'Company mismatch' })
  window.history.replaceState(null, '', '/manager/team?company_id=2&week=3')
  // This request names its own company, so its refusal says nothing about the bookmark, and the
  // page stays.
  await failure('/x', { headers: { 'X-Company-Id': 7 } })
  expect(replace).not.toHaveBeenCalled()
  // Without a number of its own the request falls under the bookmark's; the new address drops
  // `company_id` and keeps `week`.
  await failure()
  expect(replace).toHaveBeenCalledWith(`${window.location.origin}/manager/team?week=3`)
})

// A 412 counts as unfinished onboarding whatever its code, and gets the standard code when it
// brings none. For display, `user_message` goes before `message`, and `detail` is not shown.
test.each([
  [412, {}, { code: 'STRIPE_ONBOARDING_INCOMPLETE', stripeOnboardingIncomplete: true }],
  [412, { code: 'NO_ACCOUNT' }, { code: 'NO_ACCOUNT', stripeOnboardingIncomplete: true }],
  [400, { error: 'STRIPE_ONBOARDING_INCOMPLETE' }, { stripeOnboardingIncomplete: true }],
  [409, { message: 'Taken', detail: 'row 4' }, { displayMessage: 'Taken' }],
  [409, { user_message: 'Please choose another', message: 'Taken' }, { displayMessage: 'Please choose another' }],
])('an answer %i with %j rejects with %j', async (status, body, error) => {
  refuse(status, body)
  expect(await failure()).toMatchObject(error)
})

test('a failure without an answer, or with a page, stays as it is', async () => {
  answer()
  expect((await failure()).response).toBeUndefined()
  // The body is markup, not a message, so nothing of it may become the text for display.
  answer(() => new Response('<h1>Bad gateway</h1>', { status: 502 }))
  expect((await failure()).displayMessage).toBeUndefined()
})

test.each([
  [{ code: 'USER_DISABLED', message: 'Blocked' }, 'USER_DISABLED', 'Blocked'],
  [{ error: 'account_access_denied' }, 'account_access_denied', 'This account is currently disabled.'],
])('a disabled account is signed out: %j', async (body, code, message) => {
  // Stubbed, so that the test can see where the page would go without leaving it.
  const open = vi.spyOn(browser, 'open').mockImplementation(() => undefined)
  const heard = vi.fn()
  window.addEventListener('korvanta:account-disabled', (event) => heard((event as CustomEvent).detail), { once: true })
  refuse(403, body)
  expect((await failure()).accountDisabled).toBe(true)
  expect(['token', 'role', 'company_id'].map(localStore.get)).toEqual([null, null, null])
  expect(heard).toHaveBeenCalledWith({ code, message })
  expect(open).toHaveBeenCalledWith('/login?reason=told')
  // The told message is kept apart from the address: a `reason` with words of its own does not get
  // them onto the sign-in page.
  expect(signInReason(new URLSearchParams('reason=Call us'))).toBe(message)
})

test('somebody else who is disabled leaves the session alone, and the sign-in page stays open', async () => {
  const open = vi.spyOn(browser, 'open').mockImplementation(() => undefined)
  refuse(403, { code: 'USER_DISABLED' })
  // Neither a sign-in attempt nor a public page speaks for the stored session, so a 403 there must
  // not end it.
  await failure('/login', { noAuth: true })
  await failure('/public/bella/services')
  expect(localStore.get('token')).toBe('T')
  window.history.replaceState(null, '', '/login')
  // This one does concern the session. The token goes, but the visitor is already on the sign-in
  // page, and opening it again would be pointless.
  await failure('/auth/me')
  expect(localStore.get('token')).toBeNull()
  expect(open).not.toHaveBeenCalled()
})

test('a PUT goes once more as a POST only when nothing answered', async () => {
  // A 500 is an answer: the back end had the request, and sending it again could do the change
  // twice.
  refuse(500, {})
  await expect(putWithMethodOverride('/x', { a: 1 })).rejects.toThrow()
  expect(requests.map(({ method }) => method)).toEqual(['PUT'])

  vi.stubGlobal('fetch', async (request: Request) => {
    requests.push(request)
    if (request.method === 'PUT') throw new TypeError('Failed to fetch')
    return Response.json({ ok: true })
  })
  expect((await putWithMethodOverride('/x', { a: 1 }, { headers: { 'X-Company-Id': 7 } })).data).toEqual({ ok: true })
  // `requests` holds two PUTs by now, the refused one and the lost one, before the POST.
  const again = requests.at(-1) as Request
  expect([again.method, again.headers.get('X-HTTP-Method-Override'), again.headers.get('X-Company-Id')]).toEqual([
    'POST',
    'PUT',
    '7',
  ])
  // The body has to survive the second sending, as do the caller's headers.
  expect(await again.json()).toEqual({ a: 1 })
})

test('lists and absent values in a query', async () => {
  await apiClient.get('/x', { params: { ids: [4, 5], none: [], missing: undefined, empty: null, zero: 0 } })
  // Empty lists, `undefined` and `null` leave no trace, while 0 is a value and stays. Decoding
  // first makes the brackets comparable, whether or not they were escaped.
  expect(decodeURIComponent(new URL(requests[0]?.url ?? '').search)).toBe('?ids[]=4&ids[]=5&zero=0')
})

const typed = (body: string, type: string) => answer(() => new Response(body, { headers: { 'Content-Type': type } }))

// The first page is known by its type alone, having no markup; the second by its doctype, despite
// the line break before it and the plain type.
test.each([
  ['Please accept the terms of our café', 'text/html; charset=utf-8'],
  ['\n<!DOCTYPE html><title>Sign in</title>', 'text/plain'],
])('the web page %j is no success, nor a text or a file, unless a page was asked for', async (page, type) => {
  typed(page, type)
  const error = await apiClient.post('/x').catch((failure) => failure)
  // The status is 200, yet the call rejects, and whether the change was made counts as unknown.
  expect([error.response?.status, isOutcomeUnknown(error)]).toEqual([200, true])
  await expect(apiClient.get('/x', { responseType: 'text' })).rejects.toThrow()
  // Asking for HTML in `Accept` is what lets the same page through.
  expect((await apiClient.get('/x', { responseType: 'text', headers: { Accept: 'text/html' } })).data).toBe(page)
})

test('a page in place of a file is refused', async () => {
  typed('<!doctype html><title>Sign in</title>', 'text/html')
  await expect(apiClient.get('/x', { responseType: 'blob' })).rejects.toThrow()
})

// The HTML type alone does not condemn an answer: an empty body and one that parses as JSON still
// pass.
test.each([
  ['', 'text/html', ''],
  ['{"ok":true}', 'text/html', { ok: true }],
  ['name,hours', 'text/csv', 'name,hours'],
])('the answer %j as %s is a success', async (body, type, data) => {
  typed(body, type)
  expect((await apiClient.post('/x')).data).toEqual(data)
})

// The currency of a single invoice or checkout, a list's country, and the country alone in
// `/auth/me` leave the tenant's CAD as it is. A company's own currency replaces it, as does the
// country in the public company info; a query after the path does not matter.
test.each([
  ['/manager/recruiters', [{ country_code: 'US' }], 'CAD'],
  ['/api/invoices/4', { currency: 'USD', company: { currency: 'USD' } }, 'CAD'],
  ['/public/bella/checkout-session/s1', { currency: 'usd' }, 'CAD'],
  ['/auth/me', { country_code: 'US' }, 'CAD'],
  ['/auth/me', { country_code: 'US', company: { currency: 'EUR' } }, 'EUR'],
  ['/admin/company-profile', { display_currency: 'EUR' }, 'EUR'],
  ['/public/bella/company-info', { country_code: 'FR' }, 'EUR'],
  ['/api/public/bella/website-shell?v=2', { settings: { currency: 'EUR' } }, 'EUR'],
])('after %s has answered %j, a Canadian tenant’s prices are in %s', async (url, body, currency) => {
  rememberDisplayCurrency('CAD')
  answer(() => Response.json(body))
  await apiClient.get(url)
  expect(getDisplayCurrency()).toBe(currency)
})

test('a change counts as lost once it has waited for 30 s, and as not sent without a line', async () => {
  const outcomeOf = () => apiClient.post('/x', {}).catch((error) => [isOutcomeUnknown(error), errorMessage(error, '')])
  const limit = new AbortController()
  // Puts the time limit into the test's hands, so that nobody has to wait for 30 s.
  const timeout = vi.spyOn(AbortSignal, 'timeout').mockReturnValue(limit.signal)
  // Stands for a connection that stays silent: it settles when the signal aborts, and not before.
  vi.stubGlobal(
    'fetch',
    ({ signal }: Request) => new Promise((_, reject) => signal.addEventListener('abort', () => reject(signal.reason))),
  )
  // Not awaited yet, since it cannot settle before `abort` below. The limit is checked in the same
  // turn, so it has to be set as soon as `post` is called.
  const waiting = outcomeOf()
  expect(timeout).toHaveBeenCalledWith(30_000)
  limit.abort()
  expect(await waiting).toEqual([true, expect.stringContaining('may or may not have been done')])

  // Now the connection breaks at once and the browser reports no line, which settles that nothing
  // was sent.
  answer()
  vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false)
  expect(await outcomeOf()).toEqual([false, 'You are offline, so nothing was saved or sent.'])
})

// An English reader gets the back end's sentence alone. A Russian one gets the translated text
// first, then that sentence between U+2068 and U+2069, which isolate its writing direction. A text
// that is itself still English is dropped, and a 504 tells instead that no answer came.
test.each([
  ['en', 409, 'Не удалось перенести', 'It is taken.'],
  ['ru', 409, 'Не удалось перенести', 'Не удалось перенести: \u2068It is taken.\u2069'],
  ['ru', 409, 'Failed to move.', 'It is taken.'],
  ['ru', 504, 'Не удалось перенести', expect.stringMatching(/^Ответ не пришёл.* \u2068It is taken.\u2069$/)],
])('whoever reads "%s" learns from a %i what has failed: %s', async (language, status, text, told) => {
  // Loaded beforehand, because `errorMessage` returns its text at once and cannot wait for a
  // language.
  await loadKitTexts(language)
  setCurrentLanguage(language)
  refuse(status, { error: 'It is taken.' })
  expect(errorMessage(await apiClient.post('/x').catch((error) => error), text)).toEqual(told)
})
