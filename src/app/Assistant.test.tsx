/*
 * Drives the chat assistant inside the whole rendered application against a simulated back end,
 * both on a tenant's site and on the platform's own pages. The tests open the dialog with its
 * launcher button, ask by suggestion or by typing, and then check the conversation shown as well
 * as the requests recorded. `panel` looks the dialog up anew at each call, so it still works after
 * the dialog has been closed and reopened.
 */
import { act, screen, waitFor, within } from '@testing-library/react'
import { beforeEach, expect, test } from 'vitest'
import { publicSiteApi } from '@/core/http/endpoints/publicSiteApi'
import { browser } from '@/core/platform/browser'
import { renderApp } from '@/testing/renderApp'

// The API object is shared by the tests, so what it has kept is dropped before each one.
beforeEach(() => publicSiteApi.invalidate())

const panel = () => within(screen.getByRole('dialog'))
const said = () => panel().getByRole('log').textContent

test('a visitor of a tenant’s site asks and is answered', async () => {
  const { user, backend } = await renderApp('/sunrise-studio', { as: 'client' })
  await user.click(await screen.findByRole('button', { name: 'Chat with us' }))
  expect(panel().getByRole('heading')).toHaveTextContent('Sunrise front desk')

  // Holding the answer back keeps the assistant typing, so the checks up to `release()` see the
  // state between question and answer.
  const release = backend.holdNext('POST /chat')
  await user.click(panel().getByRole('button', { name: 'What does a soft colour cost?' }))
  expect(panel().queryByRole('button', { name: 'When are you open?' })).toBeNull()
  expect(panel().getByText('The assistant is typing')).toBeInTheDocument()

  const question = panel().getByRole('textbox', { name: 'Your question' })
  await user.type(question, 'Where are you?{Enter}')
  // Enter sends nothing while an answer is pending: the count stays at one and the typed text
  // stays in the box, ready for a second Enter after the release.
  expect(backend.seen('POST /chat')).toHaveLength(1)
  release()
  expect(await panel().findByText(/^Soft colour: \$145/)).toBeVisible()
  expect(question).toHaveValue('Where are you?')
  await user.keyboard('{Enter}')
  expect(await panel().findByText(/48 Harbour Lane/)).toBeVisible()
  expect(question).toHaveValue('')

  const [request] = backend.seen('POST /chat')
  expect(request?.body).toEqual({ message: 'What does a soft colour cost?' })
  expect(request?.headers).toMatchObject({ 'x-company-slug': 'sunrise-studio' })
  // With a single name in the list, `arrayContaining` matches as soon as that header is present,
  // so the negation demands its absence. The tenant is named by its slug alone.
  expect(Object.keys(request?.headers ?? {})).not.toEqual(expect.arrayContaining(['authorization']))
  expect(Object.keys(request?.headers ?? {})).not.toEqual(expect.arrayContaining(['x-company-id']))
})

test('a failure is told until the next answer, and a closed conversation is kept', async () => {
  const { user, backend } = await renderApp('/sunrise-studio/services')
  await user.click(await screen.findByRole('button', { name: 'Chat with us' }))
  // The error text in this body differs from the one expected on screen: the visitor gets the
  // general message.
  backend.failNext('POST /chat', 500, { error: 'Internal secret' })
  const question = panel().getByRole('textbox', { name: 'Your question' })
  await user.type(question, 'Hours?{Enter}')
  expect(await panel().findByText('Oops! Something went wrong. Please try again later.')).toBeVisible()

  await user.keyboard('{Escape}')
  const launcher = screen.getByRole('button', { name: 'Chat with us' })
  // Closing with Escape must hand the focus back to the launcher, or a keyboard user would lose
  // their place.
  expect(launcher).toHaveFocus()
  await user.click(launcher)
  await user.type(panel().getByRole('textbox'), 'When are you open?{Enter}')
  expect(await panel().findByText(/Monday: /)).toBeVisible()
  // The unanswered question survives closing and reopening, while the error message goes once the
  // next answer is in.
  expect(said()).toContain('Hours?')
  expect(said()).not.toContain('Oops')
})

test('its buttons lead into the tenant’s site', async () => {
  const { user } = await renderApp('/sunrise-studio/services')
  await user.click(await screen.findByRole('button', { name: 'Chat with us' }))
  expect(panel().getByRole('link', { name: 'Book a visit' })).toHaveAttribute('href', '/sunrise-studio/services')
  expect(panel().getByRole('link', { name: 'Meet the team' })).toHaveAttribute('href', '/sunrise-studio?page=team')
})

test('a screen that needs the room sends the assistant away for a while', async () => {
  await renderApp('/', { host: 'sunrise-studio.test' })
  await screen.findByRole('button', { name: 'Chat with us' })
  const ask = (detail: object) =>
    act(() => void window.dispatchEvent(new CustomEvent('korvanta:chatbot-suppression', { detail })))
  // Requests to hide are kept apart by source. After "a" withdraws, the one sent without a source
  // is still in force, so the button stays away until the "global" event, which has no `hidden`
  // value, ends it.
  await ask({ source: 'a', hidden: true })
  await ask({ hidden: true })
  await ask({ source: 'a', hidden: false })
  expect(screen.queryByRole('button', { name: 'Chat with us' })).toBeNull()
  await ask({ source: 'global' })
  expect(await screen.findByRole('button', { name: 'Chat with us' })).toBeVisible()
})

test('on the platform’s own pages it speaks for the platform', async () => {
  const { user, backend } = await renderApp('/')
  await user.click(await screen.findByRole('button', { name: 'Ask Korvanta' }))
  await user.click(panel().getByRole('button', { name: 'Pricing & plans' }))
  await waitFor(() => expect(said()).toContain('Growth ($79 a month)'))
  // No tenant is involved here, so the request must not name one.
  expect(backend.seen('POST /chat')[0]?.headers).not.toHaveProperty('x-company-slug')
  expect(browser.open).not.toHaveBeenCalled()
})
