/*
 * Drives the whole Zapier page against a test backend, covering the two paths where a failure must
 * not mislead: a failed revocation and a refused hook address.
 */
import { screen, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderControl } from '@/testing/renderControl'
import { ZapierIntegrationPage } from './ZapierIntegrationPage'

test('a key is shown once, and never looks revoked while its revocation has failed', async () => {
  const { user, backend } = await renderControl(<ZapierIntegrationPage />, { as: 'blank' })
  await user.click(await screen.findByText('Create my Zapier API key'))
  await screen.findByText(/^kv_/)
  await user.click(screen.getByText('Done'))
  await waitFor(() => expect(screen.queryByText(/^kv_/)).toBeNull())

  // The failure is set for one request, so the first confirmation fails and a second click in the
  // same dialog, which stays open, succeeds.
  backend.failNext('DELETE /integrations/zapier/api-keys/*')
  await user.click(await screen.findByLabelText('Revoke key Zapier integration key'))
  const question = within(screen.getByRole('dialog'))
  await user.click(question.getByText('Revoke key'))
  await question.findByText('Failed to revoke Zapier API key')
  expect(screen.queryByText('Revoked')).toBeNull()
  await user.click(question.getByText('Revoke key'))
  expect(await screen.findByText('Revoked')).toBeVisible()
})

test('a refused hook keeps what was typed', async () => {
  const { user } = await renderControl(<ZapierIntegrationPage />, { as: 'blank' })
  const address = await screen.findByLabelText('Zapier hook URL')
  await user.type(address, 'hooks.test/1{Enter}')
  await screen.findByText('The hook URL must begin with https://.')
  await user.type(address, '{Home}https://{Enter}')
  expect(await screen.findByText('https://hooks.test/1')).toBeVisible()
  expect(screen.getByText('Never called')).toBeVisible()
})
