/*
 * Describes everyday actions as data: which page to open, how to get ready, the one press that
 * does the work and the text that shows it is done. Keeping `open` apart from `press` separates
 * the preparation from the action itself. Small helpers find rows, menus and buttons by the words
 * on screen, so a changed label or demo name has to be changed here too. The entries that work on
 * an existing booking or shift first go through a shared helper that leaves its menu open.
 */
import type { Page } from '@playwright/test'
import { DateTime } from 'luxon'
import { todayIn } from '@/core/dates/formatDate'
import type { Steps } from './benchCase'

export interface DailyPress {
  name: string
  /** manager@demo.test when absent. */
  as?: string
  path: string
  /** What leads to the button, such as filling in its form. */
  open: Steps
  press: Steps
  /** What the screen says when it is done. */
  says: string | RegExp
  /** Where it may take more or less than others. */
  limits?: { seconds: number; kilobytes: number }
}

const HUB = '/manager/advanced-management'
/**
 * Names must match in full. `last` prefers what stands later in the document, such as a dialog's
 * button over one of the same name in the page behind it.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last()
/**
 * Returns a step, so `click('Save')` in the lists below presses nothing until that step is run.
 */
const click = (name: string) => (page: Page) => button(page, name).click()
const item = (page: Page, name: string) => page.getByRole('menuitem', { name, exact: true })

/** Opens the menu of a booking that nobody has ended, by default one that is still to come. */
const openBooking = (step: string, search = '') =>
  async function open(page: Page) {
    await openBookings(page)
    const rows = page.locator('table[aria-label="Manager Bookings"] tbody tr', { hasText: 'Booked' })
    // Waits for the rows before searching, with a long limit because all bookings may still be
    // loading.
    await rows.first().waitFor({ timeout: 60_000 })
    if (search) await page.locator('input[type=search]').last().fill(search)
    // `rows` is looked up afresh here, so after a search the click waits for a booked row that
    // holds the text. With an empty search the first booked row is taken.
    await rows.filter({ hasText: search }).first().locator('button').click()
    // The menu is left open with the item in view; choosing it is up to the caller.
    await item(page, step).waitFor()
  }

/**
 * Also serves as the `press` of both openings, where showing the list is itself the action.
 */
const openBookings = (page: Page) => page.locator('button', { hasText: 'Manager Bookings' }).click()

async function openShift(page: Page) {
  await page.getByPlaceholder('Search employee / date').fill('Elias Berg')
  // The initials may or may not be part of the name, and the number is free: "EB Elias Berg 12
  // shifts" and "Elias Berg 3 shifts" both match.
  await page.getByRole('button', { name: /^(EB )?Elias Berg \d+ shifts$/ }).click()
  await page
    .getByRole('button', { name: /^Row actions for \d/ })
    .last()
    .click()
}

/** All bookings are read for these, so that they count for themselves. */
export const openings: DailyPress[] = [
  {
    name: 'all bookings open',
    path: HUB,
    open: (page) => page.locator('button', { hasText: 'Manager Bookings' }).waitFor(),
    press: openBookings,
    says: 'Rows per page',
    limits: { seconds: 2.5, kilobytes: 1000 },
  },
  {
    name: 'they open once more',
    path: HUB,
    // Opens and closes the list beforehand. Waiting until the text is gone matters, since the old
    // list would otherwise already show what `says` looks for.
    async open(page) {
      await openBookings(page)
      await page.getByText('Rows per page').last().waitFor()
      await page.keyboard.press('Escape')
      await page.getByText('Rows per page').last().waitFor({ state: 'detached' })
    },
    press: openBookings,
    says: 'Rows per page',
    limits: { seconds: 1, kilobytes: 1000 },
  },
]

export const dailyPresses: DailyPress[] = [
  {
    name: 'a caller is booked',
    path: HUB,
    async open(page) {
      await page.locator('button', { hasText: 'Client Bookings' }).click()
      await page.getByRole('combobox', { name: 'Service' }).click()
      await page.getByRole('option', { name: /^Cut and finish/ }).click()
      await page.getByRole('combobox', { name: 'Employee' }).click()
      await page.getByRole('option').first().click()
      // In the evening today has none left.
      await page
        .getByLabel(/, times available$/)
        .first()
        .click()
      // Takes the first time offered, such as "9:30", whatever follows it in the label.
      await page
        .getByRole('button', { name: /^\d+:\d\d/ })
        .first()
        .click()
      await page.getByLabel('Client Name').fill('Rosa Caller')
      await page.getByLabel('Client Email').fill('rosa@caller.test')
    },
    press: click('Create Booking'),
    says: 'Payment required flow started.',
  },
  {
    name: 'a visit gets a note',
    path: HUB,
    async open(page) {
      // The first call only opens the menu; the next line chooses from it.
      await openBooking('Edit')(page)
      await item(page, 'Edit').click()
      await page.getByLabel('Manager Note').fill('By the window')
    },
    press: click('Save'),
    says: 'Booking updated',
  },
  {
    name: 'a saved card is charged',
    path: '/manager/payments',
    open: (page) =>
      page
        .getByRole('button', { name: /^Charge saved card/ })
        .first()
        .click({ timeout: 60_000 }),
    // A capital letter or `$` must follow "Charge ", so the "Charge saved card" buttons of the
    // list do not match, while "Charge $40" does.
    press: (page) => page.getByRole('button', { name: /^Charge [A-Z$]/ }).click(),
    says: /^Charged .*\d\.$/,
  },
  {
    name: 'a visit is cancelled',
    path: HUB,
    async open(page) {
      // "Cancel" is the menu's item; the press goes to the button "Cancel booking" that follows
      // it.
      await openBooking('Cancel')(page)
      await item(page, 'Cancel').click()
    },
    press: click('Cancel booking'),
    says: 'Booking cancelled',
  },
  {
    name: 'a visit is completed',
    path: HUB,
    open: openBooking('Mark Completed', todayIn('America/Toronto')),
    // Here the menu item is the action itself, so `open` stops at the open menu. The search by
    // today's date in Toronto does not depend on the time zone of the machine.
    press: (page) => item(page, 'Mark Completed').click(),
    says: 'Booking marked completed',
  },
  {
    name: 'a shift gets shorter',
    path: '/manager/team',
    async open(page) {
      await openShift(page)
      await item(page, 'Edit').click()
      const end = page.getByRole('dialog').getByRole('textbox', { name: 'End Time' })
      // Only by a minute: a visit in the hours that are lost would be asked about.
      const earlier = DateTime.fromFormat(await end.inputValue(), 'hh:mm a').minus({ minutes: 1 })
      // Written back in the format it was read in: "05:00 PM" becomes "04:59 PM".
      await end.fill(earlier.toFormat('hh:mm a'))
    },
    press: click('Update Shift'),
    says: 'Shift updated successfully.',
  },
  {
    name: 'a shift is deleted',
    path: '/manager/team',
    async open(page) {
      await openShift(page)
      // This is the menu item; the press looks for a button of the same name, and the different
      // roles keep the two apart.
      await item(page, 'Delete').click()
    },
    press: click('Delete'),
    says: 'Shift deleted.',
  },
  {
    name: 'hours are approved',
    path: '/manager/time-tracking',
    async open(page) {
      // Last week is chosen first, and the row is then picked by its state.
      await page.locator('main').getByText('Last week').first().click()
      await page
        .locator('tr', { hasText: /Completed|Pending/ })
        .getByRole('button', { name: /^Row actions/ })
        .first()
        .click()
    },
    press: (page) => item(page, 'Approve').click(),
    says: 'Time entry approved.',
  },
  {
    name: 'leave is approved',
    path: '/manager/leaves',
    open: (page) => page.getByRole('button', { name: /^Details: Nora Feld/ }).click(),
    press: click('Approve'),
    says: 'approved.',
  },
  {
    name: 'a client cancels',
    as: 'client@demo.test',
    path: '/client/bookings?site=sunrise-studio',
    async open(page) {
      await page.locator('tr', { hasText: 'BOOKED' }).last().getByText('View').click()
      await page
        .getByRole('dialog')
        .getByRole('button', { name: /Cancel Booking/i })
        .click()
    },
    // Works in the last dialog, since the one with the details may still be open beneath it, and
    // takes the last button there whose name holds "Cancel".
    press: (page) =>
      page
        .getByRole('dialog')
        .last()
        .getByRole('button', { name: /Cancel/ })
        .last()
        .click(),
    says: 'Booking cancelled.',
  },
]
