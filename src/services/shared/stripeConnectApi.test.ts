// @vitest-environment jsdom
import { expect, test } from 'vitest'
import { recordRequests } from '@/testing/recordRequests'
import { isStripeOnboardingIncomplete, stripeConnectApi } from './stripeConnectApi'

// A 412 is enough by itself, while a 400 counts only with the code in its body.
test.each([
  [{ status: 412 }, true],
  [{ status: 400, data: { code: 'STRIPE_ONBOARDING_INCOMPLETE' } }, true],
  [{ status: 400 }, false],
  [{}, false],
])('the answer %o tells an unfinished onboarding: %s', async (answer, unfinished) => {
  recordRequests(() => answer)
  // The catch turns a rejection into a value, so the check judges the failure itself.
  const error = await stripeConnectApi.getStatus().catch((failure) => failure)
  expect(isStripeOnboardingIncomplete(error)).toBe(unfinished)
})
