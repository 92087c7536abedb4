import { screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'

test('the month’s revenue reaches the connected service once, and stands in the integration activity', async () => {
  const { user, backend } = await renderApp('/analytics', { as: 'manager', now: '2026-03-18T16:00:00Z' })
  await screen.findByText('Connect QuickBooks from Settings → QuickBooks to export documents.')
  const synced = () =>
    backend.store.table('integration_activity').list(({ object_type }) => object_type === 'revenue').length
  const before = synced()
  const release = backend.holdNext('POST /integrations/xero/export-revenue')
  await user.dblClick(screen.getByText('Send to Xero'))
  release()
  await screen.findByText('Revenue summary sent to Xero')
  expect(synced()).toBe(before + 1)
})
