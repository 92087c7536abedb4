/*
 * Runs the whole editor page against a test backend, and checks both what is on screen and what
 * the backend's tables hold. Each test opens the page as some user, or by a support address, and
 * works it through its labels. The main concern is that typed text, other people's changes and the
 * live site survive failures, reloads and hasty presses.
 */
import { screen, waitFor, within } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { renderApp } from '@/testing/renderApp'

// It has tests of its own, and is most of this page's cost.
vi.mock('@/builder_inspector/shared/NavMenuStyleEditor', () => ({ NavMenuStyleEditor: () => null }))

/**
 * The awaited text appears once all of the editor's reads have succeeded. Before that the buttons
 * are locked, and a press would do nothing.
 */
async function openEditor(as: string) {
  const app = await renderApp('/manager/website/editor', { as })
  await screen.findByText('Loaded website data.')
  return app
}
/**
 * Reads the page buttons in their order on screen. The group exists only when there are pages, so
 * with an empty list this throws.
 */
const pageNames = () => [...screen.getByLabelText('Pages').children].map(({ textContent }) => textContent)

test('a restore replaces the draft alone, and counts as done when a read after it fails', async () => {
  const { user, backend } = await openEditor('manager')
  // A copy, because a reference into the store would change along with it and make the comparison
  // below pass for any outcome.
  const live = structuredClone(backend.store.table('sites').get(1)?.live)
  await user.click(within(screen.getByLabelText('Opening version')).getByText('Restore'))
  // Set after the editor has loaded, so that it hits the read that follows the restore and not the
  // first one.
  backend.failNext('GET /api/website/checkpoints')
  await user.click(within(screen.getByRole('dialog', { name: /"Opening version"/ })).getByText('Restore'))

  expect(await screen.findByText('Checkpoint restored (4 pages).')).toBeVisible()
  expect(await screen.findByText('Failed to load website data.')).toBeVisible()
  // The pages were read again although the checkpoints failed: one failed read does not hold back
  // the others.
  await waitFor(() => expect(pageNames()).toHaveLength(4))
  expect(backend.store.table('sites').get(1)?.live).toEqual(live)
  // On a live site with no theme picked, this button shows only when there are unpublished
  // changes, so the draft now differs from what visitors see.
  expect(screen.getByText('Publish')).toBeVisible()
  expect(screen.getByText('Unpublish')).toBeVisible()
})

test('a new page starts unpublished and is saved with its fields; without a sound id nothing can be sent', async () => {
  const { user, backend } = await openEditor('blank')
  // This company has no page yet, so the form has nothing to save to.
  expect(screen.getByText('Save Page')).toBeDisabled()
  await user.click(screen.getByText('New Page'))
  await screen.findByText('Page created.')
  await user.type(screen.getByLabelText('SEO Title'), 'Hi')
  await user.dblClick(screen.getByText('Save Page'))
  // Accepts one message or several, as the double press may save more than once.
  await screen.findAllByText('Page saved.')
  // An array must match in length too, so this also proves that the presses created no second
  // page.
  expect(backend.store.table('site_pages').list(({ company_id }) => company_id === 2)).toMatchObject([
    { slug: 'new-page', published: false, seo_title: 'Hi' },
  ])

  await user.click(screen.getByText('Unpublish'))
  const question = await screen.findByRole('dialog', { name: 'Take the website offline?' })
  // With the question still open, the site must not have gone offline yet.
  expect(backend.store.table('sites').get(2)?.is_live).toBe(true)
  await user.click(within(question).getByText('Unpublish'))
  await screen.findByText('Site unpublished.')
  expect(backend.store.table('sites').get(2)?.is_live).toBe(false)

  // The field now reads "2x", which is no id. Company 2 stays on screen, as the page name below
  // shows, but everything that sends is locked.
  await user.type(screen.getByLabelText('Company ID'), 'x')
  expect(pageNames()).toEqual(['New Page'])
  expect(screen.getByText('Save Page')).toBeDisabled()
  expect(screen.getByText('Publish')).toBeDisabled()
})

test('nothing is given up by a press: what was typed, a chosen theme, a live domain', async () => {
  const { user, backend } = await openEditor('manager')
  const site = () => backend.store.table('sites').get(1)
  // Dialogs are found by their question, and the button is sought inside, since the page behind
  // may have one with the same words.
  const answer = async (question: string, label: string) =>
    user.click(within(await screen.findByRole('dialog', { name: question })).getByText(label))
  await user.type(screen.getByLabelText('SEO Title'), '!')
  await user.click(screen.getByText('Gallery'))
  // After "Keep editing" the first page is still open with its "!", which the save below then
  // stores.
  await answer('Discard your changes?', 'Keep editing')
  await user.click(screen.getByText('Save Page'))
  await screen.findByText('Page saved.')

  await user.click(screen.getByText('Sunrise'))
  await user.click(screen.getByText('Plum'))
  // "Plum" is picked but never saved by itself. Publishing has to take it along, which the theme
  // id in the live copy confirms.
  await user.click(screen.getByText('Publish'))
  await screen.findByText('Site published.')
  expect(site()?.live?.settings.theme_id).toBe(4)
  // The typed "!" has come through the refused change of page, the save and the publishing.
  expect(site()?.live?.pages[0]?.seo_title).toMatch(/!$/)

  const domain = screen.getByLabelText(/^Domain/)
  await user.clear(domain)
  await user.type(domain, 'other.test')
  // Other cards may have a "Save" as well, so it is looked up beside "Verify".
  await user.click(within(screen.getByText('Verify').parentElement as HTMLElement).getByText('Save'))
  await answer('Replace the connected domain?', 'Cancel')
  expect(backend.store.table('companies').get(1)?.custom_domain).toBe('sunrise-studio.test')
})

test('what a colleague changed stays when the list is read again before a save', async () => {
  const { user, backend } = await openEditor('manager')
  const pages = backend.store.table('site_pages')
  const id = pages.find(({ slug, company_id }) => company_id === 1 && slug === 'home')?.id ?? 0
  // Changed straight in the store, after the editor has read the page: the form still holds the
  // old menu title.
  pages.update(id, { menu_title: 'Start' })
  backend.failNext('PUT /api/website/pages/*', 409)
  await user.type(screen.getByLabelText('SEO Title'), '!')
  await user.click(screen.getByText('Save Page'))
  // The new name on the button shows that the list was read again after the refusal. Saving
  // earlier would not test that case.
  await screen.findByText('Start')
  await user.click(screen.getByText('Save Page'))
  await screen.findByText('Page saved.')
  // Both edits survive. The form compares with the page it was opened with, so its old menu title
  // does not count as an edit that would undo "Start".
  expect(pages.get(id)).toMatchObject({ menu_title: 'Start', seo_title: expect.stringMatching(/!$/) })
})

test('what was typed on a page that somebody else has deleted stays', async () => {
  const { user, backend } = await openEditor('manager')
  const pages = backend.store.table('site_pages')
  await user.click(screen.getByText('Gallery'))
  await user.type(screen.getByLabelText('SEO Title'), 'A long text')
  // Removed behind the editor's back, so the list on screen still offers the page when it is
  // saved.
  pages.remove(pages.find(({ slug, company_id }) => company_id === 1 && slug === 'gallery')?.id ?? 0)
  await user.click(screen.getByText('Save Page'))
  expect(await screen.findByText('Failed to save page. There is no such page.')).toBeVisible()
  await waitFor(() => expect(pageNames()).not.toContain('Gallery'))
  // The button is gone, yet the form stays, because the chosen page is kept when the list no
  // longer has it.
  expect(screen.getByLabelText('SEO Title')).toHaveDisplayValue(/A long text$/)
})

test('a support session needs no sign-in, and stays in the links to the other tools', async () => {
  const query = '?support_session=41&company_id=2'
  // No `as` is given here, so the page has to open on the strength of the address alone.
  await renderApp(`/manager/website/editor${query}`)
  expect(await screen.findByText('Templates')).toHaveAttribute('href', `/manager/website/templates${query}`)
  expect(screen.getByLabelText('Company ID')).toHaveValue('2')
})
