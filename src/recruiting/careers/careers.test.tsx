/*
 * Drives the careers pages through the whole rendered app against a fake back end, from the job
 * list to the start of an application. The tests read what a visitor sees, the address bar and the
 * requests the back end received. Faults are queued on the back end before the action that sends
 * the request they are meant for.
 */
import { screen, waitFor } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { browser } from '@/core/platform/browser'
import { renderApp } from '@/testing/renderApp'
import { formatDeadline } from './publicJob'

const LIST = 'GET /api/public/sunrise-studio/jobs'
/**
 * Waits for the title to appear, then climbs to the job's card and takes the address of the first
 * link in it.
 */
const viewLink = async (title: string) =>
  (await screen.findByText(title)).closest('article')?.querySelector('a')?.getAttribute('href')

test('the search keeps its blanks, and a failed search leaves the jobs that were shown', async () => {
  // The address starts with a foreign parameter and a page number, so the later check can show
  // that the first stays and the second goes.
  const { user, backend } = await renderApp('/sunrise-studio/jobs?utm_source=flyer&page=9')
  expect(await viewLink('Senior Stylist')).toBe('/sunrise-studio/jobs/senior-stylist')
  expect(screen.queryByText(/Pilates Teacher/)).toBeNull()

  await user.type(screen.getByLabelText('Search roles'), 'front d')
  await screen.findByText(/^1 jobs/)
  expect(screen.getByLabelText('Search roles')).toHaveValue('front d')
  // Typing leads back to the first page, so `page=9` is gone. Blanks inside the search travel as a
  // plus sign, and the sort is written out even when it is the default.
  expect(window.location.search).toBe('?utm_source=flyer&q=front+d&sort=newest')

  // The fault must be queued before the click, because ticking the box is what sends the next
  // request.
  backend.failNext(LIST, 500, { error: 'Search is down' })
  await user.click(screen.getByLabelText('Remote'))
  expect(await screen.findByText('Search is down')).toBeVisible()
  expect(screen.getByText('Front Desk Coordinator')).toBeVisible()
})

test('a first load that fails does not read as an empty list', async () => {
  // The list is asked for during rendering, so the fault has to be in place before the app starts.
  const { user } = await renderApp('/public/sunrise-studio/jobs', { prepare: ({ faults }) => faults.failNext(LIST) })
  const retry = await screen.findByText('Try again')
  expect(screen.queryByText(/No published jobs|No roles found/)).toBeNull()
  await user.click(retry)
  expect(await viewLink('Senior Stylist')).toBe('/public/sunrise-studio/jobs/senior-stylist')
})

// Each row gives a path, the host it is opened on and the link expected for a job. Links keep the
// style of the address they were opened under, either a `page` parameter or a path.
test.each([
  ['/sunrise-studio?page=careers', undefined, '/sunrise-studio?page=jobs&job=senior-stylist'],
  ['/?page=jobs', 'sunrise-studio.test', '/?page=jobs&job=senior-stylist'],
  ['/jobs', 'sunrise-studio.test', '/jobs/senior-stylist'],
])('%s on %s leads to %s', async (path, host, link) => {
  await renderApp(path, { host })
  expect(await viewLink('Senior Stylist')).toBe(link)
})

test('a wrong sum keeps the form; the right one is sent once and opens the intake', async () => {
  const { user, backend } = await renderApp('/sunrise-studio?page=jobs&job=senior-stylist')
  await user.type(await screen.findByLabelText('Full name'), ' Ada ')
  await user.type(screen.getByLabelText('Email'), 'ada@a.test')
  await user.click(screen.getByLabelText(/I agree to the/))
  const answer = screen.getByLabelText<HTMLInputElement>(/Security check/)
  // Both numbers of the sum are at least 1, so 0 can't be the right answer.
  await user.type(answer, '0{Enter}')
  expect(await screen.findByText('The answer to the security check is not right.')).toBeVisible()

  // Each number has a single digit, so matching digit by digit finds exactly the two of them in
  // the field's label.
  const [a = 0, b = 0] = answer.labels?.[0]?.textContent.match(/\d/g)?.map(Number) ?? []
  // As a Persian keyboard types it.
  await user.type(answer, (a + b).toLocaleString('fa'))
  // Whoever applies has nowhere to look whether it has arrived.
  backend.dropNext('POST */apply')
  await user.type(answer, '{Enter}')
  await screen.findByText(/^No answer came/)
  // Holding the answer keeps the first request open while the second click of the double click
  // lands.
  const release = backend.holdNext('POST */apply')
  await user.dblClick(
    screen.getByText('Continue to application').closest('form')?.querySelector('[type=submit]') as Element,
  )
  release()
  await waitFor(() => expect(browser.open).toHaveBeenCalledOnce())
  expect(vi.mocked(browser.open).mock.calls[0]?.[0]).toMatch(/\/apply\/\w{32}$/)
  // One request for the wrong sum, one that was dropped and one for the double click; a fourth
  // would mean that both clicks had been sent.
  expect(backend.seen('POST */apply')).toHaveLength(3)
  expect(backend.seen('POST */apply').at(-1)?.body).toMatchObject({
    name: 'Ada',
    phone: '',
    website: '',
    consent_version: '2025-12-24',
  })
})

test('a closed job is not found, and a deadline reads as written in every zone', async () => {
  await renderApp('/sunrise-studio/jobs/evening-receptionist', { timezone: 'Pacific/Auckland' })
  expect(await screen.findByText('Job not found')).toBeVisible()
  // Auckland is 13 hours ahead of UTC in January, so shifting 23:59 UTC into the visitor's zone
  // would show 1 February instead of 31 January.
  expect(formatDeadline('2027-01-31T23:59:00')).toBe(new Date(2027, 0, 31).toLocaleDateString())
})
