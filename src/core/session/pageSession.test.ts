// @vitest-environment jsdom
import { beforeEach, expect, test, vi } from 'vitest'
import { apiClient } from '../http/apiClient'
import { browser } from '../platform/browser'
import { localStore } from '../storage'
import { PageSession, watchSessions } from './pageSession'
import { clearSession, goOnAsGuest, storeSession, tenantSession } from './storedSession'

/**
 * Only the middle part is ever decoded, so the other two can be any text.
 */
const tokenOf = (payload: object) => `head.${btoa(JSON.stringify(payload))}.signature`
/**
 * Anna and Ben share `sub` 4 and differ by company alone. Anna's later token changes only `iat`
 * and `amr`, which `accountIn` does not read, so it still names the same account.
 */
const ANNA = tokenOf({ sub: 4, company_id: 1, iat: 100 })
const ANNA_LATER = tokenOf({ sub: 4, company_id: 1, iat: 200, amr: ['otp'] })
const BEN = tokenOf({ sub: 4, company_id: 2, iat: 100 })

let sent: (string | null)[]
/**
 * Gives "saved", or the message that `tokenToSend` puts on its error when the session is no longer
 * the page's own.
 */
const save = () =>
  apiClient.post('/settings', {}).then(
    () => 'saved',
    (error) => error.displayMessage,
  )

beforeEach(() => {
  sent = []
  vi.stubGlobal('fetch', async ({ headers }: Request) => {
    sent.push(headers.get('Authorization'))
    return Response.json({})
  })
  // With reloading replaced, the page lives on after it, and a test can count how often it was
  // asked for.
  vi.spyOn(browser, 'reload').mockReset().mockReturnValue(undefined)
  window.history.replaceState(null, '', '/manager/settings?tab=checkout&company_id=1')
  // The session object is shared by all tests here, so the owner that one test left must be
  // forgotten before the next.
  tenantSession.restart()
})

// "a" and "b" name no account, and two such tokens match only when they are equal. A page that has
// sent no token yet has no owner, so it accepts whoever signs in.
test.each([
  ['a renewed token', ANNA, ANNA_LATER, true],
  ['another business', ANNA, BEN, false],
  ['a sign-out', ANNA, '', false],
  ['a token that tells nothing', 'a', 'b', false],
  ['a sign-in, for a page of nobody’s', '', ANNA, true],
])('after %s in another tab, a page may save: %s', async (_, before, after, isOwn) => {
  localStore.set('token', before)
  expect(await save()).toBe('saved')
  localStore.set('token', after)
  expect(await save()).toEqual(isOwn ? 'saved' : expect.stringMatching(/^Nothing was sent/))
  // A further attempt is turned down too, but asks for no second reload, as the page is already
  // being left for that same stored token.
  await save()
  expect(sent).toHaveLength(isOwn ? 3 : 1)
  expect(browser.reload).toHaveBeenCalledTimes(isOwn ? 0 : 1)
  expect(window.location.search).toBe(isOwn ? '?tab=checkout&company_id=1' : '?tab=checkout')
})

test('a page hears of the change before it sends anything, also when the browser brings it back', async () => {
  const onChange = vi.fn()
  const stop = watchSessions(onChange)
  localStore.set('token', ANNA)
  await save()
  // Browsers send this event to other tabs only, not to the one that made the change, so the test
  // sends it itself.
  window.dispatchEvent(new Event('storage'))
  expect(onChange).toHaveBeenCalledTimes(1)

  clearSession()
  window.dispatchEvent(new Event('storage'))
  expect(browser.reload, 'it is being left already').not.toHaveBeenCalled()
  expect(document.body.hidden, 'though unsaved work may hold it').toBe(true)
  // `comeBack` listens before `check` does, so the mark of leaving is gone when the session is
  // checked, and the page reloads.
  window.dispatchEvent(new PageTransitionEvent('pageshow', { persisted: true }))
  expect(browser.reload).toHaveBeenCalledTimes(1)
  expect(onChange).toHaveBeenCalledTimes(1)

  // Anna's account again: the page is shown, and the mark is cleared, so that the next sign-out
  // reloads once more.
  localStore.set('token', ANNA_LATER)
  window.dispatchEvent(new PageTransitionEvent('pageshow', { persisted: true }))
  expect(document.body.hidden).toBe(false)
  localStore.remove('token')
  window.dispatchEvent(new Event('storage'))
  expect(browser.reload, 'also at the second sign-out that it meets').toHaveBeenCalledTimes(2)
  stop()
})

// Both ways end in `restart`, which forgets the owner; without it Ben's token would be turned down
// as another account's.
test('a page that signs in or out by itself goes on', async () => {
  localStore.set('token', ANNA)
  await save()
  goOnAsGuest()
  await save()
  storeSession({ token: BEN, role: 'manager' })
  expect(await save()).toBe('saved')
  expect(sent).toEqual([`Bearer ${ANNA}`, null, `Bearer ${BEN}`])
})

test('a page knows its own session only', () => {
  const rep = new PageSession('repToken', '/sales/login')
  rep.set(ANNA)
  rep.tokenToSend()
  // Another key, so the sales session does not notice it.
  localStore.set('token', BEN)
  expect(rep.isOwn()).toBe(true)
  localStore.set('repToken', BEN)
  expect(rep.isOwn()).toBe(false)
  localStore.set('repToken', ANNA_LATER)
  // The renewed token becomes the owner that later ones are compared with.
  expect(rep.tokenToSend()).toBe(ANNA_LATER)
  localStore.remove('repToken')
  expect(rep.isOwn()).toBe(false)
})
