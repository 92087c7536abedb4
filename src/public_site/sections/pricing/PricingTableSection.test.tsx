/*
 * Renders the pricing section with the same three plans in its different layouts and checks what a
 * visitor gets: cards, buttons, features and links. A second test checks where the side picture
 * stands relative to the plans.
 */
import { screen, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderSection } from '@/testing/renderSection'

/**
 * The plans differ on purpose: features stored as JSON text, a button without a link, and a plan
 * with nothing but a name, which must get no button.
 */
const plans = [
  { name: 'Small', price: '$9', features: '["One","Two","Three"]', ctaText: 'Take it', ctaLink: '/small' },
  { name: 'Large', price: '$19', ribbon: 'Favourite', featured: true, ctaText: 'Take it' },
  { name: 'Silent' },
]
const filled = () =>
  screen.getAllByRole('link', { name: 'Take it' }).map((link) => link.classList.contains('MuiButton-contained'))

// "Logo-Cards" shows that case does not matter, and 3 that a layout which is not text falls back
// to the grid. The last column tells which of the two buttons are filled.
test.each([
  ['Logo-Cards', {}, '.pricing-logo-card', [true, true]],
  ['frost-grid', {}, '.pricing-frost .plan', [false, true]],
  ['frost-grid', { ctaStyle: 'pill' }, '.pricing-frost .plan', [true, true]],
  [3, {}, 'h3', [false, true]],
])('the layout %s with %j draws the plans its way', async (layout, settings, plan, buttons) => {
  const { section } = await renderSection('pricingTable', { title: 'Prices', plans, layout, ...settings })
  expect(section.querySelectorAll(plan)).toHaveLength(3)
  expect(filled()).toEqual(buttons)
  expect(within(section).getAllByRole('listitem')).toHaveLength(3)
  expect(screen.getByText('Favourite')).toBeVisible()
  // "Large" has a button text but no link, hence "#".
  expect(screen.getAllByRole('link').map((link) => link.getAttribute('href'))).toEqual(['/small', '#'])
})

test.each([
  ['LEFT', true],
  ['anywhere', false],
])('a side picture on the side %s comes first: %s', async (sideImagePosition, comesFirst) => {
  const { section } = await renderSection('pricingTable', {
    plans,
    layout: 'frost-grid',
    sideImage: '/side.png',
    sideImageAlt: 'Our room',
    sideImagePosition,
  })
  const side = screen.getByRole('img', { name: 'Our room' })
  const list = section.querySelector('.pricing-frost') as Element
  // The bit is set when the list comes after the picture in the document.
  expect(Boolean(side.compareDocumentPosition(list) & Node.DOCUMENT_POSITION_FOLLOWING)).toBe(comesFirst)
})
