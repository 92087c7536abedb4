/*
 * Checks that marketing addresses redirect to the application without their /en prefix but with
 * their query, and that the pricing page answers by itself.
 */
import { expect, test } from 'vitest'
import { createSandbox } from '../createSandbox'

test.each([
  ['/en', 'http://localhost:3000/'],
  ['/en/docs?topic=xero-onboarding', 'http://localhost:3000/docs?topic=xero-onboarding'],
  ['/en/pricing?from=app', null],
])('the marketing address %s leads to %s', async (path, target) => {
  const answer = await createSandbox().fetch(new Request(`http://localhost:5000${path}`))
  expect(answer.headers.get('Location')).toBe(target)
  expect(answer.status).toBe(target ? 302 : 200)
})
