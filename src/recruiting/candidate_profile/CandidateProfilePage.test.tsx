import { screen } from '@testing-library/react'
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

test('an employee without HR access may only look', async () => {
  await renderApp(LENA, { as: 'employee' })
  expect(await screen.findByText(/^Read-only access/)).toBeVisible()
  expect(screen.getByText('Save Changes')).toBeDisabled()
  expect(screen.getByText('Save reminder')).toBeDisabled()
  expect(screen.queryByText('Document Requests')).toBeNull()
})
