/*
 * Signs a page out and in again through local storage and checks that it is hidden meanwhile, not
 * discarded, so that typed text survives.
 */
import { act, screen, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'

test('a page that another tab has signed out shows only the way back to what was typed into it', async () => {
  const { user } = await renderApp('/manager/settings?tab=workspace', { as: 'manager' })
  const field = await screen.findByLabelText('Max cancels / month')
  await user.type(field, '9')
  // Looks at the part's ancestor directly under the body, since display is not inherited and the
  // field's own style would not tell that its container is hidden.
  const isShown = (part: Element) => getComputedStyle(part.closest('body > *') as Element).display !== 'none'
  const token = localStorage.getItem('token') ?? ''

  localStorage.removeItem('token')
  // Browsers send the storage event only to other tabs, so a change made here has to be announced
  // by hand.
  act(() => void window.dispatchEvent(new Event('storage')))
  const notice = await screen.findByText(/^You were signed out in another tab\. Sign in again to go on/)
  expect([notice, field].map(isShown)).toEqual([true, false])
  expect(within(notice.parentElement as HTMLElement).getByText('Sign in')).toHaveAttribute(
    'href',
    '/login?next=%2Fmanager%2Fsettings%3Ftab%3Dworkspace&returns=1',
  )

  // The same token comes back, and the very same field element must reappear with its text.
  localStorage.setItem('token', token)
  act(() => void window.dispatchEvent(new Event('storage')))
  expect(notice).not.toBeInTheDocument()
  expect(field).toBeVisible()
  expect(field).toHaveValue('9')
})
