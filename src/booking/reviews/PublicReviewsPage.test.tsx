/*
 * Runs the app on the tenant's public pages and checks the list of reviews, the form for clients
 * and the prompt for the outside site. Settings and failures are put in place of the sandbox's
 * answers before the page is rendered or just before a step.
 */
import { screen, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'

const PAGE = '/sunrise-studio/reviews'
const now = '2026-03-02T15:00:00Z'

test('visitors read the reviews and are asked for one on the outside site; only clients can write here', async () => {
  const review_redirect_url = 'https://reviews.test/sunrise'
  const { backend } = await renderApp(PAGE, {
    now,
    prepare: ({ faults }) => faults.failNext('GET /public/*/reviews-settings', 200, { review_redirect_url }),
  })
  // Exactly as many as the page asks for by default. A full list may not be the whole of it, hence
  // the count of 20+.
  expect(await screen.findAllByText('Verified visit')).toHaveLength(20)
  expect(screen.getByText('20+')).toBeVisible()
  expect(await screen.findByRole('link', { name: 'Leave a Google review' })).toHaveAttribute(
    'href',
    review_redirect_url,
  )
  expect(screen.queryByText('Share feedback from a recent visit')).toBeNull()
  // A visitor has no client session, so the page must not even try the requests that need one.
  expect(backend.seen('GET /client/*')).toEqual([])
})

test('reviews that could not be loaded are not missing', async () => {
  const { user } = await renderApp(PAGE, {
    now,
    prepare: ({ faults }) => faults.failNext('GET /public/*/reviews', 500),
  })
  expect(await screen.findByText('Failed to load reviews.')).toBeVisible()
  // After a failure the page knows nothing about the number of reviews, so it may show neither the
  // empty text nor an average.
  expect(screen.queryByText(/^No reviews yet|^Average Rating/)).toBeNull()
  await user.click(screen.getByRole('button', { name: 'Try again' }))
  expect(await screen.findAllByText('Verified visit')).toHaveLength(20)
})

test('a client reviews one visit after the other, each once', async () => {
  const { user, backend } = await renderApp(PAGE, { now, as: 'client' })
  const submit = await screen.findByRole('button', { name: 'Submit review' })
  await user.type(screen.getByRole('textbox', { name: 'Your comment' }), 'Lovely.')
  // The chosen star again: it stays chosen.
  await user.click(screen.getByRole('radio', { name: '5 Stars' }))

  backend.failNext('POST /client/sunrise-studio/feedback/review', 500)
  await user.click(submit)
  expect(await screen.findByText('Submit failed.')).toBeVisible()
  expect(screen.getByRole('textbox', { name: 'Your comment' })).toHaveValue('Lovely.')
  await user.dblClick(submit)
  expect(await screen.findByText('Thanks! Your review was submitted.')).toBeVisible()
  // The failed request and one more: the double click after the failure sends a single review.
  expect(backend.seen('POST /client/sunrise-studio/feedback/review')).toHaveLength(2)
  // The new review shows up in the list itself, which proves that the list was loaded again after
  // sending.
  expect(await screen.findByText('Lovely.', { selector: 'li *' })).toBeVisible()

  const choose = screen.getAllByRole('button', { name: 'Choose another appointment' })
  await user.click(choose[0] as HTMLElement)
  const picker = await screen.findByRole('dialog', { name: 'Pick a recent visit' })
  await user.click(within(picker).getAllByRole('button')[0] as HTMLElement)
  // Choosing another visit starts a fresh review, so the thanks for the last one go and the button
  // works again.
  await waitFor(() => expect(screen.queryByText('Thanks! Your review was submitted.')).toBeNull())
  expect(screen.getByRole('button', { name: 'Submit review' })).toBeEnabled()
})

test('the tenant’s site asks everybody for a public review on most of its pages, until somebody has had enough', async () => {
  const settings = { review_redirect_url: 'https://reviews.test/sunrise', google_review_cta_enabled: true }
  const { user } = await renderApp('/sunrise-studio', {
    now,
    prepare: ({ faults }) => faults.failNext('GET /public/*/reviews-settings', 200, settings),
  })
  expect(await screen.findByRole('link', { name: 'Leave a review' })).toHaveAttribute('rel', 'noopener noreferrer')
  // The dismissal takes effect at once, without a request or a reload.
  await user.click(screen.getByRole('button', { name: 'Dismiss Google review prompt' }))
  expect(screen.queryByRole('link', { name: 'Leave a review' })).toBeNull()
})
