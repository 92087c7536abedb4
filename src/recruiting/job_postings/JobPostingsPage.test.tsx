import { screen, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'

test('a failed save keeps the dialog with what was typed, and says why inside it', async () => {
  const { user, backend } = await renderApp('/manager/job-openings', { as: 'hr' })
  await user.click(await screen.findByLabelText('Edit: Senior Stylist'))
  const dialog = within(await screen.findByRole('dialog'))
  await user.type(dialog.getByLabelText(/Job title/), ' II')
  backend.failNext('PUT /manager/job-openings/1', 409, { error: 'Somebody else is editing' })
  await user.click(dialog.getByText('Save changes'))
  expect(await dialog.findByText('Somebody else is editing')).toBeVisible()
  await user.click(dialog.getByText('Save changes'))
  expect(await screen.findByText('Senior Stylist II')).toBeVisible()
})

test('applications are ranked, and a stage that is refused goes back', async () => {
  const { user, backend } = await renderApp('/manager/job-openings', { as: 'hr' })
  await user.click(await screen.findByLabelText('Applications: Senior Stylist'))
  await user.click(await screen.findByText('AI Rank'))
  expect(await screen.findByText('Export ranked CSV')).toBeVisible()
  expect(screen.getByText(/Some applicants could not be ranked/)).toBeVisible()

  const stage = () => screen.getByLabelText('Stage of Lena Moreau')
  async function offer() {
    await user.click(stage())
    await user.click(within(await screen.findByRole('listbox')).getByText('Offered'))
  }
  backend.failNext('PATCH /manager/job-applications/1', 409, { error: 'Locked' })
  await offer()
  expect(await screen.findByText('Locked')).toBeVisible()
  await waitFor(() => expect(stage()).toHaveTextContent('Interviewed'))
  await offer()
  expect(await screen.findByText('Stage: Offered')).toBeVisible()
  expect(stage()).toHaveTextContent('Offered')
})
