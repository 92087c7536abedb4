/*
 * Checks that the stored title color is used only when followSiteTheme is exactly false; null
 * counts as following the site.
 */
import { screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderSection } from '@/testing/renderSection'

test.each([
  [false, true],
  [true, false],
  [null, false],
])('with followSiteTheme %s, the title has its own colour: %s', async (followSiteTheme, isOwn) => {
  await renderSection('stats', { title: 'Figures', titleColor: 'rgb(1, 2, 3)', followSiteTheme })
  expect(getComputedStyle(screen.getByRole('heading')).color === 'rgb(1, 2, 3)').toBe(isOwn)
})
