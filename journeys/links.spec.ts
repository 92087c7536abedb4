/*
 * Walks through the links that guests get by mail: paying for an appointment, leaving a tip and
 * writing a review. Each test takes its link from the outbox with mailedLink, has openSound check
 * the page in two languages and two widths, and then does what the link is for. Opening the link
 * again shows what is left to do: the payment and the tip are finished, while the review can be
 * written anew.
 */
import { type APIRequestContext, expect, type Page, test } from '@playwright/test'
import { expectSound } from './expectSound'

// Pages for programs have no card form.
test.use({
  userAgent: 'Mozilla/5.0 (X11; Linux x86_64) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/140.0 Safari/537.36',
})

/** A link that a guest got by e-mail. */
async function mailedLink(request: APIRequestContext, label: string): Promise<string> {
  const answer = await request.get(`${process.env.SANDBOX_URL}/outbox.json`)
  const mails = (await answer.json()) as { to: string; links: { label: string; href: string }[] }[]
  // Only mails to guest addresses count, and the first link with the wanted label is taken. Mails
  // to other addresses in the same outbox are passed over.
  const links = mails.filter(({ to }) => to.endsWith('@clients.test')).flatMap((mail) => mail.links)
  return links.find((link) => link.label === label)?.href ?? ''
}

/** Opens the link from right to left and from left to right, small and large. */
async function openSound(page: Page, link: string, button: string) {
  // Storage belongs to a site, so the page has to be open before the language can be written.
  await page.goto(link)
  for (const language of ['fa', 'en']) {
    await page.evaluate((chosen) => localStorage.setItem('korvanta_lang', chosen), language)
    // The stored language is applied by loading the page again. The loops end with English and the
    // wide window, and the tests carry on in that state.
    await page.reload()
    for (const width of [360, 1440]) {
      await page.setViewportSize({ width, height: 800 })
      await expect(page.getByRole('button', { name: button })).toBeVisible()
      await expectSound(page)
    }
  }
}

test('an appointment is paid by its link, over the page of a bank, and only once', async ({ page, request }) => {
  const link = await mailedLink(request, 'Pay now')
  await openSound(page, link, 'Pay now')
  // The refusal comes first and must leave the appointment payable, because the second round pays
  // on the same page without opening the link again.
  for (const [answer, outcome] of [
    ['Refuse', 'Your card was not charged.'],
    [/^Confirm/, 'Payment received.'],
  ] as const) {
    await page.getByRole('button', { name: 'Asks your bank' }).click()
    await page.getByRole('button', { name: 'Pay now' }).click()
    await page.getByRole('button', { name: answer }).click()
    await expect(page.getByText(outcome)).toBeVisible()
    // The way over the bank has to end on the very address it started from.
    expect(page.url()).toBe(link)
  }
  await expectSound(page)
  await page.goto(link)
  await expect(page.getByText('Payment received.')).toBeVisible()
  // Counted after the outcome is visible; on a page still loading, zero buttons would prove
  // nothing.
  await expect(page.getByRole('button', { name: 'Pay now' })).toHaveCount(0)
})

test('a tip is paid by its link, with the keyboard alone, and only once', async ({ page, request }) => {
  const link = await mailedLink(request, 'Leave a tip')
  await openSound(page, link, 'Continue to Payment')
  await page.getByRole('button', { name: '$5.00' }).focus()
  // Enter picks the amount, three tabs lead to the button that continues, and Enter presses it.
  // The number of tabs is part of the check: another control in between breaks it.
  for (const key of ['Enter', 'Tab', 'Tab', 'Tab', 'Enter']) await page.keyboard.press(key)
  await expect(page.getByText('$5.00')).toBeVisible()
  await page.getByLabel('Card number').focus()
  // Typed where the focus is, with one Tab after each text, so the three card fields have to
  // follow one another directly.
  for (const text of ['4242424242424242', '1240', '123']) {
    await page.keyboard.type(text)
    await page.keyboard.press('Tab')
  }
  await expectSound(page)
  for (const key of ['Tab', 'Tab', 'Tab', 'Enter']) await page.keyboard.press(key)
  await expect(page.getByText('Thanks! Your tip was recorded.')).toBeVisible()
  await expectSound(page)
  await page.goto(link)
  await expect(page.getByText('You have already left a tip for this visit.')).toBeVisible()
  await expect(page.getByRole('button', { name: 'Continue to Payment' })).toHaveCount(0)
})

test('a visit is reviewed by its link, and the review can be changed', async ({ page, request }) => {
  const link = await mailedLink(request, 'Leave a review')
  await openSound(page, link, 'Submit review')
  // The second round gives other stars through the same link, which must be accepted like the
  // first.
  for (const stars of ['4 Stars', '3 Stars']) {
    await page.goto(link)
    const star = page.locator('label', { hasText: stars })
    await star.click()
    await star.click()
    await expect(page.getByRole('radio', { name: stars }), 'a second click keeps the stars').toBeChecked()
    await page.getByLabel('Comment (optional)').fill('Would come again.')
    await page.getByRole('button', { name: 'Submit review' }).click()
    await expect(page.getByText('Thanks! Your review was submitted.')).toBeVisible()
  }
  await expectSound(page)
})
