/*
 * Measures the scheduling pages under load: a month of shifts, shift suggestions, the availability
 * calendar and the assigned shifts of 500 employees. Steps that refresh on demand listen for the
 * server's answer while they click, and one step keeps typing through a refresh that the page
 * starts by itself. The suggestions start from a date worked out from today, so the case doesn't
 * age.
 */
import type { Page } from '@playwright/test'
import { period } from '@/core/dates/dateRange'
import { addDays, todayIn } from '@/core/dates/formatDate'
import type { BenchCase } from '../scripts/benchCase'

const shifts = (page: Page) => page.locator('.shift-item')
/**
 * The text must match in full, and the first button wins where several carry it.
 */
const button = (page: Page, text: string) => page.locator(`button:text-is("${text}")`).first()
/**
 * Resolves with the first response whose address contains the path. It sees only what arrives
 * after the call, so it has to start before the click that sends the request.
 */
const answerOf = (page: Page, path: string) => page.waitForResponse((response) => response.url().includes(path))

async function openTab(page: Page, tab: string, content: string) {
  await button(page, tab).click()
  await page.getByText(content).first().waitFor()
}

export const cases: BenchCase[] = [
  {
    name: 'a month of 11,000 shifts',
    path: '/manager/team',
    shows: shifts,
    interactions: {
      'search the list': (page) => page.locator('input[type=search]').pressSequentially('assig'),
      'tick a page of shifts': async (page) => {
        await page.getByText('Select all shifts on this page').click()
        await button(page, 'Delete Selected').waitFor()
      },
      'show the month': async (page) => {
        await button(page, 'Month').click()
        // Asks for the month view's own class, since a plain shift item could also be one drawn by
        // the former view.
        await page.locator('.shift-item.dayGridMonth').first().waitFor()
      },
      // The listener is set up before the click, so even a quick answer isn't missed, and the step
      // lasts until both are done.
      refresh: (page) => Promise.all([answerOf(page, '/shifts/range'), button(page, 'Refresh').click()]),
      'type through the minute’s refresh': async (page) => {
        // Keeps pressing keys until the page's own request is answered, so that some of them fall
        // while the refresh is under way.
        let isRefreshed = false
        // The limit of 65 seconds leaves a margin over a refresh that comes once a minute. The
        // promise isn't awaited here, because the typing must go on meanwhile.
        const refresh = page
          .waitForResponse((response) => response.url().includes('/time-entries'), { timeout: 65_000 })
          .finally(() => {
            // This runs after a timeout too, so the loop ends either way; awaiting `refresh` then
            // raises the error.
            isRefreshed = true
          })
        // The arrow key moves the caret and leaves the search text as it is, so the list isn't
        // narrowed by the typing.
        const type = () => page.locator('input[type=search]').press('ArrowLeft', { delay: 50 })
        while (!isRefreshed) await type()
        await refresh
        // One more key after the answer, when the page may be busy showing the new data.
        await type()
      },
      'open the insights': (page) => openTab(page, 'Shift Insights', 'Coverage trend'),
      'open the costs': (page) => openTab(page, 'Cost Insights', 'Scheduled cost trend'),
    },
  },
  {
    name: '500 suggestions',
    path: '/manager/team',
    // The start date lies 7 * 7 = 49 days after the start of the current week: a week that begins
    // on 1 June gives 20 July.
    async open(page) {
      await button(page, 'Smart Shift').click()
      await button(page, '4w').waitFor()
      // The demo's shifts fill everybody's hours for five weeks; the 500 seats of a later week are all listed at once.
      await page.getByLabel('Start date').fill(addDays(period('week')(todayIn()).from, 7 * 7))
      await button(page, '4w').click()
      await page.getByLabel('Headcount').fill('100')
      await button(page, 'Generate Suggestions').click()
    },
    shows: (page) => page.getByText(/^Score /),
    interactions: {
      'untick the visible ones': (page) => button(page, 'Clear visible').click(),
      'tick one': (page) => page.locator('input[aria-label*=" • "]').first().click(),
      'type a label': (page) => page.getByLabel('Coverage label').pressSequentially('desk'),
    },
  },
  {
    name: 'the availability calendar of 20,000 slots and bookings',
    path: '/manager/available-slots',
    shows: (page) => page.locator('.slot-event'),
    interactions: {
      'select a day': (page) => page.locator('.slot-event').last().click(),
      'list the next slots of the day': (page) => page.locator('[aria-label="Go to next page"]').click(),
      'look for an employee': (page) => page.locator('[placeholder="All Employees"]').pressSequentially('an'),
      'show the week': (page) => button(page, 'Week').click(),
      // Listens before clicking, as the refresh of the shifts does.
      refresh: (page) => Promise.all([answerOf(page, '/manager/calendar'), button(page, 'Refresh').click()]),
    },
  },
  {
    name: 'the assigned shifts of 500 employees',
    path: '/manager/available-shifts',
    shows: (page) => page.locator('[aria-label="Shifts of the day"] li'),
    interactions: { 'hide the weekends': (page) => button(page, 'Hide Weekends').click() },
  },
]
