/*
 * Checks that testimonial tiles come out the same from a list and from its JSON text, and that
 * nothing is drawn when no quote is left.
 */
import { screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderSection } from '@/testing/renderSection'

const testimonials = [
  { brand: 'Hair', badge: 'New', quote: '<p>Lovely &amp; warm</p>', author: 'Ada', role: 'Client' },
  { quote: 'Fine', author: 'Ben' },
  { quote: '<p></p>', author: 'Cleo' },
]

test.each([
  ['a list', testimonials],
  ['its JSON text', JSON.stringify(testimonials)],
])('tiles from %s show what has a quote', async (_, stored) => {
  await renderSection('testimonialTiles', { testimonials: stored })
  for (const text of ['Hair', 'New', '“Lovely & warm”', 'Ada', 'Client', '“Fine”', 'Ben'])
    expect(screen.getByText(text)).toBeVisible()
  expect(screen.queryByText('Cleo')).toBeNull()
})

test('without a quote there is not even a title', async () => {
  // The list is broken JSON, which has to read as empty and not fail.
  const { section } = await renderSection('testimonialTiles', { title: 'Voices', testimonials: '[{' })
  expect(section).toHaveTextContent(/^$/)
})
