/*
 * Prepares and inspects bookings for browser journeys: it finds a free time through the sandbox's
 * public address, writes it into the browser's session storage as a basket, and reads a checkout
 * session back. `hold` builds on `freeTime` and leaves the page on a plain file, so the journey
 * itself goes on to the booking pages. The environment must provide SANDBOX_URL.
 */
import type { Page } from '@playwright/test'

export const SITE = '/sunrise-studio'

interface Slot {
  date: string
  start_time: string
  end_time: string
  timezone: string
  type: string
}

export const massage = {
  service_id: 10,
  service_name: 'Slow massage',
  artist_id: 2,
  artist_name: 'Elias Berg',
  price: 110,
}
export const talk = { service_id: 7, service_name: 'Colour talk', artist_id: 1, artist_name: 'Maya Okafor', price: 0 }

/** A free time of the service. `weeks` keeps journeys out of each other's way. */
export async function freeTime(page: Page, weeks: number, service = massage) {
  let free: Slot | undefined
  // Tries one day after another and stops at the first with an available slot: 2 weeks starts at
  // day 14, then 15 and so on.
  for (let day = 7 * weeks; !free; day++) {
    // A day has 86,400,000 ms, and the first ten characters of the ISO text are the date in UTC.
    const date = new Date(Date.now() + day * 86_400_000).toISOString().slice(0, 10)
    const params = { service_id: service.service_id, artist_id: service.artist_id, date }
    const answer = await page.request.get(`${process.env.SANDBOX_URL}/public${SITE}/availability`, { params })
    free = ((await answer.json()) as { slots: Slot[] }).slots.find(({ type }) => type === 'available')
  }
  return free
}

/** Puts a free time into the basket, as the booking pages do. */
export async function hold(page: Page, weeks: number, service = massage) {
  const { date, start_time, end_time, timezone } = await freeTime(page, weeks, service)
  // The id joins service, date and start time, so two times of one service get different lines.
  const line = {
    ...{ ...service, id: `${service.service_id}-${date}-${start_time}`, type: 'service', quantity: 1 },
    ...{ date, start_time, end_time, timezone, hold_started_at: new Date().toISOString() },
    ...{ addon_ids: [], addons: [], couponApplied: false, coupon: null },
    ...{ tip_mode: 'percent', tip_value: 0, tip_amount: 0 },
  }
  // Session storage belongs to an origin, so the page has to be on the site before the basket is
  // written. An image gives that origin without running the application's scripts.
  await page.goto('/favicon.svg')
  // The basket is stored as a list, here with one line, and replaces an earlier one.
  await page.evaluate((text) => sessionStorage.setItem('booking_cart', text), JSON.stringify([line]))
}

/**
 * Takes the last part of the path and ignores the query: /a/b/42?x=1 gives 42.
 */
export const sessionOf = (page: Page) => new URL(page.url()).pathname.split('/').pop()
export const statusOf = async (page: Page, session: string | undefined) =>
  (await page.request.get(`${process.env.SANDBOX_URL}/public${SITE}/checkout-session/${session}`)).json()

/** Opens the page again in a tab that starts with a copy of its session storage. */
export async function copyTab(page: Page): Promise<Page> {
  // Waiting starts before the tab is opened, so its event isn't missed. `void` keeps the window
  // object from being handed back to the test.
  const [copy] = await Promise.all([
    page.context().waitForEvent('page'),
    page.evaluate(() => void window.open(window.location.href)),
  ])
  return copy
}
