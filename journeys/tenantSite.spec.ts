/*
 * Opens the public sites of two demo tenants as a visitor, without signing in. A table of page
 * names yields one soundness test for each page, and single journeys cover section links, the
 * chat, the menu and embedding. Sections arrive after the page itself, so the tests wait for them
 * or use checks that retry.
 */
import { expect, test } from '@playwright/test'
import { expectSound } from './expectSound'

const sites = {
  'sunrise-studio': 'home about team gallery reviews blog contact policies all-sections',
  'nightjar-barbers': 'home story prices contact',
}

// Nine pages of the first site and four of the second make 13 tests, each named after its page so
// that a failure tells which one it was.
for (const [site, pages] of Object.entries(sites))
  for (const name of pages.split(' '))
    test(`${name} of ${site} is sound on a phone and on a desktop`, async ({ page }) => {
      for (const width of [360, 1440]) {
        // The width is set before the page loads, so each width gets a load of its own rather than
        // a resize.
        await page.setViewportSize({ width, height: 900 })
        await page.goto(`/${site}?page=${name}`)
        // Waits until the sections are in; checked earlier, the page would be judged half empty.
        await page.locator('main .page-scope[aria-busy=false]').first().waitFor()
        await expectSound(page)
      }
    })

test('a link to a section leads there, although the page gets its sections later', async ({ page }) => {
  await page.goto('/sunrise-studio#faq')
  await expect(page.getByRole('heading', { name: 'Good to know' })).toBeInViewport()
})

test('the chat assistant answers on a phone, by keyboard alone', async ({ page }) => {
  await page.setViewportSize({ width: 360, height: 700 })
  await page.goto('/sunrise-studio')
  const launcher = page.getByRole('button', { name: 'Chat with us' })
  await launcher.press('Enter')
  const panel = page.getByRole('dialog', { name: 'Sunrise front desk' })
  await panel.getByRole('textbox').fill('Can I bring my dogs?')
  await panel.getByRole('textbox').press('Enter')
  await expect(panel.getByRole('log')).toContainText('small ones are welcome in the salon')
  await expectSound(page)
  await page.keyboard.press('Escape')
  // Closing the panel must give the focus back to its launcher, or a keyboard user would lose
  // their place.
  await expect(launcher).toBeFocused()
})

test('the menu leads to booking', async ({ page }) => {
  await page.goto('/sunrise-studio')
  await page.getByRole('banner').getByRole('link', { name: 'Services' }).click()
  await expect(page.getByRole('heading', { name: 'Available Services' })).toBeVisible()
})

test('an embedded page takes a color by its name', async ({ page }) => {
  await page.goto('/login?embed=1&primary=red')
  await expect(page.getByRole('button', { name: 'Sign In' })).toBeVisible()
  await page.goto('/sunrise-studio?embed=1&primary=red')
  await page.locator('main .page-scope').first().waitFor()
  // An unregistered custom property keeps the text it was given, so the page itself must turn
  // 'red' into '#ff0000'.
  await expect(page.locator('html')).toHaveCSS('--korv-primary', '#ff0000')
})
