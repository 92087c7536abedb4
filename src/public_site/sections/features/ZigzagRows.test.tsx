/*
 * Renders the zigzag sections by type name and checks what appears, under which name and on which
 * side.
 */
import { screen } from '@testing-library/react'
import { describe, expect, test } from 'vitest'
import { renderSection } from '@/testing/renderSection'

describe.each(['featureZigzag', 'featureZigzagModern'])('%s', (type) => {
  test('shows nothing without words and rows', async () => {
    // Markup without words must count as empty, and the rows arrive as JSON text here.
    const { section } = await renderSection(type, { title: '<p></p>', items: '[]' })
    expect(section).toHaveTextContent('')
    expect(section.querySelector('.MuiContainer-root .MuiContainer-root')).toBeNull()
  })

  test('shows rows without a heading, with plain button labels and named pictures', async () => {
    // The null entry must vanish without a trace, and the last row must keep its title though it
    // has no picture.
    const items = [
      { title: 'Row', ctaText: '<b>Read</b><br>on', ctaLink: '/more', image: '/a.jpg', imageAlt: 'A room' },
      null,
      { title: 'No picture', align: 'right' },
    ]
    await renderSection(type, { items: JSON.stringify(items) })
    expect(screen.getAllByRole('heading').map(({ textContent }) => textContent)).toEqual(['Row', 'No picture'])
    expect(screen.getByRole('link', { name: 'Read on' })).toHaveAttribute('href', '/more')
    expect(screen.getByRole('img', { name: 'A room' })).toBeInTheDocument()
  })
})

test('only rows whose text goes "right" change sides', async () => {
  // The match is exact, so a capital letter or a missing value leaves the text on the left. Sides
  // are read from class names, which only `featureZigzag` sets.
  const items = ['right', 'Right', undefined].map((align) => ({ title: 'Row', align }))
  const { section } = await renderSection('featureZigzag', { items })
  const rows = [...section.querySelectorAll('.zig-row')]
  expect(rows.map((row) => row.classList.contains('right'))).toEqual([true, false, false])
})
