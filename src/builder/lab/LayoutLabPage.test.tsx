/*
 * Drives the whole layout lab page through its buttons against a simulated backend. The tests
 * check what is sent, what is stored and what must not happen after a failure. They share one
 * helper that opens the page and waits until it can be used.
 */
import { fireEvent, screen, waitFor, within } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { browser } from '@/core/platform/browser'
import { renderApp } from '@/testing/renderApp'

/**
 * Waits for the load button to be enabled, since a click before that would do nothing. `panel`
 * limits lookups to the tuning panel, while `press` searches the whole screen by text.
 */
async function openLab() {
  const app = await renderApp('/manage/website/layout-lab', { as: 'manager' })
  const panel = within(await screen.findByLabelText('Layout tuning'))
  await waitFor(() => expect(screen.getByText('Load into Lab')).toBeEnabled())
  return { ...app, panel, press: (text: string) => app.user.click(screen.getByText(text)) }
}

test('a failed page save stops publishing and the hand-off; a good one lets both go on', async () => {
  const { backend, press } = await openLab()
  const leave = vi.spyOn(browser, 'open').mockImplementation(() => {})
  await press('Load into Lab')
  await press('Apply → All sections')
  for (const button of ['Publish', 'Save & Open in Builder']) {
    // Each round has its own error text, so the second search cannot be satisfied by a notice left
    // from the first.
    backend.failNext('PUT /api/website/pages/*', 500, { error: `Not now: ${button}` })
    await press(button)
    await screen.findByText(`Not now: ${button}`)
  }
  expect(backend.seen('POST /admin/website/publish')).toHaveLength(0)
  expect(leave).not.toHaveBeenCalled()

  await press('Publish')
  await screen.findByText('Published.')
  await press('Save & Open in Builder')
  await waitFor(() => expect(leave).toHaveBeenCalledWith('/manage/website/builder?importLabPresetOnce=1'))
})

test('the theme save changes only what was changed, and the panel keeps the lab’s own record', async () => {
  const { backend, user, panel, press } = await openLab()
  await press('Save theme')
  await screen.findByText('No theme changes to save.')
  fireEvent.change(panel.getByLabelText('Radius'), { target: { value: 3 } })
  await press('Save theme')
  await screen.findByText('Theme overrides saved.')
  expect(backend.seen('PUT /admin/website/settings')[0]?.body).toMatchObject({
    theme_overrides: { shape: { borderRadius: 3 }, palette: { primary: { main: expect.any(String) } } },
    _draft_only: true,
  })

  // Both writes go to one storage key. The panel's preset knows no hero height, so finding 80
  // afterwards proves that it merged into the record instead of replacing it.
  await press('Save (local)')
  await user.click(panel.getByText('Full-bleed Showcase'))
  expect(JSON.parse(localStorage.getItem('layout_tuning_lab_v1') ?? '')).toMatchObject({
    layout: 'full',
    heroHeight: 80,
  })
})

test('a page save keeps what was stored elsewhere since the lab loaded the page', async () => {
  const { backend, press } = await openLab()
  const pages = backend.store.table('site_pages')
  const id = pages.find(({ company_id }) => company_id === 1)?.id ?? 0
  await press('Load into Lab')
  // Changes the stored page behind the lab's back, after it was loaded.
  pages.update(id, { title: 'From the builder' })
  await press('Apply Page Meta + Save')
  await screen.findByText('Page saved.')
  expect(pages.get(id)).toMatchObject({ title: 'From the builder', content: { meta: { defaultGutterX: 16 } } })
})
