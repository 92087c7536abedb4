/*
 * Follows a refused session from the sign-in link to the moment another token is stored.
 * `Settings` sends the same GET as a query, as an action with an alert beside it and as an action
 * without one, so that each way of showing the refusal can be seen.
 */
import { useQuery } from '@tanstack/react-query'
import { act, screen, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderControl } from '@/testing/renderControl'
import { apiClient } from '../http/apiClient'
import { useAction } from '../http/useAction'
import { FailureAlert } from './FailureAlert'
import { Loaded } from './Loaded'

const ask = async () => (await apiClient.get('/settings')).data

function Settings() {
  const query = useQuery({ queryKey: ['settings'], queryFn: ask })
  const save = useAction({ mutationFn: ask })
  const toast = useAction({ mutationFn: ask, failureText: 'Not saved.' })
  return (
    <>
      <Loaded query={query} what="settings">
        {() => 'Loaded'}
      </Loaded>
      <FailureAlert of={save} fallback="Not saved." words="fixed" />
      <button type="button" onClick={() => save.run()}>
        Save
      </button>
      <button type="button" onClick={() => toast.run()}>
        Save quietly
      </button>
    </>
  )
}

const signInLinks = () => screen.findAllByRole('link', { name: 'Sign in' })

test('whatever is refused for the session leads to the sign-in, and goes on afterwards', async () => {
  const { user } = await renderControl(<Settings />, { as: 'manager', path: '/manager/settings?tab=hub' })
  await screen.findByText('Loaded')
  const token = localStorage.getItem('token') ?? ''
  localStorage.setItem('token', `${token}-expired`)
  await user.click(screen.getByText('Save'))
  const [link] = await signInLinks()
  expect(link).toHaveAttribute('href', '/login?next=%2Fmanager%2Fsettings%3Ftab%3Dhub&returns=1')
  expect(link).toHaveAttribute('target', '_blank')
  await user.click(screen.getByText('Save quietly'))
  // One link stands in the alert for `save`, the other in the notification for `toast`, which has
  // no alert here.
  await waitFor(async () => expect(await signInLinks()).toHaveLength(2))

  localStorage.setItem('token', token)
  // Browsers send `storage` only to other windows, so a write made in this one needs the event
  // dispatched by hand.
  act(() => void window.dispatchEvent(new Event('storage')))
  expect(await screen.findByText(/^You are signed in again/)).toBeVisible()
  // An action is not repeated by itself: its notice stays until the user presses the button again.
  await user.click(screen.getByText('Save'))
  await waitFor(() => expect(screen.queryByText(/signed in again/)).toBeNull())
})

test('a refused load runs again by itself', async () => {
  await renderControl(<Settings />, {
    as: 'manager',
    prepare: ({ faults }) => faults.failNext('GET /settings', 401),
  })
  await signInLinks()
  // Changes the last character, so that the token differs from the one the refused request
  // carried; with an equal token `isBack` would stay false. An ending "A" becomes "B", and any
  // other becomes "A".
  localStorage.setItem(
    'token',
    `${localStorage.getItem('token')}`.replace(/.$/, (end) => (end === 'A' ? 'B' : 'A')),
  )
  act(() => void window.dispatchEvent(new Event('storage')))
  await waitFor(() => expect(screen.queryByText(/signed in again/)).toBeNull())
})
