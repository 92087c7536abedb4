import { screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'

test('without HR access the Availability tab gives way to the calendar, where a day can be closed', async () => {
  const { user } = await renderApp('/employee/dashboard?tab=availability', { as: 'employee' })
  await user.click(await screen.findByText('Day ▾', {}, { timeout: 15_000 }))
  await user.click(screen.getByText('Close entire day'))
  await user.click(screen.getByText('Apply'))
  expect(await screen.findByText('Availability updated ✔')).toBeInTheDocument()
  expect(screen.queryByText('Set Daily Availability')).toBeNull()
})
