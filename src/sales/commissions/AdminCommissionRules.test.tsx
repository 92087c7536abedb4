/*
 * Checks that creating a commission rule stops at a question when another rule has become active
 * since the dialog opened.
 */
import { screen, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'

test('a rule that a colleague has just made active is not replaced unasked', async () => {
  const { user, backend } = await renderApp('/admin/sales/commission-rules', { as: 'admin' })
  await waitFor(() => expect(screen.getByText('New Rule')).toBeEnabled())
  await user.click(screen.getByText('New Rule'))
  const rules = backend.store.table('commission_rules')
  // With the old rules switched off, version 8 is the one active rule, and its id differs from the
  // one that the open dialog remembers. Nothing may be posted before the admin agrees.
  for (const { id } of rules.list()) rules.update(id, { is_active: false })
  const terms = { close_bonus_pct: 55, recurring_pct: 20, months_cap: 12 }
  rules.insert({ ...terms, version: 8, is_active: true, created_at: '2026-09-16T14:00:00Z' })

  await user.click(within(await screen.findByRole('dialog')).getByText('Create'))
  expect(await screen.findByText(/made version 8 active\. Close bonus: 55%/)).toBeVisible()
  expect(backend.seen('POST */sales/rules')).toEqual([])
})
