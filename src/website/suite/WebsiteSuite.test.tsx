/*
 * Walks through the rendered app twice: once over the dashboard's tool tabs, once over the site
 * overview with its theme, publishing and builder. A line of text stands for the builder, and its
 * handle exposes one shared `mayLeave` mock. Its answers are queued in order, so they must be set
 * before the click on "close" that uses them.
 */
import { screen, waitFor } from '@testing-library/react'
import { type Ref, useImperativeHandle } from 'react'
import { expect, test, vi } from 'vitest'
import type { BuilderHandle } from '@/builder/shared/VisualSiteBuilder'
import { renderApp } from '@/testing/renderApp'

/**
 * `vi.mock` is moved above the rest of the module, and `vi.hoisted` moves this mock with it, so
 * that the factory can refer to it.
 */
const mayLeave = vi.hoisted(() => vi.fn<BuilderHandle['mayLeave']>())

vi.mock('@/builder/shared/VisualSiteBuilder', () => ({
  VisualSiteBuilder({ ref }: { ref: Ref<BuilderHandle> }) {
    useImperativeHandle(ref, () => ({ mayLeave }))
    return 'The builder'
  },
}))

test('a tab opens its tool each time, and the builder is asked before it closes', async () => {
  const { user } = await renderApp('/manager/website-pages', { as: 'blank' })
  const tab = await screen.findByText('Visual Site Builder')
  await user.click(tab)
  mayLeave.mockResolvedValueOnce(false).mockResolvedValueOnce(true)
  await user.click(screen.getByLabelText('close'))
  expect(screen.getByText('The builder')).toBeVisible()
  await user.click(screen.getByLabelText('close'))
  expect(screen.queryByText('The builder')).toBeNull()

  // The tab is still selected, so this click changes no value; the dialog must open from the click
  // itself.
  await user.click(tab)
  expect(screen.getByText('The builder')).toBeVisible()
})

test('the overview changes the theme as a draft, says what failed, and loads again after the builder', async () => {
  const { user, backend } = await renderApp('/manager/website/inline', { as: 'blank' })
  await screen.findByText('No page available.')
  await user.click(screen.getByText('Change Theme'))
  await screen.findByText('Draft changes pending')
  expect(backend.store.table('sites').get(2)).toMatchObject({ is_live: true, settings: { theme_id: 2 } })

  backend.failNext('POST /admin/website/publish')
  await user.click(screen.getByText('Publish'))
  expect(await screen.findByText('Publish failed.')).toBeVisible()
  await user.click(screen.getByText('Publish'))
  await waitFor(() => expect(screen.queryByText('Draft changes pending')).toBeNull())

  await user.click(screen.getByText('Edit Site'))
  // The page goes straight into the store, so its tab can appear only if closing the builder
  // fetches the pages again.
  backend.store.table('site_pages').insert({ company_id: 2, slug: 'news' })
  mayLeave.mockResolvedValueOnce(true)
  await user.click(screen.getByLabelText('close'))
  expect(await screen.findByText('news')).toBeVisible()
})
