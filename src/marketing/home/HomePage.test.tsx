/*
 * Checks the home page through the real routes: the accordion, the example marks, the narrow menu
 * and the plans. Elements are found by role and name where possible, so the tests also guard the
 * accessible labels.
 */
import { screen, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'

test('at most one answer is open, the first one at first', async () => {
  const { user } = await renderApp('/')
  // The search is limited to the main element, which leaves out the header's menu button. A new
  // button in another section of main would join this list and break the expected arrays.
  const questions = within(await screen.findByRole('main')).getAllByRole('button')
  // Reads the attributes anew on each call; the buttons themselves stay mounted when an answer
  // opens or closes.
  const open = () => questions.map((question) => question.getAttribute('aria-expanded') === 'true')
  const third = questions[2] as HTMLElement

  expect(open()).toEqual([true, false, false, false])
  await user.click(third)
  expect(open()).toEqual([false, false, true, false])
  expect(screen.getByText(/^Import your clients/)).toBeVisible()
  await user.click(third)
  expect(open()).toEqual([false, false, false, false])
  expect(screen.queryByText(/^Import your clients/)).toBeNull()
})

test('every made-up quote says that it is an example', async () => {
  await renderApp('/')
  const quotes = [...(await screen.findByRole('main')).querySelectorAll('blockquote')]
  // Without this count the loop below would pass on a page with no quotes.
  expect(quotes).toHaveLength(3)
  for (const quote of quotes) expect(quote).toHaveTextContent('Example quote')
})

test('the menu of a narrow window closes on a choice and on Escape', async () => {
  const { user } = await renderApp('/')
  const toggle = await screen.findByRole('button', { name: 'Toggle navigation menu' })
  // The query form returns null for an absent menu, where the get form would throw.
  const menu = () => screen.queryByRole('navigation', { name: 'Mobile navigation' })

  await user.click(toggle)
  await user.click(within(menu() as HTMLElement).getByRole('link', { name: 'Pricing' }))
  expect(menu()).toBeNull()
  expect(window.location.hash).toBe('#pricing')

  await user.click(toggle)
  // Tab first moves focus off the button, so the last check proves that Escape brings it back.
  await user.keyboard('{Tab}{Escape}')
  expect(menu()).toBeNull()
  expect(toggle).toHaveFocus()
})

test('a plan leads to the registration; only a price in numbers is by the month', async () => {
  const { user } = await renderApp('/')
  const plan = (name: string) => screen.findByRole('article', { name: `${name} plan` })
  expect(await plan('Starter')).toHaveTextContent('$29/mo')
  // The lookahead rejects "Custom" when "/mo" follows directly.
  expect(await plan('Enterprise')).toHaveTextContent(/Custom(?!\/mo)/)
  expect(screen.getAllByText('Most Popular')).toHaveLength(1)

  await user.click(within(await plan('Growth')).getByRole('link', { name: 'Choose Growth' }))
  await waitFor(() => expect(window.location.pathname).toBe('/register'))
})
