/*
 * Renders the public domain help page and checks its link, its title and its structured data.
 */
import { screen, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'

test('a visitor finds the guide, and search engines its four forwarding steps', async () => {
  await renderApp('/help/domains')
  expect(await screen.findByText('Open Website Settings')).toHaveAttribute('href', '/manager/website')
  await waitFor(() => expect(document.title).toBe('Connect Your GoDaddy Domain to Korvanta | Help Center'))

  // The page may hold several records, so the HowTo is picked by its type.
  const records = [...document.querySelectorAll('script[type="application/ld+json"]')]
  const howTo = records.map(({ textContent }) => JSON.parse(textContent)).find((data) => data['@type'] === 'HowTo')
  // toMatchObject compares the array's length too, so a fifth step would fail.
  expect(howTo.step).toMatchObject([1, 2, 3, 4].map((position) => ({ position })))
  // The steps live in the record alone and are not printed on the page.
  expect(screen.queryByText(howTo.step[0].name)).toBeNull()
})
