/*
 * Tests the controls and the frame of the account forms by what a user finds on the screen:
 * labels, roles and texts. The controls are given fixed values and never a live form, so a test
 * sees what a control reports and not what a parent makes of it. The layout is rendered twice,
 * first as it is and then with a replaced `matchMedia`.
 */
import { render, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { expect, test, vi } from 'vitest'
import { LOGIN_ROLE_OPTIONS } from '@/core/session/roles'
import { AuthLayout } from '../account_page/AuthLayout'
import { RoleSelect } from '../account_page/RoleSelect'
import { PasswordField } from './PasswordField'

test('a password can be shown and hidden again', async () => {
  render(<PasswordField label="Password" value="secret" onChange={() => undefined} />)
  const field = screen.getByLabelText('Password')
  expect(field).toHaveAttribute('type', 'password')
  await userEvent.click(screen.getByRole('button', { name: 'Show password' }))
  // The same element is checked all along, so the test also fails if the button swaps the input
  // for a new one, which could lose the cursor.
  expect(field).toHaveAttribute('type', 'text')
  await userEvent.click(screen.getByRole('button', { name: 'Hide password' }))
  expect(field).toHaveAttribute('type', 'password')
  expect(field).toHaveValue('secret')
})

test('a role that is not offered shows as none, and a choice gives its value', async () => {
  const onChange = vi.fn()
  render(<RoleSelect value="pilot" onChange={onChange} options={LOGIN_ROLE_OPTIONS} />)
  const list = screen.getByRole('combobox', { name: 'Role' })
  expect(list).toHaveValue('')
  // Typing alone must not report anything: the single call expected below belongs to the click,
  // and carries the value "owner", not the label.
  await userEvent.type(list, 'own')
  await userEvent.click(screen.getByRole('option', { name: 'Business Owner' }))
  expect(onChange).toHaveBeenCalledExactlyOnceWith('owner')
})

test('a phone shows the hero title without its subtitle and the cards', () => {
  const look = { title: 'Hello', heroTitle: 'Hero', heroSubtitle: 'Words' }
  const { unmount } = render(<AuthLayout {...look}>form</AuthLayout>)
  expect(screen.getByText('Words')).toBeInTheDocument()
  expect(screen.getByText('Secure sign-in')).toBeInTheDocument()
  // Without this the first layout would stay in the document, and the texts that must be absent
  // below would still be found.
  unmount()

  // Queries with "max-width" match and all others do not, which makes the page a narrow one. The
  // listeners do nothing because the answer never changes.
  vi.spyOn(window, 'matchMedia').mockImplementation(
    (query) =>
      ({
        matches: query.includes('max-width'),
        addEventListener: () => undefined,
        removeEventListener: () => undefined,
      }) as never,
  )
  render(<AuthLayout {...look}>form</AuthLayout>)
  expect(screen.getByText('Hero')).toBeInTheDocument()
  expect(screen.queryByText('Words')).not.toBeInTheDocument()
  expect(screen.queryByText('Secure sign-in')).not.toBeInTheDocument()
})
