/*
 * Takes a client from a service page through payment to the confirmation, and by the links in the
 * mails on to a new time and a cancellation. chooseTime comes first, as it leaves the page on the
 * review from which checkOut continues. The mail sent to the address typed there supplies both the
 * links to follow and the text that expectSameTime holds against the page. Tests that book build
 * this address from the current time, so mails of earlier runs stay out of the way; the soundness
 * test at the end reads a demo client's mail instead.
 */
import { expect, type Page, test } from '@playwright/test'
import { expectSound } from './expectSound'
import { type Mail, mailsTo } from './mailsTo'

/**
 * Takes the first mail whose subject contains the words, so it is the newest only while mailsTo
 * lists the newest first. It asks once and does not poll: callers wait for the confirmation on the
 * page before they come here.
 */
async function newestMail(page: Page, to: string, subject: string): Promise<Mail> {
  const mail = (await mailsTo(page, to)).find((one) => one.subject.includes(subject))
  expect(mail, `a mail about ${subject}`).toBeTruthy()
  return mail as Mail
}

/**
 * The label must match in full. A missing one gives an empty string instead of an error, so the
 * failure shows where the address is used.
 */
const linkOf = (mail: Mail, label: string) => mail.links.find((link) => link.label === label)?.href ?? ''

/** The e-mail and the page tell the same day, time and zone, each in its own way of writing. */
async function expectSameTime(page: Page, { text }: Mail) {
  // From "10 March 2030, 2:30 PM (America/Toronto)" this takes 10, Mar, 2:30, P and the zone. A
  // text of another form leaves them undefined, and the search below then fails for want of the
  // word "undefined".
  const [, day, month, time, half, zone] = text.match(/(\d+) (\w{3})\w* \d+, ([\d:]+) (.)M \((.+)\)/) ?? []
  // With the values above this finds "Mar 10, 2030 • 2:30 p.m. (America/Toronto)". The year may be
  // any four digits, so it is not compared.
  const shown = new RegExp(`${month} ${day}, \\d{4} [-•] ${time} ${half}\\.?m\\.?\\s*\\(${zone}\\)`, 'i')
  await expect(page.getByRole('main')).toContainText(shown)
}

/** From a service's page to the review of a free time weeks ahead. */
async function chooseTime(page: Page, service: string) {
  await page.goto(service)
  await page.getByRole('button', { name: 'Check Availability' }).click()
  await page.getByRole('button', { name: 'Next month' }).click()
  // On 5 March this picks the last free day of April. Days without free times have another name
  // and are passed over.
  await page
    .getByRole('gridcell', { name: /times available/ })
    .last()
    .click()
  // The pattern has no end, so a name that goes on after "9:30 a.m." fits too.
  await page
    .getByRole('button', { name: /^\d+:\d\d [ap]\.m\./ })
    .first()
    .click()
  await expect(page.getByRole('heading', { name: 'Review Your Booking' })).toBeVisible()
}

async function checkOut(page: Page, email: string, submit: string) {
  await page.getByRole('button', { name: 'Confirm & Continue' }).click()
  await page.getByLabel('Your name').fill('Ines Duarte')
  await page.getByLabel('Your email').fill(email)
  // Without exact, "Book" would also fit "Pay & Book", since Playwright accepts a part of a name.
  await page.getByRole('button', { name: submit, exact: true }).click()
}

test('from a service through the payment page to its confirmation, another time, and the end of it', async ({
  page,
}) => {
  const email = `ines-${Date.now()}@journeys.test`
  await chooseTime(page, '/sunrise-studio/services/8')
  await checkOut(page, email, 'Pay & Book')
  // This payment is confirmed after the client has returned, so the waiting heading has to come
  // first and the final one gets 20 seconds to replace it.
  await page.getByRole('button', { name: 'Pay, confirmed late' }).click()
  await expect(page.getByRole('heading', { name: 'Confirming your payment' })).toBeVisible()
  await expect(page.getByRole('heading', { name: 'Order confirmed' })).toBeVisible({ timeout: 20_000 })
  await expect(page.getByText('Daylight facial with Amira Haddad')).toBeVisible()
  const booked = await newestMail(page, email, 'your booking')
  await expectSameTime(page, booked)
  // After a reload the page has to find the booking again without what it held in memory.
  await page.reload()
  await expectSameTime(page, booked)

  await page.goto(linkOf(booked, 'Choose another time'))
  await expectSameTime(page, booked)
  // The booking took the first time of its day, so the last one here moves it wherever more than
  // one is on offer.
  const times = page.getByRole('button', { name: /^\d\d?:\d\d [ap]\.m\.$/ })
  await times.last().press('Enter')
  await page.getByRole('button', { name: 'Confirm new slot' }).press('Enter')
  await expect(page.getByRole('heading', { name: 'Booking Confirmed' })).toBeVisible()
  const moved = await newestMail(page, email, 'your new time')
  expect(moved.text).not.toBe(booked.text)
  await expectSameTime(page, moved)

  await page.goto(linkOf(moved, 'Cancel'))
  await expectSameTime(page, moved)
  await page.getByRole('button', { name: 'Cancel Now' }).press('Enter')
  await expect(page.getByText('Booking cancelled successfully.')).toBeVisible()
  // The link from the first mail still leads to the booking after its move, and has to report the
  // cancellation made through the second mail.
  await page.goto(linkOf(booked, 'Cancel'))
  await expect(page.getByText('This booking has already been cancelled.')).toBeVisible()
})

test('a business that takes no online payment writes its own time to clients in another zone', async ({ page }) => {
  const email = `ines-${Date.now()}@journeys.test`
  await chooseTime(page, '/nightjar-barbers/services/15')
  await expect(page.getByText('Times are shown in America/Vancouver')).toBeVisible()
  await checkOut(page, email, 'Book')
  await expect(page.getByRole('heading', { name: 'Booking Confirmed' })).toBeVisible()
  await expect(page.getByText('No online payment was collected. Please pay at the appointment.')).toBeVisible()
  await expectSameTime(page, await newestMail(page, email, 'your booking'))
  await page.getByRole('link', { name: 'Cancel' }).click()
  await page.getByRole('button', { name: 'Cancel Now' }).click()
  await expect(page.getByText('Booking cancelled successfully.')).toBeVisible()
})

test("on the tenant's own domain the whole road stays there", async ({ page, baseURL }) => {
  // The tenant's host is reached at the test server's port. Without a baseURL, new URL throws
  // here.
  const home = `http://sunrise-studio.test:${new URL(baseURL ?? '').port}`
  const email = `ines-${Date.now()}@journeys.test`
  await chooseTime(page, `${home}/services/10`)
  await checkOut(page, email, 'Pay & Book')
  await page.getByRole('button', { name: /^Pay CA/ }).click()
  await expect(page.getByRole('heading', { name: 'Order confirmed' })).toBeVisible()
  // A string is compared with the whole address, so another host or a leftover query fails.
  await expect(page).toHaveURL(`${home}/checkout/return`)

  const booked = await newestMail(page, email, 'your booking')
  const { search, pathname } = new URL(linkOf(booked, 'See your booking'))
  // The tenant's name leads the path in the mail but not on its own domain:
  // "/sunrise-studio/x?y=1" becomes "/x?y=1" there. The query has to come along.
  await page.goto(`${home}${pathname.replace('/sunrise-studio', '')}${search}`)
  await expectSameTime(page, booked)
  await page.getByRole('link', { name: 'Reschedule' }).click()
  await expect(page).toHaveURL(new RegExp(`^${home}/appointment-reschedule/`))
  await expectSameTime(page, booked)
})

for (const [width, language] of [
  [360, 'en'],
  [1440, 'en'],
  [360, 'fa'],
] as const)
  test(`every page of a booking is sound at ${width} px in ${language}`, async ({ page }) => {
    test.slow()
    await page.setViewportSize({ width, height: 800 })
    // Runs before the page's own scripts, so the first drawing is already in the chosen language.
    await page.addInitScript((chosen) => localStorage.setItem('korvanta_lang', chosen), language)
    const { links } = await newestMail(page, 'client@demo.test', 'your booking')
    // Relies on the order of the links in the mail: see, move, cancel.
    const [see = '', move = '', cancel = ''] = links.map(({ href }) => href)
    // The address carries the whole choice, so the review opens without a walk through the
    // calendar.
    const choice = 'employee_id=4&service_id=8&date=2030-03-10&start_time=10:00&timezone=America/Toronto'
    for (const [address, heading] of [
      [see, 'Booking Confirmed'],
      [move, /^Reschedule/],
      [cancel, 'Cancel Booking'],
      [`/sunrise-studio/book?${choice}`, 'Review Your Booking'],
    ] as const) {
      await page.goto(address)
      await expect(page.getByRole('heading', { level: 1, name: heading })).toBeVisible()
      await expectSound(page)
    }
  })
