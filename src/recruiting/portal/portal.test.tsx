/*
 * Runs the candidate's sign-in through the rendered app against a fake back end: asking for a
 * link, opening a good one, opening an expired one, and coming back with a refused token. The
 * checks look at the visible text, the address, the fake outbox and the `candidate_portal` keys in
 * localStorage, which must be gone after logging out.
 */
import { screen, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'

// The third value is the number of mails expected. An employee gets the explanation on screen and
// no mail.
test.each([
  [' Lena.Moreau@example.test ', 'If this email is on file, a login link is on its way.', 1],
  ['nora.feld@example.test', /now managed as an employee/, 0],
])('asking for a link as "%s"', async (email, answer, mails) => {
  const { user, backend } = await renderApp('/sunrise-studio/jobs/senior-stylist')
  await user.click(await screen.findByText('Candidate login'))
  await user.click(await screen.findByText('Send login link'))
  await screen.findByText('Email is required.')
  // Several elements may carry this label, so the last match is clicked; the paste then goes to
  // the focused field.
  await user.click(screen.getAllByLabelText('Email').at(-1) as HTMLElement)
  await user.paste(email)
  await user.click(screen.getByText('Send login link'))
  expect(await screen.findByText(answer)).toBeVisible()
  // The first address is typed with spaces and capitals, yet its mail must be filed under the
  // trimmed lower-case form.
  expect(backend.outbox.to(email.trim().toLowerCase())).toHaveLength(mails)
})

test('the link opens the dashboard; logging out forgets the candidate', async () => {
  const { user, backend } = await renderApp('/candidate/login/demo-login')
  expect(await screen.findByText('Interviewed')).toBeVisible()
  expect(window.location.pathname).toBe('/candidate/dashboard')
  expect(screen.getByText('Upload')).toHaveAttribute(
    'href',
    expect.stringContaining('/document-request/demo-documents'),
  )

  backend.failNext('POST */candidate-login', 200, { converted: true })
  await user.click(screen.getByText('Resend link'))
  await screen.findByText(/now managed as an employee/)

  await user.click(screen.getByText('Log out'))
  await screen.findByText('Use the magic link we emailed you to access your dashboard.')
  expect(Object.keys(localStorage).filter((key) => key.startsWith('candidate_portal'))).toEqual([])
  expect(screen.getByText('Candidate login')).toBeVisible()
})

test('an expired link says so, stores nothing, and leads to a new one', async () => {
  localStorage.setItem('site', 'sunrise-studio')
  const { user } = await renderApp('/candidate/login/demo-login-expired')
  expect(await screen.findByText(/has expired/)).toBeVisible()
  await user.click(screen.getByText('Candidate login'))
  expect(await screen.findByText('Send login link')).toBeVisible()
  expect(localStorage.getItem('candidate_portal_token')).toBeNull()
})

// A failed load must show as a failure, since an empty list would tell the candidate that the
// applications are gone.
test('a refused portal token does not read as having no applications', async () => {
  localStorage.setItem('candidate_portal_token', 'stale')
  await renderApp('/candidate/dashboard')
  await waitFor(() => expect(screen.getByText(/Your sign-in has expired/)).toBeVisible())
  expect(screen.queryByText('No applications yet.')).toBeNull()
  expect(screen.getByText(/on the jobs page of the business/)).toBeVisible()
})
