/*
 * Drives the manager's photo page through the rendered app against a test backend, from search and
 * viewer to archiving and deletion. The tests count requests and make chosen ones fail, so they
 * check what is sent as well as what is shown. The expected totals rest on the backend's sample
 * photos, 8 at the start.
 */
import { fireEvent, screen, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'

const LIST = 'GET /manager/field-photos'

test('photos are searched on Enter, leafed through, archived, and kept when a reload fails', async () => {
  const { user, backend } = await renderApp('/manager/field-photos', { as: 'manager', now: '2026-05-06T14:02:00Z' })
  await screen.findByText('Photos: 8')
  await user.type(screen.getByLabelText('Search'), 'Room 2')
  // The single request is the first load: typing alone must send none.
  expect(backend.seen(LIST)).toHaveLength(1)
  await user.keyboard('{Enter}')
  await screen.findByText('Photos: 2')

  await user.click(await screen.findByLabelText(/^Open .*2 photos/))
  const viewer = within(screen.getByRole('dialog'))
  expect(viewer.getByText('Photo location')).toBeVisible()
  // Two presses in a session of two prove that the viewer stops at the end; wrapping round would
  // show "1 of 2".
  await user.keyboard('{ArrowRight}{ArrowRight}')
  expect(viewer.getByText('2 of 2')).toBeVisible()
  await user.keyboard('{Escape}')

  await user.click(screen.getByLabelText('Archive first photo'))
  await screen.findByText('Photos: 1')
  // Set before the click, so that it is the refresh that fails.
  backend.failNext(LIST)
  await user.click(screen.getByText('Refresh'))
  await waitFor(() => expect(screen.getByText('Unable to load Field Photos.')).toBeVisible())
  // The card outlives the failed reload. Its label has lost "first photo" because one photo is
  // left in the session.
  expect(screen.getByLabelText('Archive')).toBeVisible()
})

test('the Enter that ends a composed word searches for nothing yet', async () => {
  const { user, backend } = await renderApp('/manager/field-photos', { as: 'manager', now: '2026-05-06T14:02:00Z' })
  await screen.findByText('Photos: 8')
  await user.type(screen.getByLabelText('Search'), 'meifa')
  // A composing Enter is recognized by isComposing or by key code 229, so both forms are sent and
  // neither may search.
  fireEvent.keyDown(screen.getByLabelText('Search'), { key: 'Enter', isComposing: true })
  // Safari has ended the word by then.
  fireEvent.keyDown(screen.getByLabelText('Search'), { key: 'Enter', keyCode: 229 })
  await user.keyboard('{Enter}')
  await screen.findByText('Photos: 0')
  // The first load and the last, plain Enter make two; a search by either composing Enter would
  // raise the count.
  expect(backend.seen(LIST)).toHaveLength(2)
})

test('the photos of one shift give way to all of them when the menu is pressed', async () => {
  const { user } = await renderApp('/manager/field-photos?shift_id=1', { as: 'manager', now: '2026-05-06T14:02:00Z' })
  await screen.findByText('Showing photos for shift #1.')
  // The link leads to the page already open, so the shift filter has to go without the page being
  // left.
  await user.click(screen.getByRole('link', { name: 'Field Photos' }))
  await screen.findByText('Photos: 8')
  expect(screen.queryByText(/^Showing photos for shift/)).toBeNull()
})

test('a photo is deleted with its file after a question, in which a refusal is said', async () => {
  const { user, backend } = await renderApp('/manager/field-photos', { as: 'manager', now: '2026-05-06T14:02:00Z' })
  // The search is narrowed to one card, as the other cards have a Delete button too.
  const card = within((await screen.findByText(/^Home visit/)).closest('article') as HTMLElement)
  await user.click(card.getByLabelText('Delete'))
  const question = within(screen.getByRole('dialog'))
  backend.failNext('DELETE /manager/field-photos/*')
  await user.click(question.getByText('Delete'))
  expect(await question.findByText('Unable to delete photo.')).toBeVisible()

  // The question stayed open after the refusal, and the same button tries again; failNext spoiled
  // just one request.
  await user.click(question.getByText('Delete'))
  expect(await screen.findByText('Photos: 7')).toBeVisible()
  // The stored file must be gone too, not just the row.
  expect(backend.store.table('stored_files').find(({ name }) => name === 'home-visit.svg')).toBeUndefined()
})
