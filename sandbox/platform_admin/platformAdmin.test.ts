/*
 * Sends requests to a sandbox and checks who may use the platform console, the support desk and a
 * tenant's website tools. Each test calls `start` for its own sandbox, whose clock moves only when
 * the test moves it. The helpers share the seeded support session, so a test can take it from
 * approval through start to its end or expiry.
 */
import { expect, test } from 'vitest'
import { issueToken } from '../core/session'
import { createSandbox } from '../createSandbox'
import { accountByEmail } from './platformAccounts'

const DESIGN_TICKET = '/platform-admin/tickets/3'

function start() {
  const clock = { now: Date.parse('2026-03-10T15:00:00Z') }
  const sandbox = createSandbox({ now: () => clock.now })

  // A name becomes the account at demo.test with a newly issued token, while an object is sent as
  // the headers themselves, so `{}` asks without any login. The route is split at its space, as in
  // 'GET /auth/me'.
  async function ask(who: string | Record<string, string>, route: string, body?: object) {
    const [method, path] = route.split(' ')
    const account = typeof who === 'string' ? accountByEmail(sandbox, `${who}@demo.test`) : undefined
    const session = account ? { Authorization: `Bearer ${issueToken(account, sandbox)}` } : (who as object)
    const headers = { ...session, ...(body && { 'Content-Type': 'application/json' }) }
    const answer = await sandbox.fetch(
      new Request(`http://localhost${path}`, { method, headers, body: JSON.stringify(body) }),
    )
    return { status: answer.status, body: await answer.json() }
  }

  const session = sandbox.store.table('support_sessions').list()[0]
  const inSession = { 'X-Support-Session': String(session?.id) }
  const approve = () =>
    ask({}, 'POST /api/support/sessions/approve-by-token', { token: session?.approval_token, consent: true })
  const changeSite = async () => (await ask(inSession, 'PUT /api/website/settings', { tagline: 'Warm' })).status
  return { clock, ask, inSession, approve, changeSite }
}

test('a support session opens the website tools from its start to its end, and nothing else', async () => {
  const { ask, inSession, approve, changeSite } = start()
  expect((await ask('agent', `POST ${DESIGN_TICKET}/support-session/start`)).status).toBe(409)
  await approve()
  // Approval alone opens nothing: the agent must also start the session.
  expect(await changeSite()).toBe(403)

  await ask('agent', `POST ${DESIGN_TICKET}/support-session/start`)
  expect(await changeSite()).toBe(200)
  for (const path of ['/api/chatbot/settings', '/admin/company-profile'])
    expect((await ask(inSession, `GET ${path}`)).status, path).toBe(200)
  for (const path of ['/manager/recruiters', '/api/support/tickets', '/auth/me'])
    expect((await ask(inSession, `GET ${path}`)).status, path).toBe(401)
  // The session belongs to the ticket's tenant, so naming another company is refused even on a
  // path that it opens.
  expect((await ask({ ...inSession, 'X-Company-Id': '2' }, 'GET /api/website/pages')).status).toBe(403)

  await ask('agent', `POST ${DESIGN_TICKET}/support-session/end`)
  expect(await changeSite()).toBe(403)
  const { logs } = (await ask('admin', 'GET /platform-admin/audit-logs?q=support_session')).body
  // `changeSite` ran three times but gives one 'change', because refused requests leave no entry,
  // and neither do the GET requests above.
  expect(logs.map(({ action }: { action: string }) => action.split('.')[1])).toEqual([
    'end',
    'change',
    'start',
    'approve',
    'request',
  ])
})

test('a request that was mailed days ago is still approved from its ticket', async () => {
  const { clock, ask, approve } = start()
  // Three days are 72 hours, well past the 24 for which a request can be approved.
  clock.now += 3 * 24 * 3_600_000
  expect((await approve()).status).toBe(410)
  const { body } = await ask('manager', 'GET /api/support/tickets/3')
  await ask('manager', `GET /api/support/sessions/${body.support_session.id}/approval-link`)
  expect((await approve()).status).toBe(200)
})

test('a session runs out after thirty minutes, and its link does not open it again', async () => {
  const { clock, ask, approve, changeSite } = start()
  await approve()
  await ask('agent', `POST ${DESIGN_TICKET}/support-session/start`)
  // The clock stands at exactly thirty minutes after the approval, so this also fixes that the
  // last instant is already outside the session.
  clock.now += 30 * 60_000
  expect((await approve()).body).toEqual({ error: 'token_expired' })
  expect(await changeSite()).toBe(403)
  expect((await ask('agent', `GET ${DESIGN_TICKET}`)).body.support_session.status).toBe('expired')
})

// Each row gets its own sandbox. The last one expects 404 and not 403, so that a tenant learns
// nothing about a ticket of another business.
test.each([
  ['manager', 'GET /platform-admin/search', 403],
  ['rep', 'GET /platform-admin/sales/ledger', 403],
  ['admin', 'GET /auth/me', 403],
  ['admin', 'GET /api/website/pages', 403],
  ['agent', 'GET /platform-admin/team/users', 403],
  ['agent', 'GET /platform-admin/tickets/1', 403],
  ['former-agent', 'GET /platform-admin/auth/me', 403],
  ['blank', 'GET /api/support/tickets/1', 404],
])('%s: %s is refused with %i', async (who, route, status) => {
  expect((await start().ask(who, route)).status).toBe(status)
})
