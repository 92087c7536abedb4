import { expect, type Page, test } from '@playwright/test'
import { enterAsClient } from './enterAsClient'
import { expectSound } from './expectSound'

const DASHBOARD = '/dashboard?site=sunrise-studio'
const ownDomain = (baseURL: string | undefined, path: string) =>
  `http://sunrise-studio.test:${new URL(baseURL ?? '').port}${path}`

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).click()
const close = (page: Page) => page.getByRole('dialog').getByRole('button', { name: 'Close' }).click()

for (const [width, language] of [
  [360, 'en'],
  [1440, 'en'],
  [360, 'fa'],
] as const)
  test(`every page of a client is sound at ${width} px in ${language}`, async ({ page }) => {
    test.slow()
    await page.setViewportSize({ width, height: 800 })
    await page.addInitScript((chosen) => localStorage.setItem('korvanta_lang', chosen), language)
    await enterAsClient(page)
    await page.goto(DASHBOARD)
    await page.getByRole('button', { name: 'View Details' }).click()
    await expect(page.getByRole('link', { name: 'Book Again' })).toBeVisible()
    await expectSound(page)
    await close(page)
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
    await page.getByRole('button', { name: 'Go to next page' }).click()
    await page.getByRole('button', { name: 'View order SUN-1011' }).click()
    await expect(page.getByText('PRIYA-7F2K-99')).toBeVisible()
    await expectSound(page)
    await close(page)
    await expectSound(page)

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
      await page.goto(`${path}?site=sunrise-studio`)
      await expect(page.getByText(content).first()).toBeVisible()
      await expectSound(page)
    }
  })

test('a client signs in on the tenant’s own domain and finds the next booking there', async ({ page, baseURL }) => {
  await page.goto(ownDomain(baseURL, '/client/bookings'))
  await page.getByRole('textbox', { name: 'Email' }).fill('client@demo.test')
  await page.getByRole('textbox', { name: 'Password' }).fill(process.env.SANDBOX_PASSWORD || 'demo-password')
  await page.getByRole('button', { name: 'Login', exact: true }).click()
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
  await page.keyboard.press('ArrowRight')
  await page.keyboard.press('Enter')
  const view = page.getByRole('button', { name: /^View booking/ }).first()
  await view.focus()
  await page.keyboard.press('Enter')
  await expect(page.getByRole('dialog', { name: 'Booking Details' })).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(view).toBeFocused()
})

test('a download and the page for a new card open in tabs of their own', async ({ page, context }) => {
  await enterAsClient(page)
  await page.goto(`${DASHBOARD}#bookings`)
  await page.getByRole('tab', { name: 'Orders' }).click()
  await page.getByRole('button', { name: 'Go to next page' }).click()
  await page.getByRole('button', { name: 'View order SUN-1011' }).click()
  const [download] = await Promise.all([
    context.waitForEvent('page'),
    page.getByRole('button', { name: 'Open / Download' }).first().click(),
  ])
  await expect(download.getByText('Here your download would begin.')).toBeVisible()
  expect(await download.evaluate(() => [window.opener, document.referrer])).toEqual([null, ''])
  await download.close()

  await page.goto('/client/payments?site=sunrise-studio')
  const cards = page.getByRole('button', { name: /^Remove the card/ })
  await expect(cards.first()).toBeVisible()
  const before = await cards.count()
  const [provider] = await Promise.all([
    context.waitForEvent('page'),
    page.getByRole('button', { name: 'Add Card (Secure via Stripe)' }).click(),
  ])
  await provider.getByRole('button', { name: 'Save card' }).click()
  await provider.waitForURL(/checkout\/return/)
  await provider.close()
  await page.evaluate(() => window.dispatchEvent(new Event('focus')))
  await expect(cards).toHaveCount(before + 1)
})

test('2,000 bookings scroll smoothly', async ({ page }) => {
  await enterAsClient(page, 'regular@demo.test')
  await page.goto('/client/bookings?site=sunrise-studio')
  await expect(page.getByRole('button', { name: /^View booking/ }).first()).toBeVisible()
  const frames = await page.evaluate(async () => {
    const times: number[] = []
    let last = performance.now()
    while (window.scrollY + window.innerHeight < document.documentElement.scrollHeight - 2 && times.length < 600) {
      window.scrollBy(0, 400)
      await new Promise(requestAnimationFrame)
      const now = performance.now()
      times.push(now - last)
      last = now
    }
    return times.sort((a, b) => a - b)
  })
  const share = (part: number) => Math.round(frames[Math.floor(frames.length * part)] ?? 0)
  console.log(`${frames.length} frames: half within ${share(0.5)} ms, 95 % within ${share(0.95)} ms`)
  expect(share(0.5)).toBeLessThan(34)
  await expect(page.getByRole('button', { name: /^View booking/ }).last()).toBeInViewport({ ratio: 0.1 })
})
