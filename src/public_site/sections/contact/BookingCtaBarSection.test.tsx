/*
 * Checks how the layout of the bar follows its alignment, and what it shows and links to without
 * settings.
 */
import { screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderSection } from '@/testing/renderSection'

// In the last case the text says center and the setting says RIGHT: the setting wins, whatever its
// letter case.
test.each([
  [{}, 'row'],
  [{ text: '<p style="text-align: center">Book!</p>' }, 'column'],
  [{ text: '<p style="text-align: center">Book!</p>', titleAlign: 'RIGHT' }, 'row-reverse'],
])('the bar with %j is laid out as a %s', async (settings, flexDirection) => {
  const { section } = await renderSection('bookingCtaBar', settings)
  expect(section.querySelector('.booking-cta-card')).toHaveStyle({ flexDirection })
})

test('without settings it leads to the services of the site', async () => {
  await renderSection('bookingCtaBar')
  expect(screen.getByText('Ready to book?')).toBeVisible()
  expect(screen.getByRole('link', { name: 'See availability' })).toHaveAttribute('href', '/sunrise-studio/services')
})
