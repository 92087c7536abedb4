/*
 * Tests the industry directory through the rendered app and a test backend, and then two of its
 * pure functions directly. The page tests count the requests the backend has seen, which shows
 * when previews are fetched and that they are not fetched twice.
 */
import { screen, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'
import { cardLook, readDirectory } from './industryDirectory'

const businesses = async () => within(await screen.findByLabelText('Businesses'))
/**
 * Testing Library skips `script` elements by default; `ignore: false` lets the query find the
 * structured data.
 */
const listedUrls = (): string[] =>
  JSON.parse(screen.getByText(/CollectionPage/, { ignore: false }).textContent).mainEntity.itemListElement.map(
    ({ url }: { url: string }) => url,
  )

test('published sites are listed with their hero, filtered by industry, and previewed once', async () => {
  const { user, backend } = await renderApp('/industries')
  expect(await (await businesses()).findByText('Come in tired. Leave sunlit.')).toBeVisible()
  expect(screen.getByLabelText('View site of Sunrise Studio')).toHaveAttribute('href', '/sunrise-studio?embed=0')
  expect(screen.queryByText('blank-studio')).toBeNull()

  await user.click(screen.getByText('All industries'))
  await user.click(screen.getByText('Barbershop', { selector: '[role=option]' }))
  expect(screen.getByText('1 businesses')).toBeVisible()
  expect(listedUrls()).toEqual([`${window.location.origin}/nightjar-barbers`])
  // The directory is asked once for all industries and once for Barbershop, since the industry is
  // part of the query key. The barber's preview is kept from the first answer, so it is not
  // requested again.
  await waitFor(() => expect(backend.seen('GET /public/industry-directory')).toHaveLength(2))
  expect(backend.seen('GET /api/public/nightjar-barbers/website')).toHaveLength(1)
})

test('a failed load offers another try, and previews come thirty at a time', async () => {
  const { user, backend } = await renderApp('/industries', {
    prepare: ({ faults }) => faults.failNext('GET /public/industry-directory'),
  })
  await screen.findByText(/^We couldn’t load the directory/)
  expect(screen.queryByText('No businesses yet for this industry.')).toBeNull()

  // One more than the thirty of a pass, so `shop-30` has to wait for the second.
  const companies = Array.from({ length: 31 }, (_, index) => ({ slug: `shop-${index}`, name: `Shop ${index}` }))
  backend.failNext('GET /public/industry-directory', 200, { companies })
  // `Promise.all` resolves when all thirty answers are in, so holding back `shop-0` keeps the next
  // pass from starting, and the absence of a request for `shop-30` can be checked without a race.
  const release = backend.holdNext('GET /api/public/shop-0/website')
  await user.click(screen.getByText('Try again'))
  await waitFor(() => expect(backend.seen('GET /api/public/shop-29/website')).toHaveLength(1))
  expect(backend.seen('GET /api/public/shop-30/website')).toEqual([])
  release()
  await waitFor(() => expect(screen.queryAllByText('Loading preview…')).toEqual([]))
  // The page shows 31 businesses, yet the structured data is expected to name 25.
  expect(listedUrls()).toHaveLength(25)
})

test('nothing that a tenant supplies leads off the site or out of its style rule', () => {
  const slugs = ['/evil.test', 'login', '', 'a?b', 'fine']
  expect(readDirectory({ companies: slugs.map((slug) => ({ slug })) })).toEqual([{ slug: 'fine' }])

  // A raw double quote would end the CSS `url("…")` early, so it is expected back as `%22`.
  const hero = { image: { src: 'https://cdn.test/a".png' }, heading: '<b>Hello</b>' }
  const preview = { hero, page_style: { linkColor: 'url(https://evil.test)' }, primary_color: '#123456' }
  expect(cardLook({ slug: 'fine' }, preview)).toEqual({
    image: 'url("https://cdn.test/a%22.png")',
    accent: '#123456',
    headline: 'Hello',
  })
})
