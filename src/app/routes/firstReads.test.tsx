/*
 * Checks that the requests started ahead of the application are the very ones that its screens
 * then make. A helper plays the part of the shell page: it turns a screen's entries in
 * `firstReads` into requests and starts them, after which the whole `App` is rendered at the same
 * address. An answer that a screen takes leaves `window.earlyAnswers`, so an empty map shows that
 * nothing was fetched in vain. The visit has to begin before the helper runs, which reads
 * `window.location`.
 */
import { render, waitFor } from '@testing-library/react'
import { beforeEach, expect, test } from 'vitest'
import { apiBaseUrl, apiClient } from '@/core/http/apiClient'
import { readEarly } from '@/core/http/earlyAnswers'
import { forgetPublicSite } from '@/core/http/endpoints/publicSiteCache'
import { localStore } from '@/core/storage'
import { beginVisit } from '@/testing/visit'
import { App } from '../App'
import { firstRequest } from '../shell/firstRequest'
import { matchPattern } from '../shell/matchPattern'
import { type FirstRead, firstReads } from './firstReads'

beforeEach(() => forgetPublicSite())

/**
 * Gives the number of reads started. The pattern supplies the `:name` values:
 * '/:slug/services/:serviceId' at '/sunrise-studio/services/1' yields the slug 'sunrise-studio'
 * and the service '1'.
 */
function startReads(screen: string, pattern: string) {
  const requests = (firstReads.platform[screen] as FirstRead[]).map((read) =>
    firstRequest(read, matchPattern(pattern, window.location.pathname) ?? {}, 'platform'),
  )
  // A read for which no request could be formed is skipped and not counted.
  for (const request of requests) if (request) readEarly(apiBaseUrl + request.path, { headers: request.headers })
  return requests.filter(Boolean).length
}

test.each([
  ['PublicServicesPage', '/:slug/services', '/sunrise-studio/services'],
  ['ServiceDetailPage', '/:slug/services/:serviceId', '/sunrise-studio/services/1'],
  ['ServiceDetailPage', '/:slug/services/:serviceId', '/sunrise-studio/services/1', 'client'],
  ['CheckoutRoute', '/:slug/checkout', '/sunrise-studio/checkout', 'client'],
  ['PublicJobsPage', '/:slug/jobs', '/sunrise-studio/jobs', 'manager'],
  ['ClientDashboardRoute', '/dashboard', '/dashboard?site=sunrise-studio', 'client'],
  ['MyTimePage', '/employee/my-time', '/employee/my-time', 'employee'],
  ['ManagerWorkspace', '/manager/dashboard', '/manager/dashboard', 'manager'],
  ['EmployeeManagementView', '/manager/dashboard', '/manager/dashboard', 'manager'],
])('%s at %s takes over every read that was started for %s as %s', async (screen, pattern, path, as?: string) => {
  beginVisit(path, { as, width: 1440 })
  // Without this, a read that was never started would pass unnoticed, as it leaves nothing in the
  // map.
  expect(startReads(screen, pattern)).toBe(firstReads.platform[screen]?.length)
  render(<App />)
  // Well before an answer that nobody takes is thrown away.
  await waitFor(() => expect([...(window.earlyAnswers?.keys() ?? [])]).toEqual([]), { timeout: 14_000 })
})

test('an answer is never handed to another account', async () => {
  const { backend } = beginVisit('/manager/dashboard', { as: 'manager' })
  startReads('ManagerWorkspace', '/manager/dashboard')
  localStore.set('token', 'another')
  await apiClient.get('/auth/me').catch(() => undefined)
  // One request is the early one, sent as the manager, the other the client's own after the token
  // changed. A single one would mean that the early answer was handed over.
  expect(backend.seen('GET /auth/me')).toHaveLength(2)
})
