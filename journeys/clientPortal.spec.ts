/*
 * Goes through a signed-in client's dashboard and portal: their look at two widths and in two
 * languages, the keyboard, tabs that open beside the page, and a very long list. Most tests call
 * enterAsClient before their first goto, because it prepares the session for pages opened later;
 * the one on the tenant's own domain fills in the login form instead. The expected texts, such as
 * order SUN-1011 or the next booking with Elias Berg, have to be in the sandbox's data.
 */
import { expect, type Page, test } from '@playwright/test'
import { enterAsClient } from './enterAsClient'
import { expectSound } from './expectSound'

const DASHBOARD = '/dashboard?site=sunrise-studio'
/**
 * A base at port 4173 and the path "/" give the tenant's host at port 4173 with that path. Without
 * a baseURL, new URL throws.
 */
const ownDomain = (baseURL: string | undefined, path: string) =>
  `http://sunrise-studio.test:${new URL(baseURL ?? '').port}${path}`

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).click()
/**
 * Looks inside the dialog, so that a button of the same name elsewhere on the page is not pressed.
 */
const close = (page: Page) => page.getByRole('dialog').getByRole('button', { name: 'Close' }).click()

for (const [width, language] of [
  [360, 'en'],
  [1440, 'en'],
  [360, 'fa'],
] as const)
  test(`every page of a client is sound at ${width} px in ${language}`, async ({ page }) => {
    // Triples the time limit, as one test visits more than a dozen views and examines them in
    // turn.
    test.slow()
    await page.setViewportSize({ width, height: 800 })
    await page.addInitScript((chosen) => localStorage.setItem('korvanta_lang', chosen), language)
    await enterAsClient(page)
    await page.goto(DASHBOARD)
    await page.getByRole('button', { name: 'View Details' }).click()
    await expect(page.getByRole('link', { name: 'Book Again' })).toBeVisible()
    await expectSound(page)
    await close(page)
    // The page is examined again once the dialog is gone, in case closing it left something
    // behind.
    await expectSound(page)

    await tab(page, 'Bookings')
    await page
      .getByRole('button', { name: /^View booking/ })
      .first()
      .click()
    await expect(page.getByText('Amount due:')).toBeVisible()
    await expectSound(page)
    await close(page)
    await page.getByRole('tab', { name: 'Orders' }).click()
    // The order looked for stands on the second page of the list.
    await page.getByRole('button', { name: 'Go to next page' }).click()
    await page.getByRole('button', { name: 'View order SUN-1011' }).click()
    await expect(page.getByText('PRIYA-7F2K-99')).toBeVisible()
    await expectSound(page)
    await close(page)
    await expectSound(page)

    // Each view is paired with a text of its content. Waiting for it keeps the check from passing
    // on a page that is still loading.
    for (const [name, content] of [
      ['Packages', 'In Use'],
      ['Notifications', 'Your slow massage'],
      ['Profile', 'My Profile'],
    ] as const) {
      await tab(page, name)
      await expect(page.getByText(content).first()).toBeVisible()
      await expectSound(page)
    }
    for (const [path, content] of [
      ['/client/bookings', 'Slow massage'],
      ['/client/payments', 'Exp: 3'],
      ['/client/packages', 'In Use'],
      ['/client/profile', 'Save Changes'],
      ['/client/reviews', 'Previous Reviews'],
      ['/client/support', 'Popular help articles'],
      ['/sunrise-studio/reviews', 'Submit review'],
    ] as const) {
      // On the shared host the query names the tenant.
      await page.goto(`${path}?site=sunrise-studio`)
      await expect(page.getByText(content).first()).toBeVisible()
      await expectSound(page)
    }
  })

test('a client signs in on the tenant’s own domain and finds the next booking there', async ({ page, baseURL }) => {
  await page.goto(ownDomain(baseURL, '/client/bookings'))
  await page.getByRole('textbox', { name: 'Email' }).fill('client@demo.test')
  // With || an empty variable also falls back to the default, which ?? would not do.
  await page.getByRole('textbox', { name: 'Password' }).fill(process.env.SANDBOX_PASSWORD || 'demo-password')
  await page.getByRole('button', { name: 'Login', exact: true }).click()
  // After the login the client must land on the page first asked for, still on the tenant's
  // domain.
  await expect(page).toHaveURL(ownDomain(baseURL, '/client/bookings'))
  await expect(page.getByRole('cell', { name: 'Slow massage' }).first()).toBeVisible()

  await page.goto(ownDomain(baseURL, '/'))
  await page.getByRole('link', { name: 'My Bookings' }).first().click()
  await expect(page.getByText('With: Elias Berg')).toBeVisible()
  await tab(page, 'Logout')
  await expect(page.getByRole('textbox', { name: 'Password' })).toBeVisible()
})

test('by keyboard to a booking and back', async ({ page }) => {
  await enterAsClient(page)
  await page.goto(DASHBOARD)
  await page.getByRole('tab', { name: 'Overview' }).focus()
  // One step to the right of Overview has to be the tab with the bookings; otherwise the button
  // awaited next does not exist.
  await page.keyboard.press('ArrowRight')
  await page.keyboard.press('Enter')
  const view = page.getByRole('button', { name: /^View booking/ }).first()
  await view.focus()
  await page.keyboard.press('Enter')
  await expect(page.getByRole('dialog', { name: 'Booking Details' })).toBeVisible()
  await page.keyboard.press('Escape')
  // Focus must return to the button that opened the dialog, so that a keyboard user goes on from
  // the same place.
  await expect(view).toBeFocused()
})

test('a download and the page for a new card open in tabs of their own', async ({ page, context }) => {
  await enterAsClient(page)
  await page.goto(`${DASHBOARD}#bookings`)
  await page.getByRole('tab', { name: 'Orders' }).click()
  await page.getByRole('button', { name: 'Go to next page' }).click()
  await page.getByRole('button', { name: 'View order SUN-1011' }).click()
  // Listening starts before the click: a tab that opened earlier than the listener would be
  // missed, and the wait would run out.
  const [download] = await Promise.all([
    context.waitForEvent('page'),
    page.getByRole('button', { name: 'Open / Download' }).first().click(),
  ])
  await expect(download.getByText('Here your download would begin.')).toBeVisible()
  // The new tab gets neither a handle on the page that opened it nor its address.
  expect(await download.evaluate(() => [window.opener, document.referrer])).toEqual([null, ''])
  await download.close()

  await page.goto('/client/payments?site=sunrise-studio')
  const cards = page.getByRole('button', { name: /^Remove the card/ })
  // count does not wait, so the first card has to be there before; a list still loading would
  // count as 0.
  await expect(cards.first()).toBeVisible()
  const before = await cards.count()
  const [provider] = await Promise.all([
    context.waitForEvent('page'),
    page.getByRole('button', { name: 'Add Card (Secure via Stripe)' }).click(),
  ])
  await provider.getByRole('button', { name: 'Save card' }).click()
  // The return to the portal shows that the provider is done; closing the tab sooner could cut the
  // saving short.
  await provider.waitForURL(/client\/payments/)
  await provider.close()
  // Sent by hand to tell the first tab that the client is back. It must then show the new card
  // without a reload.
  await page.evaluate(() => window.dispatchEvent(new Event('focus')))
  await expect(cards).toHaveCount(before + 1)
})

test('of 2,000 bookings only those near the window are drawn', async ({ page }) => {
  await enterAsClient(page, 'regular@demo.test')
  await page.goto('/client/bookings?site=sunrise-studio')
  const rows = page.getByRole('button', { name: /^View booking/ })
  await expect(rows.first()).toBeVisible()
  // Seen from 1 January 2030, 2,030 days back is 11 June 2024, so the last row would have to name
  // 2024.
  const firstVisit = new Date(Date.now() - 2030 * 24 * 60 * 60 * 1000)
  const latest = await rows.first().getAttribute('aria-label')

  // One press of End may not reach the oldest booking, so it is pressed again until the last row
  // shows that year. The short timeout makes the next press come soon.
  await expect(async () => {
    await page.keyboard.press('End')
    await expect(page.getByRole('row').last()).toContainText(String(firstVisit.getFullYear()), { timeout: 500 })
  }).toPass()
  // Counts the rows in the document, not those in sight: far fewer than the 2,000 bookings may
  // exist at once.
  expect(await rows.count()).toBeLessThan(300)
  // The newest row may have been taken out on the way down, so it is found again by the label
  // noted before.
  await expect(async () => {
    await page.keyboard.press('Home')
    await expect(page.getByRole('button', { name: latest ?? '' })).toBeInViewport({ timeout: 500 })
  }).toPass()
})
