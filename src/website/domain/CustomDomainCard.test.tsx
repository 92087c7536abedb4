/*
 * Drives the domain card as a user would against a sandbox backend, and checks both what is shown
 * and what the backend received, stored or serves. Some tests mount the card alone with
 * renderControl, others open the manager's page with renderApp. domainKeeper plays the outside
 * world by changing DNS zones or requesting a domain before the card appears. Prepared failures
 * and held answers apply to the next matching request, so they have to be set before the click or
 * load that sends it.
 */
import { BLANK_ID, SUNRISE_ID } from '@sandbox/business/companies'
import { domainKeeper } from '@sandbox/website/domainKeeper'
import { CNAME_TARGET, type StoredDomain } from '@sandbox/website/domainRecords'
import { screen, waitFor, within } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { browser } from '@/core/platform/browser'
import { renderApp } from '@/testing/renderApp'
import { renderControl } from '@/testing/renderControl'
import type { TestBackend, Visit } from '@/testing/visit'
import { CustomDomainCard } from './CustomDomainCard'

const PATH = '/manager/website'
const now = '2026-03-02T15:00:00Z'

/**
 * The region is looked up anew at each call, so it survives a remount. Dialogs and passing
 * messages are sought through screen instead, as they need not lie inside the card.
 */
const card = () => within(screen.getByLabelText('Custom Domain'))
const loaded = () => screen.findByText('Setup progress')
/**
 * The same text may stand in several places of the card. getAllByText throws when there is none,
 * so the first entry exists whenever this returns.
 */
const first = (text: string) => card().getAllByText(text)[0] as HTMLElement
const field = () => card().getAllByLabelText('Domain')[0] as HTMLElement
/**
 * Moves the clock without running timers; code that compares times sees the change when it next
 * reads the clock.
 */
const wait = (seconds: number) => vi.setSystemTime(Date.now() + seconds * 1000)

/**
 * The field is cleared first because pasting adds to the text already there.
 */
async function generate({ user }: Visit, typed: string) {
  await user.clear(field())
  await user.paste(typed)
  await user.click(first('Generate DNS Instructions'))
}

/** Presses a button once the step before it has ended. */
async function press({ user }: Visit, label: string) {
  // Buttons are disabled during a request or a waiting time, and a click on one would be lost. The
  // text may sit in an element inside the button, hence closest.
  await waitFor(() => expect(first(label).closest('button')).toBeEnabled())
  await user.click(first(label))
}

/**
 * Asks as a visitor of that host would. An undefined slug means that no site is served there.
 */
async function tenantOf(backend: TestBackend, host: string) {
  const answer = await backend.fetch(new Request(`http://${host}/public/tenant`))
  return ((await answer.json()) as { slug?: string }).slug
}

test('a domain goes from its records over a failed check and a failed certificate to the live site, and away', async () => {
  const visit = await renderControl(<CustomDomainCard />, { as: 'blank', now })
  const { user, backend } = visit
  await loaded()
  // A host followed by a path, without a scheme, is refused with a message.
  await generate(visit, 'salon.test/book')
  expect(first('Domain looks invalid. Use hostnames like www.example.com.')).toBeVisible()
  await generate(visit, 'https://WWW.Salon.test/book')
  await card().findByText('Pending DNS')
  expect(backend.seen('POST /api/domains/request')).toMatchObject([{ body: { domain: 'salon.test' } }])

  // The zone has no records yet, so the check fails and the button is locked for ten seconds.
  await press(visit, 'Verify DNS')
  await screen.findByText('DNS records not found yet. Try again in a few minutes.')
  expect(card().getByText('Please wait 10s before trying again.')).toBeVisible()
  expect(first('Verify DNS')).toBeDisabled()

  const stored = backend.store.table('domains').get(BLANK_ID) as StoredDomain
  await user.click(card().getAllByLabelText('Copy record')[0] as HTMLElement)
  expect(await navigator.clipboard.readText()).toBe(`_korvanta => ${stored.token}`)
  const keeper = domainKeeper(backend)
  // The zone now holds the right token and target but forbids certificates. The next check
  // therefore passes DNS, and the failure moves on to the certificate step.
  keeper.changeZone(stored, { txt: stored.token, cname: CNAME_TARGET, forbids_certificates: true })
  // Passes the ten-second lock, without which press would be waiting for a disabled button.
  wait(10)
  await press(visit, 'Verify DNS')
  await card().findByText('DNS Verified')

  wait(20)
  await press(visit, 'Refresh')
  await card().findByText('SSL Failed')
  // Verified DNS alone is not enough: without a certificate neither the card nor the backend
  // treats the host as live.
  expect(card().queryByText(/already works/)).toBeNull()
  expect(await tenantOf(backend, 'www.salon.test')).toBeUndefined()
  keeper.changeZone(stored, { forbids_certificates: false })
  await press(visit, 'Retry SSL')
  await card().findByText('SSL Provisioning')

  wait(10)
  await press(visit, 'Test now')
  await card().findByText('Your website already works on www.salon.test')
  expect(await tenantOf(backend, 'www.salon.test')).toBe('blank-studio')

  await press(visit, 'Remove')
  // The selector picks the dialog's button, since the card has one with the same text.
  await user.click(screen.getByText('Remove', { selector: '[role=dialog] button' }))
  await card().findByText('Not Connected')
  expect(field()).toHaveValue('')
  expect(card().queryByText('DNS Instructions')).toBeNull()
  expect(await tenantOf(backend, 'www.salon.test')).toBeUndefined()
})

test('a failed load does not pass for "no domain", and asking again for the same domain changes nothing', async () => {
  const visit = await renderApp(PATH, {
    as: 'manager',
    // The fault is queued before rendering so that it meets the first load of the page.
    prepare: ({ faults }) => faults.failNext('GET /api/domains/status', 503, { message: 'DNS is down.' }),
  })
  // Collects the company's domain, site and company rows, so a side effect of the repeated request
  // in any of the three would show in the comparison.
  const stored = () =>
    (['domains', 'sites', 'companies'] as const).map((name) => visit.backend.store.table(name).get(SUNRISE_ID))
  const before = stored()
  await screen.findByText('DNS is down.')
  expect(card().queryByText('Not Connected')).toBeNull()
  expect(screen.getByText('Domain: Live')).toBeVisible()

  await press(visit, 'Refresh')
  await loaded()
  expect(card().queryByText('DNS is down.')).toBeNull()
  await press(visit, 'Generate DNS Instructions')
  await screen.findByText(/^DNS instructions generated/)
  expect(stored()).toEqual(before)
})

test('a new domain inherits no verification, and is saved even when the load after it fails', async () => {
  const visit = await renderApp(PATH, { as: 'manager' })
  await loaded()
  // This answer carries a status and nothing about verification, so a verification time left over
  // from the old domain would show up below.
  visit.backend.failNext('POST /api/domains/request', 200, { status: 'pending_dns' })
  await generate(visit, 'other.test')
  const replace = await screen.findByText('Replace domain')
  // Queued only now, after the first load is over, so that it hits the load that follows the
  // replacement.
  visit.backend.failNext('GET /api/domains/status', 503, { message: 'DNS is down.' })
  await visit.user.click(replace)
  await screen.findByText(/^DNS instructions generated/)
  expect(card().getByText('DNS is down.')).toBeVisible()
  expect(card().getByText('Verified: Not yet')).toBeVisible()
  expect(screen.getByText('Domain: Pending DNS')).toBeVisible()
})

test('the automatic connection is started once, and leads only to a web address', async () => {
  const visit = await renderControl(<CustomDomainCard />, {
    as: 'blank',
    prepare: (sandbox) => domainKeeper(sandbox).request(BLANK_ID, 'salon.test'),
  })
  const { user, backend } = visit
  await user.click(await screen.findByText('Connect automatically (GoDaddy)'))
  expect(card().queryByText(/^GoDaddy confirmed/)).toBeNull()
  // The answer holds a script address instead of a web address. The session is still reported as
  // created, but nothing may be opened.
  backend.failNext('POST /api/domains/connect/start', 200, { authorization_url: 'javascript:alert(1)' })
  await press(visit, 'Connect automatically with GoDaddy')
  await screen.findByText(/^Domain Connect session created/)
  expect(browser.open).not.toHaveBeenCalled()

  // Holding the answer keeps the first click's request pending while the second click arrives.
  const release = backend.holdNext('POST /api/domains/connect/start')
  const start = first('Connect automatically with GoDaddy')
  await user.click(start)
  start.click()
  release()
  await waitFor(() => expect(browser.open).toHaveBeenCalledWith(expect.stringContaining('/registrar/consent/')))
  // One request belongs to the script address and one to the double click; a third would mean that
  // the second click started its own session.
  expect(backend.seen('POST /api/domains/connect/start')).toHaveLength(2)
})

test('coming back from the registrar shows how the session ended, and cleans the address', async () => {
  const { backend } = await renderApp(`${PATH}?domain_connect_session=s1&keep=1`, {
    as: 'blank',
    prepare(sandbox) {
      domainKeeper(sandbox).request(BLANK_ID, 'salon.test')
      const session = { id: 's1', state: 'failed', error: 'The request was denied.', return_to: '' }
      sandbox.store.table('domains').update(BLANK_ID, { session })
    },
  })
  expect(await screen.findByText('The request was denied.')).toBeVisible()
  // Only the session parameter is removed; the rest of the query stays.
  expect(window.location.search).toBe('?keep=1')
  expect(backend.seen('GET /api/domains/connect/session/s1')).toHaveLength(1)
})

test('a connected domain serves until its replacement can, and stays when that is taken back', async () => {
  const visit = await renderControl(<CustomDomainCard />, { as: 'manager', now })
  const { user, backend } = visit
  await loaded()
  const { requested, host } = backend.store.table('domains').get(SUNRISE_ID) as StoredDomain
  // The first round cancels and the second confirms, so two passes through the dialog must leave a
  // single request.
  for (const choice of ['Cancel', 'Replace domain']) {
    await generate(visit, 'salon.test')
    await user.click(await screen.findByRole('button', { name: choice }))
  }
  await card().findByText('Pending DNS')
  expect(backend.seen('POST /api/domains/request')).toHaveLength(1)
  // While the replacement is pending, the old host still serves the site and the new one serves
  // nothing.
  expect([await tenantOf(backend, host), await tenantOf(backend, 'www.salon.test')]).toEqual([
    'sunrise-studio',
    undefined,
  ])

  await waitFor(() => expect(field()).toBeEnabled())
  // Asking for the connected domain again takes the replacement back, with no dialog to answer.
  await generate(visit, requested)
  // The pattern demands a digit, so a real time has to be shown; 'Verified: Not yet' would not
  // match.
  expect(await card().findByText(/^Verified: .*\d/)).toBeVisible()

  await generate(visit, 'salon.test')
  await user.click(await screen.findByRole('button', { name: 'Replace domain' }))
  await card().findByText('Pending DNS')
  // With a replacement pending, removal withdraws only that replacement, and the connected host
  // keeps its verification and its visitors.
  await press(visit, 'Remove')
  expect(screen.getByRole('dialog')).toHaveTextContent(
    `for www.salon.test is taken back. Your website stays on ${host}.`,
  )
  await user.click(screen.getByText('Remove', { selector: '[role=dialog] button' }))
  await screen.findByText(`Domain removed. Visitors will use the ${host} link.`)
  expect(await card().findByText(/^Verified: .*\d/)).toBeVisible()
  expect(await tenantOf(backend, host)).toBe('sunrise-studio')
})
