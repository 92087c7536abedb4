// @vitest-environment jsdom
import { expect, test, vi } from 'vitest'
import { localStore } from '../storage'
import { checkSession, normalizeSessionUser } from './currentUser'

/**
 * Drops the refused flag, for tests that only look at the user.
 */
const fetchCurrentUser = async () => (await checkSession()).user

type Answers = Record<string, Response | undefined>

/** A back end that gives each path its answer; a path without one cannot be reached. */
function answer(answers: Answers) {
  // Handed back at once and filled as requests arrive, so a test reads it after the check has been
  // awaited.
  const asked: string[] = []
  vi.stubGlobal('fetch', async (request: Request) => {
    const { pathname } = new URL(request.url)
    asked.push(pathname)
    const answered = answers[pathname]
    // A failure without a response: `checkSession` takes its status as 0, which does not count as
    // a refusal.
    if (!answered) throw new TypeError('Failed to fetch')
    return answered
  })
  return asked
}
const body = (record: unknown, status = 200) => Response.json(record, { status })

// Without a stored token `checkSession` returns before its loop, so no path is requested.
test('nobody is asked about a visitor without a session', async () => {
  const asked = answer({})
  expect(await fetchCurrentUser()).toBeNull()
  expect(asked).toEqual([])
})

test('the next path is asked when one fails or answers with a page, and the answer is remembered', async () => {
  localStore.set('token', 'T')
  const page = new Response('<html>Welcome to our network</html>', { headers: { 'Content-Type': 'text/html' } })
  // The third path has no answer here and needs none, because the loop ends at the first body that
  // gives a user.
  const asked = answer({ '/auth/me': page, '/me': body({ role: 'recruiter', company_id: 42, email: 'e@x.test' }) })
  expect(await fetchCurrentUser()).toMatchObject({ role: 'employee', companyId: 42, email: 'e@x.test' })
  expect(asked).toEqual(['/auth/me', '/me'])
  // The stored role is the translated one, "employee" for "recruiter", and the number 42 is kept
  // as text.
  expect([localStore.get('role'), localStore.get('company_id')]).toEqual(['employee', '42'])
})

// Both values are falsy, so neither is written over what is stored. The user still carries them as
// they came, since `??` passes over null and undefined only.
test('an empty role and a company id of 0 leave the stored ones alone', async () => {
  localStore.set('token', 'T')
  localStore.set('role', 'client')
  localStore.set('company_id', '7')
  answer({ '/auth/me': body({ role: '', company_id: 0 }) })
  expect(await fetchCurrentUser()).toMatchObject({ role: '', companyId: 0 })
  expect([localStore.get('role'), localStore.get('company_id')]).toEqual(['client', '7'])
})

// In the first case the 404 does not count, the 401 does, and the unreachable third path does not
// undo it.
test.each<[string, Answers, boolean]>([
  ['refused', { '/auth/me': body({}, 404), '/me': body({ error: 'Please sign in.' }, 401) }, true],
  ['not checked when nobody answers', {}, false],
  ['not checked when the back end fails', { '/auth/me': body({}, 500), '/me': body({}, 503) }, false],
])('a session is %s', async (_, answers, refused) => {
  localStore.set('token', 'T')
  answer(answers)
  expect(await checkSession()).toEqual({ user: null, refused })
  // Even a refused session keeps its token: the check only reports, and leaves signing out to its
  // caller.
  expect(localStore.get('token')).toBe('T')
})

// The top-level `companyId` 9 goes before the nested company's 8. A null role falls through to the
// stored "client", while an empty one stops the search before `is_manager` is looked at.
test.each([
  [{ role: 'OWNER' }, { role: 'manager', companyId: null }],
  [{ user: { role: 'client', company_id: 5 } }, { role: 'client', companyId: 5 }],
  [
    { account: { role: 'recruiter' }, company: { id: 8 } },
    { role: 'employee', companyId: 8 },
  ],
  [
    { is_manager: true, companyId: 9, company: { id: 8 } },
    { role: 'manager', companyId: 9 },
  ],
  [{ role: null }, { role: 'client' }],
  [{ role: '', is_manager: true }, { role: '' }],
])('reads the role and company of %j', (record, user) => {
  localStore.set('role', 'client')
  expect(normalizeSessionUser(record)).toMatchObject(user)
})

test('a text is no user', () => {
  expect(normalizeSessionUser('<html>')).toBeNull()
  expect(normalizeSessionUser(undefined)).toBeNull()
})
