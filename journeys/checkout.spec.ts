/*
 * Drives a tenant's checkout to the payment page and back, for services and for products. Tests
 * about services call hold before they open the checkout, while those about products fill the
 * basket through the shop's pages. sessionOf notes which payment is open, and statusOf later tells
 * which of them was paid, so that a second charge would come to light. The loop at the top repeats
 * the soundness check at two widths and in two languages.
 */
import { expect, test } from '@playwright/test'
import { copyTab, hold, SITE, sessionOf, statusOf, talk } from './basket'
import { expectSound } from './expectSound'

for (const [width, language] of [
  [360, 'en'],
  [1440, 'en'],
  [360, 'fa'],
] as const) {
  test(`the checkout of a service is sound at ${width} px in ${language}`, async ({ page }) => {
    await page.setViewportSize({ width, height: 800 })
    await page.addInitScript((chosen) => localStorage.setItem('korvanta_lang', chosen), language)
    await hold(page, 3)
    await page.goto(`${SITE}/checkout`)
    await expect(page.getByLabel('Your name')).toBeVisible()
    await expectSound(page)
    // expectSound judges the page as it stands, so what opens on top of the checkout needs a check
    // of its own, after its content is there.
    await page.getByRole('button', { name: 'Add-on(s)' }).click()
    await expect(page.getByRole('checkbox', { name: /Hot stones/ })).toBeVisible()
    await expectSound(page)
    await page.getByRole('button', { name: 'Done' }).click()
    // The pattern fixes only the end of the name, as other words may stand before "Log in".
    await page.getByRole('button', { name: /Log in$/ }).click()
    await expect(page.getByRole('dialog', { name: 'Client Login' })).toBeVisible()
    await expectSound(page)
  })

  test(`the shop is sound at ${width} px in ${language}`, async ({ page }) => {
    await page.setViewportSize({ width, height: 800 })
    await page.addInitScript((chosen) => localStorage.setItem('korvanta_lang', chosen), language)
    await page.goto(`${SITE}/products`)
    // The basket filled here serves the rest of the test: without a product in it there is no
    // quantity to show and no delivery to choose.
    await page.getByRole('button', { name: 'Add Everyday shampoo to the basket' }).click()
    await expectSound(page)
    await page.getByRole('link', { name: 'Details of Everyday shampoo' }).click()
    await expect(page.getByRole('heading', { level: 1, name: 'Everyday shampoo' })).toBeVisible()
    await expectSound(page)
    await page.getByRole('link', { name: 'Go to basket' }).click()
    await expect(page.getByLabel('Quantity of Everyday shampoo')).toBeVisible()
    await expectSound(page)
    await page.getByRole('button', { name: 'Proceed to checkout' }).click()
    // The address fields are awaited after the choice of shipping, so that the check covers the
    // longer form.
    await page.getByRole('combobox', { name: 'Delivery method' }).click()
    await page.getByRole('option', { name: 'Shipping' }).click()
    await expect(page.getByLabel('Address line 1')).toBeVisible()
    await expectSound(page)
  })
}

test('back from the payment page everything is there, and paying again charges once', async ({ page }) => {
  await hold(page, 4)
  await page.goto(`${SITE}/checkout`)
  await page.getByRole('button', { name: '15%' }).click()
  await page.getByLabel('Your name').fill('Hannah Weiss')
  await page.getByLabel('Your email').fill('hannah@clients.test')
  await page.getByRole('button', { name: 'Pay & Book' }).click()
  await expect(page.getByText('Due today')).toBeVisible()
  // sessionOf is read without waiting, so the payment page has to be there first; its "Due today"
  // proves that.
  const first = sessionOf(page)

  // The browser's own way back: the form must still hold what was typed, and the total what was
  // chosen.
  await page.goBack()
  await expect(page.getByLabel('Your email')).toHaveValue('hannah@clients.test')
  await expect(page.getByText(/^Total:/)).toContainText('CA$126.50')
  await page.getByRole('button', { name: 'Pay & Book' }).click()
  await expect(page.getByText('Due today')).toBeVisible()
  const second = sessionOf(page)
  // Paying again opens a new session, which leaves the first one behind unpaid.
  expect(second).not.toBe(first)
  // The payment page's own way back ends at the basket with a notice, not in the form, so the
  // checkout has to be entered once more.
  await page.getByRole('button', { name: /^Back to/ }).click()
  await expect(page.getByText('Checkout cancelled. Your items are still in the basket.')).toBeVisible()

  await page.getByRole('button', { name: 'Proceed to checkout' }).click()
  await page.getByRole('button', { name: 'Pay & Book' }).click()
  await expect(page.getByText('Due today')).toBeVisible()
  const third = sessionOf(page)
  await page.getByRole('button', { name: /^Pay CA/ }).click()
  await expect(page).toHaveURL(/\/checkout\/return$/)
  expect(await statusOf(page, third)).toMatchObject({ paid: true })
  // Three sessions were opened for one basket, and the two left behind must still be unpaid after
  // the third went through.
  for (const given of [first, second]) expect(await statusOf(page, given)).toMatchObject({ paid: false })
})

test('the way back from the payment page is lost, and nothing is charged twice', async ({ page }) => {
  await hold(page, 5)
  await page.goto(`${SITE}/checkout`)
  await page.getByLabel('Your name').fill('Hannah Weiss')
  await page.getByLabel('Your email').fill('hannah@clients.test')
  await page.getByRole('button', { name: 'Pay & Book' }).click()
  await expect(page.getByText('Due today')).toBeVisible()
  const session = sessionOf(page)
  // Cuts off the return to the site: the payment goes through, but the browser never brings the
  // news.
  await page.route('**/checkout/return**', (route) => route.abort())
  await page.getByRole('button', { name: /^Pay CA/ }).click()
  // No page arrives that could be waited for, so the session itself is asked until it counts as
  // paid.
  await expect.poll(async () => (await statusOf(page, session)).paid).toBe(true)
  // Must be lifted before the last step, which ends on the very address that is blocked.
  await page.unroute('**/checkout/return**')

  // The site's own pages forget that a checkout was started.
  await page.goto(SITE)
  // Waits until the home page is drawn, so that its scripts have run before the next address
  // replaces it.
  await expect(page.getByRole('heading', { level: 1 })).toBeVisible()
  await page.goto(`${SITE}/checkout`)
  await page.getByRole('button', { name: 'Pay & Book' }).click()
  // The press leads straight to the return page: the payment already made is found, and no button
  // of the payment page is needed.
  await expect(page).toHaveURL(/\/checkout\/return$/)
})

test('a product is bought by keyboard alone', async ({ page }) => {
  await page.goto(`${SITE}/products/8`)
  await page.getByLabel('Quantity').focus()
  // Enter in the quantity field has to add the product, without a way to the button.
  await page.keyboard.press('Enter')
  await expect(page.getByText('Harbour candle added to basket')).toBeVisible()
  await page.goto(`${SITE}/checkout`)
  await page.getByLabel('Your name').focus()
  await page.keyboard.type('Owen Price')
  // One Tab must lead from the name to the e-mail, or the address is typed into something else.
  await page.keyboard.press('Tab')
  await page.keyboard.type('owen@clients.test')
  const pay = page.getByRole('button', { name: 'Pay now' })
  // Looks before it presses: with the button two stops away, it presses Tab twice and stops at the
  // third look. After four presses it gives up, and Enter then misses the button, so the payment
  // page does not appear.
  for (let step = 0; step < 4 && !(await pay.evaluate((element) => element === document.activeElement)); step++)
    await page.keyboard.press('Tab')
  await page.keyboard.press('Enter')
  await expect(page.getByText('Due today')).toBeVisible()
  await expect(page.getByText('Harbour candle')).toBeVisible()
})

test('what one tab has booked is gone from its copy', async ({ page }) => {
  await hold(page, 2, talk)
  await page.goto(`${SITE}/checkout`)
  await page.getByLabel('Your name').fill('Leila Karimi')
  await page.getByLabel('Your email').fill('leila@clients.test')
  // The copy is made before the booking, while the basket is still full.
  const copy = await copyTab(page)
  // An enabled button shows that the copy has loaded its basket. Otherwise a cart empty from the
  // start could pass for one that was emptied.
  await expect(copy.getByRole('button', { name: 'Book', exact: true })).toBeEnabled()
  await page.getByRole('button', { name: 'Book', exact: true }).click()
  await expect(page.getByRole('heading', { name: 'Order confirmed' })).toBeVisible()
  // Nothing is done in the copy: it has to learn of the booking from the other tab by itself.
  await expect(copy.getByText('Your cart is empty.')).toBeVisible()
})
