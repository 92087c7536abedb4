import { screen, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'

const LENA = '/employee/candidates/lena.moreau%40example.test'

test('saved details stand on the cards, and the conversion waits for the manager', async () => {
  const { user } = await renderApp(LENA, { as: 'hr' })
  expect(await screen.findByText('Your trial day', { selector: 'h4' })).toBeVisible()
  await user.click(screen.getByLabelText('Other Link (e.g., portfolio)'))
  await user.paste('lena.example')
  await user.click(screen.getByText('Save Changes'))
  expect(await screen.findByText('Visit Link')).toHaveAttribute('href', 'https://lena.example')

  await user.click(screen.getByText('Request manager approval'))
  expect(await screen.findByText('Pending manager approval')).toBeVisible()
  expect(screen.queryByText('Request manager approval')).toBeNull()

  await user.click(screen.getByLabelText('Recipients (optional)'))
  await user.paste('ana@example.test, nobody')
  await user.click(screen.getByText('Save reminder'))
  expect(await screen.findByText('Invalid emails: nobody')).toBeVisible()
})

test('a new phone number leaves the stage that a colleague has set', async () => {
  const { user, backend } = await renderApp(LENA, { as: 'hr' })
  const phone = await screen.findByLabelText('Phone Number')
  const candidates = backend.store.table('candidates')
  const lena = candidates.find(({ name }) => name === 'Lena Moreau')?.id ?? 0
  candidates.update(lena, { status: 'Rejected' })
  for (const number of ['555 1', '555 2']) {
    await user.clear(phone)
    await user.paste(number)
    await user.click(screen.getByText('Save Changes'))
    await waitFor(() => expect(candidates.get(lena)?.phone).toBe(number))
    expect(candidates.get(lena)?.status).toBe('Rejected')
  }
})

test('an employee without HR access may only look', async () => {
  await renderApp(LENA, { as: 'employee' })
  expect(await screen.findByText(/^Read-only access/)).toBeVisible()
  expect(screen.getByText('Save Changes')).toBeDisabled()
  expect(screen.getByText('Save reminder')).toBeDisabled()
  expect(screen.queryByText('Document Requests')).toBeNull()
})
