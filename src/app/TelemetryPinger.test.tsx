/*
 * Checks that a staff member's page is reported to the back end, that a client's is not, and how
 * `withoutTokens` masks an address before it is reported.
 */
import { act, screen, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { withoutTokens } from '@/core/platform/withoutTokens'
import { renderApp } from '@/testing/renderApp'

test('tells the back end which page staff are on, and nothing about visitors', async () => {
  const { backend } = await renderApp('/manager/payments?tab=open', { as: 'manager' })
  await waitFor(() => expect(backend.seen('POST /telemetry/ping')).toHaveLength(1))
  expect(backend.seen('POST /telemetry/ping')[0]?.body).toMatchObject({
    source: 'route_change',
    page: '/manager/payments?tab=open',
    session_id: expect.stringMatching(/.{8}/),
  })
  expect(sessionStorage.getItem('staff_telemetry_ping_ok_count')).toBe('1')
})

test('a client’s pages are not reported', async () => {
  const { backend } = await renderApp('/manager/no/such/page', { as: 'client' })
  await screen.findByText('Page Not Found')
  // That no ping comes can only be seen by waiting, and 700 ms is longer than the 450 ms that a
  // route change waits before its ping.
  await act(() => new Promise((resolve) => setTimeout(resolve, 700)))
  expect(backend.seen('POST /telemetry/ping')).toHaveLength(0)
})

// Each row pairs an address with its reported form. Masked path segments and parameter values
// become "-" while parameter names stay, and an address nested in `next` is masked inside its
// encoding. An amount, a flag without a value and "/reset-password/temp" pass unchanged.
test.each([
  ['/reset-password?token=abc&type=client', '/reset-password?token=-&type=client'],
  ['/reset-password/temp', '/reset-password/temp'],
  ['/apply/s3cret', '/apply/-'],
  ['/candidate/login/s3cret?x=1', '/candidate/login/-?x=1'],
  ['/bella/appointment-cancel/12?t=abc', '/bella/appointment-cancel/-?t=-'],
  ['/employee/candidates/ada%40acme.test', '/employee/candidates/-'],
  [
    '/login?next=%2Fmanager%2Fwebsite%3Fsupport_session%3Dabc',
    '/login?next=%2Fmanager%2Fwebsite%3Fsupport_session%3D-',
  ],
  ['/manager/payments?amount=80&note=Late%20again', '/manager/payments?amount=80&note=-'],
  ['/manager/payments?flag&q=a%20b?c', '/manager/payments?flag&q=a%20b?c'],
])('%s is reported as %s', (address, reported) => {
  expect(withoutTokens(address)).toBe(reported)
})
