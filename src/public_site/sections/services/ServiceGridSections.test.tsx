/*
 * Runs two kinds of service grid through their stored settings: one with typed offers and a
 * lightbox, and one that can fetch its rows. The first tests use the address and the dialog to
 * tell a click on a picture from one on the card's link.
 */
import { screen, waitFor } from '@testing-library/react'
import { afterEach, expect, test, vi } from 'vitest'
import { renderSection } from '@/testing/renderSection'

afterEach(() => void vi.unstubAllGlobals())

const items = [
  { name: 'Cut', image: '/cut.jpg', link: '/cut', price: '$68', bullets: ['Wash', null], chips: '["New"]' },
  { name: 'Words only', href: '/words' },
  { name: 'Colour', image: '/colour.jpg', imageAlt: 'Five strands of hair' },
]
const largePicture = () => screen.getByRole('dialog').querySelector('img')

test('a click on a picture shows it large, one on the text follows the link', async () => {
  const { user } = await renderSection('serviceGrid', { items })
  await user.click(screen.getByRole('button', { name: 'Enlarge the picture of Cut' }))
  await screen.findByRole('dialog')
  expect(largePicture()).toHaveAttribute('alt', 'Cut')
  // The lightbox counts only offers with a picture, here two, so going back from the first wraps
  // round to 'Colour' and passes over 'Words only'.
  await user.click(screen.getByRole('button', { name: 'Previous' }))
  expect(largePicture()).toHaveAttribute('alt', 'Five strands of hair')

  // A click beside the picture must leave the dialog open; Escape closes it.
  await user.click(document.querySelector('.MuiDialog-container') as Element)
  expect(screen.getByRole('dialog')).toBeInTheDocument()
  await user.keyboard('{Escape}')
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull())
  // The address has not changed, so opening the picture did not also follow the card's link.
  expect(screen.getByTestId('address')).toHaveTextContent('/sunrise-studio')

  await user.click(screen.getByRole('link', { name: 'Cut' }))
  expect(screen.getByTestId('address')).toHaveTextContent(/^\/cut$/)
})

test('without a lightbox the pictures are no buttons', async () => {
  await renderSection('serviceGrid', { items, lightboxEnabled: false })
  expect(screen.queryByRole('button')).toBeNull()
  // 'Cut' has a link and 'Words only' an href, while 'Colour' has neither.
  expect(screen.getAllByRole('link')).toHaveLength(2)
})

test.each([
  [{ url: '/public/{{slug}}/offers', pick: 'items' }, ['Fetched']],
  ['{"url":"/public/{{slug}}/offers"}', ['Typed']],
  [undefined, ['Typed']],
])('a grid with the data source %j shows %j', async (dataSource, expected) => {
  // The null beside the fetched row must not become a card. Without a pick the answer is no list,
  // and the typed items stay.
  const answer = vi.fn(async () => Response.json({ items: [{ title: 'Fetched', price: 95 }, null] }))
  vi.stubGlobal('fetch', answer)
  await renderSection('serviceGridSmart', { dataSource, items: [{ name: 'Typed' }] })
  await waitFor(() => expect(answer).toHaveBeenCalledTimes(dataSource ? 1 : 0))
  await waitFor(() => expect(screen.getAllByRole('heading').map(({ textContent }) => textContent)).toEqual(expected))
})
