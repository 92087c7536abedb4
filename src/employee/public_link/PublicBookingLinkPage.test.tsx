import { screen, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'

test('a link that was replaced although the answer was lost is no longer offered', async () => {
  const { user, backend } = await renderApp('/employee/public-link', { as: 'manager' })
  const link = await screen.findByDisplayValue(/\/sunrise-studio\/meet\/meet-maya$/, {}, { timeout: 15_000 })
  backend.loseAnswer('POST /api/recruiters/1/public-link/rotate')
  await user.click(screen.getByText('Generate new link'))
  await waitFor(() => expect(link).toHaveDisplayValue(/\/meet\/[\da-f-]{36}$/))
})
