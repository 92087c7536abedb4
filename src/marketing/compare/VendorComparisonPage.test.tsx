/*
 * Checks the vendor pages through the whole app, from an address to the content, the document's
 * head and redirects, for a known vendor and an unknown one.
 */
import { screen, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { browser } from '@/core/platform/browser'
import { renderApp } from '@/testing/renderApp'

/**
 * Gives undefined while the element is missing, so an assertion fails plainly, or retries within
 * waitFor, instead of throwing.
 */
const headValue = (selector: string, attribute: string) =>
  document.head.querySelector(selector)?.getAttribute(attribute)

test('an alternatives page is framed as such, and leads to its comparison', async () => {
  // The capitals are deliberate input: the canonical address below must come out in lower case.
  await renderApp('/alternatives/Acuity-Scheduling')
  expect(await screen.findByText('View the comparison page.')).toHaveAttribute(
    'href',
    '/compare/korvanta-vs-acuity-scheduling',
  )
  await waitFor(() => expect(document.title).toBe('Best Acuity Scheduling alternatives for service teams | Korvanta'))
  expect(headValue('link[rel="canonical"]', 'href')).toMatch(/\/alternatives\/acuity-scheduling$/)
  // An empty script would make JSON.parse throw and so fail the test. The types are then compared
  // in document order.
  const records = [...document.querySelectorAll('main script')].map(({ textContent }) => JSON.parse(textContent ?? ''))
  expect(records.map((record) => record['@type'])).toEqual(['WebPage', 'BreadcrumbList', 'FAQPage'])
})

test('an unknown vendor’s comparison leads to the pricing page', async () => {
  await renderApp('/compare/nobody')
  // Matches part of the address, so whatever surrounds the path does not matter.
  await waitFor(() => expect(browser.replace).toHaveBeenCalledWith(expect.stringContaining('/pricing')))
})

test('an unknown vendor’s alternatives page is not found, and not indexed', async () => {
  await renderApp('/alternatives/nobody')
  expect(await screen.findByText('We could not find that alternatives page.')).toBeVisible()
  await waitFor(() => expect(headValue('meta[name="robots"]', 'content')).toBe('noindex, nofollow'))
})
