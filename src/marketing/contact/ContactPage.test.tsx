/*
 * Drives the whole contact page in a rendered app against a test backend, from typed fields to the
 * outbox. The cases cover a successful message, a refusal by the server and a request that gets no
 * answer. All of them start from fillForm, which leaves a valid form that has not been submitted.
 */
import { screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { analytics } from '@/core/platform/analytics'
import { renderApp, type TestBackend } from '@/testing/renderApp'

const formOf = (slug: string) => `POST /api/public/${slug}/form/contact`
/**
 * Finds messages by the name that fillForm enters, so the two must change together.
 */
const messages = (backend: TestBackend) => backend.outbox.to().filter(({ subject }) => subject === 'Message from Ada')

async function fillForm(path = '/contact') {
  const opened = await renderApp(path)
  for (const [label, text] of [
    [/^Name/, 'Ada'],
    [/^Email/, 'ada@example.com'],
    [/^Message/, 'Hello'],
  ] as const) {
    // The labels are matched by their beginning because the kit adds an asterisk to those of
    // required fields.
    await opened.user.click(await screen.findByLabelText(label))
    await opened.user.paste(text)
  }
  return opened
}

test('a message reaches the platform once, whatever tenant the link names', async () => {
  const event = vi.spyOn(analytics, 'event')
  const { user, backend } = await fillForm('/contact?slug=sunrise-studio')
  await user.selectOptions(screen.getByLabelText('Plan or interest'), 'Partnership')
  // Three quick clicks stand for an impatient visitor; the one-element list below fails if a
  // second message gets out.
  await user.tripleClick(screen.getByText('Submit'))

  expect(await screen.findByText(/Our team will get in touch/)).toBeVisible()
  expect(messages(backend)).toMatchObject([
    { to: 'hello@korvanta.test', text: expect.stringContaining('Plan interest: Partnership\n\nHello') },
  ])
  // Exactly one event, although the button was clicked three times.
  expect(event.mock.calls).toEqual([['contact_submit', 'marketing_contact']])
  expect(screen.getByLabelText(/^Message/)).toHaveValue('')
  // The drop-down is back at its first option, as the form was emptied.
  expect(screen.getByLabelText('Plan or interest')).toHaveDisplayValue('Starter')
})

test('an answer that is not ok is a refusal, shown until the visitor types again', async () => {
  const { user, backend } = await fillForm()
  // The status is 200, so only the ok flag in the body marks the failure, and its error text is
  // what the visitor must see.
  backend.failNext(formOf('korvanta'), 200, { ok: false, error: 'The form is closed.' })
  await user.click(screen.getByText('Submit'))

  expect(await screen.findByRole('alert')).toHaveTextContent('The form is closed.')
  await user.type(screen.getByLabelText(/^Message/), '!')
  expect(screen.getByLabelText(/^Message/)).toHaveValue('Hello!')
  expect(screen.queryByRole('alert')).toBeNull()
})

test('after a request without an answer no other tenant is tried', async () => {
  const { user, backend } = await fillForm()
  // Without an answer it is unknown whether the message arrived, so a second try elsewhere could
  // deliver it twice.
  backend.dropNext(formOf('careers'))
  await user.click(screen.getByText('Submit'))

  // Success is an alert too, so finding one is not enough and its text is checked as well.
  expect(await screen.findByRole('alert')).not.toHaveTextContent('Thanks')
  expect(messages(backend)).toEqual([])
  // The text survives the failure, so the visitor need not write it again.
  expect(screen.getByLabelText(/^Message/)).toHaveValue('Hello')
})
