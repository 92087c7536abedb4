/*
 * Works the contact form as a visitor would, by its labels and its button, and watches the calls
 * to `sendContact`. The tests cover a message that is accepted, one that is refused, one held back
 * by the form's own checks, and a form that has no site to send to.
 */
import { render, screen } from '@testing-library/react'
import { MemoryRouter } from 'react-router'
import { expect, test, vi } from 'vitest'
import { publicSiteApi } from '@/core/http/endpoints/publicSiteApi'
import { renderSection } from '@/testing/renderSection'

/**
 * Matches the start of the label only, so anything that follows the name does not matter.
 */
const field = (name: string) => screen.getByRole('textbox', { name: new RegExp(`^${name}`) })
const send = () => screen.getByRole('button', { name: 'Send message' })

/**
 * Fills in what a valid message needs and leaves Phone empty.
 */
async function fillIn(user: Awaited<ReturnType<typeof renderSection>>['user']) {
  await user.type(field('Full name'), 'Ada')
  await user.type(field('Email'), 'ada@acme.test')
  await user.type(field('Subject'), 'Hair')
  await user.type(field('Message'), 'Hello')
}

test('a message is sent, acknowledged, and cleared away', async () => {
  const sendContact = vi.spyOn(publicSiteApi, 'sendContact').mockResolvedValue({ ok: true })
  const { user } = await renderSection('contactForm', { formKey: 'sales', successMessage: 'Thank you!' })
  await fillIn(user)
  await user.click(send())
  expect(await screen.findByText('Thank you!')).toBeVisible()
  // The subject travels inside the message, after a blank line. `toEqual` ignores undefined
  // properties, so an empty phone may be absent or undefined.
  const sent = { name: 'Ada', email: 'ada@acme.test', message: 'Hello\n\nSubject: Hair' }
  expect(sendContact.mock.calls).toEqual([['sunrise-studio', sent, 'sales']])
  for (const input of screen.getAllByRole('textbox')) expect(input).toHaveValue('')
})

// Each answer reaches the alert by another way: the words of the answer, the fixed text for an
// answer without `ok: true`, and the fallback of `FailureAlert` for an error not meant for
// visitors.
test.each([
  ['the words of the answer', () => Promise.resolve({ ok: false, error: 'We are closed.' }), 'We are closed.'],
  ['an answer without words', () => Promise.resolve({}), 'Failed to submit form'],
  ['a lost connection', () => Promise.reject(new Error('Network Error')), 'Something went wrong'],
])('a refusal shows %s and keeps what was written', async (_, answer, words) => {
  vi.spyOn(publicSiteApi, 'sendContact').mockImplementation(answer)
  const { user } = await renderSection('contactForm')
  await fillIn(user)
  await user.click(send())
  expect(await screen.findByText(words)).toBeVisible()
  expect(field('Message')).toHaveValue('Hello')
  expect(send()).toBeEnabled()
})

test('nothing is sent before the required fields and the e-mail address are right', async () => {
  const sendContact = vi.spyOn(publicSiteApi, 'sendContact')
  const { user } = await renderSection('contactForm')
  await user.type(field('Full name'), 'Ada')
  await user.type(field('Email'), 'ada')
  await user.click(send())
  // The name passes, so the e-mail address is the first fault and takes the focus, although
  // Message is wrong as well.
  expect(field('Email')).toHaveFocus()
  expect(field('Email')).toHaveAccessibleDescription('Please enter a valid e-mail address.')
  expect(field('Message')).toBeInvalid()
  expect(field('Phone')).toBeValid()
  expect(sendContact).not.toHaveBeenCalled()
})

test('without a site there is nobody to send to', async () => {
  // Drawn directly, as `renderSection` would supply the site "sunrise-studio".
  const { ContactFormSection } = await import('./ContactFormSection')
  const { QueryClient, QueryClientProvider } = await import('@tanstack/react-query')
  // `MemoryRouter` reads `initialEntries` only when it mounts. The key forces a new mount for each
  // path; without it the second address would be ignored.
  const form = (path: string) => (
    <MemoryRouter key={path} initialEntries={[path]}>
      <QueryClientProvider client={new QueryClient()}>
        <ContactFormSection />
      </QueryClientProvider>
    </MemoryRouter>
  )
  const { rerender } = render(form('/'))
  expect(send()).toBeDisabled()
  rerender(form('/?slug=acme'))
  expect(send()).toBeEnabled()
})
