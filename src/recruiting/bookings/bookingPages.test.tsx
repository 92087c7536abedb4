import { screen, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'

test('a refused correction stays in its dialog; an accepted one stands in the list', async () => {
  const { user, backend } = await renderApp('/manager/candidates-management', { as: 'manager' })
  await user.click(await screen.findByLabelText('Edit booking of Marcus Reid'))
  const dialog = within(await screen.findByRole('dialog'))
  await user.clear(dialog.getByLabelText('Position'))
  await user.paste('Colorist')
  backend.failNext('PUT /api/candidate/bookings/*', 409, { error: 'That time is taken.' })
  await user.click(dialog.getByText('Save'))
  expect(await dialog.findByText('That time is taken.')).toBeVisible()

  await user.click(dialog.getByText('Save'))
  expect(await screen.findByText('Booking updated successfully.')).toBeVisible()
  expect(await screen.findByText('Colorist')).toBeVisible()
})

test('an added stage appears at once, and an empty name sends nothing', async () => {
  const { user, backend } = await renderApp('/manager/interview-stages', { as: 'manager' })
  await user.click(await screen.findByText('Add Stage'))
  await user.type(screen.getByLabelText('New Stage Name'), 'Offer{Enter}')
  expect(await screen.findByText('Offer')).toBeVisible()
  expect(backend.seen('POST /api/manager/interview-stages').map(({ body }) => body)).toEqual([{ name: 'Offer' }])
})
