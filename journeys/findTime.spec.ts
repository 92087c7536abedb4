/*
 * Follows a visitor from the services to a chosen time: on the tenant's own domain, by keyboard,
 * inside another website, and on a phone with the Back button. Which days and times are free
 * depends on the day of the run, so the tests look for whatever is offered and do not name a date.
 * In the embedded tests the booking sits in a frame of its own, which is reached through its
 * title.
 */
import { expect, test } from '@playwright/test'
import { expectSound } from './expectSound'

const OWN_DOMAIN = 'http://sunrise-studio.test'
/**
 * Takes the port from the test server's address, so the tenant's domain reaches the same server; a
 * missing baseURL makes new URL throw.
 */
const onOwnDomain = (baseURL: string | undefined, path: string) => `${OWN_DOMAIN}:${new URL(baseURL ?? '').port}${path}`

for (const [width, language] of [
  [360, 'en'],
  [1440, 'en'],
  [360, 'fa'],
] as const)
  test(`every step to a free time is sound at ${width} px in ${language}`, async ({ page, baseURL }) => {
    test.slow()
    await page.setViewportSize({ width, height: 800 })
    await page.addInitScript((chosen) => localStorage.setItem('korvanta_lang', chosen), language)
    await page.goto(onOwnDomain(baseURL, '/services'))
    await expect(page.getByRole('heading', { name: 'Morning Pilates' })).toBeVisible()
    await expectSound(page)

    await page.goto(onOwnDomain(baseURL, '/services/1'))
    await expect(page.getByRole('heading', { name: 'Choose a Provider' })).toBeVisible()
    await expectSound(page)
    await page.getByRole('button', { name: 'Check Availability' }).click()
    // On a phone the providers' sheet may already lie over it.
    await expect(page.getByRole('dialog', { name: 'Select a Time Slot', includeHidden: true })).toBeVisible()
    // The buttons for the providers come with the free times, so waiting for one keeps the check
    // from judging a dialog still loading.
    await expect(page.getByRole('button', { name: /^Select / }).first()).toBeVisible()
    await expectSound(page)

    // A provider's times also have an address of their own, opened here without the steps before
    // it.
    await page.goto(onOwnDomain(baseURL, '/services/1/employees/3'))
    await expect(page.getByText('Available times for')).toBeVisible()
    await expectSound(page)
    await page.goto(onOwnDomain(baseURL, '/services/1/employees'))
    await expect(page.getByRole('heading', { name: 'Sofia Marin' })).toBeVisible()
    await expectSound(page)
  })

test('by keyboard from the services to the booking of a time', async ({ page, baseURL }) => {
  await page.goto(onOwnDomain(baseURL, '/services/1'))
  await page.getByRole('button', { name: 'Check Availability' }).focus()
  await page.keyboard.press('Enter')
  await expect(page.getByRole('dialog')).toBeVisible()
  // Any key tells the dialog that its visitor is busy there, so that it does not lead them on to today's times.
  await page.keyboard.press('Shift')
  // The arrows move on from the focused day, so the walk has to begin at one inside the calendar.
  await page.getByRole('gridcell', { selected: true }).focus()
  // Which days are free depends on today: walk on from it to the next one.
  const freeDay = page.getByRole('gridcell', { name: /times available/, selected: false }).and(page.locator(':focus'))
  // Presses the arrow until such a day has the focus: with two full days in between, the third
  // press reaches it. Looking before each press keeps a late change of focus from being walked
  // past.
  await expect(async () => {
    if (!(await freeDay.isVisible())) await page.keyboard.press('ArrowRight')
    await expect(freeDay).toBeVisible({ timeout: 500 })
  }).toPass()
  await page.keyboard.press('Enter')
  // The test does not move the focus here: choosing a day has to bring it to a time by itself.
  await expect(page.getByRole('button', { name: /^\d+:\d\d/ }).and(page.locator(':focus'))).toBeVisible()
  await page.keyboard.press('Enter')
  // A time of one provider alone needs no further choice.
  const select = page.getByRole('button', { name: /^Select / }).and(page.locator(':focus'))
  // Either outcome will do, but one must have arrived before isVisible is asked, as that does not
  // wait.
  await expect(select.or(page.getByRole('heading', { name: 'Review Your Booking' }))).toBeVisible()
  if (await select.isVisible()) await page.keyboard.press('Enter')
  // The colon of the time arrives encoded, as in 10%3A00, which is why the pattern lets % and A in
  // among the digits.
  await expect(page).toHaveURL(
    /\/book\?employee_id=\d+&service_id=1&date=[\d-]+&start_time=[\d%A]+&timezone=America%2FToronto$/,
  )
})

test('embedded in another website, a service is booked in a dialog in its colours', async ({ page, baseURL }) => {
  // A picture stands in for the other website: its document takes the frame.
  await page.goto(`${baseURL?.replace('localhost', 'salon-guide.test')}/logo192.png`)
  await page.evaluate((src) => {
    const frame = Object.assign(document.createElement('iframe'), { src, width: 1000, height: 800 })
    document.body.replaceChildren(frame)
  }, `${baseURL}/sunrise-studio/services?embed=1&primary=%23006644`)
  const site = page.frameLocator('iframe')
  await expect(site.getByRole('banner')).toHaveCount(0)
  const open = site.getByRole('button', { name: 'View & Book Morning Pilates' })
  // The primary color in the address is #006644, with its # written as %23; in rgb that is 0, 102,
  // 68.
  await expect(open).toHaveCSS('background-color', 'rgb(0, 102, 68)')
  await open.click()
  // A frame within a frame: the dialog opens inside the embedded site, not in the page around it.
  const booking = site.frameLocator('iframe[title="Service booking"]')
  await booking.getByRole('button', { name: 'Check Availability' }).click()
  await booking.getByRole('button', { name: 'Next month' }).click()
  await booking
    .getByRole('gridcell', { name: /times available/ })
    .first()
    .click()
  // A time may be named by the places left or by the hour, so both forms are accepted.
  await booking
    .getByRole('button', { name: /\d left/ })
    .or(booking.getByRole('button', { name: /a\.m\.|p\.m\./ }))
    .first()
    .click()
  // The frame is looked up anew at each try, since it gets this address only after the click.
  // Until then the url is undefined, the match fails and the try is repeated. The address must
  // still carry embed and the color.
  await expect(async () => {
    const frame = page.frames().find((one) => one.url().includes('/book?'))
    expect(frame?.url()).toMatch(/embed=1&primary=%23006644/)
  }).toPass()
})

test('on a phone, Back closes what a booking has opened, and another service is chosen without it', async ({
  page,
}) => {
  await page.setViewportSize({ width: 390, height: 780 })
  const services = '/sunrise-studio?page=services-classic'
  await page.goto(services)
  const open = page.getByRole('button', { name: 'View & Book Gloss' })
  const booking = page.frameLocator('iframe[title="Service booking"]')
  const times = booking.getByRole('dialog', { name: 'Select a Time Slot' })
  // Does not wait for a page to load: going back here closes a layer, and the check that follows
  // waits for the result.
  const goBack = () => page.evaluate(() => history.back())
  await open.click()
  await booking.getByRole('button', { name: 'Check Availability' }).click()
  await expect(times).toBeVisible()
  // Two layers are open, so Back is needed twice: first it closes the times, then the booking
  // itself.
  await goBack()
  await expect(booking.getByRole('button', { name: 'Check Availability' })).toBeVisible()
  await goBack()
  await expect(open).toBeVisible()

  await open.click()
  // The heading shows that the frame has loaded the service; without that, the search by address
  // in the next step could find no frame and do nothing.
  await expect(booking.getByRole('heading', { name: 'Gloss' })).toBeVisible()
  // Sends the frame alone to the checkout, while the page around it stays where it is.
  await page.frame({ url: /\/services\/4/ })?.goto('/sunrise-studio/checkout?embed=1')
  await booking.getByRole('button', { name: 'Add Another Service' }).click()
  await expect(open).toBeVisible()
  // The address must be the one the visit began with, with nothing of the booking left in it.
  await expect(page).toHaveURL(services)
})
